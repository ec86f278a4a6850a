/** Nothing checks what the server puts into a widget. */
export const readText = (value: unknown) => (typeof value === 'string' ? value : '');
