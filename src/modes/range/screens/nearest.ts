// Where an arrow key leads on a screen whose parts lie anywhere.
import type { Zone } from '../../../shell/ui.ts'
import type { Dir } from '../../../world/map-def.ts'

/** Off the straight way a part counts as so much further. */
const ASIDE = 2

const middle = ({ x, y, w, h }: Zone) => ({ x: x + w / 2, y: y + h / 2 })

/** The part that lies next in a direction, if any; of equals the first. */
export function nearest<T extends Zone>(zones: readonly T[], from: Zone, dir: Dir): T | undefined {
  const here = middle(from)
  let best: T | undefined
  let least = Number.POSITIVE_INFINITY
  for (const zone of zones) {
    const there = middle(zone)
    const [dx, dy] = [there.x - here.x, there.y - here.y]
    const along = { left: -dx, right: dx, up: -dy, down: dy }[dir]
    if (along <= 0) continue
    const way = along + ASIDE * Math.abs(dir === 'left' || dir === 'right' ? dy : dx)
    if (way >= least) continue
    least = way
    best = zone
  }
  return best
}
