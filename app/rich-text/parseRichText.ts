import { breakLines } from '@libs/i18n/breakLines';
import { Parser } from 'htmlparser2';
import { getTextFormat, type TextFormat } from './textFormat';

export interface TextRun {
  text: string;
  format: TextFormat;
}

/** A paragraph, a list item or a line of its own. */
export interface TextBlock {
  runs: TextRun[];
  /** The distance from the block above, in font sizes: where two margins meet, the larger holds. */
  marginTop: number;
  /** How many lists enclose it. */
  depth: number;
  marker?: string;
}

interface Scope {
  format: TextFormat;
  depth: number;
  /** The enclosing list, which counts its items. */
  list?: { isNumbered: boolean; items: number };
}

const LIST_TAGS = new Set(['ul', 'ol', 'menu']);
const SPACED_TAGS = new Set(['p', 'blockquote', 'pre', 'figure', 'dl', 'hr', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
const PLAIN_BLOCK_TAGS = new Set(
  'address article aside footer header hgroup main nav section div dd dt figcaption li table caption tr td th'.split(
    ' ',
  ),
);

const getMarker = ({ list }: Scope) => {
  if (!list) return undefined;
  list.items += 1;
  return list.isNumbered ? `${list.items}.` : '•';
};

/** Lays HTML out as blocks of formatted text. Of broken markup it takes what can be read. */
export const parseRichText = (html: string): TextBlock[] => {
  const blocks: TextBlock[] = [];
  const scopes: Scope[] = [{ format: {}, depth: 0 }];
  let block: TextBlock = { runs: [], marginTop: 0, depth: 0 };
  let isAfterBlank = true;

  const getScope = () => scopes.at(-1) as Scope;

  const breakBlock = (margin: number, marker?: string) => {
    while (block.runs.length) {
      const last = block.runs.at(-1) as TextRun;
      last.text = last.text.replace(/(?<![ \n])[ \n]+$/, '');
      if (last.text) break;
      block.runs.pop();
    }
    const isFilled = block.runs.length > 0;
    if (isFilled) blocks.push(block);
    const marginTop = isFilled ? margin : Math.max(block.marginTop, margin);
    block = { runs: [], marginTop: blocks.length ? marginTop : 0, depth: getScope().depth, marker };
    isAfterBlank = true;
  };

  const addText = (text: string) => {
    if (!text) return;
    isAfterBlank = /[ \n]$/.test(text);
    const { format } = getScope();
    const last = block.runs.at(-1);
    if (last?.format === format) last.text += text;
    else block.runs.push({ text, format });
  };

  const getMargin = (tag: string) => {
    if (LIST_TAGS.has(tag)) return getScope().depth > 1 ? 0 : 1;
    if (SPACED_TAGS.has(tag)) return 1;
    return PLAIN_BLOCK_TAGS.has(tag) ? 0 : undefined;
  };

  const parser = new Parser({
    onopentag: (tag, attributes) => {
      const outer = getScope();
      const isList = LIST_TAGS.has(tag);
      scopes.push({
        format: getTextFormat(tag, attributes, outer.format),
        depth: isList ? outer.depth + 1 : outer.depth,
        list: isList ? { isNumbered: tag === 'ol', items: 0 } : outer.list,
      });
      if (tag === 'br') addText('\n');
      const margin = getMargin(tag);
      // A paragraph that begins a list item stands beside the item's marker.
      if (margin !== undefined) breakBlock(margin, tag === 'li' ? getMarker(outer) : block.marker);
    },
    ontext: (source) => {
      // Blanks of the source are one blank, and none at the beginning of a line. No-break spaces are text.
      const text = breakLines(source.replace(/[ \t\n\r\f]+/g, ' '));
      addText(isAfterBlank ? text.replace(/^ /, '') : text);
    },
    onclosetag: (tag) => {
      const margin = getMargin(tag);
      // A text that is cut within a tag closes it without having opened it.
      if (scopes.length > 1) scopes.pop();
      if (margin !== undefined) breakBlock(margin);
    },
  });
  parser.end(html);
  breakBlock(0);
  return blocks;
};
