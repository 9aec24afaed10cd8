// A container on its lane: raised on the floor, a bridge over the chasm.
import { type Context, TS } from '../../art/canvas.ts'
import type { Tones } from '../../art/tile-pen.ts'
import { camera } from '../../shell/field/view.ts'
import type { UI } from '../../shell/ui.ts'
import type { EntOf } from '../../world/field.ts'
import type { Game } from '../../world/game.ts'
import { laneBox, trenchAt } from '../../world/regions/grethax/lanes.ts'

const RISE = 16
/** The colours that tell the lanes of a map apart, on their containers and on the consoles that move them. */
const PAINTS: readonly Tones[] = [
  ['#c8552e', '#e07a4a', '#a03e20'],
  ['#2a86a0', '#58b8cc', '#1c6078'],
  ['#8a5cb0', '#b48ad8', '#643e88'],
]

export const laneColours = ({ map }: Game, lane: string): Tones =>
  PAINTS[Object.keys(map.def.lanes!).indexOf(lane) % PAINTS.length]

const [DECK, DECK_LIT, DECK_DARK] = ['#b9bcb8', '#d2d4ce', '#989c9c']
const TEAL = '#4ad8c0'
const YELLOW = '#f0c040'

/** What is left of its way after a second: 78 hundredths after each of 60 frames. */
const REMAINS = 0.78 ** 60

type Box = (left: number, top: number, w: number, h: number, colour: string) => void

/** Seen from above, flush with the banks: a pale deck between two rails, and a striped ramp where one steps on it. */
function drawBridge(box: Box, w: number, h: number, [paint, lit, dark]: Tones): void {
  // Its shadow lies far below, on the roofs.
  box(w, 22, 22, h - 28, 'rgba(12, 30, 84, 0.34)')
  box(0, 0, w, h, DECK)
  for (let top = 14; top < h - 8; top += 8) {
    box(8, top, w - 16, 2, DECK_LIT)
    box(8, top + 4, w - 16, 1, DECK_DARK)
  }
  for (const left of [0, w - 8]) {
    box(left, 0, 8, h, paint)
    box(left, 0, 2, h, lit)
    box(left + 6, 0, 2, h, dark)
  }
  for (const top of [0, h - 8]) {
    box(0, top, w, 8, '#2e3a4c')
    for (let left = 0; left < w; left += 16) for (let i = 0; i < 4; i++) box(left + 2 * i, top + 2 * i, 8, 2, YELLOW)
  }
}

function drawRaised(box: Box, w: number, h: number, [paint, lit, dark]: Tones): void {
  box(3, h, w - 2, 5, 'rgba(0, 0, 0, 0.35)')
  // Top.
  box(0, -RISE, w, h, paint)
  box(0, -RISE, w, 3, lit)
  box(0, -RISE, 2, h, lit)
  const panel = Math.floor((w - 18) / 2)
  for (const left of [6, 12 + panel]) {
    box(left, 7 - RISE, panel, h - 13, dark)
    box(left, h - 7 - RISE, panel, 1, lit)
  }
  // Front.
  box(0, h - RISE, w, RISE, '#2e3a4c')
  box(0, h - RISE, w, 2, '#5a6a80')
  box(8, h - 11, w - 16, 8, '#1e2836')
  for (let left = 12; left < w - 14; left += 14) box(left, h - 8, 6, 2, YELLOW)
  for (const left of [3, w - 5]) box(left, h - 10, 2, 5, TEAL)
}

export function grethaxDrawCargo(ui: UI, c: Context, { lane, ax, ay }: EntOf<'cargo'>): void {
  const game = ui.game!
  const { dir, box: long, wide = 1 } = game.map.def.lanes![lane]
  const [w, h] = dir === 'left' || dir === 'right' ? [long, wide] : [wide, long]
  const [cx, cy] = camera(ui)
  // Its first tile is the last one that is seen where the lane runs to the left or up.
  const x = Math.round(TS * (ax - (dir === 'left' ? long - 1 : 0)) - cx)
  const y = Math.round(TS * (ay - (dir === 'up' ? long - 1 : 0)) - cy)
  const box: Box = (left, top, w, h, colour) => {
    c.fillStyle = colour
    c.fillRect(x + left, y + top, w, h)
  }
  const bridge = laneBox(game, lane).every((cell) => trenchAt(game, ...cell))
  const draw = bridge ? drawBridge : drawRaised
  draw(box, TS * w, TS * h, laneColours(game, lane))
  if (ui.grethaxStuck !== lane) return
  const top = bridge ? 0 : -RISE
  for (const [left, y, wide, high] of [
    [-4, top - 4, TS * w + 8, 8],
    [-4, TS * h + top - 4, TS * w + 8, 8],
    [-4, top, 8, TS * h],
    [TS * w - 4, top, 8, TS * h],
  ])
    box(left, y, wide, high, Math.floor(6 * ui.t) % 2 ? '#ff2818' : '#ff5a3c')
}

/** Lets the containers slide on towards their tiles. */
export function grethaxSlideCargo(ui: UI): void {
  const past = ui.t - (ui.grethaxSlideAt ?? ui.t)
  ui.grethaxSlideAt = ui.t
  const left = REMAINS ** Math.max(0, past)
  for (const ent of ui.game!.map.ents) {
    if (ent.kind !== 'cargo') continue
    ent.ax = ent.x + (ent.ax - ent.x) * left
    ent.ay = ent.y + (ent.ay - ent.y) * left
  }
}

declare module '../../shell/ui.ts' {
  interface UI {
    /** When the containers slid last. */
    grethaxSlideAt?: number
    /** The lane whose container has just refused to move. */
    grethaxStuck?: string
  }
}
