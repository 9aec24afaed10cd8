// How the tiles of a land show: which walls are seen from the front and how high they are, which floor lies under a prop.
import { baseFloor, isInside, tileKindAt } from '../kinds.ts'
import type { TileMap } from '../layer.ts'
import type { FaceRole, LandKit, LandRules } from './kit.ts'

export type Role = FaceRole | 'roof'

const AROUND = [
  [-1, 0],
  [1, 0],
  [0, 1],
  [0, -1],
] as const

/** The kinds of tiles that a region tells apart. */
type Kinds = Pick<LandKit, 'BUILD' | 'PROPS'>

export class Ground {
  private readonly map: TileMap
  private readonly kit: Kinds
  private readonly storeys: number
  private readonly rocks: boolean
  private readonly kinds: readonly (readonly string[])[]

  constructor(map: TileMap, kit: Kinds, Z: LandRules) {
    this.map = map
    this.kit = kit
    this.storeys = map.def.storeys ?? Z.storeys ?? 2
    this.rocks = !Z.rockHouse
    this.kinds = Array.from({ length: map.h }, (_, y) => Array.from({ length: map.w }, (_, x) => tileKindAt(map, x, y)))
  }

  inside(x: number, y: number): boolean {
    return isInside(this.map, x, y)
  }

  readonly kind = (x: number, y: number): string => this.kinds[y]?.[x] ?? 'wall'

  isWall(x: number, y: number): boolean {
    const kind = this.kind(x, y)
    return kind === 'wall' || kind === 'rock' || this.kit.BUILD.has(kind)
  }

  isRocky(x: number, y: number): boolean {
    const kind = this.kind(x, y)
    return kind === 'rock' || (kind === 'wall' && this.rocks)
  }

  /** How a wall shows; nothing for open ground. Faces stand right above it, the rest of the wall is seen from above. */
  role(x: number, y: number): Role | undefined {
    if (!this.isWall(x, y)) return undefined
    if (!this.inside(x, y)) return 'roof'
    const rocky = this.isRocky(x, y)
    const limit = rocky ? 2 : this.storeys
    for (let d = 1; d <= limit && y + d < this.map.h; d++) {
      if (!this.isWall(x, y + d)) return d === 1 ? 'low' : 'high'
      if (this.isRocky(x, y + d) !== rocky) break
    }
    return 'roof'
  }

  /** The floor of an open tile. Under a prop it goes on as beside it. */
  floor(x: number, y: number): string {
    const kind = this.kind(x, y)
    if (!this.kit.PROPS.has(kind)) return kind
    for (const [dx, dy] of AROUND) {
      const near = this.kind(x + dx, y + dy)
      if (this.isWall(x + dx, y + dy) || this.kit.PROPS.has(near)) continue
      if (near !== 'chasm' && near !== 'door' && near !== 'stairs') return near
    }
    return baseFloor(this.map.def)
  }

  /** The floor of a tile of the map that is no wall. */
  floorAt(x: number, y: number): string | undefined {
    return this.inside(x, y) && !this.isWall(x, y) ? this.floor(x, y) : undefined
  }

  /** Windows of the same wall stand above each other. */
  face(x: number, y: number): string {
    const kind = this.kind(x, y)
    if (kind !== 'house') return kind
    for (let d = -3; d <= 3; d++) if (this.kind(x, y + d) === 'window') return 'window'
    return kind
  }
}
