// The picture of a node: a moment of its film, or its place with its face in front.
import { type Context, context2d, crisp, memoryCanvas } from '../../../../art/canvas.ts'
import { paintGradually, pictureAwaited } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect, vgrad } from '../../../../art/shapes.ts'
import * as Cine from '../../../../cine/cine.ts'
import { canvasCache } from '../../../../core/cache.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { SPEAKERS } from '../../../../core/content/speakers.ts'
import { getLang } from '../../../../core/language.ts'
import { hash } from '../../../../core/math.ts'
import type { Zone } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import type { AtlasNode } from '../model.ts'
import { ATLAS } from '../table/atlas.ts'

const SOURCE = { w: 320, h: 240 }
/** Milliseconds: a frame paints one picture at most, however coarse its clock is. */
const LEAST_COST = 8

const STILL_BY_MAP: Readonly<Record<string, string>> = {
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
function paintBackdrop(still: string, game: Game): HTMLCanvasElement | undefined {
  if (!Cine.stillReady(still, game)) return pictureAwaited()
  const { w, h } = SOURCE
  const g = context2d(memoryCanvas(w, h))
  if (!Cine.still(g, still, w, h, 0, game)) rect(g, '#20284a', 0, 0, w, h)
  return g.canvas
}

function paintSource({ thumb, face }: AtlasNode, backdrop: HTMLCanvasElement, game: Game): HTMLCanvasElement {
  const frame = thumb && Cine.frame(thumb.cine, thumb.shot, thumb.t, game)
  if (frame) return frame
  const g = context2d(memoryCanvas(SOURCE.w, SOURCE.h))
  g.drawImage(backdrop, 0, 0)
  if (face && hasPortrait(face)) Gfx.drawPortrait(g, lookOf(face, game), 196, 70, 120)
  return g.canvas
}

function keptOrSoon(key: string, paint: () => HTMLCanvasElement | undefined): HTMLCanvasElement | undefined {
  const kept = sources.peek(key)
  if (kept) return kept
  const painted = paintGradually(paint, LEAST_COST)
  if (painted) sources.set(key, painted)
  return painted
}

/** Films show the player's hero and written signs. */
const keyOf = (node: AtlasNode, game: Game): string => `${node.id} ${game.state.gender} ${getLang()}`

export const isPainted = (node: AtlasNode, game: Game): boolean => !!sources.peek(keyOf(node, game))

/** Nothing until it is painted: the place in one frame, and the people in a later one. */
export function sourceOf(node: AtlasNode, game: Game): HTMLCanvasElement | undefined {
  const key = keyOf(node, game)
  const painted = sources.peek(key)
  if (painted) return painted
  const still = ATLAS.NODES[node.id]?.still ?? stillOf(node.area, node.world)
  const backdrop = keptOrSoon(`${still} ${getLang()}`, () => paintBackdrop(still, game))
  return backdrop && keptOrSoon(key, () => paintSource(node, backdrop, game))
}

export function drawThumb(c: Context, node: AtlasNode, game: Game, { x, y, w, h }: Zone, hidden: boolean): void {
  const source = hidden ? undefined : sourceOf(node, game)
  if (source) {
    const rows = Math.min(SOURCE.h, Math.round((SOURCE.w * h) / w))
    crisp(c, () => c.drawImage(source, 0, Math.floor((SOURCE.h - rows) / 2), SOURCE.w, rows, x, y, w, h))
    return
  }
  const night = [
    [0, '#1c2450'],
    [1, '#0c1030'],
  ] as const
  vgrad(c, y, y + h, night, x, w)
  for (let i = 0; i < 6; i++) rect(c, 'rgba(200, 210, 255, 0.25)', x + hash(i, 1) * (w - 2), y + hash(i, 2) * (h - 2), 2, 2)
}
