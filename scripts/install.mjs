import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from './processes.mjs';

/**
 * Makes sure that the packages of the lock file are installed, and the types of the GraphQL schema generated.
 */
export async function install() {
  const installed = join(ROOT, 'node_modules', '.package-lock.json');
  const wanted = join(ROOT, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) {
    const code = await run('npm', ['run', '--silent', 'codegen']);
    if (code !== 0) {
      console.error('An operation asks for what the GraphQL schema lacks, see above.');
      process.exit(code);
    }
    return;
  }

  console.log('Installing packages …');
  // Also generates the types, as its last step.
  const code = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code !== 0) {
    console.error('The installation failed, see above. Is the npm registry within reach?');
    process.exit(code);
  }
}
