// Bethoth's ultimate: the edict is written in one stroke and stamped before the ink is dry.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inLang } from '../../../core/language.ts'
import * as Fours from '../scenes/kit.ts'

const { eased, eIn, hero, lerp, placed, poly, rect, seg, shine, waning } = Kit
const STROKE = [176, 72, 216, 64, 262, 70, 222, 88, 182, 104, 226, 100, 264, 106, 220, 80, 214, 122, 186, 134, 258, 128]

function edict(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const written = seg(t, 0.25, 0.95)
  const stamped = eased(t, 1, 1.2)
  const tip = 2 * Math.max(1, Math.floor(11 * written) - 1)

  Fours.courtRoom(g)
  Fours.hangingSheet(g, 156, 46, 128, 148)
  for (let i = 0; i < 6; i++) rect(g, '#d8b8a0', 164, 66 + 22 * i, 112, 1)
  if (written > 0) Fours.brush(g, STROKE, written, '#1c1218', 4)
  placed(g, STROKE[tip] + 60 * eIn(seg(t, 0.95, 1.1)), STROKE[tip + 1], 0.6, 1, () => {
    g.globalAlpha *= seg(t, 0.1, 0.25) * waning(t, 0.95, 1.1)
    rect(g, '#a86838', -1.5, -46, 3, 36)
    poly(g, '#1c1218', [0, 1, -4, -8, -2, -13, 2, -13, 4, -8])
  })
  Fours.stamp(g, 222, 163, 1.2 * lerp(2.4, 1, stamped), inLang('УКАЗ'), stamped)
  shine(g, 84, 140, 70, '#c06888', 0.4)
  hero(S, P, 84, Fours.FEET, { v: written < 1 ? { closed: true } : { mood: 'stern' } })
  shine(g, 104, 176, 10 + 20 * written, '#ffc880', 0.8 * written)
}

export const bethothUlt = {
  ult: {
    line: 'Записано: победить. Срок — сейчас.',
    side: 'r',
    team: 'speed',
    d: 1.45,
    sfx: [
      [0.25, 'shuffle'],
      [0.6, 'swing'],
      [1.05, 'hit'],
      [1.2, 'buff'],
    ],
    act: edict,
  },
} satisfies Partial<Kit.HeroFilms>
