// Bloklovar's ultimate: four jabs, counted aloud, and an uppercut that goes straight to ten.
import { mirrored, poseOf } from '../../../art/people/figure/pose.ts'
import { FONT } from '../../../art/stage.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { eIn, eOut, hx, lerp, lettering, placed, poly, rect, seg, shine } = Kit

const HEAT = '#ffb060'
const JABS = [0.45, 0.6, 0.75, 0.9]
const TEN = 1.02
const [READY, JAB, SHOWS] = [mirrored('guard'), mirrored('thrust'), mirrored('lift')]
/** Low, with the iron fist at the knee, and then as high as he can. */
const DIPS = poseOf([-26, 14, [-30, -40], [-20, -110], [-70, 18], [30, 72]], 'dips')
const RISES = poseOf([14, 10, [-150, -178], [30, 96], [-30, -4], [20, 10]], 'uppercut')

/** The board that is carried round the ring. */
const board = Kit.prop((g, { gold }: { gold: boolean }) => {
  rect(g, '#5c3420', -2, 18, 4, 26)
  rect(g, gold ? '#f0b830' : '#d8d0c8', -25, -22, 50, 42)
  rect(g, gold ? '#7c1c18' : '#2c2830', -21, -18, 42, 34)
  for (const x of [-23, 21]) for (const y of [-20, 16]) rect(g, '#fff4d8', x, y, 2, 2)
})

function numeral(S: Kit.CineStage, x: number, y: number, s: number, n: number): void {
  board(S, x, y, { s, grows: true, gold: n === 10 })
  placed(S.g, x, y, 0, s, () => lettering(S.g, String(n), 0, 10, `bold 30px ${FONT}`, n === 10 ? '#ffe080' : '#ffffff'))
}

function countToTen(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  Fours.boxingHall(g)
  S.lamp({ at: [160, 30], colour: '#ffe8d0', reach: 140, shadow: '#200a10', depth: 0.55 })
  /** His iron arm is the left one, and nearer to the foe. */
  const iron = (place: Kit.Stance, rot: number, s: number, heat: number): void => {
    S.fig(P.look, ...place)
    const hand = Kit.handOf(S, P.look, ...place, -1)
    Fours.gauntlet(g, hand.x - 4 * s * Math.cos(rot), hand.y - 4 * s * Math.sin(rot), s, rot, heat)
  }
  if (t < 0.4) {
    const hot = seg(t, 0.08, 0.36)
    iron([112, 282 + 2 * Math.sin(16 * t), { k: 2.3, flip: true, pose: SHOWS, v: { mood: 'stern' } }], -1.4, 1.7, hot)
    Kit.breath(g, 150, 96, seg(t, 0.05, 0.4))
    return
  }
  const n = JABS.findLastIndex((at) => t >= at - 0.03)
  const since = n < 0 ? 1 : t - JABS[n]!
  const up = t - TEN
  const beaten = up > 0
  const flown = seg(up, 0, 0.42)
  Kit.jolted(S, beaten ? TEN : (JABS[n] ?? 9), beaten ? 8 : 3, () => {
    // He goes up to the lamps, and comes back as ten is counted.
    const aim = Kit.victims(S, P, 250, 206 - 96 * Math.sin(Math.PI * flown) * (flown < 1 ? 1 : 0), ...JABS, TEN)
    const out = since < 0.08 ? 1 - Math.max(0, since) / 0.08 : 0
    const dips = t > TEN - 0.1 && !beaten
    const x = beaten ? lerp(160, 168, flown) : dips ? 156 : 104 + 48 * out
    const pose = beaten ? (flown < 0.8 ? RISES : 'proud') : dips ? DIPS : out > 0 ? JAB : READY
    Kit.shadow(g, x, 212, 50)
    const rising = beaten && flown < 0.8
    const place: Kit.Stance = [
      x,
      213 - (rising ? 18 * Math.sin(Math.PI * Math.min(1, 1.2 * flown)) : 0),
      {
        k: 2,
        s: 0.84,
        flip: !beaten || flown < 0.8,
        pose,
        v: { mouth: beaten ? 'open' : undefined, mood: beaten && flown >= 0.8 ? 'smile' : 'stern' },
      },
    ]
    if (rising) {
      const left = Kit.waning(up, 0.04, 0.28)
      Kit.swoosh(g, Kit.rgba('#ff7a3a', left), 38 * left, 176, 130, 52, 92, 2.2, lerp(2.1, -1.3, eOut(up / 0.08)))
      Kit.swoosh(g, Kit.rgba('#fff0c8', left), 14 * left, 176, 130, 52, 92, 2, lerp(1.9, -1.3, eOut(up / 0.08)))
    }
    if (beaten && flown >= 0.8) S.fig(P.look, ...place)
    else iron(place, beaten ? -1.4 : dips ? 0.6 : out > 0 ? 0 : -1.2, 1.15, beaten ? 1 : 0.3 + 0.6 * out)
    if (n >= 0 && !beaten) Kit.impact(g, aim.x - 26, 140 + (n % 2 ? -14 : 12), 44, seg(since, 0, 0.2), HEAT, n + 1)
    Kit.impact(g, aim.x - 18, 108, 84, seg(up, 0, 0.36), '#ffd060', 3)
    if (beaten)
      for (let i = 0; i < 14; i++) {
        const k = seg(up, 0, 0.5)
        placed(g, aim.x + (hx(i, 1, 5) - 0.5) * 150 * k, 100 - 60 * hx(i, 2, 5) * eOut(k) + 90 * k * k, 7 * k + i, 1, () =>
          poly(g, i % 2 ? '#ff8a30' : '#fff0c8', [-3, -3, 4, 0, -3, 3]),
        )
      }
  })
  // One board after the other goes up over the ropes.
  for (let i = 0; i <= Math.min(3, n); i++) {
    const k = eOut((t - JABS[i]!) / 0.1)
    if (up < 0.04) numeral(S, 34 + 46 * i, lerp(20, 62, k), 0.62, i + 1)
  }
  if (beaten) numeral(S, 72, lerp(10, 84, eOut(up / 0.12)), lerp(2.4, 1.7, eIn(up / 0.16)), 10)
  if (beaten) shine(g, 72, 84, 80, '#ffd860', 0.5)
}

export const bloklovarUlt = {
  ult: {
    line: 'Раз, два, три, четыре... Десять!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.55,
    sfx: [
      [0.1, 'tech'],
      [0.45, 'hit'],
      [0.6, 'hit'],
      [0.75, 'hit'],
      [0.9, 'hit'],
      [1.02, 'crit'],
    ],
    act: countToTen,
  },
} satisfies Partial<Kit.HeroFilms>
