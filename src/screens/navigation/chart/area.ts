// On which of the charted areas a map lies.
import { expressArea, type WorldArea } from '../../../core/content/worlds.ts'
import type { UI } from '../../../shell/ui.ts'

export function navArea(ui: UI, map: string): WorldArea | null {
  return expressArea(map) ?? ui.game!.areaOf(map)?.area ?? null
}
