// Small things that several films draw: signs, butterflies, a burning spear, the air of a dream.
import type { Context } from '../../art/canvas.ts'
import { BAR, bamos, ell, glow, hx, LH, LW, lighter, placed, poly, prop, rect, rgba, vgrad } from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'

/** Where large portraits end: a little inside the lower band. */
export const LOW = LH - BAR + 6
/** Where figures of double size have their feet, so that their legs run out of the picture. */
export const M2 = 262

/** Motes that rise through the dark. */
export function dreamBg({ g, T }: CineStage): void {
  vgrad(g, 0, LH, [
    [0, '#02040e'],
    [1, '#0e1a36'],
  ])
  const opacity = g.globalAlpha
  g.fillStyle = '#c8e4ff'
  const [left, span] = g._wide ? [-60, LW + 120] : [0, LW]
  for (let i = 0; i < 90; i++) {
    const y = (hx(i, 3, 5) * LH - T * (10 + 20 * hx(i, 4, 5))) % LH
    g.globalAlpha = opacity * 0.5 * hx(i, 2, 5)
    g.fillRect(left + Math.floor(hx(i, 1, 5) * span), Math.floor(y < 0 ? y + LH : y), 1, 1)
  }
  g.globalAlpha = opacity
}

/** The sign that somebody speaks out of the orb. */
export const voiceGlow = ({ g, T }: CineStage, a = 0.8): void => bamos(g, 256, 70, 7, T, a)

/** The hacker's emblem: the head of a cat. */
export function skofyblakGlyph(g: Context, x: number, y: number, a: number): void {
  const opacity = g.globalAlpha
  g.globalAlpha = opacity * Math.max(0, Math.min(1, a))
  poly(g, '#4ae8ff', [x - 12, y + 8, x - 10, y - 10, x - 4, y - 2, x + 4, y - 2, x + 10, y - 10, x + 12, y + 8, x, y + 14])
  for (const side of [-1, 1]) poly(g, '#2a0a2a', [x + 6 * side, y + 2, x + 2 * side, y + 2, x + 4 * side, y + 5])
  rect(g, '#ff4aa8', x - 1, y + 8, 2, 3)
  g.globalAlpha = opacity
}

const SEGMENTS = [
  [-11, -30, 22, 4],
  [-15, -26, 4, 24],
  [11, -26, 4, 24],
  [-11, -2, 22, 4],
  [-15, 2, 4, 24],
  [11, 2, 4, 24],
  [-11, 26, 22, 4],
] as const
const ZERO = [0, 1, 2, 4, 5, 6]
const LIT: Readonly<Record<number, readonly number[]>> = {
  1: [1, 4],
  2: [0, 2, 3, 4, 6],
  3: [0, 2, 3, 5, 6],
  4: [1, 2, 3, 5],
  5: [0, 1, 3, 5, 6],
}

/** A glowing digit of a clock that counts down from five. */
export function digit(g: Context, n: number, x: number, y: number, col: string): void {
  lighter(g, () => glow(g, x, y, 50, col, 0.3))
  for (const segment of LIT[n] ?? ZERO) {
    const [dx, dy, w, h] = SEGMENTS[segment]
    rect(g, col, x + dx, y + dy, w, h)
  }
}

export function butterflies(g: Context, t: number, x: number, y: number, a: number): void {
  if (!(a > 0)) return
  const opacity = g.globalAlpha
  g.globalAlpha = opacity * Math.min(1, a)
  for (let i = 0; i < 10; i++) {
    const angle = 2 * Math.PI * hx(i, 1, 61) + 0.6 * t
    const way = 14 + 30 * hx(i, 2, 61) + 4 * Math.sin(2 * t + i)
    const px = x + Math.cos(angle) * way
    const py = y + 0.7 * Math.sin(angle) * way
    const wing = 3 * Math.abs(Math.sin(14 * t + i)) + 1
    poly(g, '#b07aff', [px, py, px - wing, py - 3, px - wing, py + 2])
    poly(g, '#e0b8ff', [px, py, px + wing, py - 3, px + wing, py + 2])
  }
  g.globalAlpha = opacity
}

const shaft = prop((g) => {
  rect(g, '#6a3a1a', -2, -70, 4, 110)
  for (let y = -60; y < 36; y += 12) rect(g, '#c88a48', -2, y, 4, 2)
  poly(g, '#ffe0a0', [-5, -70, 0, -92, 5, -70])
  poly(g, '#ff9a3a', [-5, -70, 0, -80, 5, -70])
})

