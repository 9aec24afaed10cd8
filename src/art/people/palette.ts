// What the painters read out of a look: its accessories, sex, expression and colour tones.
import { dark, LASH, light, mix } from '../colours.ts'
import type { AccessoryName } from './accessories.ts'
import type { Colour, Look, MoodName } from './look.ts'

/** `true` for a bare accessory, the text behind the colon for one with a value, null when the look has none of that name. */
export function accOf(look: Look, name: AccessoryName): string | true | null {
  for (const accessory of look.acc ?? []) {
    const colon = accessory.indexOf(':')
    if ((colon < 0 ? accessory : accessory.slice(0, colon)) === name) return colon < 0 ? true : accessory.slice(colon + 1)
  }
  return null
}

/** The colour of an accessory, `plain` when it is worn without one, null when it is not worn. */
export function wornColour(look: Look, name: AccessoryName, plain: Colour): Colour | null {
  const worn = accOf(look, name)
  return worn === true ? plain : worn
}

const MALE_BODIES: readonly Look['body'][] = ['m', 'tall', 'slim', 'lean']

export const isMale = (look: Look): boolean => (look.sex ? look.sex === 'm' : MALE_BODIES.includes(look.body))

/** Men have a face, jaw and brows of their own, unless they kept a boy's face. */
export const manFace = (look: Look): boolean => isMale(look) && !look.youth

export interface Mood {
  readonly eye: 'open' | 'soft' | 'half' | 'narrow'
  readonly mouth: 'line' | 'smile' | 'tiny' | 'frown'
  readonly brow: 'level' | 'soft' | 'arch' | 'low' | 'stern' | 'high'
}

export const MOODS: Readonly<Record<MoodName, Mood>> = {
  calm: { eye: 'open', mouth: 'line', brow: 'level' },
  smile: { eye: 'open', mouth: 'smile', brow: 'soft' },
  gentle: { eye: 'soft', mouth: 'smile', brow: 'soft' },
  sly: { eye: 'soft', mouth: 'smile', brow: 'arch' },
  lazy: { eye: 'half', mouth: 'smile', brow: 'low' },
  flat: { eye: 'half', mouth: 'tiny', brow: 'low' },
  cool: { eye: 'soft', mouth: 'line', brow: 'level' },
  serious: { eye: 'open', mouth: 'line', brow: 'stern' },
  stern: { eye: 'narrow', mouth: 'frown', brow: 'stern' },
  pout: { eye: 'open', mouth: 'frown', brow: 'level' },
  blank: { eye: 'open', mouth: 'tiny', brow: 'high' },
}

export const moodOf = (look: Look): Mood => (look.mood && MOODS[look.mood]) || MOODS.calm

/** The tones that the painters use: `Sh` and `Dk` are shades, `Hi` is a highlight. */
export interface PaletteTones {
  readonly skin: Colour
  readonly skinSh: Colour
  readonly skinDk: Colour
  readonly hair: Colour
  readonly hairSh: Colour
  readonly hairDk: Colour
  readonly hairHi: Colour
  readonly eye: Colour
  readonly eyeDk: Colour
  readonly eye2: Colour
  readonly top: Colour
  readonly topSh: Colour
  readonly topHi: Colour
  readonly trim: Colour
  readonly inner: Colour
  readonly innerSh: Colour
  readonly lower: Colour
  readonly lowerSh: Colour
  readonly legs: Colour
  readonly shoes: Colour
  readonly gloves: Colour | null
  readonly tips: Colour | null
  readonly streak: Colour | null
  readonly lash: Colour
}

export function paletteOf(look: Look): PaletteTones {
  const skin = look.skin || '#f6dcc8'
  const hair = look.hair || '#4a4450'
  const eye = look.eye || '#4a3a30'
  const top = look.top || '#4a4a66'
  const inner = look.inner || '#e8e8ea'
  const lower = look.lower || '#2a2a34'
  return {
    skin,
    skinSh: mix(skin, '#9a4a5a', 0.2),
    skinDk: mix(skin, '#6a2a3a', 0.42),
    hair,
    hairSh: dark(hair, 0.26),
    hairDk: dark(hair, 0.52),
    hairHi: look.hairHi || light(hair, 0.38),
    eye,
    eyeDk: dark(eye, 0.5),
    eye2: look.eye2 || light(eye, 0.32),
    top,
    topSh: dark(top, 0.24),
    topHi: light(top, 0.2),
    trim: look.trim || light(top, 0.4),
    inner,
    innerSh: dark(inner, 0.2),
    lower,
    lowerSh: dark(lower, 0.24),
    legs: look.legs || skin,
    shoes: look.shoes || '#2a2426',
    gloves: look.gloves || null,
    tips: look.tips || null,
    streak: look.streak || null,
    lash: mix(dark(hair, 0.6), LASH, 0.7),
  }
}
