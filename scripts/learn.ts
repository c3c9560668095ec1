/** `npm run learn`: what all written sentences mean, so that the server needn't find out. */
import { writeFileSync } from 'node:fs';

import { keyOf, known, LEARNT, meaningOf, written } from '../server/replies/meaning';
import { writtenTexts } from '../server/replies/texts';

const texts = writtenTexts();
const count = texts.filter((text) => !known().has(keyOf(text))).length;
writeFileSync(LEARNT, written(texts.map((text) => [keyOf(text), meaningOf(text)])));
console.info(`${texts.length} sentences, ${count} of them new`);
