// What shows between the worlds: the burning eye, the wall of amber, floating memories, and framed pictures of old stories.
import type { Context } from '../../art/canvas.ts'
import { cl, hx, LH, rgba } from '../../art/numbers.ts'
import { ell, glow, lighter, line, poly, rect, type Stop, vgrad } from '../../art/shapes.ts'
import { embers, snowfall } from '../kit/effects.ts'

export function taihaithEye(g: Context, x: number, y: number, k: number, t: number): void {
  if (!(k > 0)) return
  lighter(g, () => {
    glow(g, x, y, 120 * k, '#ff3a10', 0.35 * k)
    for (let i = 0; i < 24; i++) {
      const a = (i * 2 * Math.PI) / 24 + 0.05 * t
      const reach = (70 + 50 * hx(i, 2, 91)) * k
      const [c, s] = [Math.cos(a), Math.sin(a)]
      line(g, rgba('#ff7a30', 0.5 * k), 1, x + 44 * k * c, y + 44 * k * s, x + reach * c, y + reach * s)
    }
  })
  const opening = 0.35 + 0.65 * (0.5 + 0.5 * Math.sin(0.8 * t))
  ell(g, rgba('#ff5a1a', k), x, y, 46 * k, 46 * k)
  g.strokeStyle = rgba('#ffd080', k)
  g.lineWidth = 3 * k
  g.beginPath()
  g.arc(x, y, 40 * k, 0, Math.PI * 2)
  g.stroke()
  ell(g, rgba('#1a0404', k), x, y, 34 * k, 34 * k * opening)
  ell(g, rgba('#ff2010', k), x, y, 6 * k, Math.min(26, 34 * opening) * k)
}

export function amberWall(g: Context, t: number, k: number): void {
  if (!(k > 0)) return
  lighter(g, () => glow(g, 160, 110, 160, '#ffa030', 0.45 * k))
  for (let r = 0; r < 6; r++) {
    const y = 20 + 36 * r
    for (let c = g._wide ? -2 : 0; c <= (g._wide ? 10 : 8); c++) {
      const x = 38 * c - 19 * (r % 2)
      const bright = 0.4 + 0.5 * hx(c + 4, r, 93) > 0.7
      g.fillStyle = rgba(bright ? '#ffd070' : '#c88a30', 0.55 * k)
      g.beginPath()
      g.moveTo(x, y)
      g.lineTo(x + 34, y)
      g.lineTo(x + 38, y + 16)
      g.lineTo(x + 34, y + 32)
      g.lineTo(x, y + 32)
      g.lineTo(x - 4, y + 16)
      g.fill()
      rect(g, rgba('#fff0c0', 0.3 * k * (0.5 + 0.5 * Math.sin(2 * t + c + r))), x + 4, y + 3, 26, 1)
    }
  }
}

const MEMORIES: Readonly<Record<string, readonly [light: string, dark: string] | undefined>> = {
  snow: ['#c8d8ec', '#6a7a98'],
  fire: ['#ff9a4a', '#3a0a0a'],
  ice: ['#7ad0f0', '#1a2a4a'],
  city: ['#d8b870', '#2a3048'],
}

/** One of several memories that float side by side, three in a row. */
export function memoryShard(g: Context, t: number, i: number, kind: string): void {
  const [light, dark] = MEMORIES[kind] ?? ['#8a8aff', '#1a1a3a']
  g.save()
  g.translate(75 + 110 * (i % 3) + 6 * Math.sin(0.7 * t + i), 59 + 90 * Math.floor(i / 3) + 5 * Math.cos(0.6 * t + i))
  g.rotate(0.18 * Math.sin(1.7 * i))
  vgrad(
    g,
    -23,
    23,
    [
      [0, light],
      [1, dark],
    ],
    -35,
    70,
  )
  for (let k = 0; k < 4; k++) {
    const h = k % 2 ? 24 : 16
    rect(g, rgba(dark, 0.7), -29 + 16 * k, 23 - h, 10, h)
  }
  poly(g, rgba('#ffffff', 0.12), [-35, 5, -5, -23, 12, -23, -35, 20])
  g.strokeStyle = rgba('#ffffff', 0.6)
  g.lineWidth = 1
  g.strokeRect(-34.5, -22.5, 69, 45)
  g.restore()
}

// The framed picture's edges on the stage.
const [LEFT, TOP, W, H] = [36, 34, 248, 172]
const BOTTOM = TOP + H

/** A gradient inside the picture. */
const sky = (g: Context, y0: number, y1: number, ...stops: Stop[]): void => vgrad(g, y0, y1, stops, LEFT, W)

