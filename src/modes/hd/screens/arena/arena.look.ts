// The live screen of the arena at its busiest.
import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { play, runOf, seat } from '../../arena/test-arena.ts'
import { hd } from '../../run/record.ts'
import type { HdPlayer, HdRun } from '../../types.ts'
import type { ArenaScreen } from './screen.ts'

const LEARNED: Partial<HdPlayer> = { lvl: 20, abil: { q: 5, e: 5, t: 5, r: 3 }, picks: { 10: 0, 20: 0 }, gold: 4200 }

/** Opens the arena of a made-up run and lets a script play it for so many seconds. */
export function inArena(ui: UI, heroes: readonly (string | HdPlayer)[], run: Partial<HdRun>, seconds = 0): ArenaScreen {
  ui.newGame()
  ui.screens.length = 0
  const game = ui.game!
  hd(game).run = runOf(heroes, run)
  const S = ui.openHdArena()!
  const { arena } = S
  if (seconds) arena.startWave()
  for (let i = 0; i < seconds * 30; i++) {
    play(arena)
    arena.step()
    if (i < seconds * 30 - 20) arena.events = []
    else S.drain()
  }
  S.follow(1)
  return S
}

const CREW = ['quainyk', 'klehogyth', 'fogor', 'dashas'].map((hero) => seat(hero, LEARNED))

/** One of each stroke, halfway through its life. */
function strokes(ui: UI): void {
  const S = inArena(ui, ['grobrax'], {})
  const { x, y } = S.hero
  const shapes = { r: 44, ang: -0.6, arc: 1.4, len: 80, w: 24 }
  const kinds = ['arc', 'ring', 'boom', 'throw', 'slash', 'line', 'tresodrun', 'dethain', 'doll', 'bolt']
  const elements = ['fire', 'ice', 'elec', 'wind', 'quant', 'imag', 'phys', 'heal'] as const
  const draw = S.draw.bind(S)
  S.draw = (c) => {
    S.flashes = kinds.map((fx, i) => {
      const at = { x: x - 240 + 120 * (i % 5), y: y - 90 + 130 * Math.floor(i / 5) }
      return { kind: 'fx', fx, ...at, ...shapes, tx: at.x + 60, ty: at.y - 20, elem: elements[i % 8], t: 0.2, d: 0.4 }
    })
    draw(c)
  }
}

export default {
  'hd-arena-strokes': { show: strokes, play: '2.5' },
  'hd-arena': { show: (ui) => void inArena(ui, ['grobrax'], {}), play: '2.5' },
  'hd-arena-wave': { show: (ui) => void inArena(ui, [seat('quainyk', { lvl: 4, pts: 1 })], { wave: 4 }, 24), play: '2.5' },
  'hd-arena-crowd': { show: (ui) => void inArena(ui, CREW, { wave: 19, base: { hp: 1e9 } }, 45), play: '2.5' },
  'hd-arena-boss': { show: (ui) => void inArena(ui, CREW, { wave: 20, base: { hp: 1e9 } }, 30), play: '2.5' },
} satisfies Looks
