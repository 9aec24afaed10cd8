// Geglamain's ultimate: she breathes out before the moon, one cut crosses everything, and the moon comes apart last.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eOut, lerp, placed, seg, shine } = Kit
const { sin, cos } = Math

const CUTS = 0.95

const BREATHES = poseOf([8, 10, [16, 48], [-8, 56], [-20, -10], [24, -2]], 'a hand on the hilt, breathing out')
const PAST = poseOf([30, -14, [-70, -50], [84, 96], [-60, -66], [72, -8]], 'past them, the blade out')

function cutTheMoon(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const cut = t - CUTS
  Fives.winterSky(g, T)
  S.lamp({ at: [200, 80], colour: '#dcecff', reach: 150, shadow: '#0c1838', depth: 0.55 })
  if (t < 0.46) {
    // Her breath is the only thing that moves.
    shine(g, 206, 104, 150, '#a8c8ff', 0.6)
    Kit.moon(S, 214, 104, { s: 2, col: '#c4d8f4' })
    Fives.snowfield(g, 190)
    const shot = Kit.closeUp(116, { k: 2.3, pose: BREATHES, v: { closed: true } })
    S.fig(P.look, ...shot)
    Kit.breath(g, 150, 88, seg(t, 0.06, 0.44), '#ffffff', 0.7)
    Fives.snow(g, T, 30)
    return
  }
  Kit.jolted(S, CUTS + 0.08, 5, () => {
    shine(g, 190, 90, 130, '#a8c8ff', 0.5)
    // After the cut its upper half slides off, and comes back as if ashamed.
    const slid = cut < 0.12 ? 0 : 12 * Kit.hump(seg(cut, 0.12, 0.6))
    for (const side of [-1, 1]) {
      g.save()
      placed(g, 190, 90, -0.36, 1, () => {
        g.beginPath()
        g.rect(-120, side < 0 ? -120 : 0, 240, 120)
      })
      g.clip()
      Kit.moon(S, 190 + (side < 0 ? slid : -slid * 0.4), 90 - (side < 0 ? slid * 0.38 : 0), { s: 1.5, col: '#c4d8f4' })
      g.restore()
    }
    Fives.snowfield(g, 180)
    const aim = Kit.victims(S, P, 178, 206, CUTS + 0.06, CUTS + 0.22)
    const dash = eOut(seg(t, CUTS - 0.08, CUTS + 0.04))
    const x = lerp(48, 272, dash)
    const pose = cut < -0.08 ? 'poise' : cut < 0.34 ? PAST : BREATHES
    Kit.shadow(g, x, 212, 52)
    for (const back of dash > 0 && cut < 0.1 ? [130, 80, 40] : [])
      S.fig(P.look, x - back, 213, { k: 2, s: 0.84, pose: PAST, a: 0.34, tint: '#a8d8ff', ta: 0.8 })
    S.fig(P.look, x, 213, { k: 2, s: 0.84, pose, v: { closed: cut < -0.08 || cut >= 0.34 } })
    const left = Kit.waning(cut, 0.06, 0.34)
    if (cut > -0.06 && left > 0) {
      const to = lerp(2.9, 0.2, eOut(seg(cut, -0.06, 0.04)))
      for (const [ink, w] of [
        ['#2c7ce0', 30],
        ['#a8e0ff', 17],
        ['#ffffff', 7],
      ] as const)
        Kit.swoosh(g, Kit.rgba(ink, left), w * left, 170, 96, 170, 70, 2.95, to)
    }
    Kit.impact(g, aim.x, 166, 50, seg(cut, 0.05, 0.36), '#a8e0ff', 3)
    for (const [i, angle] of [-2.5, -0.9, 0.3, 1.1, 2.2].entries()) {
      const r = 17 * eOut(seg(cut, 0.1 + 0.04 * i, 0.36 + 0.04 * i))
      Fives.iceBloom(g, aim.x + 72 * cos(angle), 150 + 44 * sin(angle), r, Kit.waning(t, 1.5, 1.6))
    }
    Fives.snow(g, T, 24)
  })
  Kit.flare(S, '#f0f8ff', 0.5, CUTS, CUTS + 0.08)
}

export const geglamainUlt = {
  ult: {
    line: 'Всё станет явным... в лунном пламени!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'whoosh'],
      [0.95, 'swing'],
      [1.1, 'crit'],
      [1.3, 'break'],
    ],
    act: cutTheMoon,
  },
} satisfies Partial<Kit.HeroFilms>
