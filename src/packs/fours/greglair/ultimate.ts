// Greglair's ultimate: four of a kind are dealt while she sleeps, and she wakes for the winnings.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Fours from '../scenes/kit.ts'

const { eased, eOut, flare, hero, hump, hx, lerp, rgba, seg, shine, waning } = Kit
const { sin, cos, PI } = Math

function fourOfAKind(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const won = seg(t, 0.95, 1.55)

  bgLayer(g, 'tile-table', Fours.tileTable)
  shine(g, 116, 160, 110, '#60ffa0', 0.6 * hump(won))
  for (let i = 0; won > 0 && i < 30; i++) {
    const way = eOut(won) * (60 + 100 * hx(i, 6, 104))
    const angle = -PI * (0.08 + 0.028 * i)
    Fours.tile(g, 116 + way * cos(angle), 168 + 0.85 * way * sin(angle), 1.1, i, 8 * won + i, 3 * (1 - won))
  }
  for (let i = 0; i < 4; i++) {
    const dealt = eased(t, 0.3 + 0.2 * i, 0.5 + 0.2 * i)
    Fours.shadow(g, 62 + 36 * i, 196, 30 * dealt)
    Fours.tile(g, 62 + 36 * i, lerp(40, 178, dealt), 2.2, 1, 4 * (1 - dealt), dealt)
  }
  hero(S, P, 250, Fours.FEET, { flip: true, rot: 0.07 * waning(t, 0.95, 1.1), v: won > 0.2 ? { mood: 'sly' } : { closed: true } })
  for (let i = 0; i < 3; i++) {
    const risen = (0.7 * T + i / 3) % 1
    Fours.sign(g, 'z', 282 + 16 * risen, 98 - 40 * risen, 10 + 3 * i, rgba('#e0ffe8', hump(risen) * waning(t, 0.95, 1.05)))
  }
  flare(S, '#d8ffe0', 0.5, 0.95, 1.07)
}

export const greglairUlt = {
  ult: {
    line: 'М-м... опять четыре? Ну надо же.',
    side: 'r',
    v: { closed: true },
    d: 1.55,
    sfx: [
      [0.1, 'shuffle'],
      [0.4, 'select'],
      [0.6, 'select'],
      [0.8, 'select'],
      [1, 'crit'],
    ],
    act: fourOfAKind,
  },
} satisfies Partial<Kit.HeroFilms>
