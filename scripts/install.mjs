import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from './processes.mjs';

/** Makes sure of the packages that the lock file names, and of the types that are generated from the GraphQL schema. */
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
  // Generates the types, too, as its last step.
  const code = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code !== 0) {
    console.error('The installation failed, see above. Is the npm registry within reach?');
    process.exit(code);
  }
}
