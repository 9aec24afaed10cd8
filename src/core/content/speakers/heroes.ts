// Speakers who look like a playable character, in every coat that the player has put on them, and go by another name.
// Every other hero speaks under its own.
import type { SpeakerDef } from '../speakers.ts'

export const heroes = {
  grobrax: { name: '@', char: 'grobrax' },
  // The body that the player didn't choose. It never says a word.
  second: { name: '', char: 'grobrax' },
  kaiskyn_doll: { name: 'Кукла Кайскин', char: 'kaiskyn' },
  queblik_mabreska: { name: 'Квеблик', char: 'queblik' },
  drefledux: { name: 'Веклайт', char: 'drefledux' },
} satisfies Record<string, SpeakerDef>
