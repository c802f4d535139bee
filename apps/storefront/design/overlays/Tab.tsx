import type { ReactElement } from 'react';

type Props = { title: string; icon?: ReactElement; testID?: string };

/** Describes a tab to the bar around it, which draws it. */
export const Tab = (_props: Props) => null;
