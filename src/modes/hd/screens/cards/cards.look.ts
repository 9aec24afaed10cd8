// The hero card at the beginning, at the end and in the build mode.
import type { Looks } from '../../../../look.ts'
import { seat } from '../../arena/test-arena.ts'
import type { HdPlayer, HdRun } from '../../types.ts'
import { inArena } from '../arena/arena.look.ts'

export const RICH = seat('bigroth', {
  lvl: 13,
  exp: 222,
  pts: 2,
  abil: { q: 4, e: 3, t: 2, r: 2 },
  picks: { 10: 1 },
  cone: { id: 'journey', sup: 3 },
  items: [
    { id: 'relic', set: 'knight', slot: 'head', up: 3 },
    { id: 'relic', set: 'knight', slot: 'hands', up: 1 },
    { id: 'relic', set: 'knight', slot: 'body', up: 0 },
    { id: 'relic', set: 'knight', slot: 'feet', up: 0 },
    { id: 'medkit', n: 3 },
    null,
  ],
})

export const BUILD = seat('vegyx', {
  lvl: 9,
  abil: { q: 3, e: 2, t: 2, r: 0 },
  kit: { q: 'klehogyth.q', e: 'klehogyth.e', t: 'klehogyth.t' },
  gifts: ['klehogyth.tr0'],
})

/** The arena with the open card of a hero. */
const card = (player: string | HdPlayer, tab: number, run: Partial<HdRun> = {}): Looks[string] => ({
  show: (ui) => {
    inArena(ui, [player], run).card = { tab, top: 0 }
  },
  play: '2',
})

export default {
  'hd-card': card('quainyk', 0),
  'hd-card-abilities': card('quainyk', 1),
  'hd-card-gear': card(RICH, 2, { wave: 13 }),
  'hd-card-build': card(BUILD, 1, { wave: 6, mode: 'custom' }),
} satisfies Looks
