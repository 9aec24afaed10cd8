// Baifam's ultimate: warm tins go out of her tent to everybody who is cold.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { ell, eOut, hx, lerp, path, poly, rect, rgba, seg, shine, stageEdges, thrown } = Kit

const THROWS = [0.46, 0.56, 0.66]
const FLIES = 0.26

/** Northern lights over a field of snow. */
function polarNight(g: Context): void {
  const [left, right] = stageEdges(g)
  Kit.skyOf(g, '#050a20', '#2c4470', [0.5, '#10204a'])
  Kit.lighter(g, () => {
    for (let x = left; x < right; x += 3) {
      for (const [i, col] of ['#3cf0a0', '#b060e0'].entries()) {
        const foot = 104 - 26 * i + 20 * Math.sin(0.017 * x + 2 * i) + 7 * Math.sin(0.06 * x)
        const high = (46 + 26 * Math.sin(0.05 * x + i) + 16 * hx(x, i, 5)) * (i ? 0.8 : 1)
        Kit.vgrad(g, foot - high, foot, [[0, rgba(col, 0)], [0.8, rgba(col, 0.34 + 0.2 * hx(x, i, 6))], [1, rgba(col, 0)]], x, 3) // biome-ignore format: one curtain
      }
    }
  })
  for (const [ink, lit, y, high] of [
    ['#2c4068', '#9cb8dc', 172, 44],
    ['#4c6490', '#dceaff', 176, 20],
  ] as const)
    for (let x = left - 30, i = 0; x < right + 50; x += 46, i++) {
      const top = y - high * (0.5 + 0.7 * hx(i, high, 3))
      poly(g, ink, [x - 44, y, x, top, x + 48, y])
      poly(g, lit, [
        x,
        top,
        x - 26,
        y - 0.3 * (y - top),
        x - 12,
        y - 0.4 * (y - top),
        x - 6,
        y - 0.2 * (y - top),
        x + 4,
        y - 0.6 * (y - top),
      ])
    }
  Kit.vgrad(g, 172, Kit.LH, [
    [0, '#dce8fa'],
    [1, '#7c94c0'],
  ])
  for (let i = 0; i < 26; i++) ell(g, rgba('#8ca4cc', 0.5), lerp(left, right, hx(i, 1, 9)), 178 + 40 * hx(i, 2, 9), 18, 1.6)
}

/** It stands on the point, with its door open and a lamp within. */
const shelter = Kit.prop((g) => {
  poly(g, '#8c2c2c', [34, -60, 74, 0, 40, 0])
  poly(g, '#c8402c', [-44, 0, -30, -30, 0, -64, 34, -60, 46, 0])
  for (const x of [-22, 24]) path(g, '#8c2c2c', 1.4, [x * 0.2 + 4, -62, x * 1.4, 0])
  poly(g, '#ffca60', [-20, 0, 3, -46, 22, 0])
  poly(g, '#fff0b0', [-8, 0, 3, -28, 12, 0])
  poly(g, '#e8643c', [-20, 0, 3, -46, -6, -8, -14, 0])
  poly(g, '#f0f6ff', [-12, -52, 0, -66, 36, -62, 44, -50, 30, -55, 18, -50, 8, -56, -2, -50])
  rect(g, '#4c5464', 30, -78, 5, 22)
  rect(g, '#7c8494', 28, -80, 9, 3)
  for (const side of [-1, 1]) path(g, '#d8c8a0', 1, [16 * side + 4, -50, 80 * side, 2])
  for (const side of [-1, 1]) rect(g, '#6a4a30', 80 * side - 1, -5, 3, 8)
})

const tin = Kit.thing((g) => {
  rect(g, '#7c8494', -6, -8, 12, 16)
  rect(g, '#c8382c', -6, -4.6, 12, 9)
  poly(g, '#ffd860', [0, -3.4, 3.4, 0, 0, 3.4, -3.4, 0])
  ell(g, '#dce4ec', 0, -8, 6, 2)
})

const CATCHES = poseOf([-4, 0, [30, 130], [76, 128], [-14, -6], [16, 4]], 'catches')

