// Klehogyth's ultimate: the giant behind him raises his glaive, and brings it down on the other bank.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eIn, eOut, lerp, seg, shine } = Kit

const WAKES = 0.46
const FALLS = 0.9

const MIST = [
  [0, Kit.rgba('#b8a0f0', 0)],
  [0.6, Kit.rgba('#b8a0f0', 0.62)],
  [1, Kit.rgba('#ecdcff', 0.85)],
] as const

const CALLS = poseOf([-6, -8, [-70, -112], [70, 112], [-16, -4], [16, 2]], 'calls the spirit')
const ORDERS = poseOf([16, -8, [-56, -30], [92, 100], [-34, -38], [44, -4]], 'orders the blow')

function callTheGiant(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const struck = t - FALLS
  Kit.jolted(S, FALLS, 9, () => {
    Fives.grethaxNight(g, T, 170)
    if (t < WAKES) {
      // Behind closed eyes he is there already.
      const k = eOut(seg(t, 0.06, 0.36))
      shine(g, 170, 90, 150, '#8a60ff', 0.6 * k)
      Fives.giant(S, 186, lerp(430, 384, k), { s: 2.1, a: k })
      Kit.vgrad(g, 120, 200, MIST)
      Fives.terrace(g, 184)
      S.fig(
        P.look,
        ...Kit.closeUp(84, { k: 2.1, pose: CALLS, v: t < 0.26 ? { closed: true } : { mouth: 'open', mood: 'stern' } }),
      )
      for (const side of [-1, 1])
        shine(g, 186 + 11 * side, lerp(430, 384, k) - 290, 18 + 16 * Kit.dying(t, 0.26, WAKES), '#ffffff', 0.9 * k)
      return
    }
    // His arm goes back, and comes down with the whole of him.
    const lean =
      struck < 0
        ? lerp(lerp(0, -0.2, eOut(seg(t, WAKES, 0.74))), 0.62, eIn(seg(t, 0.77, FALLS)))
        : lerp(0.62, 0.5, eOut(seg(struck, 0.2, 0.6)))
    shine(g, 120, 90, 140, '#7a50ff', 0.4)
    Fives.giant(S, 112, 250, { s: 1.16, rot: lean })
    Kit.vgrad(g, 124, 174, MIST)
    Fives.terrace(g, 172)
    const aim = Kit.victims(S, P, 258, 206, FALLS, 1.05, 1.2)
    const tip = {
      x: 112 + 1.16 * (68 * Math.cos(lean) + 172 * Math.sin(lean)),
      y: 250 + 1.16 * (68 * Math.sin(lean) - 172 * Math.cos(lean)),
    }
    shine(g, tip.x, tip.y, 50, '#ffe8a8', 0.8)
    const left = Kit.waning(struck, 0.02, 0.26)
    if (t > 0.79 && left > 0) {
      Kit.swoosh(g, Kit.rgba('#c8a0ff', left), 44 * left, 112, 250, 214, 214, -1.36, lean - 1.2)
      Kit.swoosh(g, Kit.rgba('#fff6d8', left), 16 * left, 112, 250, 214, 214, -1.2, lean - 1.2)
    }
    Kit.shadow(g, 66, 212, 52)
    const him = t > 0.74 ? ORDERS : CALLS
    S.fig(P.look, 66, 213, { k: 2, s: 0.82, pose: him, v: { mouth: struck < 0.34 ? 'open' : undefined, mood: 'stern' } })
    if (struck < 0) return
    Kit.impact(g, aim.x, 170, 100, seg(struck, 0, 0.4), '#d8b8ff', 3)
    // One bolt follows it down, and stays for two beats.
    if (struck < 0.3) Kit.bolt(g, aim.x + 34, 22, aim.x + 8, 198, Math.floor(9 * struck), Fives.LIGHTNING, 9)
  })
  Kit.flare(S, '#e0d0ff', 0.5, FALLS, FALLS + 0.1)
}

export const klehogythUlt = {
  ult: {
    line: 'Блистательный дух, внемли моим словам.',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.6,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'ult'],
      [0.9, 'crit'],
      [1.05, 'crit'],
      [1.2, 'crit'],
      [1.35, 'break'],
    ],
    act: callTheGiant,
  },
} satisfies Partial<Kit.HeroFilms>
