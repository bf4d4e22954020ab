// Makes the demo's audio and video anew: `node scripts/run.js scripts/makeDemoMedia.ts`.
import { writeFile } from 'node:fs/promises';
import { Mp3Encoder } from '@breezystack/lamejs';
import { chromium } from '@playwright/test';
import { chromiumPath } from './chromium';

const FOLDER = 'cloud/seed/media';
const SAMPLE_RATE = 22_050;

/** Three breaths of ten seconds: a chord that swells for four and fades for six. */
function breathingTone() {
  // 30 seconds at 22,050 samples each make 661,500 values.
  const samples = Int16Array.from({ length: 30 * SAMPLE_RATE }, (_, sample) => {
    const time = sample / SAMPLE_RATE;
    const second = time % 10;
    // Rises from 0 to 1 in four seconds and falls back to 0 in six. Both branches give 1 at second
    // 4, and the end of one breath meets the start of the next at 0, so the volume never jumps.
    const fullness = second < 4 ? second / 4 : (10 - second) / 6;
    const chord = [196, 247, 294].reduce((sum, hertz) => sum + Math.sin(2 * Math.PI * hertz * time), 0);
    // The squared sine rounds the turns: fullness 0.5 gives 0.5, while 0 and 1 stay as they are.
    // Three sines add up to 3 at most, so samples stay within 7500, far from the 32,767 an
    // Int16Array can hold.
    return 2500 * chord * Math.sin((fullness * Math.PI) / 2) ** 2;
  });
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, 32);
  // The encoder holds back samples until a frame is full. Without flush() the end of the tone
  // would be missing.
  return new Uint8Array([...encoder.encodeBuffer(samples), ...encoder.flush()]);
}

/** One such breath as a circle that grows and shrinks. Runs in the browser. */
const RECORD_CIRCLE = `new Promise((resolve) => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
  const pen = canvas.getContext('2d');
  const start = performance.now();
  setInterval(() => {
    const second = Math.min(10, (performance.now() - start) / 1000);
    const fullness = second < 4 ? second / 4 : (10 - second) / 6;
    pen.fillStyle = '#12344d';
    pen.fillRect(0, 0, 640, 360);
    pen.fillStyle = '#7fd1c7';
    pen.beginPath();
    pen.arc(320, 180, 75 + 80 * Math.sin((fullness * Math.PI) / 2) ** 2, 0, 2 * Math.PI);
    pen.fill();
    Object.assign(pen, { fillStyle: '#12344d', font: '22px sans-serif', textAlign: 'center' });
    pen.fillText(second < 4 ? 'Breathe in' : 'Breathe out', 320, 188);
  }, 50);
  const recorder = new MediaRecorder(canvas.captureStream(20), { mimeType: 'video/webm', videoBitsPerSecond: 100000 });
  recorder.ondataavailable = async ({ data }) => resolve([...new Uint8Array(await data.arrayBuffer())]);
  recorder.start();
  setTimeout(() => recorder.stop(), 10000);
})`;

// The path is relative, so the program has to run from the project's root.
await writeFile(`${FOLDER}/three-breaths.mp3`, breathingTone());

const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const page = await browser.newPage();
  // The page can only hand back plain values, so the video comes as an array of numbers and is
  // turned into bytes here. The call waits for the script's promise, which takes the ten seconds
  // of the recording.
  await writeFile(`${FOLDER}/one-breath.webm`, Uint8Array.from(await page.evaluate<number[]>(RECORD_CIRCLE)));
} finally {
  await browser.close();
}
