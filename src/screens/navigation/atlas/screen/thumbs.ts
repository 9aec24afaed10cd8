// The picture of a node: a moment of its film, or its place with its face in front.
import { type Context, clipped, context2d, crisp, memoryCanvas } from '../../../../art/canvas.ts'
import { paintSoon, pictureAwaited } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { WIDE_W } from '../../../../art/numbers.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ell, rect, vgrad } from '../../../../art/shapes.ts'
import * as Cine from '../../../../cine/cine.ts'
import { canvasCache } from '../../../../core/cache.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { SPEAKERS } from '../../../../core/content/speakers.ts'
import { getLang } from '../../../../core/language.ts'
import { hash } from '../../../../core/math.ts'
import { HGT } from '../../../../shell/constants.ts'
import { still as layer } from '../../../../shell/still.ts'
import type { UI, Zone } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import type { AtlasNode } from '../model.ts'
import { ATLAS } from '../table/atlas.ts'

/** What the picture shows. */
export type Pictured = Pick<AtlasNode, 'id' | 'face' | 'area' | 'world'> & Partial<Pick<AtlasNode, 'thumb' | 'cast' | 'lane'>>

const SOURCE = { w: 320, h: 240 }
const BUST = 144
/** Milliseconds: a frame paints one picture at most, however coarse its clock is. */
const LEAST_COST = 8

const STILL_BY_MAP: Readonly<Record<string, string>> = {
  express_lab: 'vault',
  vo_storage: 'cargo',
  vo_storage2: 'cargo',
  j_plains: 'queklim',
  j_mabreska: 'mabreska',
  j_florist: 'mabreska',
  j_museum: 'mabreska',
  j_fort: 'fort',
  j_workshop: 'workshop',
  j_hotel: 'hotel',
  j_backwater: 'alley',
  j_cable: 'cablecar',
  j_restricted: 'restricted',
  j_fissures: 'bloreho',
  j_bloreho: 'bloreho',
  j_pathspace: 'pathspace',
  j_pillars: 'pillars',
  u_gumbrel: 'tribobam',
  u_club: 'tribobam',
  u_clinic: 'clinic',
  u_grandhotel: 'grandhotel',
  u_mine: 'mine',
  u_camp: 'mine',
  u_rivet: 'rivet',
  u_rivet3: 'rivet',
  u_rivet2: 'orphan',
  u_settle: 'dromkalit',
  u_settle1: 'dromkalit',
  u_pazuren: 'dromkalit',
}

const STILL_BY_WORLD: Readonly<Record<string, string>> = {
  kaiskyn: 'station',
  queklim: 'queklim',
  grethax: 'lf_seat',
  express: 'express',
  grevrar: 'axs_meadow',
}

const sources = canvasCache(6)

/** @public */
export const atlasResetThumbs = (): void => sources.clear()

export function stillOf(map: string | null, world: string | null): string {
  const ofWorld = STILL_BY_WORLD[world ?? ''] ?? 'black'
  if (!map) return ofWorld
  if (STILL_BY_MAP[map]) return STILL_BY_MAP[map]
  if (map.startsWith('express')) return 'express'
  if (map.startsWith('vo_')) return 'station'
  const own = map.replace(/^(lf|ax)_/, '$1s_')
  return own !== map && Cine.STILLS[own] ? own : ofWorld
}

/** A speaker who is only heard has none. */
export const hasPortrait = (id: string): boolean => !!(SPEAKERS[id]?.look || SPEAKERS[id]?.char || CHARS[id])

/** Nothing yet from a still that takes several frames. */
function paintBackdrop(still: string, game: Game, w = SOURCE.w): HTMLCanvasElement | undefined {
  if (!Cine.stillReady(still, game)) return pictureAwaited()
  const { h } = SOURCE
  const g = context2d(memoryCanvas(w, h))
  if (!Cine.still(g, still, w, h, 0, game)) rect(g, '#20284a', 0, 0, w, h)
  return g.canvas
}

/** From the right. Adventures are given by one and the same, so whom they are about comes first. */
function peopleOf({ face, lane, cast = [] }: Pictured): string[] {
  const others = lane === 'adv' || !face ? cast.filter((id) => id !== face && id !== 'grobrax') : []
  return [...others, face ?? ''].filter(hasPortrait).slice(0, 2)
}

function paintSource(node: Pictured, backdrop: HTMLCanvasElement, game: Game): HTMLCanvasElement {
  const { thumb } = node
  const frame = thumb && Cine.frame(thumb.cine, thumb.shot, thumb.t, game)
  if (frame) return frame
  const g = context2d(memoryCanvas(SOURCE.w, SOURCE.h))
  g.drawImage(backdrop, 0, 0)
  // The low card of a meeting cuts off more at the foot.
  const y = SOURCE.h - BUST - (node.lane === 'meet' ? 26 : 0)
  for (const [i, id] of peopleOf(node).entries()) Gfx.drawPortrait(g, lookOf(id, game), i ? 8 : SOURCE.w - BUST - 8, y, BUST)
  return g.canvas
}

