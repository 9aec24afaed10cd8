// Places of the ship-city under an open sky, and the dark in which its gardener waits.
import type { Context } from '../../../art/canvas.ts'
import { MARGIN, wrap } from '../../../art/numbers.ts'
import { bgLayer } from '../../kit/pictures.ts'
import { ell, glow, hx, LH, LW, lighter, line, path, poly, rect, rgba, ring, stars, vgrad, vignette } from '../../kit.ts'
import { repeat } from '../../sets/edges.ts'
import type { PlaceLight } from '../../sets/finish.ts'
import { drifting, flatRing, floorLines } from './brush.ts'

const LIGHTS = {
  deep: { at: [250, 40], colour: '#8a7aff', reach: 110, shadow: '#0b1434', depth: 0.6 },
  altar: { at: [70, 20], colour: '#fff4e0', reach: 150, shadow: '#6c80a8', depth: 0.5 },
  ocean: { at: [60, 30], colour: '#e8fff0', reach: 150, shadow: '#24587c', depth: 0.5 },
  skyHarbour: { at: [180, 46], colour: '#a8c8ff', reach: 130, shadow: '#2a2460', depth: 0.65 },
  plaza: { at: [160, 92], colour: '#ffc070', reach: 130, shadow: '#2c2a60', depth: 0.6 },
  daySky: { at: [236, 34], colour: '#fff4c8', reach: 150, shadow: '#7aa0d0', depth: 0.45 },
} satisfies Record<string, PlaceLight>

const SPAN = LW + 2 * MARGIN

/** A cloud with a flat foot, lit from above. */
export function cloud(g: Context, x: number, y: number, w: number, light: string, shade: string): void {
  const h = 0.2 * w
  ell(g, shade, x, y, 0.5 * w, 0.5 * h)
  for (const [dx, dy, r] of [
    [-0.26, -0.3, 0.17],
    [-0.04, -0.75, 0.22],
    [0.2, -0.4, 0.18],
  ] as const) {
    ell(g, light, x + dx * w, y + dy * h, r * w, 0.8 * r * w)
  }
  ell(g, light, x, y - 0.16 * h, 0.46 * w, 0.42 * h)
  rect(g, shade, x - 0.34 * w, y + 0.26 * h, 0.68 * w, 1)
}

/** A roof whose eaves turn up, `w` wide at its eaves, with its foot on `y`. */
export function pagoda(g: Context, x: number, y: number, w: number, h: number, tile: string, edge: string): void {
  const half = w / 2
  poly(g, tile, [x - half - 4, y - 4, x - 0.55 * half, y - 0.45 * h, x - 0.3 * half, y - h, x + 0.3 * half, y - h, x + 0.55 * half, y - 0.45 * h, x + half + 4, y - 4, x + half, y, x - half, y]) // biome-ignore format: one outline
  path(g, edge, 1, [x - half - 4, y - 4, x - half, y, x + half, y, x + half + 4, y - 4])
  rect(g, edge, x - 0.34 * half, y - h - 1, 0.68 * half, 2)
}

export function deep(g: Context, t: number): PlaceLight {
  vgrad(g, 0, LH, [
    [0, '#02030e'],
    [1, '#0b1434'],
  ])
  lighter(g, () => {
    glow(g, 96, 150, 130, '#2a3a9a', 0.2)
    glow(g, 250, 70, 110, '#4a2a8a', 0.16)
  })
  drifting(g, t, 70, 53, '#ff4a40', [1, 2], [6, 18])
  vignette(g, 0.75, '#02030c')
  return LIGHTS.deep
}

