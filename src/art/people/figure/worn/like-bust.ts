// Neckwear and emblems that hang before the chest: the figure wears them as the portrait does.
import type { AccessoryName } from '../../accessories.ts'
import { ARMOUR } from '../../bust/chest-armour.ts'
import { DRAPES } from '../../bust/chest-drapes.ts'
import { EMBLEMS } from '../../bust/chest-emblems.ts'
import { GARMENT_PIECES } from '../../bust/chest-garments.ts'
import { NECKWEAR } from '../../bust/chest-neckwear.ts'
import { SHOULDERS } from '../../bust/chest-shoulders.ts'
import { paintPieces } from '../../piece.ts'
import type { Fig } from '../fig.ts'

const SHARED: ReadonlySet<AccessoryName> = new Set<AccessoryName>([
  'badge',
  'catsticker',
  'starbadge',
  'brooch',
  'chains',
  'clasps',
  'coins',
  'hoodline',
  'icebow',
  'jadecollar',
  'keychoker',
  'knotbar',
  'locorset',
  'padlock',
  'rzdress',
  'aiguillette',
  'chevron',
  'chestplate',
  'cravat',
  'gemcollar',
  'iceemblem',
  'magia',
  'onimask',
  'scarf',
  'tie',
  'vestv',
  'buttons',
  'choker',
  'crystal',
  'dropgem',
  'frogknot',
  'furcollar',
  'icebrooch',
  'lokeys',
  'lolace',
  'medals',
  'neckbtn',
  'tassel',
  'vestclips',
  'xcollar',
  'laceband',
  'bow',
  'lanyard',
])

const PIECES = [...GARMENT_PIECES, ...ARMOUR, ...DRAPES, ...EMBLEMS, ...SHOULDERS, ...NECKWEAR].filter(([name]) =>
  SHARED.has(name),
)

/** The line of the bust on which its shoulders lie. */
const SHOULDER_LINE = 48.6

export function likeBust({ p, b, look, tones }: Fig): void {
  const k = p.u
  paintPieces(PIECES, p.sub(b.hu * k, (24.5 - 32 * b.hu) * k, (b.sh - SHOULDER_LINE * b.hu) * k), tones, look)
}