function keptOrSoon(key: string, paint: () => HTMLCanvasElement | undefined): HTMLCanvasElement | undefined {
  const kept = sources.peek(key)
  if (kept) return kept
  const painted = paintSoon(paint, LEAST_COST)
  if (painted) sources.set(key, painted)
  return painted
}

/** Films show the player's hero and written signs. */
const keyOf = (node: Pictured, game: Game): string => `${node.id} ${game.state.gender} ${getLang()}`

export const isPainted = (node: Pictured, game: Game): boolean => !!sources.peek(keyOf(node, game))

const backdropOf = (still: string, game: Game, w: number = SOURCE.w): HTMLCanvasElement | undefined =>
  keptOrSoon(`${still} ${w} ${getLang()}`, () => paintBackdrop(still, game, w))

/** Nothing until it is painted: the place in one frame, and the people in a later one. */
export function sourceOf(node: Pictured, game: Game): HTMLCanvasElement | undefined {
  const key = keyOf(node, game)
  const painted = sources.peek(key)
  if (painted) return painted
  const backdrop = backdropOf(ATLAS.NODES[node.id]?.still ?? stillOf(node.area, node.world), game)
  return backdrop && keptOrSoon(key, () => paintSource(node, backdrop, game))
}

const NIGHT = [
  [0, 'rgba(10, 14, 44, 0.8)'],
  [0.3, 'rgba(10, 14, 44, 0.2)'],
  [0.8, 'rgba(8, 10, 34, 0.3)'],
  [1, 'rgba(5, 7, 24, 0.9)'],
] as const

function paintNight(still: string, game: Game, w: number): HTMLCanvasElement | undefined {
  const canvas = paintBackdrop(still, game, w)
  if (!canvas) return undefined
  const g = context2d(canvas)
  g.globalCompositeOperation = 'multiply'
  rect(g, '#5664ac', 0, 0, w, SOURCE.h)
  g.globalCompositeOperation = 'source-over'
  vgrad(g, 0, SOURCE.h, NIGHT, 0, w)
  return canvas
}

/** A place by night, over the whole stage, as soon as it is painted. */
export function drawNight(c: Context, ui: UI, still: string, game: Game): void {
  const { left, vw } = ui
  const w = Math.round(vw / 2)
  const place = keptOrSoon(`night ${still} ${w} ${getLang()}`, () => paintNight(still, game, w))
  if (!place) return
  const stage = { bx: left, by: 0, bw: vw, bh: HGT }
  layer(ui, c, `night ${still}`, stage, (g) => crisp(g, () => g.drawImage(place, left, 0, vw, HGT)))
}

/** The middle of a picture, over its whole width. Until it is there, the box shows the night. */
function fill(c: Context, source: HTMLCanvasElement | undefined, { x, y, w, h }: Zone): void {
  if (source) {
    const rows = Math.min(source.height, Math.round((source.width * h) / w))
    crisp(c, () => c.drawImage(source, 0, Math.floor((source.height - rows) / 2), source.width, rows, x, y, w, h))
    return
  }
  const night = [
    [0, '#1c2450'],
    [1, '#0c1030'],
  ] as const
  vgrad(c, y, y + h, night, x, w)
  for (let i = 0; i < 6; i++) rect(c, 'rgba(200, 210, 255, 0.25)', x + hash(i, 1) * (w - 2), y + hash(i, 2) * (h - 2), 2, 2)
}

/** Somebody, before the hills of some place. */
function drawStranger(c: Context, { x, y, w, h }: Zone): void {
  for (let across = 0; across < w; across += 2) {
    const top = Math.round(h * (0.55 - 0.14 * Math.sin(0.05 * across + 1) - 0.05 * Math.sin(0.17 * across)))
    rect(c, '#1c2654', x + across, y + top, 2, h - top)
  }
  const who = x + 0.76 * w
  ell(c, '#33438a', who, y + 0.5 * h, 0.15 * h, 0.19 * h)
  ell(c, '#33438a', who, y + h, 0.32 * h, 0.32 * h)
}

export function drawThumb(c: Context, node: Pictured, game: Game, box: Zone, hidden: boolean): void {
  fill(c, hidden ? undefined : sourceOf(node, game), box)
  if (hidden) clipped(c, box, () => drawStranger(c, box))
}

/** A still, without anybody in front of it. */
export function drawStill(c: Context, still: string, game: Game, box: Zone): void {
  fill(c, backdropOf(still, game, box.w > 1.5 * box.h ? WIDE_W : SOURCE.w), box)
}
