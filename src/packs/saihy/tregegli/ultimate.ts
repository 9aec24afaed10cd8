// Tregegli's ultimate: she bows to the guests, and one beat of the wings behind her makes it warm.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eIn, eOut, FLOOR, lerp, placed, poly, seg, shine } = Kit

const BEAT = 0.98

const BOWS = poseOf([30, 14, [26, 58], [34, 50], [-6, 0], [8, 0]], 'bows to the guests')
const GIGGLES = poseOf([-6, 8, [-30, 40], [40, 172], [-8, -2], [10, 2]], 'giggles behind a hand')

function warmWelcome(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Saihy.inn(g)
  if (t < 0.44) {
    // How kind of you to come.
    Kit.flash(g, '#200810', 0.25)
    S.lamp({ at: [220, 120], colour: '#ffe0b0', reach: 140, shadow: '#1c0c18', depth: 0.5 })
    const up = seg(t, 0.26, 0.36)
    S.fig(
      P.look,
      ...Kit.closeUp(120, {
        k: 2.3,
        pose: up > 0.5 ? 'open' : BOWS,
        v: up > 0.5 ? { mood: 'smile' } : { closed: true, mood: 'gentle' },
      }),
    )
    Saihy.petals(g, 1.5 * T, 40, 85, '#ff8ab0', 1)
    return
  }
  const lit = t - BEAT
  Kit.flash(g, '#200810', 0.55)
  shine(g, 150, 100, 150, '#ff8a50', 0.4 + 0.3 * Kit.dying(t, BEAT, 1.3))
  S.lamp({ at: [170, 90], colour: '#ffb080', reach: 140, shadow: '#1c0814', depth: 0.55 })
  Kit.jolted(S, BEAT, 6, () => {
    // It draws its wings back, bends over her, and beats once.
    const back = eOut(seg(t, 0.7, 0.88))
    const blow = eIn(seg(t, 0.88, BEAT))
    const settles = eOut(seg(lit, 0.1, 0.5))
    const lean = lerp(lerp(-0.22 * back, 0.34, blow), 0.04, settles)
    const wide = lerp(lerp(1 - 0.3 * back, 1.34, blow), 1, settles)
    const x = 122
    placed(g, x, FLOOR, lean, 1, () => {
      g.scale(wide, 1)
      placed(g, -x, -FLOOR, 0, 1, () => Saihy.double(S, 'refamai', x, 160, eOut(seg(t, 0.44, 0.7)), { t: 3 * T }))
    })
    const aim = Kit.victims(S, P, 262, 206, BEAT + 0.06)
    const flown = eOut(seg(lit, -0.02, 0.22))
    if (flown > 0 && lit < 0.34) {
      // A wave of feathers that burn.
      for (let i = 0; i < 30; i++) {
        const k = flown * (0.5 + 0.7 * Kit.hx(i, 1, 5))
        const [fx, fy] = [lerp(150, 330, k), lerp(70 + 100 * Kit.hx(i, 2, 5), 120 + 80 * Kit.hx(i, 2, 5), k)]
        Kit.fireTail(g, fx, fy, 0.2, 44, 6, '#ff7a30')
        placed(g, fx, fy, 0.2 + 0.3 * Math.sin(9 * T + i), 1, () => {
          poly(g, i % 2 ? '#ff9ab0' : '#ffd0c0', [-11, 0, -2, -4, 11, 0, -2, 4])
          Kit.path(g, '#c83048', 1, [-11, 0, 9, 0])
        })
      }
    }
    for (const i of [0, 1, 2, 3])
      Kit.flames(
        g,
        aim.x - 66 + 44 * i,
        FLOOR + 2,
        62,
        (i % 2 ? 66 : 48) * eOut(seg(lit, 0.05 + 0.03 * i, 0.24 + 0.03 * i)),
        T,
        Kit.FIRE,
        i,
      )
    Kit.impact(g, aim.x, 164, 70, seg(lit, 0.05, 0.4), '#ffb060', 3)
    const giggling = lit > 0.3
    Kit.shadow(g, 56, 212, 46)
    S.fig(P.look, 56, 213 + (giggling ? 1.5 * Math.sin(44 * T) : 0), {
      k: 2,
      s: 0.84,
      pose: giggling ? GIGGLES : 'open',
      v: giggling ? { closed: true, mouth: 'open' } : { mood: 'smile' },
    })
  })
  Saihy.petals(g, 1.5 * T, 40, 85, '#ff8ab0', 1)
  Kit.flare(S, '#ffd8a0', 0.5, BEAT, BEAT + 0.1)
}

export const tregegliUlt = {
  ult: {
    line: 'Располагайтесь. У нас натоплено.',
    side: 'l',
    d: 1.7,
    team: 'heal',
    sfx: [
      [0.1, 'sparkle'],
      [0.4, 'whoosh'],
      [0.85, 'ult'],
      [1.05, 'crit'],
      [1.3, 'heal'],
    ],
    act: warmWelcome,
  },
} satisfies Partial<Kit.HeroFilms>
