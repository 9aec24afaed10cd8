// What gives a region of the worlds its look: the colours of its lands, and who paints their floors, walls, roofs and props.
import type { TilePen, Tones } from '../../art/tile-pen.ts'
import type { DecorKit, Prop } from '../decor.ts'
import type { Sides } from '../kinds.ts'

export type Pair = readonly [string, string]

/** What every land tells about itself, whoever paints it. */
export interface LandRules {
  /** Cornices, corners, frames, eaves: light and dark. */
  readonly trim: Pair
  /** Window frames, and the posts of railings. */
  readonly frame: string
  readonly lit: string
  /** The share of windows with a light in them; from a half on they shine out. */
  readonly night: number
  /** Lies over the whole view. */
  readonly tint: string | null
  /** Of buildings, where the map says nothing. */
  readonly storeys?: number
  /** Plain walls are buildings, not rock. */
  readonly rockHouse?: boolean
  /** Floors of snow and ice. */
  readonly ice?: boolean
  readonly noRail?: boolean
}

/** The colours and habits of one land. */
export interface LandPalette extends LandRules {
  readonly roof: Tones
  /** Snow on roofs, rocks, sills and props; `null` where none falls. */
  readonly cap: Tones | null
  /** The fronts of buildings. */
  readonly face: Tones
  /** The plinth of buildings. */
  readonly base: string
  /** Unlit panes and what they reflect. */
  readonly glass: Pair
  readonly door: Tones
  readonly rock: Tones
  readonly rockCap: Tones
  /** The five floors; the last two are for interiors. */
  readonly ground: Tones
  readonly ground2: Tones
  readonly ground3: Tones
  readonly ground4?: Tones
  readonly ground5?: Tones
  /** Patches on outdoor floors. */
  readonly snow?: string | null
  /** The water that lies where the drifts were. */
  readonly melt?: Tones
  readonly road: Tones
  readonly rail: Tones
  /** What is seen in a chasm. */
  readonly drop: Tones
  /** The light of lamp posts. */
  readonly lamp: string
  /** The outline of roofs and the lip of chasms. */
  readonly edge: string
  /** On ice, the second floor is made of slabs. */
  readonly deck?: boolean
  /** A floor of amber glass over a sparkling depth. */
  readonly amber?: boolean
  /** Houses of brick, dead trees, amber crystals: a town under the ground. */
  readonly brick?: boolean
  /** Banners hang from the lamp posts. */
  readonly banners?: boolean
  /** The share of lamp posts that burn; all of them when absent. */
  readonly lamps?: number
  /** Ice on the panes. */
  readonly frosted?: boolean
  /** Snow lies, but not on the roofs. */
  readonly bareRoofs?: boolean
  /** Blocks are not seen: other decor stands on them. */
  readonly bare?: boolean
  readonly inside?: boolean
}

/** What a painter knows of a tile beside its colours. */
export interface TileEnv {
  readonly x: number
  readonly y: number
  readonly k: string
  /** Floors: these neighbours have the same floor. */
  readonly same: Sides
  /** Rails and bridges that run from north to south. */
  readonly railV: boolean
  readonly bridgeV: boolean
  /** Rock tops: far from every edge. */
  readonly deep: boolean
  /** Rock faces: open ground lies above. */
  readonly capTop: boolean
  /** Building faces: the uppermost storey. */
  readonly top: boolean
}

/** The lower storey of a wall, or one above it. */
export type FaceRole = 'low' | 'high'

export interface LandKit<Z extends LandRules = LandPalette> extends Omit<DecorKit<Z>, 'fromTop' | 'prop'> {
  readonly LANDS: Readonly<Record<string, Z>>
  /** The land of maps whose own is unknown. */
  readonly fallback: string
  /** Kinds of tiles that are building walls, beside plain ones. */
  readonly BUILD: ReadonlySet<string>
  /** Kinds that stand on a floor as sprites. */
  readonly PROPS: ReadonlySet<string>
  /** The panorama behind glass. */
  readonly outside: string
  floorPaint(P: TilePen, Z: Z, kind: string, e: TileEnv): void
  /** `open`: no wall on that side. `eave`: a face begins below. */
  roofTile(P: TilePen, Z: Z, e: TileEnv, open: Sides, eave: boolean): void
  rockTop(P: TilePen, Z: Z, e: TileEnv, open: Sides): void
  rockFace(P: TilePen, Z: Z, role: FaceRole, e: TileEnv): void
  /** `sides`: the wall of the building goes on there. */
  faceTile(P: TilePen, Z: Z, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void
  /** `kindAt` is missing where a prop is placed as decor. */
  propSprite(kind: string, Z: Z, land: string, x: number, y: number, kindAt?: (x: number, y: number) => string): Prop | undefined
}
