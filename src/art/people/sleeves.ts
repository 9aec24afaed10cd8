// Which garments cover the arms, for figures and sprites.
import type { Coat, Colour, Look } from './look.ts'
import { accOf, type PaletteTones } from './palette.ts'

/**
 * Picks one colour for each arm, which the sprite's arms then paint. A coat in this set leaves
 * both arms in skin and never reaches the switch in sleevesOf; a coat the switch doesn't name, or
 * no coat, gives the top's colour. Being listed here doesn't rule out a sleeve on a sprite:
 * coatSleeves can still paint a short or single one over the skin.
 */
const BARE: ReadonlySet<Coat> = new Set<Coat>([
  'sleeveless',
  'openvest',
  'vyrnvest',
  'memovest',
  'bikini',
  'volt',
  'heartcorset',
  'bridal',
  'bunnyvest',
  'half',
  'leo',
  'bodice',
  'frost',
  'gyaru',
  'maid',
  'wrap',
  'offcoat',
  'crop',
])

/** The colours of the sleeves at the viewer's left and right; the skin's where there is none. */
export function sleevesOf(look: Look, { skin, top, inner, trim }: PaletteTones): readonly [left: Colour, right: Colour] {
  const { coat } = look
  const alike = (colour: Colour): readonly [Colour, Colour] => [colour, colour]
  if (coat && BARE.has(coat)) return alike(skin)
  switch (coat) {
    case 'vest':
    case 'crusader':
    case 'bolero':
    case 'valk':
    case 'hoodcape':
      return alike(inner)
    case 'cut':
      return [top, inner]
    case 'cape':
      return alike(look.sleeve || skin)
    case 'raglan':
      return alike(look.sleeve || trim)
    case 'trashcan':
      return alike(look.collarCol || '#2a2a30')
    case 'tabard': {
      const bell = accOf(look, 'bellsleeves')
      // A value of true takes the coat's top colour, a colour is used as it is, and neither leaves
      // skin.
      return alike(bell === true ? top : bell || skin)
    }
    case 'dress':
      return alike(look.collar === 'bare' || look.collar === 'halter' ? skin : top)
    default:
      return alike(top)
  }
}
