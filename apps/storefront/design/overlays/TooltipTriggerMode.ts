export const TooltipTriggerMode = { TAP: 'TAP' } as const;

export type TooltipTriggerMode = keyof typeof TooltipTriggerMode;
