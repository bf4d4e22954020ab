// A program: starts the whole local cloud on the folder given, and prints its port.
import { startLocalCloud } from '@cloud/local/startLocalCloud';

const { port } = await startLocalCloud({ port: 0, dataDir: process.argv[2] });
console.log(String(port));
