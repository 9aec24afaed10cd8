// Lands under an open sky or a cavern's roof: every tile as floor, face, roof or rock, in the style of the region's kit.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { pen, type TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { MapDef } from '../../world/map-def.ts'
import { type DecorKit, type Live, light, paintFlatDecor, placeDecor } from '../decor.ts'
import type { Sides } from '../kinds.ts'
import { eachTile, groundPicture, type MapLayer, TILE_U, type TileMap } from '../layer.ts'
import { Ground } from './ground.ts'
import type { LandKit, LandRules, TileEnv } from './kit.ts'

/** A canvas of `w` × (`h` + `up`) layer pixels. The pen begins at its very top, `up` above the footprint. */
export function spr(w: number, h: number, up: number, draw: (P: TilePen) => void): HTMLCanvasElement {
  const canvas = mkCanvas(w, h + up)
  draw(pen(context2d(canvas)))
  return canvas
}

/** Whether a window is lit; the faces of buildings ask too. Some have a lamp in a larger share of them. */
export const windowLit = ({ night }: LandRules, x: number, y: number, more = 0): boolean =>
  hash(23 * x + 1, 9 * y + 1, 163) < night + more

/** The land of a map in a kit: its own, or the usual one. */
const landOf = ({ def }: TileMap, { LANDS, fallback }: Pick<LandKit<LandRules>, 'LANDS' | 'fallback'>): string =>
  def.land && Object.hasOwn(LANDS, def.land) ? def.land : fallback

/** The tiles on which decor stands: blocks there only stop whoever walks. */
function footprints({ decor = [] }: MapDef, { DECOR }: Pick<LandKit, 'DECOR'>): ReadonlySet<string> {
  const tiles = new Set<string>()
  for (const [key, x, y, v] of decor) {
    const def = DECOR[key]
    if (!def) continue
    const [w, h] = def.size?.(v) ?? [def.w, def.h]
    for (let ty = Math.floor(y); ty < y + h; ty++) for (let tx = Math.floor(x); tx < x + w; tx++) tiles.add(`${tx},${ty}`)
  }
  return tiles
}

const NOWHERE: Sides = { u: false, d: false, l: false, r: false }

export function buildLayer<P extends LandRules>(map: TileMap, kit: LandKit<P>): MapLayer {
  const { def } = map
  const land = landOf(map, kit)
  const Z = kit.LANDS[land]
  const ground = new Ground(map, kit, Z)
  const live: Live = { sprites: [], lights: [], overs: [] }

  const taken = footprints(def, kit)

  const sides = (test: (dx: number, dy: number) => boolean): Sides => ({
    u: test(0, -1),
    d: test(0, 1),
    l: test(-1, 0),
    r: test(1, 0),
  })

  const floorTile = (P: TilePen, x: number, y: number, k: string): void => {
    const fk = ground.floor(x, y)
    const kind = (dx: number, dy: number): string => ground.kind(x + dx, y + dy)
    // Wide bridges are the same in their middle.
    const pastBridge = (step: number): string => {
      let dy = step
      while (kind(0, dy) === 'bridge') dy += step
      return kind(0, dy)
    }
    const e: TileEnv = {
      x,
      y,
      k,
      same: sides((dx, dy) => ground.floorAt(x + dx, y + dy) === fk),
      railV: (kind(0, -1) === 'rail' || kind(0, 1) === 'rail') && !(kind(-1, 0) === 'rail' && kind(1, 0) === 'rail'),
      bridgeV: k === 'bridge' && pastBridge(-1) !== 'chasm' && pastBridge(1) !== 'chasm',
      deep: false,
      capTop: false,
      top: false,
    }
    kit.floorPaint(P, Z, fk, e)
    if (ground.isWall(x, y - 1)) {
      P(0, 0, TILE_U, 3, 'rgba(0, 0, 0, 0.3)')
      P(0, 3, TILE_U, 2, 'rgba(0, 0, 0, 0.12)')
    }
    if (ground.role(x - 1, y) === 'roof') P(0, 0, 2, TILE_U, 'rgba(0, 0, 0, 0.25)')
    if (k !== 'chasm' && kind(0, 1) === 'chasm' && !Z.ice && !Z.noRail) {
      P(0, 13, TILE_U, 2, Z.trim[1])
      P(0, 13, TILE_U, 1, Z.trim[0])
      if (x % 2 === 0) P(2, 9, 2, 5, Z.frame)
    }
  }

  const placeProp = (x: number, y: number, k: string): void => {
    if (!kit.PROPS.has(k) || (k === 'block' && taken.has(`${x},${y}`))) return
    const prop = kit.propSprite(k, Z, land, x, y, ground.kind)
    if (!prop) return
    live.sprites.push({ x, y, w: 1, h: 1, up: prop.up, cv: prop.cv, sort: y })
    if (prop.light) live.lights.push(light(x, y, prop.light))
  }

  const wallTile = (P: TilePen, x: number, y: number, k: string): void => {
    const role = ground.role(x, y)!
    const isWall = (dx: number, dy: number): boolean => ground.isWall(x + dx, y + dy)
    const rocky = ground.isRocky(x, y)
    const open = sides((dx, dy) => ground.inside(x + dx, y + dy) && !isWall(dx, dy))
    const far = (d: number): boolean => isWall(d, d) && isWall(d, -d)
    const e: TileEnv = {
      x,
      y,
      k,
      same: NOWHERE,
      railV: false,
      bridgeV: false,
      deep: rocky && far(1) && far(-1) && isWall(0, -2) && isWall(0, 2) && isWall(-2, 0) && isWall(2, 0),
      capTop: open.u,
      top: role !== 'roof' && ground.role(x, y - 1) !== 'high',
    }
    if (role === 'roof') {
      const below = ground.role(x, y + 1)
      if (rocky) kit.rockTop(P, Z, e, open)
      else kit.roofTile(P, Z, e, open, below === 'low' || below === 'high')
    } else if (rocky) kit.rockFace(P, Z, role, e)
    else {
      const kind = ground.face(x, y)
      const on = sides((dx, dy) => ground.inside(x + dx, y + dy) && isWall(dx, dy) && !ground.isRocky(x + dx, y + dy))
      kit.faceTile(P, Z, role, kind, e, on)
    }
  }

  eachTile(map, (x, y) => {
    if (!ground.isWall(x, y)) return placeProp(x, y, ground.kind(x, y))
    if (Z.night <= 0.5 || ground.role(x, y) === 'roof' || ground.face(x, y) !== 'window') return
    if (windowLit(Z, x, y)) live.lights.push(light(x, y, [8, 8, 16, Z.lit, 0.16]))
  })

  const picture = groundPicture(map, (P, tiles) => {
    const tile = (x: number, y: number): void => {
      P.at(x * TILE_U, y * TILE_U)
      const paint = ground.isWall(x, y) ? wallTile : floorTile
      paint(P, x, y, ground.kind(x, y))
    }
    eachTile(map, tile, tiles)
    paintFlatDecor(def, kit, Z, P)
  })

  const decor: DecorKit<P> = {
    ...kit,
    fromTop: true,
    prop(kind, v, x, y) {
      const from = typeof v === 'string' && Object.hasOwn(kit.LANDS, v) ? v : land
      return kit.propSprite(kind, kit.LANDS[from], from, x, y)
    },
  }
  placeDecor(def, decor, Z, live)
  return { ...picture, th: def.theme ?? '', anims: [], glass: [], ...live, outside: def.outside ?? kit.outside, tint: Z.tint }
}
