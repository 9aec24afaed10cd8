// The beats of the heroes' own scenes, each under its hero's id and its own name: 'beplar' and 'bike' are `beplarBike`.
import type { BeatPainters } from '../../../film/beats.ts'
import * as Beplar from './beplar.ts'
import * as Bredipal from './bredipal.ts'
import * as Pazhaglyn from './pazhaglyn.ts'
import * as Plugris from './plugris.ts'
import * as Rise from './rise.ts'
import * as Tregegli from './tregegli.ts'

const BEATS: BeatPainters = { ...Pazhaglyn, ...Beplar, ...Plugris, ...Tregegli, ...Bredipal, ...Rise }

export const beatOf = (hero: string, beat: string): BeatPainters[string] => BEATS[hero + beat[0].toUpperCase() + beat.slice(1)]
