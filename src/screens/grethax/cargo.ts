// A container on its lane: raised on the floor, a bridge over the chasm.
import { type Context, TS } from '../../art/canvas.ts'
import { camera } from '../../shell/field/view.ts'
import type { UI } from '../../shell/ui.ts'
import type { EntOf } from '../../world/field.ts'
import { laneBox, trenchAt } from '../../world/other-worlds/grethax/lanes.ts'

const RISE = 16
const BRICK = '#c8552e'
const BRICK_LIT = '#e07a4a'
const BRICK_DARK = '#a03e20'
const TEAL = '#4ad8c0'
const YELLOW = '#f0c040'

/** What is left of its way after a second: 78 hundredths after each of 60 frames. */
const REMAINS = 0.78 ** 60

type Box = (left: number, top: number, w: number, h: number, colour: string) => void

/** Seen from above, flush with the banks. */
function drawBridge(box: Box, w: number, h: number): void {
  box(0, 0, w, h, '#3e4a5c')
  box(0, 0, w, 1, '#6a788c')
  box(4, 4, w - 8, h - 8, BRICK)
  box(4, 4, w - 8, 3, BRICK_LIT)
  for (let top = 14; top < h - 6; top += 12) box(4, top, w - 8, 2, BRICK_DARK)
  for (const left of [6, w - 9]) for (const top of [6, h - 9]) box(left, top, 3, 3, YELLOW)
}

function drawRaised(box: Box, w: number, h: number): void {
  box(3, h, w - 2, 5, 'rgba(0, 0, 0, 0.35)')
  // Top.
  box(0, -RISE, w, h, BRICK)
  box(0, -RISE, w, 3, BRICK_LIT)
  box(0, -RISE, 2, h, BRICK_LIT)
  const panel = Math.floor((w - 18) / 2)
  for (const left of [6, 12 + panel]) {
    box(left, 7 - RISE, panel, h - 13, BRICK_DARK)
    box(left, h - 7 - RISE, panel, 1, BRICK_LIT)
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
  draw(box, TS * w, TS * h)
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
  }
}
