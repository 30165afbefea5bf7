const rotations = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
];
const sines = Array.from({length: 64}, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));

/** The MD5 digest (RFC 1321) of the text's UTF-8 bytes in lower-case hexadecimal digits. */
export const md5 = (text: string): string => {
  const message = paddedMessage(utf8Bytes(text));
  const digest = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];

  for (let block = 0; block < message.byteLength; block += 64) {
    let [a, b, c, d] = digest;
    for (let i = 0; i < 64; i++) {
      const round = i >> 4;
      const [mixed, word] = [
        [(b & c) | (~b & d), i],
        [(b & d) | (c & ~d), 5 * i + 1],
        [b ^ c ^ d, 3 * i + 5],
        [c ^ (b | ~d), 7 * i],
      ][round];
      const sum = (a + mixed + sines[i] + message.getUint32(block + (word % 16) * 4, true)) | 0;
      const rotation = rotations[round][i % 4];
      [a, b, c, d] = [d, (b + ((sum << rotation) | (sum >>> (32 - rotation)))) | 0, b, c];
    }
    [a, b, c, d].forEach((value, i) => (digest[i] = (digest[i] + value) | 0));
  }

  const bytes = new DataView(new ArrayBuffer(16));
  digest.forEach((value, i) => bytes.setInt32(i * 4, value, true));
  return Array.from({length: 16}, (_, i) => bytes.getUint8(i).toString(16).padStart(2, '0')).join('');
};

/** The phone's script engine may lack TextEncoder, but it can write a text as "%E4%B8%AD" and plain characters. */
const utf8Bytes = (text: string) =>
  (encodeURIComponent(text).match(/%..|./g) ?? []).map(byte =>
    byte.length === 1 ? byte.charCodeAt(0) : parseInt(byte.slice(1), 16),
  );

/** The bytes, a 1 bit, zeros up to whole blocks of 64 bytes, and in the last 8 bytes the length in bits. */
const paddedMessage = (bytes: number[]) => {
  const padded = new Uint8Array(Math.ceil((bytes.length + 9) / 64) * 64);
  padded.set(bytes);
  padded[bytes.length] = 0x80;
  const message = new DataView(padded.buffer);
  message.setUint32(padded.length - 8, bytes.length * 8, true);
  message.setUint32(padded.length - 4, bytes.length / 2 ** 29, true);
  return message;
};
