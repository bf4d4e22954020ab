// Learns from the sentences anew, for `readConcern`. Commit the weights with them.
import { writeFileSync } from 'node:fs';
import { brotliCompressSync } from 'node:zlib';
import { judge } from './judge';
import { learn } from './learn';
import { checksumOf, loadLessons } from './lessons';
import { WEIGHTS_FILE } from './weights';

const lessons = loadLessons();
const weights = brotliCompressSync(learn(lessons));
writeFileSync(WEIGHTS_FILE, Buffer.concat([Buffer.from(checksumOf(lessons), 'hex'), weights]));
console.log(`Learned from ${lessons.length} sentences.`);
console.table(judge());
