// What the televisions of the signal's film show, and the room's surfaces. Each is painted once.
import type { Context } from '../../art/canvas.ts'
import { dark, light } from '../../art/colours.ts'
import * as R3 from '../../art/raster/r3.ts'
import { textureOf } from '../../art/raster/texture.ts'
import { ell, hx, lerp, rect, ring, shaded, vgrad } from '../../cine/kit.ts'
import { getLang } from '../../core/language.ts'
import { RANK, RANK_COL } from '../screen/tabs.ts'

/**
 * Paints the small textures of the television screens, the room's surfaces and the flying words
 * with canvas calls. Apart from the snow, each picture goes through R3.paint under a string key
 * that names what it depends on, such as rank, light or words. Pictures with words on them also
 * carry the language in their key, so a switch of language asks for another picture. The snow is
 * computed pixel by pixel and kept in an array of its own.
 */
export { RANK, RANK_COL }

/**
 * Only ranks 3 to 5 have an entry, so an unlit screen can be painted for these alone.
 */
export const RANK_DARK: Readonly<Record<number, string>> = { 5: '#5a3408', 4: '#3a1660', 3: '#0c2a5a' }

const [W, H] = [64, 48]
const SERIF = 'Georgia, serif'

function lettering(g: Context, size: number): void {
  g.font = `bold ${size}px ${SERIF}`
  g.textAlign = 'center'
  g.textBaseline = 'middle'
}

function diagonal(g: Context, ...cols: readonly string[]): void {
  rect(g, shaded(g.createLinearGradient(0, 0, W, H), ...cols), 0, 0, W, H)
}

/**
 * The key holds only rank and lit or unlit, so partial brightness never makes a new texture: the
 * wall passes true only from 1 upwards.
 */
export const rankTex = (rar: number, lit: boolean): R3.Texture =>
  R3.paint(`sig|L|${rar}|${lit}`, W, H, (g) => {
    const col = RANK_COL[rar]
    vgrad(g, 0, H, [
      [0, lit ? light(col, 0.35) : RANK_DARK[rar]],
      [1, lit ? col : '#08080c'],
    ])
    lettering(g, 40)
    // The shadow goes first, 3 pixels right and down of the letter at (32, 25), so that the letter
    // covers it.
    g.fillStyle = lit ? dark(col, 0.55) : '#000000'
    g.fillText(RANK[rar], W / 2 + 3, H / 2 + 4)
    g.fillStyle = lit ? '#ffffff' : light(RANK_DARK[rar], 0.2)
    g.fillText(RANK[rar], W / 2, H / 2 + 1)
    // Every second row is darkened last, so the lines run across the letter too.
    for (let y = 0; y < H; y += 2) rect(g, 'rgba(0, 0, 0, 0.18)', 0, y, W, 1)
  })

const snows: R3.Texture[] = []

function snow(n: number): R3.Texture {
  const d = new Uint8ClampedArray(4 * W * H)
  // Two neighbouring rows are brighter than the rest; if the first is row 47, the second falls
  // outside and one remains.
  const bright = Math.floor(hx(n, 2, 5) * H)
  for (let y = 0, at = 0; y < H; y++) {
    const more = y === bright || y === bright + 1 ? 0.25 : 0
    for (let x = 0; x < W; x++, at += 4) {
      // Columns 6 and 7 share one hash, which makes the grains two pixels wide. The step of 97
      // exceeds the width of 64, so no two pictures read the same columns.
      const v = Math.floor(40 + 200 * hx(x - (x % 2) + 97 * n, y, 13))
      d[at] = d[at + 1] = lerp(v, 255, more)
      d[at + 2] = lerp(Math.min(255, v + 20), 255, more)
      d[at + 3] = 255
    }
  }
  return textureOf(W, H, d)
}

/** The snow of an empty channel, `rate` pictures a second. */
export function snowTex(t: number, rate: number): R3.Texture {
  // At a rate of 14, half a second gives 7 % 4, the fourth picture. Callers with other rates share
  // the same four.
  const n = Math.floor(rate * t) % 4
  snows[n] ??= snow(n)
  return snows[n]
}

