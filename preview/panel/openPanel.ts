export function openPanel() {}