/** A bare tree: dark wood with a yellow-green light along it. */
function bareTree(g: Context, x: number, y: number): void {
  const grow = (x0: number, y0: number, length: number, turn: number, thick: number, seed: number): void => {
    const [x1, y1] = [x0 + length * Math.sin(turn), y0 - length * Math.cos(turn)]
    line(g, '#b8d860', thick + 1.6, x0 + 0.6, y0, x1 + 0.6, y1)
    line(g, '#1e2a26', thick, x0, y0, x1, y1)
    if (thick < 1.2) return
    for (const side of [-1, 1]) {
      const bend = turn + side * (0.32 + 0.3 * hx(seed, side + 2, 61))
      grow(x1, y1, length * (0.66 + 0.14 * hx(seed, side + 5, 61)), bend, 0.66 * thick, 2 * seed + side)
    }
  }
  grow(x, y, 38, 0.06, 7, 3)
}

export function altar(g: Context, t: number): PlaceLight {
  vgrad(g, 0, LH, [
    [0, '#44587e'],
    [0.55, '#98aac6'],
    [1, '#c8d4e0'],
  ])
  for (let i = 0; i < 7; i++) {
    const [w, h] = [110 + 60 * hx(i, 1, 67), 4 + 5 * hx(i, 2, 67)]
    const x = wrap(hx(i, 3, 67) * (SPAN + w) - t * (3 + i), SPAN + w) - MARGIN - w
    ell(g, rgba('#e8f0fa', 0.35 + 0.04 * i), x + w / 2, 24 + 15 * i, w / 2, h)
    ell(g, rgba('#ffffff', 0.3), x + 0.45 * w, 22 + 15 * i, 0.3 * w, 0.5 * h)
  }
  bgLayer(g, 'lf_altar', (own) => {
    bareTree(own, 160, 132)
    rect(own, '#6a7c9c', 0, 130, LW, 4)
    rect(own, '#dce8f4', 0, 128, LW, 3)
    repeat(own, 28, 6, (i) => {
      rect(own, '#b4c4d8', 12 * i, 134, 5, 28)
      rect(own, '#7488a8', 12 * i + 4, 134, 2, 28)
    })
    rect(own, '#dce8f4', 0, 160, LW, 4)
    rect(own, '#8094b2', 0, 164, LW, 12)
    vgrad(own, 176, LH, [
      [0, '#a4b4ca'],
      [1, '#dce6f0'],
    ])
    floorLines(own, '#4a74b0', 176, 0.4)
    for (let i = 0; i < 8; i++) {
      const half = 28 + 9 * i
      rect(own, '#eef4fa', 160 - half, 134 + 7 * i, 2 * half, 3)
      rect(own, '#90a2be', 160 - half, 137 + 7 * i, 2 * half, 4)
    }
    for (const x of [52, 246]) {
      rect(own, '#93a5c0', x, 20, 22, 166)
      rect(own, '#e4edf6', x + 2, 20, 7, 166)
      rect(own, '#6c80a0', x + 18, 20, 4, 166)
      for (const [y, h] of [
        [14, 8],
        [182, 8],
      ] as const) {
        rect(own, '#6c80a0', x - 5, y, 32, h)
        rect(own, '#f0f6fc', x - 5, y, 32, 2)
      }
      // A band of water-green tiles, the colour of the court.
      rect(own, '#3aa898', x, 46, 22, 9)
      rect(own, '#9af0dc', x, 46, 22, 1)
    }
  })
  vignette(g, 0.42, '#0e1830')
  return LIGHTS.altar
}

