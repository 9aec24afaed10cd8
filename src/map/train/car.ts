// How a car is built: doors that are shut belong to its walls, and the own room has high walls everywhere.
import { Ground, type Role } from '../ground.ts'
import type { TileMap } from '../layer.ts'

export class Car extends Ground {
  private readonly shut = new Set<string>()

  constructor(map: TileMap) {
    super(map)
    for (const [key, x, y, v, cond] of map.def.decor ?? []) {
      // A door with a condition may open: its picture covers the passage.
      if (cond) continue
      const from = key === 'cdoor' && v !== 'open' ? 0 : key === 'door' && v === 'end' ? 1 : undefined
      if (from !== undefined) for (const dy of [from, from + 1]) this.shut.add(`${x},${y + dy}`)
    }
  }

  override isWall(x: number, y: number): boolean {
    return this.shut.has(`${x},${y}`) || super.isWall(x, y)
  }

  override role(x: number, y: number): Role | undefined {
    const role = super.role(x, y)
    const deep = y < this.map.h - 2 && this.isWall(x, y + 1) && !this.isWall(x, y + 2)
    return role === 'roof' && deep && this.map.def.car === 'room' ? 'high' : role
  }
}