/** A spear that stands on the point and burns. */
export function lance(S: CineStage, x: number, y: number, a: number, turn = 0, s = 1): void {
  const { g, T } = S
  placed(g, x, y, turn, s, () => {
    lighter(g, () => {
      glow(g, 0, -40, 30, '#ff8a2a', 0.8 * a)
      for (let k = 0; k < 6; k++) {
        const phase = (1.6 * T + k / 6) % 1
        const foot = -60 + 40 * phase
        poly(g, rgba('#ffb040', (1 - phase) * a), [-3 + 2 * Math.sin(9 * T + k), foot, 0, -80 + 30 * phase, 3, foot])
      }
    })
  })
  shaft(S, x, y, { rot: turn, s })
}

const rifle = prop((g) => {
  poly(g, '#6a4830', [-17, -3, 8, -4, 20, -4, 20, 3, -2, 3, -15, 8])
  poly(g, '#8a6040', [-16, -2, 18, -2, 18, 2, -3, 2, -14, 6])
  rect(g, '#3a3a4c', 0, -5, 37, 4)
  rect(g, '#b0b8cc', 0, -4, 36, 1)
  rect(g, '#d8b050', 10, -4, 2, 7)
})

/** A long rifle whose grip is at the point, and whose barrel points along the angle. */
export function gun(S: CineStage, x: number, y: number, angle: number, s = 1): void {
  // The stock stays below the barrel, whichever way it points.
  const flip = Math.cos(angle) < 0
  rifle(S, x, y, { s, flip, rot: flip ? angle + Math.PI : angle })
}

const book = prop((g) => {
  rect(g, '#1c2430', -21, -27, 42, 54)
  rect(g, '#f4ecd8', 17, -25, 3, 50)
  for (let y = -22; y < 24; y += 4) rect(g, '#c8bc9c', 17, y, 3, 1)
  rect(g, '#35506e', -20, -26, 37, 52)
  rect(g, '#24384e', -20, -26, 6, 52)
  for (const y of [-20, 16]) rect(g, '#e0b050', -20, y, 6, 2)
  rect(g, '#e8dcc0', -9, -18, 21, 13)
  rect(g, '#4a5a78', -6, -14, 15, 2)
  rect(g, '#4a5a78', -6, -10, 10, 2)
  rect(g, '#c84a3a', 9, -26, 3, 10)
})

/** A notebook, its cover to us, for a hand in a close-up. */
export const notes: ShotPainter = (S) => book(S, 0, -14, { rot: 0.12 })

/** A stone balustrade in front of everything. */
export function balcony(g: Context): void {
  const [first, last] = g._wide ? [-4, 23] : [0, 19]
  for (let i = first; i <= last; i++) {
    const x = 6 + 16 * i
    rect(g, '#c8b898', x, 176, 6, 20)
    rect(g, '#b8a888', x + 4, 176, 2, 20)
  }
  rect(g, '#d8c8a8', 0, 196, LW, 14)
  rect(g, '#b8a888', 0, 196, LW, 2)
  rect(g, '#e8dcc0', 0, 172, LW, 5)
}

const china = prop((g) => {
  g.strokeStyle = '#d8d0c4'
  g.lineWidth = 3
  g.beginPath()
  g.arc(14, -9, 5, 0, 2 * Math.PI)
  g.stroke()
  poly(g, '#f4ecdc', [-13, -18, 13, -18, 9, 0, -9, 0])
  poly(g, '#d8d0c4', [5, -18, 13, -18, 9, 0, 3, 0])
  rect(g, '#d8a848', -13, -15, 26, 2)
  ell(g, '#f8f4ec', 0, -18, 13, 3)
  ell(g, '#4a2a1a', 0, -18, 11, 2)
})

/** A cup of coffee that steams, its lower edge on the point. */
export function cup(S: CineStage, x: number, y: number, t = S.T): void {
  const { g } = S
  for (let i = 0; i < 3; i++) {
    for (let k = 0; k < 12; k++) {
      const phase = (0.5 * t + i / 3 + k / 60) % 1
      const px = x - 6 + 6 * i + 3 * Math.sin(5 * phase + i + 0.3 * k)
      rect(g, rgba('#ffffff', 0.35 * Math.sin(Math.PI * phase)), px, y - 20 - 30 * phase, 2, 2)
    }
  }
  china(S, x, y)
}

/** A photograph with a white edge: `paint` draws what it shows, with the middle of the picture as the origin. */
export function photograph(g: Context, x: number, y: number, turn: number, paint: () => void): void {
  g.save()
  g.translate(x, y)
  g.rotate(turn)
  rect(g, rgba('#000000', 0.4), -68, -74, 142, 164)
  rect(g, '#f4f0e4', -72, -80, 144, 164)
  rect(g, '#2a2e3a', -64, -72, 128, 128)
  g.beginPath()
  g.rect(-64, -72, 128, 128)
  g.clip()
  paint()
  g.restore()
}