export function ocean(g: Context, t: number): PlaceLight {
  const horizon = Math.round(0.56 * LH)
  bgLayer(g, 'lf_ocean', (own) => {
    vgrad(own, 0, horizon, [
      [0, '#23406c'],
      [0.6, '#5c92ae'],
      [1, '#bfe4dc'],
    ])
    for (let i = 0; i < 9; i++) {
      const [x, w] = [-50 + 48 * i + 20 * hx(i, 1, 71), 46 + 40 * hx(i, 2, 71)]
      ell(own, rgba('#e0f4f0', 0.2), x, 66 + 50 * hx(i, 3, 71), w, 3)
    }
    vgrad(own, horizon, LH, [
      [0, '#4aa0a4'],
      [0.2, '#1e6480'],
      [1, '#0a2448'],
    ])
    rect(own, '#e0fff4', 0, horizon, LW, 1)
    for (const [x, w, h] of [
      [46, 18, 58],
      [238, 26, 84],
      [284, 13, 40],
    ] as const) {
      const top = horizon - h
      // Sea stacks: ledge over ledge, with the light from the left.
      for (let i = 0; i < 7; i++) {
        const [k, next] = [i / 7, (i + 1) / 7]
        const half = w * (0.62 + 0.38 * k + 0.2 * (hx(i, x, 3) - 0.5))
        const shift = 5 * (hx(i, x, 4) - 0.5)
        const [y0, y1] = [top + h * k, top + h * next + 3]
        poly(own, '#2a485c', [x - half + shift, y0 + 2, x + half + shift, y0, x + half + shift + 2, y1, x - half + shift - 2, y1])
        poly(own, '#5c8494', [
          x - half + shift,
          y0 + 2,
          x - 0.1 * half + shift,
          y0,
          x - 0.3 * half + shift,
          y1,
          x - half + shift - 2,
          y1,
        ])
        rect(own, rgba('#a8ccd0', 0.5), x - half + shift, y0 + 1, 1.1 * half, 1)
      }
      ell(own, '#2f6a4c', x, top + 2, 0.74 * w, 4)
      ell(own, '#5aa070', x - 0.1 * w, top, 0.6 * w, 3)
      path(own, '#24402c', 1, [x + 2, top - 1, x + 3, top - 9, x + 7, top - 12])
      ell(own, '#3f8058', x + 5, top - 12, 6, 2.4)
      for (let i = 0; i < 6; i++) rect(own, rgba('#2c4c60', 0.5), x - w + i, horizon + 5 + 3 * i, 2 * w - 2 * i, 1)
      ell(own, rgba('#e8fff8', 0.7), x, horizon + 3, 1.2 * w, 1.6)
    }
  })
  for (let i = 0; i < 24; i++) {
    const y = horizon + 4 + (LH - horizon - 8) * ((i + hx(i, 1, 73)) / 24) ** 1.3
    const w = 8 + 0.34 * (y - horizon) * (0.5 + hx(i, 2, 73))
    const x = wrap(hx(i, 3, 73) * (SPAN + w) - t * (10 + 0.1 * y), SPAN + w) - MARGIN - w
    rect(g, rgba('#c8fff0', 0.28 + 0.3 * hx(i, 4, 73)), Math.round(x), Math.round(y), Math.round(w), y > 180 ? 2 : 1)
    rect(g, rgba('#06203c', 0.25), Math.round(x + 3), Math.round(y) + 2, Math.round(w), 1)
  }
  vignette(g, 0.3, '#04142c')
  return LIGHTS.ocean
}

// The first and the last stand in the margins of the wide layout.
const HOUSES = [
  [-62, 54, 92],
  [-2, 62, 70],
  [52, 48, 108],
  [104, 58, 58],
  [212, 54, 64],
  [262, 46, 116],
  [318, 64, 74],
  [378, 50, 104],
] as const

