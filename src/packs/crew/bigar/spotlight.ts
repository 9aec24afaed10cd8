// Bigar buys his last sword twice, all the sheaths there are, and offers a beaten heroine a spare.
import { dark, light } from '../../../art/colours.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.bigar = {
  brief: 'duel',
  jury: 'pose',
  beats: scene({
    vendor: `${Kit.BAR}: 0.1 step, 0.45 glint, 0.9 swing, 1.1 swing, 1.35 chest`,
    sheath: `${Kit.BAR}: 0.1 select, 0.45 select, 0.8 select, 1.15 chest, 1.4 deny`,
    duel: `${Kit.BAR}: 0.05 lever, 0.3 swing, 0.6 whoosh, 0.72 crit, 0.9 swing, 1.3 cheer`,
    pose: `${Kit.BAR}: 0.05 lever, 0.3 swing, 0.6 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

const { ell, eOut, lerp, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { abs, cos, floor, PI, sin } = Math
const ICE = '#8ad0f6'
const FOAM = ['#f07ab0', '#6ac8f4', '#f0c040', '#d8dce8', '#6ac070', '#9a70d8']
const BLUE = FOAM[1]

/** A sword of the stall, with its hilt at the point. */
const foamSword = (g: Kit.Context, x: number, y: number, length: number, rot: number, colour: string, a = 1): void =>
  placed(g, x, y, rot, 1.5, () => Kit.blade(g, 0, 0, length / 1.5, 0, colour, a))

/** Small swords of ice that fly around the point, their tips outward. */
function rapiers(g: Kit.Context, x: number, y: number, r: number, T: number, a: number, n = 6, length = 18): void {
  if (!(a > 0)) return
  for (let i = 0; i < n; i++) {
    const angle = (2 * PI * i) / n + 1.6 * T
    const [px, py] = [x + r * cos(angle), y + 0.42 * r * sin(angle)]
    shine(g, px, py, 14, ICE, 0.5 * a)
    Kit.blade(g, px, py, length, angle + PI / 2, '#c8ecff', a)
  }
}

const paintedStall = Kit.thing((g) => {
  Kit.ell(g, 'rgba(0, 0, 0, 0.4)', 232, 222, 84, 5)
  for (const post of [160, 301]) rect(g, '#4a2a3a', post, 60, 3, 108)
  rect(g, '#6a3448', 156, 172, 152, 50)
  for (let i = 0; i < 5; i++) rect(g, '#7e4256', 162 + 29 * i, 179, 24, 38)
  rect(g, '#c87a88', 152, 167, 160, 6)
  rect(g, '#f4b4bc', 152, 167, 160, 1)
})

function stall(g: Kit.Context): void {
  paintedStall(g, 0, 0)
  rect(g, '#3a2030', 172, 60, 120, 24)
  rect(g, '#fff4dc', 174, 62, 116, 20)
  Kit.lettering(g, 'МЕЧИ · ПОРОЛОН', 232, 76, `bold 10px ${Kit.SERIF}`, '#7a2838')
}

function vendor(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const x = lerp(-30, 90, sm(going))
  const [first, second] = [eOut(seg(t, 0.9, 1.15)), eOut(seg(t, 1.1, 1.35))]
  Kit.hallShot(S, () => {
    stall(g)
    for (const [i, colour] of FOAM.entries()) {
      if (i === 1 && t > 0.9) continue
      foamSword(g, 174 + 23 * i, 154, 54, 0, colour)
    }
    Kit.guest(S, hero, x, 0.64, { hop: Kit.bounce(t, going), v: { mood: 'smile', mouth: t > 0.45 ? 'open' : undefined } })
    for (const side of [-1, 1]) {
      const spark = sin(PI * seg(t, 0.42, 0.75))
      if (spark > 0) Kit.star4(g, x + 5 * side, 66, 7 * spark, '#ffffff')
    }
    if (first > 0) foamSword(g, lerp(197, x - 23, first), lerp(154, 130, first) - 20 * sin(PI * first), 54, -0.3 * first, BLUE)
    if (second > 0) foamSword(g, lerp(330, x + 23, second), lerp(120, 130, second), 54, 0.3 * second, BLUE, second)
    const k = seg(t, 1.35, 1.55)
    if (k > 0) Kit.mark(g, '×2', x + 52, 62 - 10 * eOut(k), 22)
  })
}

/** It lies with its middle at the point; the ring on it is `sign`. */
function sheath(g: Kit.Context, x: number, y: number, colour: string, sign?: 'tiger' | 'ring'): void {
  rect(g, dark(colour, 0.6), x - 51, y - 5, 102, 10)
  rect(g, colour, x - 50, y - 4, 100, 8)
  rect(g, light(colour, 0.3), x - 50, y - 4, 100, 2)
  for (const end of [-51, 39]) {
    rect(g, '#b07c20', x + end, y - 6, 12, 12)
    rect(g, '#f0c860', x + end, y - 5, 11, 9)
  }
  if (!sign) return
  const [cx, cy] = [x - 22, y - 13]
  const disc = sign === 'tiger' ? '#f09030' : '#4ab870'
  rect(g, '#f0c860', cx - 1, cy, 2, 12)
  ell(g, dark(disc, 0.5), cx, cy, 10, 10)
  ell(g, disc, cx, cy, 9, 9)
  if (sign === 'tiger') for (const row of [-5, 0, 5]) rect(g, '#2a1408', cx - 8 + abs(row) / 2, cy + row - 1, 6, 2)
  else Kit.ring(g, '#e0ffe8', 1.5, cx, cy, 6)
  ell(g, '#1c1020', cx, cy, 2.5, 2.5)
}

const PILE = ['#22202c', '#b83040', '#3a68c0', '#8a5a38', '#3a3a44', '#7a48a8']

function paintShop(g: Kit.Context): void {
  Kit.wash(g, '#5a1c28', '#24101a')
  for (let y = 0; y < Kit.LH; y += 24) rect(g, rgba('#000000', 0.2), 0, y, Kit.LW, 1)
  Kit.lighter(g, () => Kit.glow(g, 160, 90, 150, '#ff9a60', 0.2))
}

function choice(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const taken = eOut(seg(t, 1.1, 1.35))
  const turned = t < 1.1 && floor(t / 0.35) % 2 === 1
  Kit.bgLayer(g, 'sheaths', paintShop)
  Kit.closeUp(S, hero, 160, 208, 128, { flip: turned, v: { mood: taken > 0 ? 'smile' : 'serious' } })
  if (taken === 0) Kit.mark(g, '?', turned ? 78 : 242, 130 + 2 * sin(8 * T), 34)
  // They end in his arms, up to his nose.
  sheath(g, lerp(84, 160, taken), lerp(66, 204, taken), PILE[0], 'tiger')
  sheath(g, lerp(236, 160, taken), lerp(66, 195, taken), PILE[1], 'ring')
  for (let i = 2; i < PILE.length; i++) {
    const k = seg(t, 1.1 + 0.08 * i, 1.24 + 0.08 * i)
    if (k > 0) sheath(g, 160 + (i % 2 ? 4 : -3), 204 - 9 * i - 60 * (1 - k) ** 2, PILE[i])
  }
  const tipped = sm(seg(t, 1.15, 1.35))
  placed(g, 272, 158, PI * 0.85 * tipped, 1.3, () => {
    ell(g, '#3a2010', 0, 3, 15, 12)
    ell(g, '#8a5a34', -1, 2, 14, 11)
    ell(g, '#a87444', -5, -1, 6, 5)
    poly(g, '#8a5a34', [-6, -6, -10, -15, 10, -15, 6, -6])
    rect(g, '#f0c860', -7, -8, 14, 3)
  })
  for (let i = 0; i < 3; i++) {
    const k = seg(t, 1.3 + 0.08 * i, 1.6 + 0.08 * i)
    if (k > 0 && k < 1) Kit.coin(g, 262 - 5 * i, 180 + 44 * k * k, 4, 9 * t + i)
  }
  // The last thing in it.
  const moth = seg(t, 1.48, 1.85)
  if (moth > 0) Kit.butterfly(g, 262 + 18 * moth + 4 * sin(20 * t), 182 - 70 * moth, 6, 30 * T, '#e8e0d0', 1)
  Kit.vignette(g, 0.4)
}

function duel(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const dash = eOut(seg(t, 0.55, 0.72)) * (1 - eOut(seg(t, 1, 1.3)))
  const x = lerp(234, 158, dash)
  const hit = seg(t, 0.72, 0.9)
  const flight = seg(t, 0.72, 1.4)
  const rival = Kit.lookOf('blipefor', S.game, true)
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 84, Kit.HER.blipefor, 0.8, 44)
  Kit.beam(g, 226, ICE, 0.9, 44)
  if (hit > 0 && hit < 1) S.shake(t, 2 * (1 - hit))
  // What she has lost flies behind them both.
  const lost = (): void => {
    const [sx, sy] = [108 + 40 * flight, 128 - 110 * sin(PI * flight) + 60 * flight]
    foamSword(g, sx, sy, 50, 0.7 + 14 * flight, '#ff6a9a', 1 - seg(t, 1.3, 1.4))
  }
  if (flight > 0 && flight < 1) lost()
  Kit.guest(S, rival, 84, 0.62, { v: { mouth: hit > 0 ? 'open' : undefined } }, 220)
  rapiers(g, x, 112, 54, T, 0.9)
  Kit.guest(S, hero, x, 0.64, { flip: true, rot: -0.14 * dash, v: { mood: flight === 1 ? 'smile' : 'serious' } }, 222)
  if (dash > 0 && t < 0.75) {
    for (let i = 0; i < 5; i++) rect(g, rgba('#c8ecff', 0.8), x + 34 + 6 * (i % 2), 84 + 24 * i, 60 - 8 * (i % 3), 2)
  }
  // In the end he holds it out to her by its blade.
  const offer = eOut(seg(t, 1.35, 1.6))
  foamSword(g, x - lerp(24, 78, offer), 130, 50, lerp(-0.9 - 0.5 * dash, 1.5, offer), BLUE)
  if (flight === 0) lost()
  if (hit > 0 && hit < 1) {
    shine(g, 126, 104, 60, '#ffffff', 1 - hit)
    Kit.spark(g, 126, 104, 34, '#fff4c0', 1 - hit)
  }
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.15, 0.6))
  Kit.poseShot(S, hero, ICE, {
    v: { mood: 'smile' },
    behind() {
      rapiers(g, 150, 92, 124, 0.6 * T, up, 8, 34)
      for (const side of [-1, 1]) {
        placed(g, 130 + 40 * side, 226, 0.4 * side, 2.4, () => Kit.blade(g, 0, 0, 84 * up, 0, BLUE, up))
      }
    },
  })
}

Kit.PAINTERS.bigar = { vendor, sheath: choice, duel, pose }
Kit.CUT_LINES.bigar = {
  vendor: 'Последний! И запасной последний.',
  sheath: 'Ножны не мечи. Они не считаются!',
  duel: 'Ой. У меня есть запасной! Дать?',
  pose: 'Честно, больше ни одного. Сегодня.',
}
Kit.QUOTES.bigar = 'На обеде я сэкономил. Из него вышли отличные ножны.'
