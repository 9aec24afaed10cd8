// What moves on its own in the films of the ship-city: its skiffs, and the mast that wakes as a dragon of wood.
import type { Context } from '../../../art/canvas.ts'
import { ell, glow, hx, lerp, lighter, line, path, poly, prop, rect, rgba } from '../../kit.ts'
import { limb, TURN } from './brush.ts'

/** A star skiff from the side, its stern to the left. */
export const skiff = prop((g, _, t) => {
  lighter(g, () => {
    glow(g, -46, 0, 2.4 * (12 + 2 * Math.sin(20 * t)), '#3affb0', 0.45)
    glow(g, -46, 0, 12 + 2 * Math.sin(20 * t), '#a8ffe0', 1)
  })
  // The keel, the hull with its stripe, and planks.
  poly(g, '#7a8ca0', [-44, 2, 50, 0, 34, 13, -30, 14])
  poly(g, '#f4f6f4', [-46, -8, 62, -12, 50, 4, 38, 9, -36, 9])
  poly(g, '#c4d0da', [-42, 3, 52, 1, 38, 9, -36, 9])
  poly(g, '#d84a3a', [-45, -4, 57, -7, 54, -3, -44, 0])
  rect(g, '#ffffff', -40, -9, 92, 1)
  for (let i = 0; i < 5; i++) rect(g, '#9aacbc', -28 + 15 * i, 1, 1, 7)
  // A prow that turns up, with a gilt tip.
  poly(g, '#f4f6f4', [50, -12, 66, -24, 68, -20, 58, -4])
  poly(g, '#e8b84a', [64, -23, 70, -28, 68, -19])
  // The cabin under its eaves.
  rect(g, '#1e6a6c', -24, -24, 52, 15)
  rect(g, '#3a9c98', -24, -24, 52, 2)
  for (let i = 0; i < 4; i++) {
    rect(g, '#0e3c40', -20 + 12 * i, -21, 9, 9)
    rect(g, '#8affd0', -19 + 12 * i, -20, 7, 7)
    rect(g, '#e8fff4', -19 + 12 * i, -20, 2, 7)
  }
  poly(g, '#17484c', [-32, -23, -26, -27, -20, -32, 24, -32, 30, -27, 36, -23])
  for (let i = 0; i < 9; i++) line(g, '#0e3438', 1, -20 + 5.5 * i, -31, -26 + 7 * i, -24)
  path(g, '#d84a3a', 1, [-32, -23, 36, -23])
  line(g, '#e8b84a', 1, -20, -32, 24, -32)
  rect(g, '#5c6c80', -50, -7, 8, 14)
  rect(g, '#a8b8c8', -50, -7, 8, 2)
})

const BOUGHS = [
  [72, 96, 176],
  [100, 58, 150],
  [142, 42, 132],
  [184, 40, 126],
  [222, 62, 146],
  [250, 100, 170],
] as const

/** An apple tree in blossom, 170 units high. */
export const appleTree = prop((g) => {
  g.translate(-160, -203)
  const boughs = BOUGHS.map(([x, y, fork], i) => {
    const pts: number[] = [160 + 3 * (i - 2.5), 193, 160 + 2 * (i - 2.5), fork + 8]
    for (let n = 1; n <= 10; n++) {
      const way = n / 10
      const knee = 5 * Math.sin(5 * way + i) * way
      pts.push(lerp(160, x, way ** 1.3) + knee, lerp(fork, y, way) + 8 * Math.sin(Math.PI * way))
    }
    return pts
  })
  const bark = [
    ['#1c100c', 25, 4.5, 0],
    ['#6a4630', 22, 2.5, 0],
    ['#8e6244', 9, 1.4, -4],
  ] as const
  for (const [col, thick, thin, shift] of bark) {
    g.save()
    g.translate(shift, 0)
    for (const pts of boughs) limb(g, col, pts, thick, thin)
    g.restore()
  }
  for (const side of [-1, 1]) limb(g, '#6a4630', [160 + 6 * side, 192, 160 + 16 * side, 200, 160 + 30 * side, 203], 12, 3)
  // Furrows in the bark, and a knot.
  for (let i = 0; i < 7; i++) {
    const [x, y] = [149 + 3.6 * i, 150 + 12 * hx(i, 1, 94)]
    path(g, i % 2 ? '#4a2e20' : '#a87a56', 1, [x, y, x + 1.5 * Math.sin(i), y + 16, x - 1, y + 30 + 8 * hx(i, 2, 94)])
  }
  ell(g, '#3a2218', 153, 172, 3.4, 5)
  ell(g, '#6a4630', 153, 172, 1.6, 3)
  boughs.forEach((pts, i) => {
    const [x, y] = pts.slice(-2)
    for (let leaf = 0; leaf < 70; leaf++) {
      const angle = TURN * hx(leaf, i, 95)
      const way = 32 * Math.sqrt(hx(leaf, i, 96))
      const [px, py] = [x + 1.3 * way * Math.cos(angle), y + 0.72 * way * Math.sin(angle)]
      // Leaves are lighter further up; some of the blossom has become apples.
      if (leaf < 9) ell(g, '#1c5234', px, py + 5, 13, 9)
      else if (leaf % 7)
        ell(
          g,
          ['#2c7c48', '#4a9c50', '#78c060'][Math.min(2, Math.floor(1.5 + (y - py) / 12 + hx(leaf, i, 94)))]!,
          px,
          py,
          6,
          3.6,
          angle,
        )
      else if (leaf % 4) {
        ell(g, '#ffe4ec', px, py, 3.2, 2.8)
        rect(g, '#f0a8b8', Math.round(px) - 1, Math.round(py) - 1, 2, 2)
      } else ell(g, '#d83a34', px, py + 3, 3.4, 3.6)
    }
    lighter(g, () => glow(g, x, y, 38, '#c8ffa0', 0.3))
  })
})

