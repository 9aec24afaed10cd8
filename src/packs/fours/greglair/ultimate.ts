// Greglair's ultimate: four of a kind are dealt while she sleeps, and she wakes for the winnings.
import { clipped } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Fours from '../scenes/kit.ts'

const { eased, eOut, flare, hump, hx, lerp, rgba, seg, shine, waning } = Kit
const { sin, cos, PI } = Math

/** The far edge of the table. */
const EDGE = 164
/** Bent over it, the head on her arms. */
const DOZES = poseOf([50, 20, [78, 132], [70, 118], [0, 0], [0, 0], 'over'], 'dozes')

function fourOfAKind(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const won = seg(t, 0.95, 1.55)

  bgLayer(g, 'tile-table', Fours.tileTable)
  shine(g, 116, 160, 110, '#60ffa0', 0.6 * hump(won))
  // They sit at her table, and she sleeps on its edge.
  Kit.victims(S, P, 116, 168, 1)
  clipped(g, { x: -60, y: 0, w: 440, h: EDGE }, () =>
    Kit.hero(S, P, 262, EDGE + 76, {
      s: Kit.WHOLE.s,
      flip: true,
      pose: won === 0 ? DOZES : won < 0.45 ? 'thrust' : 'cheer',
      v: won > 0.2 ? { mood: 'sly' } : { closed: true },
    }),
  )
  for (let i = 0; i < 4; i++) {
    const dealt = eased(t, 0.2 + 0.2 * i, 0.4 + 0.2 * i)
    const at = 196 - 34 * i
    Fours.shadow(g, at, 196, 30 * dealt)
    Fours.tile(g, lerp(232, at, dealt), lerp(EDGE - 4, 178, dealt), 2.2, 1, 4 * (1 - dealt), dealt)
  }
  // One sweep of her arm, and all that lay on the table flies at them.
  for (let i = 0; won > 0 && i < 34; i++) {
    const way = eOut(seg(won, 0.2 * hx(i, 8, 104), 1)) * (120 + 170 * hx(i, 6, 104))
    const angle = PI + 0.9 * (hx(i, 7, 104) - 0.4)
    Fours.tile(g, 220 + way * cos(angle), 146 + way * sin(angle), 1.2, i, 8 * won + i, 3 * (1 - won))
  }
  for (let i = 0; i < 3; i++) {
    const risen = (0.7 * T + i / 3) % 1
    Fours.sign(g, 'z', 262 + 16 * risen, 108 - 40 * risen, 10 + 3 * i, rgba('#e0ffe8', hump(risen) * waning(t, 0.95, 1.05)))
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
