// Eyes, brows, blush and mouth, painted as pictures that lie on the head. A picture shows the face from the front, so the
// figure's own left is on its right.
import { ell } from '../../art/shapes.ts'
import type { CastPalette, EyeState, MouthState, TexturePainter } from '../types.ts'
import { EYE_PATCH, type HeadPatch, MOUTH_PATCH } from './head.ts'

type Context = CanvasRenderingContext2D
type Point = readonly [number, number]

/**
 * Padding keeps leading zeros: 0x00ff80 would otherwise give '#ff80', which CSS reads as a short
 * colour with alpha. It expects a whole number from 0 to 0xffffff.
 */
export const hex = (c: number): string => `#${c.toString(16).padStart(6, '0')}`

/** Where the angles of the head lie on a picture of `patch`; kx and ky are its pixels for one radian. */
function patchMap([yaw0, yaw1, pitch0, pitch1]: HeadPatch, w: number, h: number) {
  // The two axes have their own scales, so a size is multiplied by kx or ky according to its
  // direction. With EYE_PATCH at 512 by 256, kx is 512 / 1.9, about 269, and ky is 256 / 0.7,
  // about 366. Rows count down from pitch1 because canvas y grows downward: pitch -0.1 lands at
  // 0.36 * 366, about 132.
  const kx = w / (yaw1 - yaw0)
  const ky = h / (pitch1 - pitch0)
  return { x: (yaw: number) => (yaw - yaw0) * kx, y: (pitch: number) => (pitch1 - pitch) * ky, kx, ky }
}

type PatchMap = ReturnType<typeof patchMap>

/** A line from point to point, or with three of them a curve from the first to the third that leans to the second. */
function stroke(g: Context, colour: string, width: number, from: Point, ...to: readonly Point[]): void {
  g.strokeStyle = colour
  g.lineWidth = width
  g.beginPath()
  g.moveTo(...from)
  // Just the case of two points after `from` bends. One point gives a straight line, and three or
  // more give a line with corners, which the crying eye and the gritted teeth rely on.
  if (to.length === 2) g.quadraticCurveTo(...to[0], ...to[1])
  else for (const point of to) g.lineTo(...point)
  g.stroke()
}

function shape(g: Context, colour: string, ...points: readonly Point[]): void {
  g.fillStyle = colour
  g.beginPath()
  // On an empty path the first lineTo merely sets the starting point, so no moveTo is needed.
  for (const point of points) g.lineTo(...point)
  g.closePath()
  g.fill()
}

/**
 * Has to run before anything else is painted, since it covers the whole picture with skin. The
 * round caps and joins it sets stay in force for the later strokes.
 */
function begin(g: Context, { skin }: CastPalette, w: number, h: number): void {
  g.lineCap = g.lineJoin = 'round'
  g.fillStyle = hex(skin)
  g.fillRect(0, 0, w, h)
}

// --- Eyes ---

/** One eye on the picture. */
interface Eye {
  state: string
  /** Its middle. */
  x: number
  y: number
  /** Half its width and height. */
  rw: number
  rh: number
  /** Toward its outer corner: -1 left, 1 right on the picture. */
  outer: number
  map: PatchMap
  palette: CastPalette
}

/**
 * Nothing is painted until the returned function gets a context and a size. It works from back to
 * front: skin, shadow or mark, cheeks, then brow and eye on each side, so the eyes are never
 * tinted by what lies under them.
 */
export function eyeState(palette: CastPalette, state: EyeState, gaze: Point, blush = false): TexturePainter {
  return (g, w, h) => {
    const map = patchMap(EYE_PATCH, w, h)
    begin(g, palette, w, h)
    if (state === 'terror') dread(g, map, w, h)
    if (state === 'annoyed') angerMark(g, map)
    // Blush always paints cheeks, even in terror. Without it, palettes that aren't male still get
    // a faint tint in every state but terror.
    if (blush || (!palette.male && state !== 'terror')) cheeks(g, map, blush)
    const [rw, rh] = palette.male ? [0.2 * map.kx, 0.15 * map.ky] : [0.22 * map.kx, 0.17 * map.ky]
    for (const outer of [-1, 1]) {
      const eye: Eye = { state, x: map.x(0.36 * outer), y: map.y(-0.1), rw, rh, outer, map, palette }
      brow(g, eye)
      if (state === 'cry') cryingEye(g, eye, h)
      else if (state === 'shut' || state === 'sleep') closedEye(g, eye)
      else openEye(g, eye, gaze)
    }
  }
}

/** A purple shadow over the upper face. */
function dread(g: Context, map: PatchMap, w: number, h: number): void {
  // Beyond its ends a gradient keeps its end colours, so everything above pitch 0.02 gets the full
  // shade and everything below -0.4 gets none.
  const shadow = g.createLinearGradient(0, map.y(0.02), 0, map.y(-0.4))
  shadow.addColorStop(0, 'rgba(104,84,140,0.7)')
  shadow.addColorStop(1, 'rgba(104,84,140,0)')
  g.fillStyle = shadow
  g.fillRect(0, 0, w, h)
}