function fire(g: Context, t: number): void {
  sky(g, TOP, BOTTOM, [0, '#3a0a04'], [0.5, '#c84a14'], [1, '#ffb040'])
  lighter(g, () => glow(g, 160, BOTTOM, 120, '#ffd060', 0.5 + 0.06 * Math.sin(7 * t)))
  // The city behind the city, already without its light.
  for (let i = 0; i < 20; i++) {
    const h = 46 + 60 * hx(i, 5, 101)
    poly(g, '#7a2208', [
      LEFT + 13 * i,
      BOTTOM,
      LEFT + 13 * i,
      BOTTOM - h,
      LEFT + 13 * i + 6,
      BOTTOM - h - 8,
      LEFT + 13 * i + 12,
      BOTTOM - h,
      LEFT + 13 * i + 12,
      BOTTOM,
    ])
  }
  for (let i = 0; i < 10; i++) {
    const h = 30 + 50 * hx(i, 1, 101)
    const x = LEFT + 26 * i
    poly(g, '#1a0804', [
      x,
      BOTTOM,
      x,
      BOTTOM - h,
      x + 7,
      BOTTOM - h + 6,
      x + 12,
      BOTTOM - h - 3,
      x + 22,
      BOTTOM - h + 8,
      x + 22,
      BOTTOM,
    ])
    for (let k = 0; k < 2; k++) rect(g, '#ff9a30', x + 5 + 8 * k, BOTTOM - h + 14, 3, 5)
  }
  for (let i = 0; i < 7; i++) {
    const x = 56 + 34 * i
    const y = 54 + 14 * (i % 3) + 6 * t
    poly(g, '#140404', [x, y - 6, x + 7, y, x + 10, y - 4, x + 13, y, x + 20, y - 6, x + 15, y + 5, x + 10, y + 12, x + 5, y + 5])
  }
  embers(g, t, 50, 103, LEFT, LEFT + W, BOTTOM, '#ffd070')
}

/** A small standing person, their feet at the point. */
function person(g: Context, col: string, x: number, y: number): void {
  ell(g, col, x, y - 13, 3, 3)
  poly(g, col, [x - 3, y - 10, x + 3, y - 10, x + 5, y, x - 5, y])
}

function freeze(g: Context, t: number): void {
  sky(g, TOP, BOTTOM, [0, '#5a6a88'], [1, '#e8f0f8'])
  ell(g, '#f4f0e0', 214, 72, 13, 13)
  for (let i = 0; i < 7; i++) {
    const tip = 92 + 26 * hx(i, 6, 104)
    const x = LEFT - 20 + 44 * i
    poly(g, '#8494b4', [x, 170, x + 32, tip, x + 64, 170])
    poly(g, '#c8d4e6', [x + 18, tip + 0.44 * (170 - tip), x + 32, tip, x + 38, tip + 20, x + 30, tip + 14])
  }
  // Roofs that the snow has reached; one window is still warm.
  for (let i = 0; i < 8; i++) {
    const x = LEFT + 4 + 31 * i
    const y = 166 - 12 * hx(i, 7, 104)
    rect(g, '#5c6484', x, y, 22, BOTTOM - y)
    poly(g, '#eef4fa', [x - 3, y, x + 11, y - 13, x + 25, y])
    rect(g, i === 4 && t < 2.4 ? '#ffd070' : '#3c4460', x + 8, y + 7, 5, 7)
  }
  const col = rgba('#2a1a3a', 0.8 - 0.6 * cl(t / 3))
  for (let i = 0; i < 12; i++) person(g, col, 52 + 20 * i, BOTTOM - 14 - 8 * (i % 3))
  const top = 176 - 8 * t
  sky(g, top, BOTTOM, [0, rgba('#f4f8fc', 0)], [0.3, rgba('#f4f8fc', 0.9)], [1, '#f4f8fc'])
  snowfall(g, t, 160, 105, { speed: 50, wind: 120, streak: true })
}

