export const COPIES = { SOUND_ON: 'Sound on', SOUND_OFF: 'Sound off', CARD: 'Have a look' };