function angerMark(g: Context, map: PatchMap): void {
  const [x, y, r] = [map.x(0.62), map.y(0.2), 0.07 * map.kx]
  for (const qx of [-1, 1]) {
    for (const qy of [-1, 1]) {
      // One curve is mirrored into four quarters by qx and qy. Both axes use r, taken from kx, so
      // the mark is as high as it is wide in pixels.
      const at = (dx: number, dy: number): Point => [x + qx * dx * r, y + qy * dy * r]
      stroke(g, '#d0283a', 0.018 * map.kx, at(0.25, 1), at(0.3, 0.3), at(1, 0.25))
    }
  }
}

function cheeks(g: Context, { x, y, kx, ky }: PatchMap, blush: boolean): void {
  for (const side of [-1, 1]) {
    const [cx, cy] = [x(0.48 * side), y(-0.3)]
    const red = g.createRadialGradient(cx, cy, 1, cx, cy, 0.2 * kx)
    red.addColorStop(0, blush ? 'rgba(240,110,120,0.55)' : 'rgba(246,150,150,0.22)')
    red.addColorStop(1, 'rgba(246,150,150,0)')
    g.fillStyle = red
    // The rectangle has to hold the whole fading circle, or its edge would show. At 512 by 256 the
    // radius is about 54 pixels, and the rectangle reaches 59 to each side and 55 up and down.
    g.fillRect(cx - 0.22 * kx, cy - 0.15 * ky, 0.44 * kx, 0.3 * ky)
    if (!blush) continue
    for (let k = -2; k <= 2; k++) {
      const middle = cx + 0.04 * k * kx
      stroke(g, 'rgba(214,70,90,0.7)', 0.008 * kx, [middle - 0.02 * kx, cy + 0.05 * ky], [middle + 0.02 * kx, cy - 0.05 * ky])
    }
  }
}

const RAISED = ['terror', 'worry', 'cry']

/** States in which the upper lid hangs over the eye, and where, in half heights below the eye's middle. */
const LIDS: Readonly<Record<string, number>> = { half: -0.05, annoyed: 0.05 }

function brow(g: Context, { state, x, rw, outer, map: { y, ky }, palette }: Eye): void {
  const raised = RAISED.includes(state)
  const row = y(raised ? 0.2 : state in LIDS ? 0.12 : 0.15)
  // Multiplying by `outer` makes positive `across` point to the outer corner on both sides, so a
  // single set of numbers gives mirrored brows.
  const at = (across: number, down: number): Point => [x + across * rw * outer, row + down * ky]
  const line = (width: number, from: Point, ...to: Point[]) => stroke(g, hex(palette.brow), width * ky, from, ...to)
  // Negative `down` is higher on the picture. Here the inner end is the high one, while the
  // annoyed brow below turns this round and dips toward the nose.
  if (raised) line(0.022, at(-0.8, -0.05), at(0, -0.02), at(0.95, 0.04))
  else if (state === 'annoyed') line(0.03, at(-0.85, 0.06), at(0.95, -0.035))
  else if (state === 'half') line(0.022, at(-0.85, 0.01), at(0.95, -0.005))
  else line(0.022, at(-0.85, 0.02), at(0, -0.035), at(0.95, 0.015))
}

/** Pressed shut, with two streams of tears. */
function cryingEye(g: Context, { x, y, rw, outer, map: { kx, ky }, palette }: Eye, h: number): void {
  const water = g.createLinearGradient(0, y, 0, h)
  water.addColorStop(0, 'rgba(120,200,255,0.95)')
  water.addColorStop(1, 'rgba(170,226,255,0.75)')
  g.fillStyle = water
  // The streams run to the bottom edge of the picture and are painted before the lash line, which
  // then covers their tops.
  for (const across of [-0.55, 0.45]) {
    const tx = x + across * rw * outer
    g.beginPath()
    g.moveTo(tx - 0.035 * kx, y)
    g.quadraticCurveTo(tx - 0.05 * kx, y + 0.6 * (h - y), tx - 0.03 * kx, h)
    g.lineTo(tx + 0.045 * kx, h)
    g.quadraticCurveTo(tx + 0.05 * kx, y + 0.5 * (h - y), tx + 0.035 * kx, y)
    g.fill()
  }
  const at = (across: number, down: number): Point => [x + across * rw, y + down * ky]
  // Three points follow the first, so `stroke` draws a zigzag and not a curve. This `at` leaves
  // out `outer`, so the zigzag isn't mirrored between the eyes.
  stroke(g, palette.lash, 0.036 * ky, at(-0.9, 0.01), at(-0.3, -0.05), at(0.3, 0.01), at(0.9, -0.05))
}

