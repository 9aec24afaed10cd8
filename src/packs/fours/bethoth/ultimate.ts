// Bethoth's ultimate: the edict is written in one stroke and stamped before the ink is dry.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inLang } from '../../../core/language.ts'
import * as Fours from '../scenes/kit.ts'

const { acted, eased, lerp, rect, seg, addGlow } = Kit

const STROKE = [176, 72, 216, 64, 262, 70, 222, 88, 182, 104, 226, 100, 264, 106, 220, 80, 214, 122, 186, 134, 258, 128]

function edict(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const written = seg(t, 0.25, 0.95)
  const stamped = eased(t, 1, 1.2)

  Fours.courtRoom(g)
  Fours.hangingSheet(g, 156, 46, 128, 148)
  for (let i = 0; i < 6; i++) rect(g, '#d8b8a0', 164, 66 + 22 * i, 112, 1)
  const hand = acted(S, P, 84, Fours.COMBO_FEET)
  if (written > 0) Fours.brush(g, STROKE, written, '#1c1218', 4)
  Fours.stamp(g, 222, 163, lerp(2.4, 1, stamped), inLang('УКАЗ'), stamped)
  addGlow(g, hand.x, hand.y, 10 + 20 * written, '#ffc880', 0.8 * written)
}

Kit.addFilms('bethoth', {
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
})
