// What a press means: a mouse hits what it points at, a finger also what lies near.
import { clamp } from '../core/math.ts'
import type { ClickZone, Point, Zone } from './ui.ts'

/** No target is narrower or lower for a finger, in pixels of the page, unless its neighbours are nearer. */
export const THUMB = 28
/** A finger that hits nothing at all means whatever is nearer than this. */
const FREE = 10

export const within = ({ x, y }: Point, zone: Zone): boolean =>
  x >= zone.x && y >= zone.y && x < zone.x + zone.w && y < zone.y + zone.h

/** Whether a zone lies on another, as a button on a card. */
export const liesOn = ({ x, y, w, h }: Zone, ground: Zone): boolean => within({ x: x + w / 2, y: y + h / 2 }, ground)

/** The zone that lies on top at a point. */
export const zoneAt = (hits: readonly ClickZone[], point: Point): ClickZone | undefined =>
  hits.findLast((hit) => within(point, hit))

/**
 * The zone that a finger means, and the point of it that lies nearest. Where it hits the ground of others, as a card or a
 * window, it means the nearest of them within its reach. `scale` is that of the page. Where the ground itself `answers`, only
 * what is small reaches beyond its own edge.
 */
export function aimed(
  hits: readonly ClickZone[],
  { x, y }: Point,
  scale: number,
  answers = false,
): { zone?: ClickZone; at: Point } {
  const hit = hits.findLastIndex((zone) => within({ x, y }, zone))
  const ground = hits[hit]
  const free = ground || answers ? 0 : FREE
  let best = { zone: ground, at: { x, y }, gap: Infinity }
  for (const zone of hits.slice(hit + 1)) {
    if (ground && !liesOn(zone, ground)) continue
    const at = { x: clamp(x, zone.x, zone.x + zone.w - 1), y: clamp(y, zone.y, zone.y + zone.h - 1) }
    const [dx, dy] = [scale * Math.abs(x - at.x), scale * Math.abs(y - at.y)]
    const gap = Math.hypot(dx, dy)
    const grown = dx <= Math.max(0, THUMB - scale * zone.w) / 2 && dy <= Math.max(0, THUMB - scale * zone.h) / 2
    if (gap < best.gap && (grown || gap < free)) best = { zone, at, gap }
  }
  return best
}
