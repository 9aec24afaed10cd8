// Notes and chords by name, and chords led from one to the next with the shortest steps.

const LETTERS: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }

/** The key of a note such as "f#4"; c4 is 60. */
export function keyOf(name: string): number {
  const match = /^([a-g])(#|b)?(-?\d)$/.exec(name)
  if (!match) throw new Error(`No note: ${name}`)
  const [, letter, accidental, octave] = match
  return LETTERS[letter!]! + (accidental === '#' ? 1 : accidental === 'b' ? -1 : 0) + (Number(octave) + 1) * 12
}

const QUALITIES: Readonly<Record<string, readonly number[]>> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  5: [0, 7],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  mmaj7: [0, 3, 7, 11],
  9: [0, 4, 10, 14],
  m9: [0, 3, 10, 14],
  maj9: [0, 4, 11, 14],
  add9: [0, 4, 7, 14],
  madd9: [0, 3, 7, 14],
  sus2: [0, 2, 7],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  '7b9': [0, 4, 10, 13],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
  aug: [0, 4, 8],
}

export interface Chord {
  /** Beats from the section's start, and how long it lasts. */
  at: number
  length: number
  name: string
  /** Pitch classes: the bass, and the chord's own from its root up. */
  bass: number
  root: number
  tones: readonly number[]
}

function chordOf(name: string): Omit<Chord, 'at' | 'length'> {
  const match = /^([A-G])(#|b)?([^/]*)(?:\/([A-G])(#|b)?)?$/.exec(name)
  const quality = match && QUALITIES[match[3]!]
  if (!match || !quality) throw new Error(`No chord: ${name}`)
  const pitch = (letter: string, accidental?: string): number =>
    (LETTERS[letter.toLowerCase()]! + (accidental === '#' ? 1 : accidental === 'b' ? 11 : 0)) % 12
  const root = pitch(match[1]!, match[2])
  return { name, root, bass: match[4] ? pitch(match[4], match[5]) : root, tones: quality.map((step) => (root + step) % 12) }
}

/** Reads "Dm7 | Bb C | A7": bars between strokes, the chords of a bar in equal parts; "%" repeats the bar before. */
export function progression(text: string, beats: number): Chord[] {
  const chords: Chord[] = []
  let before: string[] = []
  text.split('|').forEach((bar, i) => {
    const names = bar.trim().split(/\s+/)
    before = names[0] === '%' ? before : names
    const length = beats / before.length
    before.forEach((name, j) => {
      chords.push({ at: i * beats + j * length, length, ...chordOf(name) })
    })
  })
  return chords
}

/** The keys of each chord between two bounds, as near as possible to those of the chord before. */
export function voicings(chords: readonly Chord[], voices: number, low: number, high: number): number[][] {
  const centre = (low + high) / 2
  let before: number[] | null = null
  return chords.map(({ tones }) => {
    // With more tones than voices the fifth is the one to miss.
    const needed = tones.length > voices ? tones.filter((_, i) => i !== 2).slice(0, voices) : tones
    let best: number[] = []
    let least = Number.POSITIVE_INFINITY
    for (const keys of choices(needed, voices, low, high)) {
      const spread = keys.slice(1).reduce((sum, key, i) => sum + (key - keys[i]! < 2 ? 6 : 0), 0)
      const middle = Math.abs(keys.reduce((sum, key) => sum + key, 0) / keys.length - centre)
      const moved = before ? keys.reduce((sum, key, i) => sum + Math.abs(key - before![i]!), 0) : 0
      const cost = moved + spread + middle * 0.6
      if (cost < least) [best, least] = [keys, cost]
    }
    before = best
    return best
  })
}

const known = new Map<string, number[][]>()

/** Every way to lay the tones into the range: each of them at least once, from low to high. */
function choices(tones: readonly number[], voices: number, low: number, high: number): number[][] {
  const name = [voices, low, high, ...tones].join()
  if (!known.has(name)) known.set(name, lay(tones, voices, low, high))
  return known.get(name)!
}

function lay(tones: readonly number[], voices: number, low: number, high: number): number[][] {
  const all: number[] = []
  for (let key = low; key <= high; key++) if (tones.includes(key % 12)) all.push(key)
  const found: number[][] = []
  const extend = (keys: number[], from: number): void => {
    if (keys.length === voices) {
      if (keys.at(-1)! - keys[0]! <= 19 && tones.every((tone) => keys.some((key) => key % 12 === tone))) found.push(keys)
      return
    }
    for (let i = from; i < all.length; i++) extend([...keys, all[i]!], i + 1)
  }
  extend([], 0)
  return found.length > 0 ? found : choices(tones, voices, low, high + 1)
}
