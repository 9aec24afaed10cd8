// Markers of places on maps, on a grid of 16 units.
import type { Pen } from '../pen.ts'
import { pixelArt } from '../pixel-art.ts'
import { star4 } from './kit.ts'

type MarkerPainter = (p: Pen) => void

function anchorArt(p: Pen, lit: boolean): void {
  const [base, mid, high, dark] = lit
    ? ['#2e8cc8', '#8ee8ff', '#e8feff', '#1c3a64']
    : ['#4a5470', '#8a94ae', '#c4cad8', '#262c40']
  p.ell(dark, 8, 13, 7, 2.6)
  p.ell(base, 8, 12.6, 5.6, 1.8)
  p.ell(dark, 8, 12.6, 3.6, 1)
  p.poly(base, [8, 0.6, 13, 6.4, 8, 12, 3, 6.4])
  p.poly(mid, [8, 1.8, 11.8, 6.4, 8, 10.8, 4.2, 6.4])
  p.poly(high, [8, 1.8, 8, 10.8, 4.2, 6.4])
}

function lock(p: Pen): void {
  p.ell('#6a1420', 12.3, 9.4, 2.6, 2.8)
  p.ell('#ff9a90', 12.3, 9.4, 1.7, 2)
  p.rect('#6a1420', 9, 9.5, 6.5, 6)
  p.rect('#e8484c', 9.8, 10.2, 5, 4.6)
  p.rect('#ff9a90', 9.8, 10.2, 5, 1.1)
  p.rect('#3a0810', 11.8, 11.6, 1, 2)
}

function exitArt(p: Pen, locked: boolean): void {
  p.rect('#6a4020', 2, 1.5, 11, 14)
  p.rect('#e0a840', 3.2, 2.6, 8.6, 12.9)
  p.rect('#241630', 4.6, 4, 5.8, 10.8)
  p.rect('#fff4d0', 5, 8.2, 3.6, 2.4)
  p.poly('#fff4d0', [8.6, 6, 12.4, 9.4, 8.6, 12.8])
  if (locked) lock(p)
}

function diamond(p: Pen, rim: string, body: string, high: string): void {
  p.poly(rim, [8, 0.4, 15.6, 8, 8, 15.6, 0.4, 8])
  p.poly(body, [8, 1.8, 14.2, 8, 8, 14.2, 1.8, 8])
  p.poly(high, [8, 1.8, 8, 8, 1.8, 8])
}

function questArt(p: Pen, rim: string, body: string, high: string, mark: string): void {
  diamond(p, rim, body, high)
  p.rect(mark, 7, 3.6, 2, 6.4)
  p.rect(mark, 7, 11.2, 2, 1.8)
}

