import sanitizeHtml, { type IOptions } from 'sanitize-html';

/** Ordinary text markup, and the colours of struck-through prices. Nothing that runs code or loads a picture. */
const policy: IOptions = {
  allowedTags: [...sanitizeHtml.defaults.allowedTags, 'del', 'ins'],
  allowedAttributes: { a: ['href'], '*': ['style'] },
  allowedStyles: { '*': { color: [/^#[\da-f]{3,8}$/i, /^rgba?\([\d\s.,%]+\)$/i, /^[a-z]+$/i] } },
  allowedSchemes: ['http', 'https'],
  allowProtocolRelative: false,
};

export const sanitize = (html: string, config: IOptions = policy) => sanitizeHtml(html, config);
