// Rebozhyx's ultimate: three of her, one on the ridge, and everything that was overdue arrives at once.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

const { eOut, hx, lerp, seg, shine } = Kit

/** When the presents of the three reach their foes, and when the house itself gives up. */
const LANDS = [0.8, 0.94, 1.08]
const BURSTS = 1.24

const HUGS = poseOf([-4, 4, [30, 92], [30, 100], [-12, -2], [14, 2]], 'an armful of parcels')
const HURLS = poseOf([20, -8, [-80, -60], [60, 74], [-38, -44], [46, -4]], 'hurls a parcel')

function openTheHouse(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Lab.goldSky(g, T, 180)
  S.lamp({ at: [230, 50], colour: '#fff0c0', reach: 150, shadow: '#5c2c20', depth: 0.4 })
  if (t < 0.42) {
    // She opens the door a crack. It is all still there.
    const open = eOut(seg(t, 0.14, 0.26))
    Lab.toyHouse(S, 230, 214, { s: 2.6, open })
    shine(g, 200, 170, 90 * open, '#fff2c8', 0.8)
    const shot = Kit.closeUp(92, {
      k: 2.2,
      pose: t < 0.24 ? 'reach' : HUGS,
      v: t < 0.24 ? { mood: 'smile' } : { mouth: 'open', mood: 'smile' },
    })
    S.fig(P.look, ...shot)
    if (t >= 0.24) {
      const hand = Kit.handOf(S, P.look, ...shot)
      for (const [i, [dx, dy]] of [
        [0, 4],
        [18, 0],
        [6, -20],
      ].entries())
        Kit.gift(g, hand.x + dx!, hand.y + dy!, 12, 0.1 * i - 0.1)
      Kit.grip(S, P.look, ...shot)
    }
    for (let i = 0; i < 7; i++) {
      const k = seg(t, 0.24 + 0.01 * i, 0.42 + 0.01 * i)
      const at = Kit.thrown({ x: 196, y: 176 }, { x: 120 + 46 * i, y: 60 + 20 * hx(i, 1, 4) }, k, 20)
      if (k > 0) Kit.gift(g, at.x, at.y, 8, 5 * k + i)
    }
    return
  }
  const full = t - BURSTS
  Kit.jolted(S, full > 0 ? BURSTS : (LANDS.findLast((at) => t >= at) ?? 9), full > 0 ? 7 : 3, () => {
    const { feet, tall } = Kit.rowOf(P, 262, 206)
    const home = { x: 108, y: 192 }
    Kit.shadow(g, home.x, home.y, 120)
    // It has held its breath for years.
    const swollen = 1 + 0.05 * Math.sin(60 * t) * seg(t, 1.08, BURSTS)
    if (full > 0) shine(g, home.x - 14, home.y - 30, 110 * eOut(full / 0.1), '#fff2c8', 0.8)
    Lab.toyHouse(S, home.x, home.y, { s: 1.62 * swollen, grows: true, open: 1 })
    Kit.victims(S, P, 262, 206, ...LANDS, BURSTS + 0.08)
    // One stands on the ridge, one in the door, and one is late.
    const sisters: readonly Kit.Place[] = [
      [home.x + 16, home.y - 100, 0.42],
      [home.x + 34, 211, 0.6],
      [36, 218, 0.84],
    ]
    for (const [i, [x, y, s]] of sisters.entries()) {
      const at = LANDS[i]!
      const throwing = t > at - 0.14 && t < at + 0.1
      const glad = full > 0
      const o = { k: 2, s, pose: glad ? 'cheer' : throwing ? HURLS : 'lift', v: { mouth: 'open', mood: 'smile' } } as const
      if (i) Kit.shadow(g, x, y - 1, 50 * s)
      S.fig(P.look, x, y, o)
      const hand = Kit.handOf(S, P.look, x, y, o)
      const target = feet[i % feet.length]
      if (!target) continue
      const chest = { x: target.x, y: target.y - 0.55 * tall }
      const k = seg(t, at - 0.14, at)
      const flown = Kit.thrown(hand, chest, k, 26)
      if (k < 1) Kit.gift(g, flown.x, flown.y - 4, 8 + 8 * s, 9 * k)
      Kit.impact(g, chest.x, chest.y, 44, seg(t, at, at + 0.24), '#ffd070', i + 2)
    }
    if (full < 0) return
    for (let i = 0; i < 26; i++) {
      const k = seg(full, 0.006 * i, 0.24 + 0.006 * i)
      if (k <= 0) continue
      const at = Kit.thrown(
        { x: home.x - 12, y: home.y - 20 },
        { x: 196 + 130 * hx(i, 1, 8), y: 200 - 26 * hx(i, 2, 8) },
        k,
        60 + 50 * hx(i, 3, 8),
      )
      Kit.gift(g, at.x, at.y, 6 + 5 * hx(i, 4, 8), k < 1 ? 8 * k + i : 0.4 * hx(i, 5, 8) - 0.2)
    }
    for (let i = 0; i < 12; i++) {
      const way = eOut(full / 0.34)
      Lab.petalFlower(g, 256 + 76 * way * Math.cos(i), 150 + 54 * way * Math.sin(1.7 * i), 3 + 5 * way, 1)
    }
  })
  Lab.seeds(g, T, 14, 173, 0.9)
  Kit.flare(S, '#fff2c8', 0.4, BURSTS, lerp(BURSTS, 1.6, 0.3))
}

export const rebozhyxUlt = {
  ult: {
    line: 'Всем, всё и сразу! Ой, и ещё по разу!',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'whoosh'],
      [0.7, 'ult'],
      [1.05, 'sparkle'],
      [1.25, 'crit'],
      [1.4, 'break'],
    ],
    act: openTheHouse,
  },
} satisfies Partial<Kit.HeroFilms>
