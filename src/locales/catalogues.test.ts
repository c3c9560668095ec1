/*
 * Compares every translation catalogue in this folder with the English one. Each file is flattened
 * into a map from dotted keys to texts, and each text is reduced to a frame: its placeholders,
 * line breaks and outer spaces. Equal frames mean equal keys too, so a missing or surplus text
 * fails the same test as a lost placeholder.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { catalogueLoaders } from '@/core/i18n/catalogues';
import { getUILanguageCodes } from '@/core/i18n/languages';

type Node = { [name: string]: Node | string };

/**
 * The list comes from the folder itself, so a new JSON file is tested without being named here.
 */
const languages = readdirSync(__dirname)
  .filter((file) => file.endsWith('.json'))
  .map((file) => file.slice(0, -'.json'.length));

/**
 * Nested names are joined with dots: { shop: { title: 'Hi' } } becomes the one entry 'shop.title'
 * with 'Hi'.
 */
function read(language: string): Map<string, string> {
  const texts = new Map<string, string>();
  const walk = (node: Node, prefix: string) => {
    for (const [name, child] of Object.entries(node)) {
      if (typeof child === 'object') walk(child, `${prefix}${name}.`);
      else texts.set(prefix + name, child);
    }
  };
  walk(JSON.parse(readFileSync(join(__dirname, `${language}.json`), 'utf8')) as Node, '');
  return texts;
}

/** Nothing joins these on their line, so a language may break and end them its own way. */
const free = ['review.letUsKnow', 'search.bannerEventFour.titleLine2', 'shop.onlyFor24Hours'];

/** What a translation must share with the English text: what code fills in, joins or draws. */
function frame(key: string, text: string): string {
  // Sorting lets a translation put its placeholders in another order. Repeated ones are kept, so
  // their number has to agree as well.
  const parts: string[] = (text.match(/\{\{.*?\}\}/g) ?? []).sort();
  if (!free.includes(key)) {
    parts.push(...(text.match(/\n/g) ?? []).map(() => 'line break'));
    if (/^\s/.test(text)) parts.push('space before');
    if (/\s$/.test(text)) parts.push('space after');
  }
  // For a key that is not free, ' Hi {{name}}\n' gives '{{name}}, line break, space before, space
  // after', as the final line break is white space too.
  return parts.join(', ');
}

const frames = (texts: Map<string, string>) =>
  Object.fromEntries([...texts].map(([key, text]) => [key, frame(key, text)]));

const english = read('en');

test('every catalogue belongs to a language and can be loaded', () => {
  expect(getUILanguageCodes()).toEqual(expect.arrayContaining(languages));
  // English has no loader of its own and is added by hand. Apart from it, loaders and files must
  // match exactly, whereas the line above lets the app know languages that have no file.
  expect(['en', ...Object.keys(catalogueLoaders)].sort()).toEqual([...languages].sort());
});

describe.each(languages)('%s', (language) => {
  const texts = read(language);

  test('has the texts of the English catalogue, in the same frame', () => {
    expect(frames(texts)).toEqual(frames(english));
  });

  test('has no empty text, and placeholders that can be filled', () => {
    // Well-formed placeholders are removed first, and any brace left over is an error: '{{name}}'
    // passes, while '{name}' and '{{ name }}' do not.
    const broken = [...texts].filter(
      ([, text]) => text.trim() === '' || /[{}]/.test(text.replace(/\{\{\w+\}\}/g, '')),
    );
    expect(broken).toEqual([]);
  });
});