export function skyHarbour(g: Context): PlaceLight {
  bgLayer(g, 'lf_skyharbor', (own) => {
    vgrad(own, 0, 206, [
      [0, '#070a26'],
      [0.6, '#2a2460'],
      [1, '#7a4a8c'],
    ])
    stars(own, 0, 90, 59, 0.95, 150)
    lighter(own, () => {
      glow(own, 176, 50, 58, '#7aa8ff', 0.34)
      glow(own, 226, 34, 30, '#a8c8ff', 0.26)
    })
    ell(own, '#c8dcff', 176, 50, 11, 11)
    ell(own, '#9ab4e8', 179, 52, 8, 8)
    ell(own, '#a8bce8', 226, 34, 5, 5)
    for (const [x, w, h] of HOUSES) {
      const top = 206 - h
      rect(own, '#171436', x - w / 2, top, w, h)
      rect(own, '#2a245a', x - w / 2, top, 2, h)
      for (let y = top; y < 190; y += 36) pagoda(own, x, y + 3, w + 12, 15, '#231c50', '#c8583c')
      for (let y = top + 12; y < 200; y += 18) {
        for (let k = 0; k < Math.floor(w / 13); k++) {
          const lit = hx(x, y, k) > 0.35
          const px = x - w / 2 + 6 + 13 * k
          if ((y - top - 12) % 36 > 18) continue
          rect(own, lit ? '#ffb850' : '#2e2a58', px, y, 6, 8)
          if (lit) rect(own, '#fff0b8', px + 1, y + 1, 2, 6)
        }
      }
    }
    lighter(own, () => {
      for (const [x, , h] of HOUSES) glow(own, x, 214 - h, 46, '#ffa040', 0.16)
    })
    vgrad(own, 206, LH, [
      [0, '#3a3060'],
      [1, '#5a4a80'],
    ])
    floorLines(own, '#c8a8e0', 206, 0.4)
    rect(own, '#9a7ab0', 0, 206, LW, 1)
    vignette(own, 0.5, '#040618')
  })
  return LIGHTS.skyHarbour
}

/** A tree with three crowns, each of cut jade. */
function jadeTree(g: Context, x: number, y: number): void {
  poly(g, '#2a2030', [
    x - 7,
    y,
    x - 3,
    y - 34,
    x - 16,
    y - 56,
    x - 12,
    y - 58,
    x,
    y - 42,
    x + 12,
    y - 62,
    x + 16,
    y - 60,
    x + 5,
    y - 34,
    x + 8,
    y,
  ])
  for (const [dx, dy, r] of [
    [-18, -66, 19],
    [17, -72, 21],
    [0, -92, 20],
  ] as const) {
    ell(g, '#1c5c50', x + dx, y + dy + 2, r, 0.72 * r)
    ell(g, '#3aa888', x + dx - 1, y + dy, 0.86 * r, 0.58 * r)
    ell(g, '#7aecc0', x + dx - 4, y + dy - 4, 0.46 * r, 0.28 * r)
    for (let i = 0; i < 9; i++) {
      const a = 2.4 * i
      rect(
        g,
        i % 2 ? '#b8ffe0' : '#1c5c50',
        Math.round(x + dx + 0.7 * r * Math.cos(a) * hx(i, r, 4)),
        Math.round(y + dy + 0.5 * r * Math.sin(a)),
        2,
        1,
      )
    }
  }
}

const LANTERN_ROWS = [38, 160, 282]

