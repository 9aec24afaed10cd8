// The hash by which the players of a table compare their games.

export const FNV_START = 2166136261
const PRIME = 16777619
const bits = new DataView(new ArrayBuffer(8))

/** Mixes the two words of a number into a hash. A missing number counts as 0. */
export function mix(hash: number, value: number | undefined): number {
  // −0 and what is no number are 0 too.
  bits.setFloat64(0, value || 0, true)
  return Math.imul(Math.imul(hash ^ bits.getUint32(0, true), PRIME) ^ bits.getUint32(4, true), PRIME)
}

export function mixText(hash: number, text: string): number {
  let h = hash
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), PRIME)
  return h
}

/** Eight digits. */
export const hex = (hash: number): string => (hash >>> 0).toString(16).padStart(8, '0')
