// Makes a long text short: what has stood in it before is only pointed at. The browser's store counts letters, whatever they
// are, so the bytes that are left over are written as letters of 15 bits each.

/** Shorter repetitions aren't worth a pointer. */
const LEAST = 4
/** A pointer reaches so far back. */
const FARTHEST = 0xffff
/** The beginnings that are remembered, as a power of 2. */
const PLACES = 15

const BITS = 15
/** From here on enough letters follow one another that every text can hold. */
const FIRST = 0x3400
const LAST = FIRST + 2 ** BITS - 1

/** No text is longer, so a damaged one can't ask for more. */
const LONGEST = 2 ** 26

/** So many bytes as they are, then a repetition: its length, and how far back it begins. So on until the text is whole. */
function pointBack(bytes: Uint8Array): Uint8Array {
  const out = new Uint8Array(2 * bytes.length + 8)
  let end = 0
  const count = (n: number): void => {
    for (; n > 0x7f; n >>>= 7) out[end++] = (n & 0x7f) | 0x80
    out[end++] = n
  }
  let from = 0
  const keep = (to: number): void => {
    count(to - from)
    out.set(bytes.subarray(from, to), end)
    end += to - from
  }
  /** Where each beginning was met last, and 1. */
  const met = new Uint32Array(2 ** PLACES)
  for (let at = 0; at + LEAST <= bytes.length; ) {
    const four = bytes[at] | (bytes[at + 1] << 8) | (bytes[at + 2] << 16) | (bytes[at + 3] << 24)
    const place = Math.imul(four, 0x9e3779b1) >>> (32 - PLACES)
    const before = met[place] - 1
    met[place] = at + 1
    let length = 0
    if (before >= 0 && at - before <= FARTHEST) {
      while (at + length < bytes.length && bytes[before + length] === bytes[at + length]) length++
    }
    if (length < LEAST) {
      at++
      continue
    }
    keep(at)
    count(length)
    out[end++] = (at - before) & 0xff
    out[end++] = (at - before) >> 8
    at += length
    from = at
  }
  keep(bytes.length)
  return out.subarray(0, end)
}

function followPointers(bytes: Uint8Array, length: number): Uint8Array {
  const out = new Uint8Array(length)
  let at = 0
  const count = (): number => {
    let n = 0
    for (let shift = 0; shift < 28; shift += 7) {
      const byte = bytes[at++]
      n |= (byte & 0x7f) << shift
      if (!(byte & 0x80)) return n
    }
    throw new Error('The text is damaged')
  }
  for (let end = 0; ; ) {
    const kept = count()
    out.set(bytes.subarray(at, at + kept), end)
    at += kept
    end += kept
    if (end >= length) return out
    const repeated = count()
    const distance = bytes[at++] | (bytes[at++] << 8)
    if (repeated < LEAST || !distance || distance > end) throw new Error('The text is damaged')
    for (const stop = end + repeated; end < stop; end++) out[end] = out[end - distance]
  }
}

function toLetters(bytes: Uint8Array): string {
  const letters = new Uint16Array(Math.ceil((8 * bytes.length) / BITS))
  let [held, bits, end] = [0, 0, 0]
  for (const byte of bytes) {
    held = ((held << 8) | byte) & 0x3fffff
    bits += 8
    if (bits < BITS) continue
    bits -= BITS
    letters[end++] = FIRST + ((held >> bits) & 0x7fff)
  }
  if (bits) letters[end] = FIRST + ((held << (BITS - bits)) & 0x7fff)
  return new TextDecoder('utf-16le').decode(letters)
}

function toBytes(letters: string): Uint8Array {
  const bytes = new Uint8Array(Math.floor((BITS * letters.length) / 8))
  let [held, bits, end] = [0, 0, 0]
  for (let i = 0; i < letters.length; i++) {
    held = ((held << BITS) | (letters.charCodeAt(i) - FIRST)) & 0x3fffff
    for (bits += BITS; bits >= 8; ) {
      bits -= 8
      bytes[end++] = held >> bits
    }
  }
  return bytes
}

export function squeeze(text: string): string {
  const bytes = new TextEncoder().encode(text)
  return bytes.length + toLetters(pointBack(bytes))
}

const SQUEEZED = new RegExp(`^(\\d+)([${String.fromCharCode(FIRST)}-${String.fromCharCode(LAST)}]+)$`)

/** The text that was squeezed; nothing when it isn't one. */
export function expand(squeezed: string): string | undefined {
  const [, length, letters] = SQUEEZED.exec(squeezed) ?? []
  if (!letters || Number(length) > LONGEST) return undefined
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(followPointers(toBytes(letters), Number(length)))
  } catch {
    return undefined
  }
}
