// Where everybody on a train is drawn: the others glide from one reported place to the next.
import type { VisitPeer } from '../../link/messages.ts'

/** A phrase over somebody's head. */
export interface Bubble {
  text: string
  /** Seconds left. */
  t: number
}

declare module '../../link/messages.ts' {
  interface VisitPeer {
    /** Where the figure is drawn, in tiles, and on which map. */
    fx?: number
    fy?: number
    fm?: string
    moving?: boolean
    /** Seconds of walking, for the steps. */
    walkT?: number
    say?: Bubble
  }
}

/** Tiles a second. */
const WALK = 5.5
const WALK_SLOW = 3.2
/** A figure further from its place than this jumps there. */
const FAR = 3

/** The bubble as it is a moment later, if it is still there. */
export function aged(bubble: Bubble | undefined, dt: number): Bubble | undefined {
  if (bubble) bubble.t -= dt
  return bubble && bubble.t > 0 ? bubble : undefined
}

/** Moves a figure towards its reported place. */
export function glide(peer: VisitPeer, dt: number): void {
  const { m, x, y, w } = peer
  if (!m) return
  if (peer.fx === undefined || peer.fy === undefined || peer.fm !== m) Object.assign(peer, { fx: x, fy: y, fm: m })
  const [dx, dy] = [x - peer.fx!, y - peer.fy!]
  const distance = Math.hypot(dx, dy)
  const step = dt * (w ? WALK_SLOW : WALK)
  peer.moving = distance > 0
  if (!peer.moving) return
  peer.walkT = (peer.walkT ?? 0) + dt
  if (distance > FAR || distance <= step) Object.assign(peer, { fx: x, fy: y })
  else Object.assign(peer, { fx: peer.fx! + (dx / distance) * step, fy: peer.fy! + (dy / distance) * step })
}
