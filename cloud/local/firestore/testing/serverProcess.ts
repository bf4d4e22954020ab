// A program: serves the database from the folder given, and prints its port.
import { serveFirestore } from './serveFirestore';

const { port } = await serveFirestore({ dataDir: process.argv[2] });
console.log(String(port));
