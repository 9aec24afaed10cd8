// Plays a hero's channels on a television: `import * as SignalTV from '…/channels/engine.ts'`.
// The same time always gives the same picture; time 0 is when the set is switched on.
import { type Context, context2d, memoryCanvas, unwound } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { LH, LW, seg, sm } from '../../../art/numbers.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { type Texture, textureOf } from '../../../art/raster/texture.ts'
import { type CineStage, paintMoment } from '../../../cine/stage.ts'
import { Cache } from '../../../core/cache.ts'
import type { Game } from '../../../world/game.ts'
import { type ChannelClip, SHOWS } from './table.ts'
import { crt, TH, type TubeState, TW } from './tube.ts'

export { SHOWS, TH, TW }

/** Seconds in which the set comes on, and in which a channel settles. */
export const POWER = 0.35
export const SWITCH = 0.3
/** How long the channel's number stays. */
const OSD = 1.3

export interface ChannelState extends TubeState {
  /** The clip that is on, and the seconds since it began. */
  readonly i: number
  readonly lt: number
}

/** The other operations are for heroes who have channels. */
export const has = (id: string): boolean => Object.hasOwn(SHOWS, id)

export function at(id: string, t: number): ChannelState {
  if (t < POWER) return { i: 0, lt: 0, power: Math.max(0, t) / POWER, snow: 0, roll: 0 }
  const clips = SHOWS[id]
  const on = t - POWER
  let lt = on % clips.reduce((sum, { len }) => sum + len, 0)
  let i = 0
  while (i < clips.length - 1 && lt >= clips[i].len) lt -= clips[i++].len
  const snow = on < clips[0].len ? 0 : 1 - seg(lt, 0, SWITCH)
  return { i, lt, power: 1, snow, roll: Math.round(0.9 * TH * sm(snow)) }
}

interface Set {
  readonly stage: Context
  readonly wings: Context
  /** The tube's own size. */
  readonly small: Context
  readonly out: Texture
}

/** One television serves every hero. */
let set: Set | undefined
let shown = ''

function theSet(): Set {
  set ??= {
    stage: context2d(memoryCanvas(LW, LH)),
    wings: context2d(memoryCanvas(1, 1)),
    small: context2d(memoryCanvas(TW, TH)),
    out: textureOf(TW, TH, new Uint8ClampedArray(4 * TW * TH)),
  }
  return set
}

function paintClip(g: Context, id: string, clip: ChannelClip, lt: number, game?: Game): void {
  const lit = (S: CineStage): void => {
    S.lamp({ at: [LW / 2, 40], colour: clip.light, reach: 130, shadow: dark(clip.light, 0.8), depth: 0.4 })
    clip.paint(S, lookOf(id, game))
  }
  paintMoment(g, lit, { T: lt, t: lt, d: clip.len, i: 0, shot: clip }, game)
}

/** Paints a clip at a time of its own, without the tube. It is the same canvas each time. */
export function clipPicture(id: string, clip: ChannelClip, lt: number, game?: Game): HTMLCanvasElement {
  const { stage } = theSet()
  unwound(stage, () => {
    stage.fillStyle = '#000000'
    stage.fillRect(0, 0, LW, LH)
    paintClip(stage, id, clip, lt, game)
  })
  return stage.canvas
}

/** Paints what a clip needs at this time, on a stage of one pixel. */
export function rehearse(id: string, clip: ChannelClip, lt: number, game?: Game): void {
  const { wings } = theSet()
  // This drops what a painting that was broken off has left.
  wings.canvas.width = 1
  paintClip(wings, id, clip, lt, game)
}

/** What the tube shows: always the same texture, with new pixels. */
export function screen(id: string, t: number, game?: Game): Texture {
  const { small, out } = theSet()
  const key = `${id}|${t}`
  if (key === shown) return out
  const state = at(id, t)
  const clip = SHOWS[id][state.i]
  small.imageSmoothingEnabled = true
  small.drawImage(clipPicture(id, clip, state.lt, game), 0, 0, TW, TH)
  const numbered = clip.ch && state.power === 1 && state.lt < OSD
  crt(small.getImageData(0, 0, TW, TH).data, out.d, t, clip.fx, state, numbered ? osd(clip.ch) : undefined)
  shown = key
  return out
}

/** The light that the screen throws into the room. */
export function light(id: string, t: number): { col: string; a: number } {
  const { i, power, snow } = at(id, t)
  return { col: snow > 0.5 ? '#c8d0e0' : SHOWS[id][i].light, a: (0.2 + 0.15 * snow) * power }
}

const osds = new Cache<Uint8ClampedArray>(120)

const osd = (ch: string): Uint8ClampedArray =>
  osds.get(ch, () => {
    const g = context2d(memoryCanvas(TW, TH))
    g.font = 'bold 15px "Courier New", monospace'
    g.textAlign = 'right'
    g.textBaseline = 'top'
    g.fillStyle = '#002000'
    for (const [x, y] of [
      [-1, 0],
      [1, 0],
      [0, -1],
      [0, 1],
    ])
      g.fillText(ch, 148 + x, 8 + y)
    g.fillStyle = '#48ff60'
    g.fillText(ch, 148, 8)
    return g.getImageData(0, 0, TW, TH).data
  })