export const MAP_ART = {
  anchor: (p) => anchorArt(p, true),
  anchorOff: (p) => anchorArt(p, false),
  landing: (p) => {
    for (const x of [2, 5.6, 9.2, 12.8]) p.rect('#c89030', x, 10.4, 1.4, 5.2)
    p.rect('#8a5a30', 0.8, 9.6, 14.4, 2)
    p.rect('#5e3a20', 0.8, 12.4, 14.4, 1.6)
    star4(p, '#f8c840', 8, 5, 5, 1.5)
    p.ell('#ffffff', 8, 5, 1.1, 1.1)
  },
  exit: (p) => exitArt(p, false),
  exitLocked: (p) => exitArt(p, true),
  shop: (p) => {
    p.poly('#4a2a10', [4.8, 0.8, 11.2, 0.8, 10, 4, 14.8, 9.6, 14, 15.2, 2, 15.2, 1.2, 9.6, 6, 4])
    p.poly('#e8a830', [6, 2, 10, 2, 9.2, 4.4, 13.4, 9.8, 12.8, 14, 3.2, 14, 2.6, 9.8, 6.8, 4.4])
    p.poly('#ffd870', [6.8, 5.6, 4, 9.8, 4.4, 12.8, 6.4, 12.8, 6, 9])
    p.rect('#a05c18', 5.6, 4, 4.8, 1.6)
    p.rect('#4a2a10', 6.8, 2.6, 2.4, 2.2)
    p.rect('#fff4d0', 8.6, 8.6, 3, 3)
  },
  warp: (p) => {
    star4(p, '#8a48e0', 8.6, 7.2, 7, 2.4)
    star4(p, '#dcc0ff', 8.6, 7.2, 4.8, 1.4)
    p.ell('#ffffff', 8.6, 7.2, 1.3, 1.3)
    star4(p, '#c8a0ff', 3, 13, 2.6, 0.9)
  },
  calyx: (p) => {
    for (let i = 0; i < 6; i++) {
      const [x, y] = [8 + Math.sin((i * Math.PI) / 3) * 4.6, 8 - Math.cos((i * Math.PI) / 3) * 4.6]
      p.ell('#7a5210', x, y, 3, 3)
      p.ell('#d8a028', x, y, 2.1, 2.1)
    }
    p.ell('#7a5210', 8, 8, 3, 3)
    p.ell('#fff2b8', 8, 8, 2.2, 2.2)
  },
  nav: (p) => {
    p.ell('#1e4a8a', 8, 8, 7.6, 7.6)
    p.ell('#68d8f0', 8, 8, 6.4, 6.4)
    p.ell('#1c3468', 8, 8, 5, 5)
    p.poly('#f04848', [8, 2.4, 10.2, 8, 5.8, 8])
    p.poly('#f0f0f4', [8, 13.6, 10.2, 8, 5.8, 8])
  },
  rumor: (p) => {
    p.poly('#6a2858', [2, 1, 14, 1, 15.6, 2.6, 15.6, 9.8, 14, 11.4, 8, 11.4, 3.6, 15.6, 3.6, 11.4, 2, 11.4, 0.4, 9.8, 0.4, 2.6])
    p.poly('#f4a0c8', [2.6, 2.4, 13.4, 2.4, 14.2, 3.2, 14.2, 9.2, 13.4, 10, 7.4, 10, 5, 12.4, 5, 10, 2.6, 10, 1.8, 9.2, 1.8, 3.2])
    for (const x of [4.8, 8, 11.2]) p.ell('#6a2858', x, 6.2, 1.1, 1.1)
  },
  quest: (p) => questArt(p, '#3a1a6a', '#b07af0', '#e0c8ff', '#1a0a30'),
  pin: (p) => {
    p.poly('#6a4410', [2.6, 8, 8, 15.8, 13.4, 8])
    p.ell('#6a4410', 8, 6, 6, 6)
    p.poly('#f2c040', [4.4, 8, 8, 13.4, 11.6, 8])
    p.ell('#f2c040', 8, 6, 4.6, 4.6)
    p.ell('#ffe890', 6, 4, 1.5, 1.5)
    p.ell('#3a2408', 8, 6, 2, 2)
  },
  questGrobrax: (p) => questArt(p, '#7a5410', '#f2c040', '#ffe890', '#3a2808'),
  questAdv: (p) => questArt(p, '#0e3a50', '#4ab8e8', '#b8ecff', '#06202e'),
  goal: (p) => {
    diamond(p, '#7a5410', '#f2c040', '#ffe890')
    star4(p, '#fffbe8', 8, 8, 4, 1.1)
  },
  padlock: (p) => {
    p.ell('#4a2c10', 8, 5.6, 4.8, 5.2)
    p.ell('#f4e4b8', 8, 5.6, 3.6, 4)
    p.ell('#4a2c10', 8, 5.8, 1.9, 2.4)
    p.rect('#4a2c10', 2, 6.6, 12, 9)
    p.rect('#e8b038', 3.2, 7.8, 9.6, 6.6)
    p.rect('#fff0a8', 3.2, 7.8, 9.6, 1.4)
    p.rect('#3a2008', 7.2, 10, 1.6, 3)
  },
  player: (p) => {
    p.poly('#10204a', [8, 0.2, 15.2, 15.4, 8, 11.8, 0.8, 15.4])
    p.poly('#38c8f0', [8, 3, 12.8, 12.8, 8, 10.4, 3.2, 12.8])
    p.poly('#e4fbff', [8, 3, 8, 10.4, 3.2, 12.8])
  },
  chest: (p) => {
    p.poly('#6a4020', [2.4, 1.6, 13.6, 1.6, 15.6, 4.4, 15.6, 15, 0.4, 15, 0.4, 4.4])
    p.poly('#f4f0e8', [3, 2.8, 13, 2.8, 14.4, 4.8, 14.4, 6.8, 1.6, 6.8, 1.6, 4.8])
    p.rect('#f4f0e8', 1.6, 8.4, 12.8, 5.4)
    p.rect('#b4b4c4', 1.6, 11.4, 12.8, 2.4)
    p.rect('#e0a830', 0.4, 6.6, 15.2, 2)
    p.rect('#e0a830', 5.8, 5.4, 4.4, 6)
    p.poly('#3a90f0', [8, 6.2, 9.6, 8.2, 8, 10.4, 6.4, 8.2])
  },
} satisfies Record<string, MarkerPainter>

const ART: Readonly<Record<string, MarkerPainter>> = MAP_ART

/** A marker painted at `size` pixels; the goal's stands in for an id without one. */
export const markerCanvas = (id: string, size: number): HTMLCanvasElement =>
  pixelArt(`map|${id}|${size}`, size, size, (p, g) => {
    g.scale(size / 16, size / 16)
    ;(Object.hasOwn(ART, id) ? ART[id]! : MAP_ART.goal)(p)
  })
