// The photo wall on which all results of a draw end up, and the portrait that watches the chosen one.
import type { Context } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { coneArtSoon } from '../../art/cones/picture.ts'
import { Gfx } from '../../art/gfx.ts'
import { cl, MARGIN } from '../../art/numbers.ts'
import { bgLayer } from '../../cine/kit/pictures.ts'
import { ell, eOut, hx, LH, LW, lighter, poly, rect, rgba, seg, vgrad, vignette } from '../../cine/kit.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import { lookOf, RCOL } from './kit.ts'
import { CARD_ART } from './reveal.ts'

export const PHOTO = { w: 50, h: 60 }
const STEP = { x: PHOTO.w + 8, y: PHOTO.h + 8 }
const MIDDLE = 128
/** The portrait on the wall. */
export const PORTRAIT = { x: 278, y: 70 }
/** When its eyes close. */
export const BLINK_AT = 1
const BLINK = 0.16

interface Place {
  readonly x: number
  readonly y: number
  readonly lean: number
}

function rowsOf(n: number): readonly number[] {
  if (n === 10) return [3, 4, 3]
  return n > 4 ? [Math.ceil(n / 2), Math.floor(n / 2)] : [n]
}

/** The upper left corners of `n` snapshots, in their order. */
export function placesOf(n: number): readonly Place[] {
  const rows = rowsOf(n)
  const top = [90, 52, 22][rows.length - 1]
  return rows
    .flatMap((count, row) =>
      Array.from({ length: count }, (_, i) => ({
        x: MIDDLE - (STEP.x * count - 8) / 2 + STEP.x * i,
        y: top + STEP.y * row,
      })),
    )
    .map((place, i) => ({ ...place, lean: 0.12 * (hx(i + 1, 3, 41) - 0.5) }))
}

function paintWall(g: Context): void {
  vgrad(g, 0, LH, [
    [0, '#1c4448'],
    [1, '#0c2228'],
  ])
  for (let x = -MARGIN; x < LW + MARGIN; x += 12) rect(g, rgba('#ffffff', 0.03), x, 0, 5, LH)
  for (let row = 0; 6 + 16 * row < LH; row++) {
    for (let x = -MARGIN + 6 * (row % 2); x < LW + MARGIN; x += 12) rect(g, rgba('#ffffff', 0.06), x, 6 + 16 * row, 2, 2)
  }
  const left = g._wide ? -MARGIN : 0
  lighter(g, () => poly(g, rgba('#80c0ff', 0.08), [left, 0, left + 60, 0, left + 140, LH, left, LH]))
}

const DUSK = '#141c44'

/** A snapshot around the point, in its present turn. */
function photo(g: Context, { kind, id, rar }: WarpResult, chosen: boolean, game?: Game): void {
  const { w, h } = PHOTO
  const [x, y, side] = [-w / 2, -h / 2, w - 6]
  if (chosen) rect(g, RCOL[5], x - 2, y - 2, w + 4, h + 4)
  rect(g, '#f4f0e8', x, y, w, h)
  if (kind === 'char') {
    const backdrop = [
      [0, DUSK],
      [1, mix(DUSK, RCOL[rar], 0.6)],
    ] as const
    vgrad(g, y + 3, y + 3 + side, backdrop, x + 3, side)
    Gfx.drawPortraitSoon(g, lookOf(id, game, true), x + 3, y + 3, side)
  } else {
    rect(g, '#14101e', x + 3, y + 3, side, side)
    const art = coneArtSoon(id, ...CARD_ART)
    const width = Math.round(0.7 * side)
    g.imageSmoothingEnabled = true
    if (art) g.drawImage(art, Math.round(-width / 2), y + 3, width, side)
    g.imageSmoothingEnabled = false
  }
  for (const corner of [x - 3, x + w - 9]) rect(g, rgba(RCOL[rar], 0.85), corner, y - 2, 12, 5)
}

const FUR = '#6a6a74'
const GOLD = '#d8b050'

/** The gorilla's eyes follow a point. */
function portrait(g: Context, [tx, ty]: readonly [number, number], asleep: boolean): void {
  const { x, y } = PORTRAIT
  for (const [col, w, h] of [
    ['#5a3a22', 60, 76],
    [GOLD, 54, 70],
    ['#1a1620', 48, 64],
  ] as const) {
    rect(g, col, x - w / 2, y + 4 - h / 2, w, h)
  }
  ell(g, FUR, x, y + 2, 20, 22)
  ell(g, '#8c8c96', x, y + 10, 13, 11)
  ell(g, '#4a4a54', x, y - 12, 16, 8)
  for (const side of [-1, 1]) {
    ell(g, '#2a2a32', x + 3 * side, y + 7, 1.4, 1.8)
    const [ex, ey] = [x + 7 * side, y - 2]
    if (asleep) {
      rect(g, '#2a2a32', ex - 4, ey - 1, 8, 2)
      continue
    }
    ell(g, '#f4f4f4', ex, ey, 4, 3.4)
    ell(g, '#101014', ex + 4 * cl((tx - ex) / 90 + 0.5) - 2, ey + 3 * cl((ty - ey) / 90 + 0.5) - 1.5, 1.6, 1.6)
  }
  rect(g, '#3a3a44', x - 6, y + 14, 12, 1)
}

export function rack(g: Context, results: readonly WarpResult[], t: number, chosen: number, game?: Game): void {
  bgLayer(g, 'photo wall', paintWall)
  const places = placesOf(results.length)
  for (const [i, { x, y, lean }] of places.entries()) {
    const a = eOut(seg(t, 0.06 * i, 0.06 * i + 0.35))
    if (!a) continue
    g.save()
    g.globalAlpha *= a
    g.translate(x + PHOTO.w / 2, y + PHOTO.h / 2 + 12 * (1 - a))
    g.rotate(lean)
    photo(g, results[i], i === chosen, game)
    g.restore()
  }
  const { x, y } = places[chosen]
  const blinks = results.some(({ rar }) => rar === 5) && t >= BLINK_AT && t < BLINK_AT + BLINK
  portrait(g, [x + PHOTO.w / 2, y + PHOTO.h / 2], blinks)
  vignette(g, 0.35)
}