function founding(g: Context, t: number): void {
  sky(g, TOP, BOTTOM, [0, '#6a5a3a'], [1, '#d8c090'])
  lighter(g, () => {
    glow(g, 160, 74, 80, '#ffd070', 0.6)
    for (let i = 0; i < 16; i++) {
      const a = (i * Math.PI) / 8 + 0.04 * t
      const [c, s] = [Math.cos(a), Math.sin(a)]
      poly(g, rgba('#ffe8a0', 0.16), [
        160 + 18 * c,
        74 + 18 * s,
        160 + 150 * c - 12 * s,
        74 + 150 * s + 12 * c,
        160 + 150 * c + 12 * s,
        74 + 150 * s - 12 * c,
      ])
    }
  })
  for (const x of [62, 106, 204, 248]) {
    rect(g, '#6a5436', x, 92, 10, 54)
    rect(g, '#8a7048', x, 92, 3, 54)
    poly(g, '#7a2e2a', [x - 3, 92, x + 5, 76, x + 13, 92])
    rect(g, '#e8c060', x + 4, 68, 1, 9)
    poly(g, '#a83a34', [x + 5, 68, x + 14, 71, x + 5, 74])
  }
  poly(g, '#e8c060', [150, 56, 170, 56, 176, 80, 160, 94, 144, 80])
  poly(g, '#fff0c0', [154, 60, 160, 60, 160, 88, 149, 79])
  rect(g, '#5a4a36', LEFT, BOTTOM - 62, W, 62)
  for (let x = LEFT; x < LEFT + W; x += 14) rect(g, '#6a5a44', x, BOTTOM - 74, 10, 12)
  for (let row = 0; row < 4; row++) {
    for (let x = LEFT + (row % 2) * 12; x < LEFT + W; x += 24) rect(g, '#4e402e', x, BOTTOM - 56 + 14 * row, 11, 1)
  }
  for (let i = 0; i < 9; i++) {
    const y = 184 + 6 * (i % 2) - (Math.floor(2 * t) % 9 === i ? 2 : 0)
    ell(g, '#2a2014', 56 + 26 * i, y - 14, 3, 3)
    rect(g, '#2a2014', 53 + 26 * i, y - 11, 6, 11)
  }
}

/** Old paint: darker toward the frame, with a net of fine cracks. */
function age(g: Context): void {
  g.save()
  g.globalCompositeOperation = 'multiply'
  const worn = g.createRadialGradient(160, 116, 60, 160, 116, 168)
  worn.addColorStop(0, '#ffffff')
  worn.addColorStop(1, '#8a6a4a')
  g.fillStyle = worn
  g.fillRect(LEFT, TOP, W, H)
  g.restore()
  for (let i = 0; i < 12; i++) {
    let x = LEFT + W * hx(i, 1, 107)
    let y = TOP + H * hx(i, 2, 107)
    for (let k = 0; k < 6; k++) {
      const [nx, ny] = [x + 16 * (hx(i, k, 108) - 0.5), y + 14 * (hx(i, k, 109) - 0.3)]
      line(g, 'rgba(40, 24, 10, 0.22)', 0.7, x, y, nx, ny)
      x = nx
      y = ny
    }
  }
}

/** Leaves and beads round the frame. */
function border(g: Context): void {
  const leaf = (x: number, y: number, dx: number, dy: number): void => {
    poly(g, '#8a6a30', [x - 5 * dx, y - 5 * dy, x + 2 * dy, y + 2 * dx, x + 5 * dx, y + 5 * dy, x - 2 * dy, y - 2 * dx])
    rect(g, '#f0d080', x - 0.5, y - 0.5, 1, 1)
  }
  for (let x = LEFT + 12; x < LEFT + W; x += 14) {
    leaf(x, TOP - 14, 1, 0)
    leaf(x, BOTTOM + 14, 1, 0)
  }
  for (let y = TOP + 9; y < BOTTOM; y += 14) {
    leaf(LEFT - 14, y, 0, 1)
    leaf(LEFT + W + 14, y, 0, 1)
  }
}

/** A picture of an old story in a golden frame. */
export function storyPanel(g: Context, t: number, kind: string): void {
  vgrad(g, 0, LH, [
    [0, '#1a1208'],
    [1, '#0a0804'],
  ])
  g.save()
  g.beginPath()
  g.rect(LEFT, TOP, W, H)
  g.clip()
  if (kind === 'fire') fire(g, t)
  else if (kind === 'freeze') freeze(g, t)
  else founding(g, t)
  age(g)
  g.restore()
  border(g)
  g.strokeStyle = '#d8b060'
  g.lineWidth = 3
  g.strokeRect(LEFT - 1.5, TOP - 1.5, W + 3, H + 3)
  g.strokeStyle = '#6a4a20'
  g.lineWidth = 1
  g.strokeRect(LEFT - 6.5, TOP - 6.5, W + 13, H + 13)
  for (const x of [LEFT - 5, LEFT + W + 5]) {
    for (const y of [TOP - 5, BOTTOM + 5]) {
      poly(g, '#d8b060', [x - 5, y, x, y - 5, x + 5, y, x, y + 5])
      poly(g, '#fff0c0', [x - 2, y, x, y - 2, x + 2, y, x, y + 2])
    }
  }
  vgrad(
    g,
    0,
    LH,
    [
      [0, rgba('#78501e', 0.18)],
      [1, rgba('#3c280a', 0.28)],
    ],
    0,
    320,
  )
}
