// Shozhim's ultimate: the wand rises, hearts grow around her, and she is embarrassed by all of it.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { TURN } from '../paint.ts'
import { FEET, heartShield, inPink, wand } from '../scenes/props.ts'

const { eased, ell, FLOOR, hero, lerp, rgba, seg } = Kit
const { sin, cos } = Math

function loveWins(S: Kit.CineStage): void {
  const { g, t, T } = S
  const pink = inPink()
  const wandY = lerp(110, 54, eased(t, 0.05, 0.4))
  Kit.skyOf(g, '#2a0a24', '#2a0a20', [0.6, '#5a1a44'])
  Kit.lighter(g, () => {
    for (let i = 0; i < 12; i++) {
      const [from, to] = [0, 0.14].map((edge) => 0.4 * T + (TURN * i) / 12 + edge)
      Kit.poly(g, rgba('#ff9ad0', 0.1), [
        160,
        100,
        160 + 300 * cos(from),
        100 + 300 * sin(from),
        160 + 300 * cos(to),
        100 + 300 * sin(to),
      ])
    }
  })
  hero(S, pink, 160, FEET, { v: Kit.without(pink, 'heartwand') })
  wand(g, 186, wandY, 1.4, 0.2)
  for (const [i, x] of [70, 250, 120, 200].entries()) {
    const grown = seg(t - 0.15 * i, 0.35, 0.7)
    heartShield(g, x, FLOOR - 40, 34 * grown, 1, 0.35 * grown)
  }
  for (const x of [153, 167]) ell(g, rgba('#ff5a7a', 0.7 * seg(t, 1.1, 1.5)), x, 95, 3, 1.6)
}

Kit.addFilms('shozhim', {
  ult: {
    line: 'Любовь... ну... победит. Вроде.',
    side: 'l',
    d: 1.6,
    team: 'shield',
    sfx: [
      [0.05, 'sparkle'],
      [0.4, 'shield'],
      [0.7, 'shield'],
      [1, 'shield'],
      [1.35, 'star4'],
    ],
    act: loveWins,
  },
})