export function plaza(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_plaza', (own) => {
    vgrad(own, 0, 170, [
      [0, '#080c28'],
      [1, '#3c3468'],
    ])
    stars(own, 0, 60, 63, 0.9, 140)
  })
  const opacity = g.globalAlpha
  for (let i = 0; i < 4; i++)
    ring(g, rgba('#b8c8ff', 0.16 + 0.06 * Math.sin(1.4 * t + i)), 1, 160, 52, 26 + 22 * i + 2 * Math.sin(t + i))
  g.globalAlpha = opacity
  bgLayer(g, 'lf_plaza|front', (own) => {
    for (const [x, w] of [
      [84, 84],
      [240, 92],
    ] as const) {
      rect(own, '#181634', x - w / 2, 106, w, 66)
      pagoda(own, x, 110, w + 20, 22, '#4a3c7c', '#e8b058')
      pagoda(own, x, 84, 0.5 * w, 16, '#4a3c7c', '#e8b058')
      rect(own, '#181634', x - 0.18 * w, 82, 0.36 * w, 10)
      for (const dx of [-0.26, 0.14]) {
        rect(own, '#5a3420', x + dx * w - 2, 124, 18, 24)
        rect(own, '#ffc868', x + dx * w, 126, 14, 20)
        rect(own, '#8a4a20', x + dx * w + 6, 126, 2, 20)
        rect(own, '#8a4a20', x + dx * w, 135, 14, 2)
      }
    }
    vgrad(own, 170, LH, [
      [0, '#1e1c40'],
      [1, '#3a345c'],
    ])
    jadeTree(own, 160, 172)
    ell(own, '#14122e', 160, 202, 138, 32)
    ell(own, '#1c1a3e', 160, 202, 104, 23)
    flatRing(own, '#8a6428', 4, 160, 202, 132)
    flatRing(own, '#f0c868', 1.5, 160, 201, 132)
    flatRing(own, rgba('#f0c868', 0.5), 1, 160, 202, 86)
    for (let i = 0; i < 16; i++) {
      const a = (i * Math.PI) / 8
      ell(own, '#f0c868', 160 + 110 * Math.cos(a), 202 + 26 * Math.sin(a), 2.4, 1)
    }
    for (const x of LANTERN_ROWS) {
      if (x === 160) continue
      rect(own, '#3a2c40', x - 1, 24, 2, 148)
      rect(own, '#d8a048', x - 8, 24, 16, 2)
    }
    for (const x of [98, 253]) {
      // What the windows throw onto the square.
      poly(own, rgba('#ffc868', 0.16), [x - 34, 171, x + 4, 171, x - 6, 190, x - 58, 190])
    }
  })
  for (const x of LANTERN_ROWS) {
    for (let i = 0; i < 5; i++) {
      const y = (x === 160 ? 12 : 34) + (x === 160 ? 8 : 22) * i
      const flicker = 0.8 + 0.2 * Math.sin(5 * t + 1.7 * i + x)
      const r = x === 160 ? 2 : 5
      ell(g, '#c04a28', x, y, r, 1.2 * r)
      ell(g, rgba('#ffe098', flicker), x, y, 0.6 * r, 0.8 * r)
      lighter(g, () => glow(g, x, y, 3.4 * r, '#ffa048', 0.5 * flicker))
    }
  }
  lighter(g, () => glow(g, 160, 92, 58, '#5affc0', 0.3))
  vignette(g, 0.45, '#04061a')
  return LIGHTS.plaza
}

const TOWERS = [
  [-56, 30, 120],
  [-6, 40, 92],
  [42, 28, 138],
  [96, 34, 74],
  [216, 30, 88],
  [262, 36, 150],
  [322, 38, 104],
  [372, 28, 78],
] as const

export function daySky(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_sky', (own) => {
    vgrad(own, 0, LH, [
      [0, '#3f8cd8'],
      [0.55, '#a4d8f4'],
      [1, '#f4f4e0'],
    ])
    lighter(own, () => glow(own, 236, 34, 110, '#fff0b8', 0.45))
  })
  for (let i = 0; i < 8; i++) {
    const w = 46 + 44 * hx(i, 1, 79)
    const x = wrap(hx(i, 2, 79) * (SPAN + 2 * w) - t * (8 + 2 * i), SPAN + 2 * w) - MARGIN - w
    cloud(g, Math.round(x), 46 + 15 * i, w, '#ffffff', '#c8dcf0')
  }
  bgLayer(g, 'lf_sky|towers', (own) => {
    for (const [x, w, h] of TOWERS) {
      const top = 210 - h
      rect(own, rgba('#6a94bc', 0.5), x - w / 2, top, w, h + 30)
      rect(own, rgba('#f0f8ff', 0.45), x - w / 2, top, 0.3 * w, h + 30)
      for (let y = top + 10; y < 210; y += 16) {
        rect(own, rgba('#e8f4ff', 0.55), x - w / 2 - 2, y, w + 4, 2)
        rect(own, rgba('#47709c', 0.3), x - w / 2, y + 2, w, 2)
      }
      pagoda(own, x, top + 3, w + 10, 14, rgba('#4a7298', 0.7), rgba('#d8704c', 0.7))
      rect(own, rgba('#4a7298', 0.7), x - 1, top - 20, 1, 10)
    }
  })
  return LIGHTS.daySky
}