export const darkTex = (): R3.Texture =>
  R3.paint('sig|dark', W, H, (g) => {
    const fill = g.createRadialGradient(W / 2, H / 2, 0, W / 2, H / 2, 0.6 * W)
    fill.addColorStop(0, '#2a3038')
    fill.addColorStop(1, '#0a0c10')
    g.fillStyle = fill
    g.fillRect(0, 0, W, H)
    rect(g, 'rgba(255, 255, 255, 0.08)', 6, 4, 18, 3)
  })

export const logoTex = (): R3.Texture =>
  R3.paint(`sig|logo|${getLang()}`, W, H, (g) => {
    diagonal(g, '#d8f0ff', '#8ab8e8')
    rect(g, '#e8e040', 4, 15, W - 8, 18)
    lettering(g, 11)
    g.fillStyle = '#14140a'
    // The last argument squeezes a longer word into 52 pixels, inside the yellow band.
    g.fillText('СИГНАЛ', W / 2, H / 2 + 1, W - 12)
    for (let i = 0; i < 5; i++) rect(g, '#2a5a9a', 8 + 11 * i, H - 8, 7, 3)
  })

export const dialTex = (): R3.Texture =>
  R3.paint('sig|dialbg', W, H, (g) => {
    diagonal(g, '#e8f4ff', '#9ac8f0', '#3a6aa8')
    // The two larger rings pass the upper and lower edges, and the largest shows only in the
    // corners.
    for (const r of [10, 19, 28, 37]) ring(g, 'rgba(255, 255, 255, 0.5)', 3, W / 2, H / 2, r)
  })

export const speakerTex = (): R3.Texture =>
  R3.paint('sig|spk', 32, 32, (g) => {
    rect(g, '#121216', 0, 0, 32, 32)
    for (const [r, col] of [
      [14, '#3a3a44'],
      [12, '#1a1a20'],
      [9, '#26262e'],
      [5, '#40404a'],
      [3, '#5a5a66'],
    ] as const)
      ell(g, col, 16, 16, r, r)
    for (const x of [2, 28]) for (const y of [2, 28]) rect(g, '#5a5a66', x, y, 2, 2)
  })

export const wallTex = (): R3.Texture =>
  R3.paint('sig|wall', 64, 64, (g) => {
    rect(g, '#1c1e26', 0, 0, 64, 64)
    // The bands repeat every 16 rows, a whole number of times in 64, so the texture tiles without
    // a seam.
    for (let y = 0; y < 64; y += 16) rect(g, '#24262f', 0, y, 64, 7)
    for (const x of [0, 32]) rect(g, '#121318', x, 0, 1, 64)
  })

export const floorTex = (): R3.Texture =>
  R3.paint('sig|floor', 64, 64, (g) => {
    rect(g, '#16171c', 0, 0, 64, 64)
    // Lines on just two edges give a single joint between repeated tiles.
    rect(g, '#20222a', 0, 0, 64, 1)
    rect(g, '#20222a', 0, 0, 1, 64)
    for (let i = 0; i < 40; i++) rect(g, 'rgba(255, 255, 255, 0.04)', 64 * hx(i, 1, 8), 64 * hx(i, 2, 8), 2, 1)
  })

/** Solid letters on nothing, in one line or two. */
export const wordTex = (lines: readonly string[], col: string): R3.Texture =>
  R3.paint(`sig|word|${lines.join('|')}|${col}|${getLang()}`, 256, 64, (g) => {
    lettering(g, lines.length > 1 ? 26 : 44)
    for (const [i, line] of lines.entries()) {
      // Two lines sit at 18 and 48; a third would land at 78, below the picture.
      const y = lines.length > 1 ? 18 + 30 * i : 32
      // The layers go from the deepest, 6 pixels off, to the face at 0. In the other order the
      // dark ones would cover the face.
      for (let k = 6; k >= 0; k--) {
        g.fillStyle = k > 1 ? '#202028' : k ? '#5a5a68' : col
        g.fillText(line, 128 + k, y + k, 240)
      }
    }
  })
