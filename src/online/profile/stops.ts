// The places on a profile card that can be selected, and how the arrow keys lead from one to another.
import type { Context } from '../../art/canvas.ts'
import type { ProfileCollection } from '../../screens/phone/profile/summaries.ts'
import type { Screen } from '../../shell/screen.ts'
import type { Zone } from '../../shell/ui.ts'
import type { HeroView, ProfileSource } from '../presence/views.ts'

export interface ProfileStop extends Zone {
  id: 'avatar' | 'name' | 'bday' | 'sign' | 'room' | 'row' | 'show' | 'comp'
  /** Its place among the slots or rows. */
  i?: number
  /** The merit or collection. */
  rowId?: string
}

/** What the painters read of a profile screen. */
export interface ProfileScreen extends Screen {
  sel: number
  tab: number
  src: ProfileSource
  /** The collections, counted once a visit of their tab. */
  coll?: ProfileCollection[]
  stops(): readonly ProfileStop[]
  viewAt(i: number): HeroView | undefined
  setTab(i: number): void
  /** Frames the stop when it is selected, and makes it answer a click. */
  stopHit(i: number): void
  /** On the player's own profile only. */
  heroAt?(i: number): string | null | undefined
  act?(): void
  draw(c: Context): void
}

export type Direction = 'left' | 'right' | 'up' | 'down'

export const PROFILE_TABS = [
  { id: 'rec', label: 'Боевые заслуги' },
  { id: 'chars', label: 'Персонажи' },
  { id: 'coll', label: 'Коллекции' },
] as const
export const TAB_CHARS = 1

/** The menu signs of the merits and the collections, in the order of their rows. */
export const REC_ICONS: Readonly<Record<string, string>> = {
  vusk: 'ipg',
  drelm: 'archive',
  quov: 'nav',
  yurm: 'shop',
  hd: 'team',
  boss: 'mission',
  warp: 'warp',
  time: 'events',
}
export const COLL_ICONS: Readonly<Record<string, string>> = {
  five: 'chars',
  four: 'team',
  cones: 'cones',
  outfits: 'outfit',
  pets: 'pet',
  foes: 'foes',
  fusions: 'fusions',
  chests: 'bag',
}

const stop = (id: ProfileStop['id'], x: number, y: number, w: number, h: number): ProfileStop => ({ id, x, y, w, h })

const CARD_STOPS = [
  stop('avatar', 22, 50, 64, 64),
  stop('name', 92, 50, 94, 24),
  stop('bday', 20, 122, 164, 20),
  stop('sign', 20, 168, 164, 76),
  stop('room', 222, 424, 172, 26),
]
const WIDE_CARD_STOPS = [
  stop('avatar', -85, 50, 64, 64),
  stop('name', -13, 50, 152, 24),
  stop('bday', -87, 122, 224, 20),
  stop('sign', -87, 168, 224, 76),
  stop('room', 178, 424, 172, 26),
]

/** The first stop of a tab: those of the card stand before it. */
export const FIRST_TAB_STOP = CARD_STOPS.length
export const ROOM_STOP = FIRST_TAB_STOP - 1

const slots = (id: 'show' | 'comp', count: number, step: number, first: Zone): ProfileStop[] =>
  Array.from({ length: count }, (_, i) => ({ ...first, id, i, x: first.x + step * i }))
const SLOT_STOPS = [
  ...slots('show', 3, 67, { x: 424, y: 68, w: 62, h: 100 }),
  ...slots('comp', 5, 40, { x: 424, y: 201, w: 36, h: 56 }),
]
const WIDE_SLOT_STOPS = [
  ...slots('show', 3, 112, { x: 396, y: 68, w: 103, h: 122 }),
  ...slots('comp', 5, 66, { x: 396, y: 218, w: 62, h: 82 }),
]

const rows = (icons: object, step: number, first: Zone): ProfileStop[] =>
  Object.keys(icons).map((rowId, i) => ({ ...first, id: 'row', i, rowId, y: first.y + step * i }))
const narrow = (icons: object, step: number) => rows(icons, step, { x: 422, y: 48, w: 200, h: step - 3 })
const broad = (icons: object) => rows(icons, 48, { x: 394, y: 50, w: 331, h: 43 })

/** By layout, then by tab. */
const STOPS = {
  narrow: [narrow(REC_ICONS, 36), SLOT_STOPS, narrow(COLL_ICONS, 34)].map((own) => [...CARD_STOPS, ...own]),
  wide: [broad(REC_ICONS), WIDE_SLOT_STOPS, broad(COLL_ICONS)].map((own) => [...WIDE_CARD_STOPS, ...own]),
}

export const stopsOf = (tab: number, wide: boolean): readonly ProfileStop[] => STOPS[wide ? 'wide' : 'narrow'][tab]

const DIRS = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] } as const

/** The nearest stop in a direction, the straight way before the slanting; the same one where there is none. */
export function stopFrom(stops: readonly Zone[], from: number, dir: Direction): number {
  const [dx, dy] = DIRS[dir]
  const middle = ({ x, y, w, h }: Zone) => [x + w / 2, y + h / 2] as const
  const [x0, y0] = middle(stops[from])
  let best = from
  let least = Number.POSITIVE_INFINITY
  stops.forEach((zone, i) => {
    const [x, y] = middle(zone)
    const along = (x - x0) * dx + (y - y0) * dy
    const across = Math.abs(dx ? y - y0 : x - x0)
    if (along <= 0 || along + 2 * across >= least) return
    best = i
    least = along + 2 * across
  })
  return best
}
