// Where the things of the guide stand on the maps, and how the hero gets there.
import { inLang } from '../../core/language.ts'
import { mapLayout } from '../field/layout.ts'
import type { Game } from '../game.ts'
import type { Tile } from '../map-def.ts'
import { exchangeSwapped } from '../other-worlds/baitre/swap.ts'
import { MAPS } from '../tables.ts'
import { areaOf, areaOpen } from '../travel/areas.ts'
import { landings } from '../travel/points.ts'
import type { Destination } from '../travel/travel.ts'
import { IN_GUIDE, type SiteKind } from './entries.ts'

/** A mark of a map. */
export interface GuideSite {
  readonly map: string
  readonly ch: string
  /** It is the train's simulator. */
  readonly sim?: boolean
}

export type GuideHop = { ok: true; here: true } | { ok: true; here?: false; dest: Destination } | { ok: false; why: string }

/** Within so many tiles the hero stands at a site. */
const HOP_NEAR = 6
const SIMULATOR: GuideSite = { map: 'express', ch: 's', sim: true }
const siteKey = (kind: SiteKind, id: string): string => (kind === 'calyx' ? `calyx:${id}` : kind)

/** The marks of every domain and mode. */
function indexSites(): Map<string, GuideSite[]> {
  const found = new Map<string, GuideSite[]>()
  for (const [map, { marks = {} }] of Object.entries(MAPS)) {
    for (const [ch, mark] of Object.entries(marks)) {
      if (mark.type !== 'prop') continue
      const domains = [mark.calyx ?? []].flat().map((id) => siteKey('calyx', id))
      for (const key of domains.concat(IN_GUIDE.filter(({ object }) => object === mark.obj).map(({ kind }) => kind)))
        found.set(key, [...(found.get(key) ?? []), { map, ch }])
    }
  }
  return found
}

let index: Map<string, GuideSite[]> | undefined

const steps = (a: Tile, b: Tile): number => Math.abs(a.x - b.x) + Math.abs(a.y - b.y)

/** A map without anchors is entered at the site itself, once the hero has been there. */
function directRoute(game: Game, { map, ch }: GuideSite): Destination | undefined {
  const found = areaOf(map)
  if (!found || !areaOpen(game, found.area) || game.state.quov || MAPS[game.state.map]?.sealed) return undefined
  if (exchangeSwapped(game) && found.world.id !== 'grevrar') return undefined
  return { kind: 'map', map, at: ch, name: found.area.name, ok: true }
}

/** A domain to which no way leads yet is played in the simulator. */
export function guideSite(game: Game, kind: SiteKind, id = ''): GuideSite | undefined {
  index ??= indexSites()
  const sites = index.get(siteKey(kind, id)) ?? []
  if (kind !== 'calyx') return sites[0]
  const known = sites.filter((site) => areaOpen(game, site))
  // Where no way leads anywhere, it keeps its place.
  return [...known, SIMULATOR].find((site) => guideHop(game, site).ok) ?? known[0] ?? SIMULATOR
}

export function guidePlace(site: GuideSite | undefined): string {
  if (!site) return ''
  return site.sim ? inLang('Rudazara, Симулятор') : MAPS[site.map].name
}

export function guideHop(game: Game, site: GuideSite | undefined): GuideHop {
  const cell = site && mapLayout(site.map)?.marks[site.ch]?.[0]
  if (!cell) return { ok: false, why: 'Сюда не проложен путь.' }
  if (game.state.map === site.map && steps(game.player, cell) <= HOP_NEAR) return { ok: true, here: true }
  const points = landings(game, site.map).sort((a, b) => a.x - b.x || a.y - b.y)
  points.sort((a, b) => steps(a, cell) - steps(b, cell))
  let why = 'В этой зоне нет якоря пространства.'
  for (const point of points) {
    const teleport = game.teleportFor(point)
    if (teleport.ok && teleport.dest) return { ok: true, dest: teleport.dest }
    why = teleport.why || why
  }
  const dest = points.length ? undefined : directRoute(game, site)
  return dest ? { ok: true, dest } : { ok: false, why }
}
