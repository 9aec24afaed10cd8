// Bredipal's ultimate: a roar, some very neat needlework, and then a giant on strings.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { BASELINE, lettering } from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eOut, lerp, seg } = Kit

const CUT = 0.5
const LANDS = 1.35

function roar(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Kit.skyOf(g, '#30080c', '#a83420')
  Kit.speedLines(g, T, 92, 130, 50, '#ffb070', 0.7, 80)
  Kit.jolted(S, 0.06, 9, () => {
    const loud = seg(t, 0.04, 0.14)
    for (let i = 0; i < 4 && loud > 0; i++) {
      const k = (3 * T + i / 4) % 1
      Kit.swoosh(g, Kit.rgba('#ff9050', 1 - k), 16 * (1 - k), 92, 128, 40 + 230 * k, 30 + 130 * k, -0.75, 0.75)
    }
    S.bust(P.look, 84, BASELINE, 168, { v: Saihy.shouting(t, 0.04) })
    Kit.placed(g, 226, 126, -0.14, eOut(loud) * (1 + 0.05 * Math.sin(50 * t)), () => {
      for (const [off, col] of [
        [4, '#30080c'],
        [0, '#ffe060'],
      ] as const)
        lettering(g, 'ТИХО!', off, 14 + off, 'bold 50px serif', col)
    })
  })
}

/** Both hands high, and one of them pulled down. */
const STRINGS = poseOf([-4, -8, [-138, -168], [130, 158], [-14, -4], [16, 2]], 'holds the strings')
const PULLS = poseOf([10, 4, [-130, -176], [50, 22], [-22, -10], [28, 2]], 'pulls the string')

function needlework(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  Saihy.atelier(g)
  Kit.flash(g, '#140808', 0.62)
  S.lamp({ at: [150, 40], colour: '#ffd8a0', reach: 140, shadow: '#1c0c14', depth: 0.5 })
  const struck = t - LANDS
  const pulled = Kit.eIn(seg(t, LANDS - 0.24, LANDS))
  Kit.jolted(S, LANDS, 7, () => {
    Kit.lightCone(g, '#ffe0a0', 0.22, 240, 256, 64)
    const foe = Kit.victims(S, P, 256, 206, 0.9, 1.1, LANDS)
    const { x, y, s } = foe
    const pose = t < 1.12 ? 'reach' : t < LANDS - 0.2 ? STRINGS : struck < 0.34 ? PULLS : 'guard'
    const him: Kit.Stance = [
      48,
      213,
      { k: 2, s: 0.84, pose, v: struck > 0.34 ? { closed: true, blush: true } : { mood: 'serious' } },
    ]
    const [hand, other] = [Kit.handOf(S, P.look, ...him), Kit.handOf(S, P.look, ...him, -1)]
    if (t > 1.06) {
      // It comes down on its strings, out of the dark beside the foe, and swings back.
      const angle = struck < 0 ? 0.1 : lerp(0.1, 0.34, eOut(seg(struck, 0.04, 0.5)))
      const top = { x: 196, y: -70 }
      Kit.placed(g, top.x, top.y - 230 * (1 - pulled), angle, 1, () => {
        for (const aside of [-40, -12, 14, 42]) Kit.path(g, '#ffd850', 1.6, [0.3 * aside, 0, aside, 150 - Math.abs(aside)])
        Kit.placed(g, -196, 62, 0, 1, () => Saihy.double(S, 'baibli', 196, 146, 1, { swing: lerp(0.7, -0.7, pulled) }))
      })
      if (struck < 0.34) for (const at of [hand, other]) Kit.path(g, '#ffd850', 1.4, [at.x, at.y, at.x + 12, 24])
    }
    Kit.shadow(g, 48, 212, 48)
    S.fig(P.look, ...him)
    if (struck < 0) {
      // Whoever is sewn down holds still.
      for (const [i, share] of [0.62, 0.3].entries()) {
        const k = seg(t, 0.62 + 0.22 * i, 0.84 + 0.24 * i)
        const row = y - share * s
        Saihy.seam(g, row, k, [x - 0.4 * s, x + 0.4 * s - 60])
        if (k > 0 && k < 1)
          Kit.slack(g, '#ffd850', 1.6, hand, { x: 140, y: row + 30 }, { x: lerp(x - 0.4 * s, x + 0.4 * s, k), y: row })
      }
    }
    Kit.impact(g, x - 12, y - 0.5 * s, 76, seg(struck, 0, 0.36), '#ffd070', 5)
    // Somebody always sits down on top of it.
    if (struck > 0.3) Saihy.bunny(g, x + 4, 178 - 90 * (1 - Math.min(1, (struck - 0.3) / 0.16) ** 2), 1.7)
  })
}

export const bredipalUlt = {
  ult: {
    line: '...Простите. Тут надо ровненько.',
    side: 'r',
    d: 1.8,
    sfx: [
      [0.1, 'rumble'],
      [0.65, 'ult'],
      [0.9, 'hit'],
      [1.1, 'hit'],
      [1.35, 'crit'],
    ],
    act: (S, P) => (S.t < CUT ? roar(S, P) : needlework(S, P)),
  },
} satisfies Partial<Kit.HeroFilms>
