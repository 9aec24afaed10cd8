// The towns after the feast: the drifts are puddles, and the sun comes in where the snow did.
import type { DecorPlacement, MapDef } from '../../map-def.ts'

const SNOW_CAPPED = [
  'snowstall',
  'barrel',
  'bench',
  'swing',
  'slide',
  'chimney',
  'kiosk',
  'bush',
  'feasttree',
  'calendar',
  'hall',
]

function thawed(piece: DecorPlacement): DecorPlacement {
  const [key, x, y, variant, when] = piece
  if (key === 'breach') return ['sunbreach', x, y]
  if (key === 'flowerbox' || key === 'wishfountain') return [key, x, y]
  if (key === 'kiosk' && variant === 'news') return [key, x, y, 'drynews']
  if (key === 'snowman') return ['barrel', x, y, 'dry']
  return SNOW_CAPPED.includes(key) ? [key, x, y, 'dry', when] : piece
}

/** The banks along the walls leave nothing behind. */
const stays = ([key]: DecorPlacement): boolean => key !== 'snowbank'

export const thawing = (map: MapDef, land = 'thawed', uncovered: readonly DecorPlacement[] = []): MapDef => ({
  ...map,
  looks: [
    ...(map.looks ?? []),
    { if: 'ending', land, snowless: true, decor: map.decor?.filter(stays).map(thawed).concat(uncovered) },
  ],
})