function closedEye(g: Context, { state, x, y, rw, outer, map: { ky }, palette }: Eye): void {
  const at = (across: number, down: number): Point => [x + across * rw * outer, y + down * ky]
  if (state === 'shut') {
    // The middle point lies above the ends, so the line arches upward; for sleep, below, it hangs
    // down and gets a short lash at the outer corner.
    stroke(g, palette.lash, 0.034 * ky, at(-0.85, 0.03), at(0, -0.09), at(0.85, 0.03))
    return
  }
  stroke(g, palette.lash, 0.034 * ky, at(-0.85, -0.01), at(0, 0.07), at(0.85, -0.01))
  stroke(g, palette.lash, 0.018 * ky, at(0.85, -0.01), at(1.05, -0.05))
}

/** How large the iris is in eyes that are opened wide. */
const WIDE: Readonly<Record<string, number>> = { terror: 0.58, shock: 0.7, wide: 0.86 }

function openEye(g: Context, eye: Eye, gaze: Point): void {
  const { state, x, y, rw, outer, map, palette } = eye
  const { kx, ky } = map
  const rh = eye.rh * (state in WIDE ? 1.12 : 1)
  // Undefined means that no lid hangs over the eye, and the later steps branch on it. It is
  // measured with eye.rh, the height before any widening.
  const lid = state in LIDS ? y + LIDS[state] * eye.rh : undefined

  g.save()
  g.beginPath()
  g.ellipse(x, y, 0.9 * rw, rh, 0, 0, Math.PI * 2)
  // Clips add up: this ellipse and the rectangle under the lid together bound the white and the
  // iris. The restore further down must come before the lashes, which reach outside the eye.
  g.clip()
  if (lid !== undefined) {
    g.beginPath()
    g.rect(x - rw, lid, 2 * rw, 2 * rh)
    g.clip()
  }
  const [top, height] = [y - 1.3 * eye.rh, 2.6 * eye.rh]
  g.fillStyle = '#ffffff'
  g.fillRect(x - rw, top, 2 * rw, height)
  iris(g, eye, gaze)
  g.fillStyle = 'rgba(80,100,140,0.18)'
  // Shade under the upper lid. It ends 0.8 half heights above the middle, so it darkens the top of
  // an open eye but falls outside the clip when a lid hangs at -0.05 or 0.05.
  g.fillRect(x - rw, top, 2 * rw, 0.5 * eye.rh)
  g.restore()

  // The lashes.
  const at = (across: number, down: number): Point => [x + across * rw * outer, y + down * rh]
  const corner: Point = [x + 0.95 * rw * outer, lid ?? y - 0.72 * rh]
  if (lid === undefined) stroke(g, palette.lash, 0.04 * ky, at(-0.9, -0.35), at(-0.2, -1.18), corner)
  else stroke(g, palette.lash, 0.04 * ky, [x - 0.95 * rw * outer, lid + 0.004 * ky], [x + rw * outer, lid - 0.005 * ky])
  // Offsets are in radians, not in eye widths, so the flick has the same size on small and large
  // eyes.
  const flick = (across: number, down: number): Point => [corner[0] + across * kx * outer, corner[1] + down * ky]
  shape(g, palette.lash, flick(0, -0.02), flick(0.08, 0.03), flick(-0.02, 0.035))
  stroke(g, palette.lash, 0.014 * ky, at(0.15, 0.95), at(0.6, 0.85), at(0.88, 0.4))

  if (state === 'terror') ell(g, 'rgba(200,230,255,0.9)', x + 0.6 * rw * outer, y - 1.5 * eye.rh, 0.02 * kx, 0.03 * ky)
}

function iris(g: Context, { state, x, y, rw, rh, outer, map, palette }: Eye, gaze: Point): void {
  const size = WIDE[state] ?? 1
  // Positive gaze looks right and down on the picture. With gaze [0, 0] the iris sits 0.08 half
  // heights below the middle; what a strong gaze pushes over the rim is cut off by the clip set in
  // `openEye`.
  const [cx, cy] = [x + gaze[0] * 0.32 * rw, y + (gaze[1] * 0.25 + 0.08) * rh]
  const [rx, ry] = [0.6 * rw * size, 0.86 * rh * size]
  const colours = g.createLinearGradient(0, cy - ry, 0, cy + ry)
  for (const [i, colour] of [palette.eyeDark, palette.eye, palette.eyeLight].entries()) colours.addColorStop(i / 2, colour)
  ell(g, colours, cx, cy, rx, ry)
  g.strokeStyle = palette.eyeDark
  g.lineWidth = 0.012 * map.ky
  // Outlines the path that is still current after the ellipse, so no new path may be begun between
  // the two.
  g.stroke()
  ell(g, '#16101a', cx, cy - 0.05 * ry, 0.42 * rx, 0.48 * ry)
  // Its lights.
  ell(g, 'rgba(255,255,255,0.95)', cx - 0.35 * rx * outer, cy - 0.42 * ry, 0.3 * rx, 0.22 * ry)
  ell(g, 'rgba(255,255,255,0.95)', cx + 0.3 * rx * outer, cy + 0.45 * ry, 0.14 * rx, 0.1 * ry)
}

