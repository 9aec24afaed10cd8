// Fights in the quarter that everybody left for one night: its signs burn over snow that nobody sweeps.
import { mix } from '../../art/colours.ts'
import { hash } from '../../core/math.ts'
import { type Stage, stage } from './kit.ts'

const SIGNS = ['#ff5aa8', '#4ac8ff', '#6af0a0', '#ffc04a']
const SNOW = '#c8d0e6'
const BOARD = '#80685c'

function boarded(S: Stage, x: number, y: number, w: number, h: number): void {
  S(x, y, w, h, '#17152a')
  for (const [row, tilt] of [
    [0.2, 1],
    [0.55, -1],
    [0.85, 1],
  ]) {
    const top = Math.round(y + row * h)
    S.line(x - 1, top, x + w, top + tilt, BOARD)
  }
  S(x - 1, y + h, w + 2, 1, SNOW)
}

/** A sign with a stroke or two that stand for its picture. */
function sign(S: Stage, x: number, y: number, w: number, h: number, colour: string): void {
  S(x - 1, y - 1, w + 2, h + 2, '#14121e')
  S(x, y, w, 1, colour)
  S(x, y + h - 1, w, 1, colour)
  S(x, y, 1, h, colour)
  S(x + w - 1, y, 1, h, colour)
  const [long, across] = w > h ? [w, true] : [h, false]
  for (let at = 3; at < long - 3; at += 4) {
    const size = 2 + Math.round(hash(x, at, 231))
    if (across) S(x + at, y + Math.round(h / 2) - 1, size, 2, mix(colour, '#ffffff', 0.5))
    else S(x + Math.round(w / 2) - 1, y + at, 2, size, mix(colour, '#ffffff', 0.5))
  }
  S.glow(x + w / 2, y + h / 2, Math.max(w, h) * 1.5, colour, 0.5)
}

/** A front of two storeys over boarded shops. */
function front(S: Stage, x: number, w: number, high: number, seed: number): void {
  const { hz } = S
  const top = hz - high
  const wall = mix('#4a4068', '#62527e', hash(seed, 1, 233))
  S(x, top, w, high, wall)
  S(x, top, 2, high, mix(wall, '#ffffff', 0.12))
  S(x + w - 3, top, 3, high, mix(wall, '#0a0820', 0.35))
  S.shape('#28264a', [x - 3, top, x + 4, top - 14, x + w - 4, top - 14, x + w + 3, top])
  for (let i = 0; i < w / 12; i++) S(x + 3 + 12 * i, top - 14 + 3 * (i % 3), 8, 3, SNOW)
  S(x - 3, top, w + 6, 2, SNOW)
  for (let row = top + 9; row < hz - 34; row += 20) {
    for (let wx = x + 7; wx < x + w - 10; wx += 15) {
      const lit = hash(wx, row, 234) > 0.72
      S(wx - 1, row - 1, 9, 12, '#2a2442')
      S(wx, row, 7, 10, lit ? '#ffcf80' : '#1e2040')
      S(wx + 3, row, 1, 10, '#2a2442')
      S(wx - 1, row + 11, 9, 1, SNOW)
      if (lit) S.glow(wx + 3, row + 5, 12, '#ffcf80', 0.4)
    }
  }
  S(x, hz - 26, w, 2, '#a89cc4')
  for (let wx = x + 5; wx < x + w - 16; wx += 24) boarded(S, wx, hz - 19, 15, 14)
  sign(S, x + Math.round(w / 2) - 13, hz - 38, 26, 9, SIGNS[seed % SIGNS.length])
}

function lampPost(S: Stage, x: number): void {
  const { hz } = S
  S(x, hz - 44, 2, 44, '#1c1a30')
  S(x - 3, hz - 50, 8, 7, '#1c1a30')
  S(x - 2, hz - 49, 6, 5, '#ffe0a0')
  S(x - 3, hz - 51, 8, 1, SNOW)
  S.glow(x + 1, hz - 47, 30, '#ffce80', 0.6)
}

/** The drifts that have come up to the walls. */
function drifts(S: Stage): void {
  for (let x = 0; x < S.w; x++) {
    const high = Math.round(3 + 2 * Math.sin(x / 17) + 1.4 * Math.sin(x / 6))
    S(x, S.hz - high, 1, high, SNOW)
    S(x, S.hz - high, 1, 1, '#eef2fc')
  }
}

const evening = (S: Stage): void => S.fade(0, 0, S.w, S.hz, '#14102e', '#5a4486')

/** Its first square. */
export const emptyStreet = stage((S) => {
  evening(S)
  for (let x = S.mid - 74 * Math.ceil(S.mid / 74) - 37, seed = 0; x < S.w; x += 74, seed++) {
    front(S, x, 70, Math.round(S.hz * (0.62 + 0.14 * hash(seed, 4, 232))), seed)
  }
  for (const side of [-1, 1]) lampPost(S, S.mid + 37 * side)
  drifts(S)
})

