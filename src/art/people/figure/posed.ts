// Figures in a pose, painted once for each look, pose and resolution.
import { context2d } from '../../canvas.ts'
import { type Pen, pen, SS } from '../../pen.ts'
import { backAcc } from '../head/behind-head.ts'
import { paintHead } from '../head/face.ts'
import { hairCap } from '../head/hair.ts'
import { headBehind } from '../head/seen-from-behind.ts'
import type { Look } from '../look.ts'
import { memoPixels } from '../memo.ts'
import { paletteOf } from '../palette.ts'
import { buildOf, FIG_H, FIG_W, FOOT, spearX } from './bodies.ts'
import { armsOver, figure, figureBehind } from './body.ts'
import { specialFigure } from './creatures.ts'
import { figureBuild } from './figure-canvas.ts'
import { type Move, type Pose, type Skeleton, type Spot, skeletonOf } from './pose.ts'
import { PosedPen } from './posed-pen.ts'

export interface PosedFigure {
  readonly canvas: HTMLCanvasElement
  /** The pixel of the picture that stands on the ground, under the hips. */
  readonly x: number
  readonly y: number
}

/** Lets a part that doesn't bend be painted as if it stood upright. */
function moved(g: CanvasRenderingContext2D, k: number, move: Move, paint: () => void): void {
  const [x, y] = move(0, 0)
  const [rightX, rightY] = move(1, 0)
  const [downX, downY] = move(0, 1)
  g.save()
  g.transform(rightX - x, rightY - y, downX - x, downY - y, x * k * SS, y * k * SS)
  paint()
  g.restore()
}

/** Whoever is not human keeps the shape, and leans and lies as a whole. */
function bodily(g: CanvasRenderingContext2D, k: number, look: Look, { trunk }: Skeleton): void {
  const corners = [
    [12, 30],
    [36, 30],
    [12, FOOT],
    [36, FOOT],
  ].map(([x, y]) => trunk(x!, y!)[1])
  const sunk = FOOT - Math.max(...corners)
  moved(
    g,
    k,
    (x, y) => [trunk(x, y)[0], trunk(x, y)[1] + sunk],
    () => specialFigure(g, k, look),
  )
}

/** Whether the ground is further down than the feet. */
const isAloft = ({ key }: Pose): boolean => /\b(leap|hang)\b/.test(key)

/** A picture's size in units, and where in it the ground under the hips is. */
type Box = readonly [width: number, height: number, x: number, y: number]

const boxes = new WeakMap<Look, Map<string, Box>>()

/** Has room for all that the standing figure shows: hair, weapons and coats go where the body takes them. */
function boxOf(look: Look, pose: Pose, bones: Skeleton): Box {
  const known = boxes.get(look) ?? new Map<string, Box>()
  boxes.set(look, known)
  let box = known.get(pose.key)
  if (box) return box
  const build = buildOf(look)
  const { sh, shW, armW, hip, wrist, hand } = build
  const { data } = context2d(figureBuild(look, 1)).getImageData(0, 0, FIG_W, FIG_H)
  const points: Spot[] = []
  for (let y = 0; y < FIG_H; y++) {
    const row = Array.from({ length: FIG_W }, (_, x) => x).filter((x) => data[4 * (y * FIG_W + x) + 3])
    for (const [x = 24, side] of [[row[0], -1] as const, [row.at(-1), 1] as const]) {
      const limb = side > 0 ? 1 : 0
      points.push(bones.trunk(x, y))
      if (y < sh) points.push(bones.head(x, y))
      if (y > hip) points.push(bones.leg(limb, x, y))
      if (y > sh && (y < wrist + hand + 3 || (x - 24) * side > shW - 0.5 * armW)) points.push(bones.arm(limb, x, y))
    }
  }
  // A long weapon reaches where no part of the body does.
  const long = look.acc?.find((one) => one.startsWith('glaive') || one.startsWith('naginata'))
  if (long?.startsWith('glaive')) points.push(bones.spear(spearX(build), -3), bones.spear(spearX(build), FOOT))
  else if (long) points.push(bones.shaft(22 - shW - 9, build.head - 5))
  const bound = (of: 0 | 1, most: (...values: number[]) => number): number => most(...points.map((point) => point[of]))
  const [left, top] = [Math.floor(bound(0, Math.min)) - 5, Math.floor(bound(1, Math.min)) - 5]
  const low = Math.max(
    isAloft(pose) ? bound(1, Math.max) : FOOT,
    ...[0, 1].map((i) => bones.arm(i, 24 + (i ? 1 : -1) * shW, wrist + hand)[1]),
  )
  box = [Math.ceil(bound(0, Math.max)) + 6 - left, Math.ceil(low) + 4 - top, 24 - left, FOOT - top]
  known.set(pose.key, box)
  return box
}

/** The look in a pose, `k` pixels to the unit of the grid; `behind` shows the back. Nobody paints into the picture. */
export function posedFigure(look: Look, k: number, pose: Pose, behind = false): PosedFigure {
  const bones = skeletonOf(look, pose)
  const [width, height, x, y] = boxOf(look, pose, bones)
  const canvas = memoPixels(look, `f${k}${behind ? 'b' : ''}|${pose.key}`, width * k, height * k, (g) => {
    g.save()
    g.translate((x - 24) * k * SS, (y - FOOT) * k * SS)
    if (look.style) bodily(g, k, look, bones)
    else paint(g, k, look, pose, behind)
    g.restore()
  })
  return { canvas, x: x * k, y: y * k }
}

function paint(g: CanvasRenderingContext2D, k: number, look: Look, pose: Pose, behind: boolean): void {
  const build = buildOf(look)
  const bones = skeletonOf(look, pose)
  const tones = paletteOf(look)
  const body = new PosedPen(g, k, bones, build)
  body.aloft = isAloft(pose)
  const withHead = (draw: (head: Pen) => void): void =>
    moved(g, k, bones.head, () => {
      const head = pen(g, build.hu * k, (24 - 32 * build.hu) * k, (build.head - 8 * build.hu) * k)
      head.fig = true
      draw(head)
    })
  if (behind) {
    figureBehind(body, tones, look, build)
    withHead((head) => headBehind(head, tones, look))
    return
  }
  figure(body, tones, look, build)
  withHead((head) => {
    backAcc(head, tones, look)
    hairCap(head, tones, look)
    paintHead(head, tones, look)
  })
  if (pose.over) armsOver(body, tones, look, build)
}
