// The bundler puts this file in the place of postcss, of which the sanitiser only needs to read style attributes. A value with
// a semicolon in quotes is read wrongly, which does no harm: the sanitiser allows no such value.
interface Declaration {
  prop: string;
  value: string;
  important?: true;
}

const IMPORTANT = /!\s*important$/i;

const readDeclaration = (text: string): Declaration | [] => {
  const [name = '', ...rest] = text.split(':');
  const [prop, value] = [name.trim(), rest.join(':').trim()];
  if (!prop || !value) return [];
  return IMPORTANT.test(value)
    ? { prop, value: value.replace(IMPORTANT, '').trim(), important: true }
    : { prop, value };
};

/** Takes what the sanitiser makes of an element's name and its style: "p {color: red}". */
export const parse = (rule: string) => {
  const [, selector = '', declarations = ''] = /^(.*?) \{(.*)\}$/s.exec(rule) ?? [];
  return { nodes: [{ selector, nodes: declarations.split(';').flatMap(readDeclaration) }] };
};
