export const COPIES = { LABEL: 'What is Doriv?' };