/** The square where the rink was: its pump is as tall as a house. */
export const leisureSquare = stage((S) => {
  const { hz, mid, w } = S
  evening(S)
  for (let x = -20, seed = 3; x < w; x += 52, seed++) {
    const high = Math.round(hz * (0.3 + 0.16 * hash(seed, 5, 232)))
    S(x, hz - high, 49, high, mix('#3a3460', '#4c4274', hash(seed, 6, 232)))
    S(x - 1, hz - high - 3, 51, 3, SNOW)
    for (let wx = x + 6; wx < x + 42; wx += 11) {
      for (let y = hz - high + 7; y < hz - 12; y += 13) S(wx, y, 5, 7, hash(wx, y, 235) > 0.7 ? '#ffcf80' : '#1e2040')
    }
  }
  // The pump.
  S.glow(mid, hz - 40, 70, '#ff9a6a', 0.45)
  S(mid - 17, hz - 62, 34, 58, '#a04a3c')
  S(mid - 17, hz - 62, 8, 58, '#c8705a')
  S(mid + 10, hz - 62, 7, 58, '#6e2e2c')
  S.oval(mid, hz - 62, 17, 8, '#c8705a')
  for (const y of [52, 30, 10]) S(mid - 18, hz - y, 36, 2, '#5a2626')
  S.oval(mid, hz - 40, 8, 8, '#3a2028')
  S.oval(mid, hz - 40, 6, 6, '#fff0d8')
  S.line(mid, hz - 40, mid + 3, hz - 43, '#a02828')
  S(mid - 4, hz - 84, 8, 16, '#6e2e2c')
  for (let i = 0; i < 5; i++) S.glow(mid + 5 * i, hz - 90 - 7 * i, 8 + 3 * i, '#e8e4ff', 0.4 - 0.06 * i)
  for (const side of [-1, 1]) {
    S(side < 0 ? mid - 60 : mid + 17, hz - 14, 43, 6, '#4a4668')
    S(side < 0 ? mid - 60 : mid + 17, hz - 14, 43, 1, '#8a86b0')
    lampPost(S, mid + 84 * side)
  }
  // Swings and a slide, for whoever comes back.
  S.line(mid - 124, hz, mid - 116, hz - 30, '#2a2444')
  S.line(mid - 100, hz, mid - 108, hz - 30, '#2a2444')
  S(mid - 117, hz - 31, 10, 2, '#2a2444')
  S.line(mid - 112, hz - 29, mid - 112, hz - 10, '#8a86b0')
  S(mid - 115, hz - 10, 7, 2, '#8a5a4a')
  S.line(mid + 106, hz - 28, mid + 134, hz - 2, '#c85a5a', 3)
  S(mid + 104, hz - 28, 2, 28, '#2a2444')
  drifts(S)
})

/** The alley with the hatch: two walls of signs, and the dark between them. */
export const neonAlley = stage((S) => {
  const { hz, mid, w } = S
  S.fade(0, 0, w, hz, '#0c0a20', '#3a2460')
  S.glow(mid, hz - 6, 80, '#b05aff', 0.6)
  for (const side of [-1, 1]) {
    // Each house stands nearer, and reaches higher.
    for (let i = 0; i < 6; i++) {
      const [near, far] = [20 + 34 * i * (0.7 + 0.1 * i), 20 + 34 * (i + 1) * (0.8 + 0.1 * i)]
      const [low, high] = [Math.min(hz, 62 + 20 * i), Math.min(hz, 62 + 20 * (i + 1))]
      const wall = mix('#2a2248', '#5c4c7c', i / 6)
      S.shape(wall, [mid + side * near, hz, mid + side * near, hz - low, mid + side * far, hz - high, mid + side * far, hz])
      S.line(mid + side * near, hz - low, mid + side * far, hz - high, SNOW)
      S.line(mid + side * far, hz, mid + side * far, hz - high, mix(wall, '#0a0820', 0.5))
      const at = Math.round(mid + side * (near + far) * 0.5)
      const size = 5 + i
      const colour = SIGNS[(2 * i + (side > 0 ? 1 : 0)) % SIGNS.length]
      sign(S, at - Math.round(size / 2), hz - 38 - 9 * i, size, 18 + 5 * i, colour)
      if (i > 0) boarded(S, at - 5 - i, hz - 14 - i, 10 + 2 * i, 10 + i)
    }
  }
  S.oval(mid, hz - 3, 13, 3, '#1a1430')
  S.glow(mid, hz - 5, 20, '#ffb070', 0.7)
  for (let y = 26; y < 60; y += 14) {
    for (let i = 0; i <= 20; i++) {
      const x = mid - 40 + 4 * i
      const sag = y + Math.round(8 * Math.sin((Math.PI * i) / 20))
      if (i % 2) S(x, sag, 2, 2, SIGNS[i % 4])
      else S(x, sag, 4, 1, '#1a1430')
    }
  }
  drifts(S)
})