/** The middle of the dragon's body at `k` of its length: it winds its way up. */
function spine(k: number, t: number): readonly [x: number, y: number] {
  const wave = Math.sin(3 * Math.PI * k) * (1 - 0.35 * k)
  const sway = Math.sin(Math.PI * k) * Math.sin(t - 5 * k)
  return [50 + 162 * k + 30 * wave + 3 * sway, 206 - 132 * k + 34 * wave + 4 * sway]
}

const SEGMENTS = 44
const HEAD = '#6c7a34'

function leg(g: Context, k: number, t: number): void {
  const [x, y] = spine(k, t)
  const reach = 2 * Math.sin(t + 9 * k)
  for (const [col, w] of [
    ['#14180a', 7],
    ['#5a662a', 4],
  ] as const) {
    path(g, col, w, [x, y, x + 17, y + 13, x + 12 + reach, y + 30])
    for (const claw of [-6, 0, 6]) path(g, col, w / 2, [x + 12 + reach, y + 29, x + 12 + reach + claw, y + 36])
  }
}

/** It rises from the lower left of the stage, and its head looks back over it. */
export const woodDragon = prop(paintDragon, { loop: TURN, pictures: 12 })

function paintDragon(g: Context, _: object, t: number): void {
  const body = Array.from({ length: SEGMENTS }, (_, i) => {
    const k = i / (SEGMENTS - 1)
    return [...spine(k, t), 11 - 7 * k] as const
  })
  lighter(g, () => glow(g, 212, 74, 72, '#b8f060', 0.4))
  leg(g, 0.28, t)
  leg(g, 0.62, t)
  const along = body.flatMap((segment) => segment.slice(0, 2))
  limb(g, '#14180a', along, 27, 12)
  // A crest of twigs with new leaves.
  body.forEach(([x, y, r], i) => {
    if (i % 2 || i < 2) return
    const [px, py] = body[i - 1]
    const turn = Math.atan2(y - py, x - px) - Math.PI / 2 - 0.5
    const [dx, dy] = [Math.cos(turn), Math.sin(turn)]
    const long = r + 7 + 2 * Math.sin(2 * t + i)
    line(g, '#8a6c3a', 2, x, y, x + long * dx, y + long * dy)
    ell(g, i % 4 ? '#7ac048' : '#b8ec70', x + long * dx, y + long * dy, 3.4, 1.8, turn)
  })
  limb(g, '#5a662a', along, 22, 8)
  g.save()
  g.translate(-2, -3)
  limb(g, '#8a9a48', along, 9, 3)
  g.restore()
  // Ridges of bark run along it, and roots hang from it that found no ground.
  for (const [i, [shift, col]] of (
    [
      [-5, '#3c4620'],
      [1, '#3c4620'],
      [5, '#424c22'],
      [-2, '#a8a85c'],
    ] as const
  ).entries()) {
    const ridge = body.flatMap(([x, y, r], n) => {
      const [px, py] = body[Math.max(0, n - 1)]
      const [nx, ny] = body[Math.min(n + 1, SEGMENTS - 1)]
      const long = Math.hypot(nx - px, ny - py)
      const out = (shift * r) / 11 + 1.2 * Math.sin(1.7 * n + 2 * i)
      return [x - (out * (ny - py)) / long, y + (out * (nx - px)) / long]
    })
    limb(g, col, ridge, 2, 1)
  }
  for (let n = 4; n < SEGMENTS - 6; n += 4) {
    const [x, y, r] = body[n]
    const [px, py] = body[n - 1]
    const turn = Math.atan2(y - py, x - px) + Math.PI / 2 + 0.5 * (hx(n, 1, 92) - 0.5)
    const long = r + 12 + 14 * hx(n, 2, 92)
    const [dx, dy] = [long * Math.cos(turn), long * Math.sin(turn)]
    const sway = 2 * Math.sin(t + n)
    const root = [x + 0.4 * dx, y + 0.4 * dy, x + 0.75 * dx + sway, y + 0.75 * dy + 3, x + dx + sway, y + dy + 9]
    const twig = [x + 0.75 * dx + sway, y + 0.75 * dy + 3, x + 0.9 * dx - 7 + sway, y + 0.8 * dy + 12]
    for (const [col, thick, thin] of [
      ['#14180a', 8, 3],
      ['#6a6430', 5, 1],
    ] as const) {
      limb(g, col, root, thick, thin)
      limb(g, col, twig, thick - 3, thin)
    }
  }
  // Every second segment carries scales of bark.
  body.forEach(([x, y, r], i) => {
    if (i % 2) return
    const [px, py] = body[Math.max(0, i - 1)]
    const [nx, ny] = body[Math.min(i + 1, SEGMENTS - 1)]
    const turn = Math.atan2(ny - py, nx - px)
    g.strokeStyle = '#2c3414'
    g.lineWidth = 1
    g.beginPath()
    g.ellipse(x, y, 0.5 * r, 0.95 * r, turn, -1.3, 1.3)
    g.stroke()
    ell(g, rgba('#d8ff70', 0.55 + 0.45 * Math.sin(3 * t + i)), x, y, 1.5, 1.5)
  })
  const [x, y] = spine(1, t)
  // A mane of leaves, and antlers of living wood.
  for (let i = 0; i < 9; i++) {
    const turn = 1.9 + 0.36 * i + 0.08 * Math.sin(2 * t + i)
    const long = 20 + 5 * (i % 3)
    limb(g, '#14180a', [x - 6, y, x - 6 + long * Math.cos(turn), y - long * Math.sin(turn)], 8, 4)
    limb(g, i % 2 ? '#6ca840' : '#92cc58', [x - 6, y, x - 6 + long * Math.cos(turn), y - long * Math.sin(turn)], 5, 2)
  }
  for (const [dx, dy] of [
    [-30, -30],
    [-12, -44],
    [8, -36],
  ] as const) {
    const tine = [x - 2, y - 9, x + 0.3 * dx - 4, y + 0.5 * dy, x + 0.8 * dx, y + 0.75 * dy, x + dx, y + dy]
    limb(g, '#14180a', tine, 8, 4)
    limb(g, '#9a7a48', tine, 5, 2)
    ell(g, '#c0f070', x + dx, y + dy - 2, 5, 3, -0.6)
  }
  const skull = [
    x - 14,
    y - 11,
    x - 2,
    y - 16,
    x + 12,
    y - 14,
    x + 24,
    y - 7,
    x + 38,
    y - 7,
    x + 45,
    y - 1,
    x + 43,
    y + 5,
    x + 20,
    y + 8,
  ]
  poly(g, '#14180a', [x - 17, y + 13, x - 17, y - 13, x - 3, y - 19, x + 13, y - 17, x + 25, y - 10, x + 39, y - 10, x + 49, y - 1, x + 45, y + 8, x + 22, y + 11, x + 38, y + 18, x + 10, y + 22]) // biome-ignore format: one outline
  poly(g, HEAD, [...skull, x - 14, y + 11])
  poly(g, '#4a5624', [x - 10, y + 11, x + 16, y + 11, x + 34, y + 16, x + 10, y + 19])
  poly(g, '#98a850', [x - 10, y - 10, x - 2, y - 14, x + 11, y - 12, x + 23, y - 5, x + 37, y - 5, x + 20, y - 2, x + 2, y - 8])
  for (const tooth of [21, 28, 35, 41]) poly(g, '#f4f0d0', [x + tooth, y + 5, x + tooth + 4, y + 4, x + tooth + 2, y + 11])
  ell(g, '#14180a', x + 38, y - 3, 2, 1.2)
  // Under a heavy brow the eye is wide awake.
  ell(g, '#14180a', x + 10, y - 5, 6.5, 5)
  ell(g, '#fff8a0', x + 10, y - 4.5, 4.4, 3.4)
  rect(g, '#5a3c00', Math.round(x) + 10, Math.round(y) - 7, 2, 5)
  poly(g, '#4a5624', [x + 2, y - 11, x + 19, y - 6, x + 17, y - 4, x + 3, y - 8])
  const curl = 3 * Math.sin(2 * t)
  path(g, '#c8d880', 1.5, [x + 42, y + 1, x + 54, y + 8 + curl, x + 63, y + 4 - curl, x + 74, y + 12 + curl])
  lighter(g, () => {
    glow(g, x + 10, y - 5, 10, '#f4ff80', 0.7)
  })
}
