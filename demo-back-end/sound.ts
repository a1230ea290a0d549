const FRAMES_PER_SECOND = 44100 / 1152;
const frame = Buffer.concat([Buffer.from([0xff, 0xfb, 0x90, 0xc4]), Buffer.alloc(413)]);

/** An answer with an MP3 in which nothing is said. */
export function silentSound(seconds: number): Response {
  const frames = Array.from({ length: Math.round(seconds * FRAMES_PER_SECOND) }, () => frame);
  return new Response(Buffer.concat(frames), { headers: { 'Content-Type': 'audio/mpeg' } });
}
