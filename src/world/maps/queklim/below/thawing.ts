// Kemrith after the feast: the drifts are puddles, and the sun comes in where the snow did.
import type { DecorPlacement, MapDef } from '../../../map-def.ts'

const SNOW_CAPPED = ['snowstall', 'barrel', 'bench', 'swing', 'slide', 'chimney', 'kiosk']

function thawed(piece: DecorPlacement): DecorPlacement {
  const [key, x, y] = piece
  if (key === 'breach') return ['sunbreach', x, y]
  if (key === 'snowman') return ['barrel', x, y, 'dry']
  return SNOW_CAPPED.includes(key) ? [key, x, y, 'dry'] : piece
}

export const thawing = (map: MapDef): MapDef => ({
  ...map,
  later: { if: 'ending', land: 'thawed', snowless: true, decor: map.decor?.map(thawed) },
})
