// What the parts of the navigation screen share: its record, its boxes, the zoom steps and the icons of points.
import type { WorldArea, WorldDef } from '../../../core/content/worlds.ts'
import { clamp } from '../../../core/math.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import { areaOpen } from '../../../world/travel/areas.ts'
import type { NavPoint } from '../../../world/travel/points.ts'
import { questIcon } from '../../phone/missions/view.ts'
import { navArea } from './area.ts'

/** Pixels a tile. */
export const ZOOMS: readonly number[] = [4, 6, 8, 10, 12, 16]

export const VIEW: Zone = { x: 12, y: 54, w: 428, h: 358 }
export const PANEL: Zone = { x: 450, y: 52, w: 180, h: 362 }
export const WIDE_VIEW: Zone = { x: -95, y: 54, w: 576, h: 358 }
export const WIDE_PANEL: Zone = { x: 491, y: 52, w: 244, h: 362 }

export const GOAL_GOLD = '#f2c040'
/** Around whatever is made of brass. */
export const OUTLINE = '#1a1208'

export interface NavBox {
  wide: boolean
  /** The left and the right margin. */
  lx: number
  rx: number
  view: Zone
  panel: Zone
}

export type NavRow = { head: string; area?: undefined } | { head?: undefined; area: WorldArea }

/** What the button of a point's card does. */
export interface NavAction {
  label: string
  glyph: string
  ok: boolean
  /** Why it can't be done now. */
  why: string
  fn(): void
}

export interface NavScreen extends Screen {
  world: WorldDef
  /** The map on the chart. */
  area: string
  /** A place in `ZOOMS`. */
  zoom: number
  /** The selected point, or -1. */
  sel: number
  /** Its card stands in place of the list. */
  detail: boolean
  /** The chart's corner within the view and its pixels a tile, as they are drawn now. */
  px: number
  py: number
  scale: number
  action: NavAction | null
  /** The quest whose target is shown in place of the tracked one's. */
  readonly quest?: string
  /** The list's first row, and the area to which it was last scrolled. */
  sc: { top: number; sel?: string }
  points(): NavPoint[]
  setArea(map: string): void
  zoomBy(d: number): void
  act(): void
  key: NonNullable<Screen['key']>
}

export function iconOf({ kind, on, locked, quest = '' }: NavPoint): string {
  if (kind === 'anchor') return on ? 'anchor' : 'anchorOff'
  if (kind === 'exit') return locked ? 'exitLocked' : 'exit'
  // This terminal has no marker of its own, and must not pass for a goal.
  if (kind === 'quov') return 'calyx'
  return kind === 'quest' ? questIcon(quest) : kind
}

/** The area of a map, when the player has been there. */
export function knownArea(ui: UI, map = ''): WorldArea | null {
  const area = navArea(map)
  return area && areaOpen(ui.game!, area) ? area : null
}

/** Where a chart of `length` pixels begins within `room`: centred when it fits, else with `focus` as near the middle as it gets. */
export const chartOffset = (room: number, length: number, focus: number): number =>
  length <= room ? (room - length) / 2 : clamp(room / 2 - focus, room - length, 0)
