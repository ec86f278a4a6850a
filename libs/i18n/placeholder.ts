/** "{{ delivery date }}"; the group is the name. Only for `split` and `replace`, which begin anew on each call. */
export const PLACEHOLDER = /\{\{\s*(.+?)\s*\}\}/gs;
