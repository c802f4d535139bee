import type { Journey } from '../Journey.ts';
import { button, press, text } from './steps.ts';

const home = text('What are you in the mood for?');

export const DINING_OUT: Journey[] = [
  { name: 'dining out: open', open: { app: 'fervola', url: 'dovezuzavozo://home' }, steps: [{ sees: home }] },
  {
    name: 'dining out: onboarding',
    open: { app: 'fervola', url: 'dovezuzavozo://onboarding' },
    steps: [
      { sees: button('Explore restaurants') },
      { does: press(button('Explore restaurants')), sees: home },
    ],
    sound: { 'graphql onboardingInfo': { '*': 'leads home without the onboarding' } },
  },
];
