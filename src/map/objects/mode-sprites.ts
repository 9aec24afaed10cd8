// Pictures of the machines, frames and mirrors that lead into the game's other modes, and of the portraits of the station.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { Paint } from './field-sprites.ts'

const GOLD = '#d8a848'
const GOLD_LIT = '#ffe8a0'
const GOLD_DARK = '#8a6428'
const VIOLET = '#b080f0'

function gilded(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, GOLD)
  P(x, y, w, 1, GOLD_LIT)
  P(x, y, 1, h, GOLD_LIT)
  P(x, y + h - 1, w, 1, GOLD_DARK)
  P(x + w - 1, y, 1, h, GOLD_DARK)
}

/** The run's great machine: a round screen full of stars between two consoles. */
export const machine: Paint = (P) => {
  P.shadow(40, 52, 36, 3)
  P.oval(40, 48, 30, 5, '#2c2244')
  P.oval(40, 46, 30, 5, '#4c3c70')
  P.ring(40, 46, 30, 5, VIOLET)
  for (const [x, side] of [
    [2, 1],
    [64, -1],
  ]) {
    P.box(x, 34, 14, 4, 13, '#6a5890', '#352a52', '#a890d8')
    P.screen(x + 2, 22, 10, 11, '#2a1a58', x)
    P(x + 6, 33, 2, 2, '#4c3c70')
    P(x + (side > 0 ? 14 : -4), 40, 4, 2, '#7a66a8')
    for (let i = 0; i < 3; i++) P(x + 3 + 3 * i, 41, 2, 2, i % 2 ? '#ffd060' : '#50e0ff')
  }
  P.oval(40, 24, 24, 23, '#6a48b0')
  P.oval(40, 24, 23, 22, '#9a78e0')
  P.oval(40, 24, 20, 19, '#1a1236')
  P.oval(40, 24, 19, 18, '#0c0824')
  for (let i = 0; i < 46; i++) {
    const angle = 6.28 * hash(i, 1, 12)
    const reach = Math.sqrt(hash(i, 2, 12))
    P.dot(
      Math.round(40 + 17 * reach * Math.cos(angle)),
      Math.round(24 + 16 * reach * Math.sin(angle)),
      i % 3 ? '#8a80d0' : '#ffffff',
    )
  }
  P.oval(44, 28, 6, 6, '#e0904a')
  P.oval(42, 26, 3, 3, '#ffd090')
  P.arc(44, 28, 10, 3, 0, Math.PI, '#f0d8a0')
  for (let i = 0; i < 8; i++) {
    const angle = (Math.PI * i) / 4
    P(Math.round(40 + 22 * Math.cos(angle)) - 1, Math.round(24 + 21 * Math.sin(angle)) - 1, 3, 3, '#ffe0ff')
  }
  P.box(28, 44, 24, 3, 8, '#7a66a8', '#352a52', '#c0a8f0')
  P(31, 49, 18, 2, '#50e0ff')
  P(31, 52, 18, 1, '#1a1236')
}

interface Face {
  readonly back: string
  readonly skin: string
  readonly hair: string
  readonly dress: string
  extra?(P: TilePen): void
}

/** Those whose portraits hang in the station's gallery; the owner's serves for any other. */
export const PORTRAITS: Readonly<Record<string, Face | undefined>> & { readonly kaiskyn: Face } = {
  kaiskyn: {
    back: '#3a2a52',
    skin: '#f8dccc',
    hair: '#6a4a8a',
    dress: '#2a1a3c',
    extra(P) {
      P(4, 4, 2, 1, '#e8b850')
      P(10, 4, 2, 1, '#e8b850')
    },
  },
  dryblaife: { back: '#2a3a2e', skin: '#e8c8a8', hair: '#d8d8cc', dress: '#4a5a48' },
  gredas: { back: '#141420', skin: '#b8a8c8', hair: '#0a0a12', dress: '#8a1a2a' },
  shaglys: { back: '#3e3a26', skin: '#d8a880', hair: '#a85a24', dress: '#c8b060' },
  plodrix: { back: '#262c40', skin: '#c8d0dc', hair: '#5a6a90', dress: '#e8e8f0' },
  logas: { back: '#1c2432', skin: '#e0b898', hair: '#3a2a20', dress: '#48708a' },
}

