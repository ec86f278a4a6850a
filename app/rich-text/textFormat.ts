export interface TextFormat {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruckThrough?: boolean;
  color?: string;
  href?: string;
}

const TAG_FORMATS: Record<string, TextFormat> = {
  b: { isBold: true },
  strong: { isBold: true },
  th: { isBold: true },
  h1: { isBold: true },
  h2: { isBold: true },
  h3: { isBold: true },
  h4: { isBold: true },
  h5: { isBold: true },
  h6: { isBold: true },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  ins: { isUnderlined: true },
  s: { isStruckThrough: true },
  del: { isStruckThrough: true },
};

/** What an element makes of the format around it. */
export const getTextFormat = (tag: string, attributes: Record<string, string>, outer: TextFormat): TextFormat => {
  const { style = '', href = '' } = attributes;
  const color = /(?:^|;)\s*color\s*:\s*([^;]+)/i.exec(style)?.[1]?.trim();
  // A path alone leads nowhere from inside an app.
  const isLink = tag === 'a' && /^https?:\/\//i.test(href);
  if (!TAG_FORMATS[tag] && !color && !isLink) return outer;
  return { ...outer, ...TAG_FORMATS[tag], ...(color && { color }), ...(isLink && { href, isUnderlined: true }) };
};
