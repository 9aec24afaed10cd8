// What shows the way: the light that falls in where one can leave a map, and the glow of pads over an abyss.
import { readRows } from '../world/field/layout.ts'
import type { MapDef } from '../world/map-def.ts'
import { light } from './decor.ts'
import type { LayerLight } from './layer.ts'

export function wayLights(def: MapDef): LayerLight[] {
  const lights: LayerLight[] = []
  readRows(def, (ch, x, y) => {
    const mark = def.marks?.[ch]
    if (mark?.type === 'marvel') lights.push(light(x, y, [8, 8, 14, '#58b4f0', 0.3]))
    if (mark?.type !== 'exit') return
    // One light for each opening, however wide, and none while it is locked.
    const goesOn = (dx: number, dy: number): boolean => def.rows[y + dy]?.[x + dx] === ch
    if (goesOn(-1, 0) || goesOn(0, -1)) return
    let [w, h] = [1, 1]
    while (goesOn(w, 0)) w++
    while (goesOn(0, h)) h++
    // That of a house lies before its door.
    const atEdge = !x || !y || x + w === def.rows[y].length || y + h === def.rows.length
    lights.push(light(x, y, [8 * w, 8 * h + (atEdge ? 0 : 16), 26 + 6 * (w + h), '#ffdc94', 0.3], mark.need))
  })
  return lights
}
