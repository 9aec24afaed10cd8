// The painted layer of each map, made when it is first seen. Every family of maps has its own painter.
import { Cache, makeKept } from '../core/cache.ts'
import { getLang, type Lang } from '../core/language.ts'
import type { MapLayer, TileMap } from './layer.ts'
import { buildLayer } from './tiles/layer.ts'

export type MapPainter = (map: TileMap) => MapLayer

/** The field of a map that names its look, in the order in which they count. */
const LOOKS = ['zone', 'land', 'car'] as const
type LookKind = (typeof LOOKS)[number]

const painters: { kind: LookKind; paint: MapPainter; knows?: (id: string) => boolean }[] = []

/**
 * From now on `paint` makes the layers of all maps with a `kind`: `paintMaps('car', buildLayer)`. With `knows` it takes
 * only the looks that it knows, and comes before a painter that takes them all.
 */
export function paintMaps(kind: LookKind, paint: MapPainter, knows?: (id: string) => boolean): void {
  if (knows) painters.unshift({ kind, paint, knows })
  else painters.push({ kind, paint })
}

function painterOf({ def }: TileMap): MapPainter {
  for (const kind of LOOKS) {
    const id = def[kind]
    const known = id && painters.find((painter) => painter.kind === kind && (painter.knows?.(id) ?? true))
    if (known) return known.paint
  }
  return buildLayer
}

const pixels = ({ cv }: MapLayer): number => cv.width * cv.height

/** The last maps seen, 24 MB of them. */
const layers = new Cache<{ map: TileMap; def: TileMap['def']; lang: Lang; layer: MapLayer }>(6e6, ({ layer }) => pixels(layer))

/** The layer of a map, painted at its first use. One that is loaded anew, looks otherwise or speaks another language is painted anew. */
export function mapLayer(map: TileMap): MapLayer {
  const known = layers.peek(map.id)
  const lang = getLang()
  if (known?.map === map && known.def === map.def && known.lang === lang) return known.layer
  const layer = makeKept(() => {
    const painted = painterOf(map)(map)
    const { tint } = map.def
    return tint ? { ...painted, tint } : painted
  })
  layers.set(map.id, { map, def: map.def, lang, layer })
  return layer
}
