import { parse as parseWhole } from 'postcss';
import { parse } from './parseStyles';

it.each([
  'color: #fff',
  'color:red;background : blue;',
  ' COLOR: rgba(0, 0, 0, .5) !important ; margin: 0 auto',
  'font-family: "A B", serif',
  '',
])('reads "%s" as postcss does', (style) => {
  const [whole] = parseWhole(`p {${style}}`).nodes;
  const [own] = parse(`p {${style}}`).nodes;
  const expected = whole?.type === 'rule' ? whole.nodes : [];
  expect(own?.selector).toBe('p');
  expect(own?.nodes).toEqual(
    expected.map((node) => {
      const { prop, value, important } = node as { prop: string; value: string; important?: true };
      return { prop, value, ...(important && { important }) };
    }),
  );
});