/** Both hands round something warm. */
const steam = (g: Context, T: number, { x, y }: Kit.Point): void => {
  for (let i = 0; i < 4; i++) {
    const up = (0.9 * T + i / 4) % 1
    ell(g, rgba('#ffffff', 0.7 * Math.sin(Math.PI * up)), x + 3 * Math.sin(6 * up + i), y - 8 - 26 * up, 2 + 3 * up, 2 + 2 * up)
  }
}

const PLACES = [
  [166, 200, 0.52],
  [222, 222, 0.74],
  [286, 206, 0.58],
] as const

function relief(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'baifam polar night', polarNight)
  S.lamp({ at: [30, 150], colour: '#ffd090', reach: 130, shadow: '#101c40', depth: 0.5 })
  if (t < 0.36) {
    // Straight from the stove.
    shine(g, 226, 160, 130, '#ffb050', 0.5)
    shelter(S, 226, 206, { s: 1.8 })
    Kit.wielding(S, P, Kit.closeUp(104, { pose: 'reach', v: { mood: 'smile' } }), (hand) => {
      shine(g, hand!.x, hand!.y - 8, 40, '#ffc060', 0.8)
      tin(S, hand!.x + 3, hand!.y - 12, 1.7, 0.06)
      steam(g, T, { x: hand!.x + 3, y: hand!.y - 22 })
    })
  } else {
    shine(g, 24, 170, 90, '#ffb050', 0.5)
    shelter(S, 12, 192, { s: 0.9 })
    const next = THROWS.findIndex((at) => t < at)
    const since = t - (THROWS[(next < 0 ? 3 : next) - 1] ?? -1)
    const out = since < 0.1
    const her = [
      84,
      214,
      { k: 2, s: 0.84, pose: out ? 'strike' : next < 0 ? 'proud' : 'raise', v: { mouth: 'open', mood: 'smile' } },
    ] as const
    Kit.shadow(g, 84, 213, 48)
    const hand = Kit.wielding(S, P, her, (at) => {
      if (next >= 0 && !out) tin(S, at!.x, at!.y - 6, 1.2)
    })
    const caught = (i: number): number => t - THROWS[i]! - FLIES
    const mates = Kit.friends(S, P, PLACES, (i) => {
      // They shiver until it comes.
      if (caught(i) < -0.14) return { pose: Kit.HUGGING, flip: true, v: { closed: true } }
      if (caught(i) < 0.08) return { pose: CATCHES, flip: true, v: { mouth: 'open' } }
      return { pose: Kit.HUGGING, flip: true, v: { closed: true, blush: true, mood: 'smile' } }
    })
    for (const [i, { x, y, s }] of mates.entries()) {
      const lap = { x: x - 2, y: y + 24 * s }
      const k = seg(t, THROWS[i]!, THROWS[i]! + FLIES)
      if (k <= 0) continue
      const to = caught(i) < 0.08 ? { x: x - 38 * s, y: y - 8 * s } : lap
      const at = thrown(hand, to, k, 36 + 10 * i)
      if (k < 1) Kit.fireTail(g, at.x, at.y, Math.atan2(to.y - hand.y, to.x - hand.x), 30, 5, '#ffc060')
      tin(S, at.x, at.y, 1.5 * s, k < 1 ? 9 * k : 0)
      const warm = eOut(seg(caught(i), 0, 0.3))
      if (warm <= 0) continue
      Kit.impact(g, to.x, to.y, 40 * s, seg(caught(i), 0, 0.26), '#ffc060', i)
      shine(g, x, y + 10 * s, 80 * s * warm, '#ffb050', 0.55)
      if (caught(i) > 0.08) steam(g, T + i, lap)
    }
  }
  Kit.snowfall(g, T, 40, 7, { speed: 30, wind: 20, a: 0.8 })
}

export const baifamUlt = {
  ult: {
    line: 'Всем постам: тушёнка пошла. Ловите!',
    side: 'l',
    team: 'heal',
    d: 1.5,
    sfx: [
      [0.05, 'beep'],
      [0.35, 'whoosh'],
      [0.55, 'whoosh'],
      [0.9, 'heal'],
    ],
    act: relief,
  },
} satisfies Partial<Kit.HeroFilms>