export const portrait =
  ({ back, skin, hair, dress, extra }: Face): Paint =>
  (P) => {
    gilded(P, 0, 0, 16, 15)
    P(2, 2, 12, 11, back)
    P(5, 4, 6, 6, hair)
    P(4, 5, 1, 5, hair)
    P(11, 5, 1, 5, hair)
    P(6, 5, 4, 4, skin)
    P.dot(6, 7, '#20182a')
    P.dot(9, 7, '#20182a')
    P(5, 5, 6, 1, hair)
    P(4, 10, 8, 3, dress)
    P(7, 9, 2, 1, skin)
    extra?.(P)
    // A rope keeps visitors away.
    P.shadow(8, 29, 7, 1)
    for (const x of [0, 13]) {
      P(x + 1, 19, 1, 10, GOLD)
      P(x, 18, 3, 1, GOLD_LIT)
      P(x, 29, 3, 1, GOLD_DARK)
    }
    P.arc(8, 20, 6, 4, 0, Math.PI, '#c83a4a')
    P.arc(8, 21, 6, 4, 0.2, Math.PI - 0.2, '#8a2432')
  }

export const frame: Paint = (P) => {
  P.shadow(8, 29, 7, 1)
  P.line(4, 22, 1, 30, '#7a5636')
  P.line(11, 22, 14, 30, '#7a5636')
  gilded(P, 0, 0, 16, 22)
  P(2, 2, 12, 18, '#140c28')
  P(3, 3, 10, 16, '#1e1440')
  for (const [x, y] of [
    [5, 6],
    [10, 9],
    [7, 14],
  ]) {
    P.dot(x, y, '#a890e8')
  }
  for (const [x, y] of [
    [0, 0],
    [14, 0],
    [0, 20],
    [14, 20],
  ]) {
    P(x, y, 2, 2, VIOLET)
  }
}

export const heal: Paint = (P) => {
  P.shadow(8, 21, 6, 1)
  P(4, 2, 8, 14, '#1f6a58')
  P(4, 5, 8, 11, '#48d8a0')
  P(4, 5, 8, 1, '#c0ffe4')
  P(4, 2, 1, 14, '#e0fff4')
  P(7, 8, 2, 6, '#ffffff')
  P(5, 10, 6, 2, '#ffffff')
  P(3, 0, 10, 2, '#8a7ab0')
  P(3, 0, 10, 1, '#c8b8f0')
  P.box(2, 15, 12, 2, 4, '#7a66a8', '#4c3c70', '#b8a0e8')
}

export const teleporter: Paint = (P) => {
  P.shadow(8, 21, 6, 1)
  P.box(2, 15, 12, 2, 4, '#7a66a8', '#4c3c70', '#b8a0e8')
  P(5, 16, 6, 1, '#80d0ff')
  P.tri([8, 0, 13, 7, 8, 14, 3, 7], '#3a88d8')
  P.tri([8, 0, 8, 14, 3, 7], '#90d0ff')
  P.tri([8, 3, 8, 8, 5, 7], '#e8f8ff')
}

export const mirror: Paint = (P) => {
  P.shadow(8, 41, 7, 1)
  P.line(4, 30, 1, 41, '#6a4a30', 2)
  P.line(11, 30, 13, 41, '#6a4a30', 2)
  P(3, 36, 10, 1, '#8a6644')
  P.oval(8, 17, 7, 16, GOLD_DARK)
  P.oval(7, 16, 7, 16, GOLD)
  P.oval(7, 16, 5, 14, '#0e1e48')
  P.oval(7, 16, 4, 13, '#1c3a7a')
  P.line(5, 22, 9, 7, '#4a78c8')
  for (const [x, y] of [
    [6, 9],
    [9, 14],
    [5, 19],
    [8, 24],
  ]) {
    P.dot(x, y, '#ffffff')
  }
  P.tri([7, 0, 10, 3, 5, 3], GOLD_LIT)
}