// --- Mouth ---

const LIPS = '#7a3030'
const GULLET = '#8a2c34'

/** Half the width, in half mouths, and the height, in radians, of mouths that show their tongue. */
const OPEN: Readonly<Record<string, Point>> = { scream: [2.8, 0.36], happy: [0.95, 0.1], open: [0.7, 0.07] }

export function mouthState(palette: CastPalette, state: MouthState): TexturePainter {
  return (g, w, h) => {
    const map = patchMap(MOUTH_PATCH, w, h)
    const [cx, my, hw] = [map.x(0), map.y(-0.66), 0.11 * map.kx]
    begin(g, palette, w, h)
    // The line starts at pitch -0.45, just below the edge of EYE_PATCH at -0.44, so it belongs to
    // this picture alone although the two patches overlap.
    stroke(g, 'rgba(176,110,96,0.7)', 0.01 * map.ky, [cx + 0.012 * map.kx, map.y(-0.45)], [cx, map.y(-0.49)])
    if (state in OPEN) openMouth(g, state, cx, my, OPEN[state][0] * hw, OPEN[state][1] * map.ky)
    else if (state === 'o') ell(g, GULLET, cx, my, 0.28 * hw, 0.045 * map.ky)
    else closedMouth(g, state, (across, down) => [cx + across * hw, my + down * map.ky], map.ky)
  }
}

function openMouth(g: Context, state: string, cx: number, my: number, mw: number, mh: number): void {
  const at = (across: number, down: number): Point => [cx + across * mw, my + down * mh]
  const scream = state === 'scream'
  g.save()
  g.beginPath()
  if (scream) {
    g.moveTo(...at(-0.85, -0.55))
    g.lineTo(...at(0.85, -0.55))
    g.lineTo(...at(0.6, 0.75))
    g.quadraticCurveTo(...at(0, 0.95), ...at(-0.6, 0.75))
  } else {
    g.moveTo(...at(-1, -0.35))
    g.quadraticCurveTo(...at(0, -0.15), ...at(1, -0.35))
    // The two lower curves meet at (0, 1.1) with their control points at the same height, which
    // keeps the bottom round without a corner.
    g.quadraticCurveTo(...at(0.5, 1.1), ...at(0, 1.1))
    g.quadraticCurveTo(...at(-0.5, 1.1), ...at(-1, -0.35))
  }
  g.closePath()
  g.fillStyle = GULLET
  g.fill()
  // Filling leaves the path in place, so the same outline now cuts the teeth and the tongue. The
  // tongue reaches down to 1.3 half-way units of `mh`, well past the lower lip.
  g.clip()
  if (scream) {
    g.fillStyle = '#ffffff'
    g.fillRect(...at(-1, -0.6), 2 * mw, 0.28 * mh)
  }
  ell(g, '#e8737a', ...at(0, 0.85), 0.6 * mw, 0.45 * mh)
  g.restore()
}

function closedMouth(g: Context, state: string, at: (across: number, down: number) => Point, ky: number): void {
  const line = (from: Point, ...to: Point[]): void => stroke(g, LIPS, 0.016 * ky, from, ...to)
  if (state === 'grit') {
    const teeth = [at(-0.75, -0.02), at(0.75, -0.03), at(0.6, 0.035), at(-0.6, 0.03)]
    shape(g, '#ffffff', ...teeth)
    // Starting at the last corner and then passing through all four closes the outline.
    stroke(g, LIPS, 0.012 * ky, teeth[3], ...teeth)
    stroke(g, LIPS, 0.012 * ky, at(-0.68, 0.005), at(0.68, 0))
  } else if (state === 'shut') line(at(-0.4, 0), at(0.4, 0))
  else if (state === 'smirk') line(at(-0.45, 0.008), at(0.1, 0.012), at(0.5, -0.02))
  else if (state === 'flat') {
    // A wave made of two curves that lean opposite ways. Given to `line` in one call, the points
    // would be joined by straight pieces.
    line(at(-0.5, 0), at(-0.25, -0.025), at(0, 0))
    line(at(0, 0), at(0.25, 0.025), at(0.5, 0))
  } else if (state === 'pout') line(at(-0.35, 0.01), at(0, -0.03), at(0.35, 0.01))
  else line(at(-0.5, -0.01), at(0, 0.04), at(0.5, -0.01))
}
