// Bigar buys his last sword twice, all the sheaths there are, and offers a beaten heroine a spare.
import { light } from '../../../art/colours.ts'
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

const { ell, eOut, lerp, rect, rgba, seg, addGlow, sm } = Kit
const { cos, floor, sin, PI } = Math
const ICE = '#8ad0f6'
const FOAM = ['#f07ab0', '#6ac8f4', '#f0c040', '#d8dce8', '#6ac070', '#9a70d8']
const BLUE = FOAM[1]

/** Small swords of ice that fly around the point, their tips outward. */
function rapiers(g: Kit.Context, x: number, y: number, r: number, T: number, a: number, n = 6): void {
  for (let i = 0; i < n; i++) {
    const angle = (2 * PI * i) / n + 1.6 * T
    const [px, py] = [x + r * cos(angle), y + 0.42 * r * sin(angle)]
    addGlow(g, px, py, 6, ICE, 0.4 * a)
    Kit.blade(g, px, py + 8, 16, angle + PI / 2, '#c8ecff', a)
  }
}

const paintedStall = Kit.thing((g) => {
  rect(g, '#6a3448', 152, 174, 146, 48)
  for (let i = 0; i < 5; i++) rect(g, '#7e4256', 156 + 28 * i, 180, 23, 38)
  rect(g, '#c87a88', 150, 168, 150, 6)
})

function stall(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 225, 222, 80, 5)
  paintedStall(g, 0, 0)
  rect(g, '#fff4dc', 167, 186, 116, 20)
  Kit.lettering(g, 'МЕЧИ · ПОРОЛОН', 225, 200, `bold 10px ${Kit.SERIF}`, '#7a2838')
}

function vendor(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const x = lerp(-20, 110, sm(going))
  const [first, second] = [eOut(seg(t, 0.9, 1.15)), eOut(seg(t, 1.1, 1.35))]
  Kit.hallShot(S, () => {
    stall(g)
    for (const [i, colour] of FOAM.entries()) if (i !== 1 || t <= 0.9) Kit.blade(g, 170 + 22 * i, 166, 52, 0, colour)
    Kit.guest(S, hero, x, 0.64, { hop: Kit.bounce(t, going) })
    const spark = sin(PI * seg(t, 0.45, 0.6))
    for (const side of [-1, 1]) if (spark > 0) Kit.star4(g, x + 5 * side, 92, 4 * spark, '#ffffff')
    const [left, right] = [Kit.guestHand(S, hero, x, 0.64, -1), Kit.guestHand(S, hero, x, 0.64, 1)]
    if (t > 0.9) Kit.blade(g, lerp(192, left.x, first), lerp(166, left.y, first), 52, -0.3 * first, BLUE)
    if (second > 0) Kit.blade(g, lerp(300, right.x, second), lerp(150, right.y, second), 52, 0.3 * second, BLUE, second)
    const k = seg(t, 1.35, 1.6)
    const gold = rgba('#ffd060', 1 - seg(t, 1.6, 1.8))
    if (k > 0) Kit.lettering(g, '×2', x + 22, 112 - 10 * k, `bold 14px ${Kit.SERIF}`, gold)
  })
}

/** It lies with its middle at the point; the ring on it is `sign`. */
function sheath(g: Kit.Context, x: number, y: number, colour: string, sign?: 'tiger' | 'ring'): void {
  rect(g, colour, x - 50, y - 3, 100, 6)
  rect(g, light(colour, 0.3), x - 50, y - 3, 100, 1)
  for (const end of [-50, 42]) rect(g, '#f0c860', x + end, y - 4, 8, 8)
  if (!sign) return
  const [cx, cy] = [x - 22, y - 12]
  ell(g, sign === 'tiger' ? '#f09030' : '#4ab870', cx, cy, 9, 9)
  if (sign === 'tiger') for (const row of [-5, 0, 5]) rect(g, '#2a1408', cx - 8, cy + row - 1, 5, 2)
  else Kit.arc(g, '#e0ffe8', 1.5, cx, cy, 6, 6, 0.4, 5.6)
  ell(g, '#1c1020', cx, cy, 2.5, 2.5)
}

const PILE = ['#3a68c0', '#8a5a38', '#3a3a44', '#7a48a8']

function paintShop(g: Kit.Context): void {
  Kit.wash(g, '#4a1822', '#24101a')
  for (let y = 0; y < Kit.LH; y += 24) rect(g, rgba('#000000', 0.2), 0, y, Kit.LW, 1)
}

function choice(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const taken = eOut(seg(t, 1.1, 1.4))
  const turned = t < 1.1 && floor(t / 0.35) % 2 === 1
  Kit.bgLayer(g, 'sheaths', paintShop)
  S.bust(hero, 160, 214, 102, { flip: turned })
  if (t < 1.1) Kit.mark(g, '?', turned ? 90 : 222, 130 + 2 * sin(8 * T), 28)
  sheath(g, lerp(96, 160, taken), lerp(70, 112, taken), '#22202c', 'tiger')
  sheath(g, lerp(224, 160, taken), lerp(70, 120, taken), '#b83040', 'ring')
  for (const [i, colour] of PILE.entries()) {
    g.globalAlpha = seg(t, 1.2 + 0.08 * i, 1.4 + 0.08 * i)
    if (g.globalAlpha > 0) sheath(g, 160, 104 - 8 * i, colour)
    g.globalAlpha = 1
  }
  ell(g, '#8a5a34', 262, 170, 13, 9)
  rect(g, '#f0c860', 255, 158, 14, 3)
  for (let i = 0; i < 3; i++) {
    const k = seg(t, 1.3 + 0.08 * i, 1.6 + 0.08 * i)
    if (k > 0 && k < 1) Kit.coin(g, 256 + 6 * i, 176 + 40 * k, 3, 0)
  }
  Kit.vignette(g, 0.4)
}

function duel(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const dashing = eOut(seg(t, 0.55, 0.72))
  const dash = dashing * (1 - eOut(seg(t, 1, 1.3)))
  const x = lerp(226, 140, dash)
  const flight = seg(t, 0.72, 1.4)
  const rival = Kit.lookOf('blipefor', S.game, true)
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, 100, Kit.HER.blipefor, 0.8, 40)
  Kit.beam(g, 220, ICE, 0.9, 40)
  Kit.guest(S, rival, 96, 0.62, {}, 218)
  const hers = Kit.guestHand(S, rival, 96, 0.62, 1, 218)
  const [lostX, lostY] = [hers.x + 40 * flight, hers.y - 110 * sin(PI * flight) + 60 * flight]
  Kit.blade(g, lostX, lostY, 46, 0.9 + 14 * flight, '#ff6a9a', 1 - seg(t, 1.3, 1.4))
  for (let i = 0; dashing > 0 && dashing < 1 && i < 5; i++) rect(g, rgba('#c8ecff', 0.8), x + 30, 90 + 24 * i, 44, 2)
  Kit.guest(S, hero, x, 0.64, { flip: true })
  const his = Kit.guestHand(S, hero, x, 0.64, -1)
  Kit.blade(g, his.x, his.y, 46, -0.9 - 0.8 * dash, BLUE)
  rapiers(g, x, 120, 34, T, 0.9)
  if (t > 0.72) addGlow(g, 128, 140, 24, '#ffffff', 1 - seg(t, 0.72, 0.9))
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.15, 0.6))
  Kit.poseShot(S, hero, ICE, {
    behind() {
      for (const side of [-1, 1]) Kit.blade(g, 130 + 40 * side, 236, 150 * up, 0.35 * side, BLUE, up)
      rapiers(g, 130, 110, 120, 0.6 * T, up, 8)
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
