// On which of the charted areas a map lies.
import { expressArea, type WorldArea } from '../../../core/content/worlds.ts'
import { areaOf } from '../../../world/travel/areas.ts'

export function navArea(map: string): WorldArea | null {
  return expressArea(map) ?? areaOf(map)?.area ?? null
}
