import './ask.css';

/**
 * Shows a sheet in place of a screen outside of the app, such as the host's login, a payment page or another
 * app, and waits for the visitor's choice. Closing the sheet gives no answer.
 */
export function ask<Answer>(
  title: string,
  text: string,
  choices: Record<string, Answer>,
  leave = 'Close',
): Promise<Answer | undefined> {
  const dialog = document.createElement('dialog');
  dialog.className = 'host-sheet';
  dialog.setAttribute('aria-label', title);
  dialog.append(element('small', 'Outside the app'), element('h2', title), element('p', text));
  for (const label of Object.keys(choices)) dialog.append(button(label, label));
  dialog.append(button(leave, ''));
  document.body.append(dialog);
  dialog.showModal();

  return new Promise(resolve => {
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(choices[dialog.returnValue]);
    });
  });

  function button(label: string, value: string) {
    const made = element('button', label);
    made.addEventListener('click', ({ detail }) => {
      // The second click of a double-click was meant for the button beneath.
      if (detail < 2) dialog.close(value);
    });
    return made;
  }
}

/** Closes the host's top screen, if there is one. */
export function leaveHostScreen(): boolean {
  const dialog = [...document.querySelectorAll<HTMLDialogElement>('dialog.host-sheet[open]')].at(-1);
  dialog?.close('');
  return Boolean(dialog);
}

function element(tag: string, text: string) {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}
