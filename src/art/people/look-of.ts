// Who looks how: the look of a hero, a speaker or the player by id, in the clothes that they wear in a game.
import { CHARS } from '../../core/content/heroes.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import { HIDRESKAN_OUTFITS, OUTFITS } from '../../core/content/wardrobe.ts'
import type { Game } from '../../world/game.ts'
import type { Look } from './look.ts'

/** What the female hero has in place of the male hero's. */
const GROBRAX_F: Look = {
  mood: 'blank',
  hair: '#8c898c',
  gloss: false,
  bangs: 'wisp',
  sides: 'layer',
  back: 'layer',
  crown: 'wild',
  body: 'f',
  coat: 'mid',
  lining: '#e2b64a',
  coatLen: 15,
  coatFlare: 2.4,
  low: 'skirt',
  lower: '#28262c',
  skirtLen: 8,
  legs: undefined,
  gloves: '#1e1c22',
  sashSide: 'r',
  sashTo: 'knee',
  acc: [
    'feather',
    'rolled:#8a8890',
    'piping:#e8c040',
    'shbuckle:#d8b050',
    'goldcuff:#d8b050',
    'skirtbuckles:#d8b050',
    'knifebelt:#2e2c32',
    'sashtail:#e8c040',
    'ankle:#2c2a2e',
    'anklerim:#d8b050',
  ],
}

let female: { readonly base: Look; readonly look: Look } | undefined

/** The player's hero in the clothes of the post; the same record every time. */
export function grobraxLook(gender?: string): Look {
  const base = CHARS.grobrax.look
  if (gender !== 'f') return base
  // A look that says which sex it has would keep the hero male.
  if (female?.base !== base) female = { base, look: { ...base, sex: 'f', ...GROBRAX_F } }
  return female.look
}

const outfitLooks = new Map<string, Look>()

/** The hero in this outfit; the same record every time. Null for what is no outfit. */
export function outfitLook(id: string, gender?: string): Look | null {
  if (!Object.hasOwn(OUTFITS, id)) return null
  const { char, look, lookF } = OUTFITS[id]
  const woman = char === 'grobrax' && gender === 'f'
  const key = woman ? `${id}:f` : id
  let whole = outfitLooks.get(key)
  if (!whole) {
    const fields = { ...(char === 'grobrax' ? grobraxLook(gender) : CHARS[char].look), ...look, ...(woman && lookF) }
    whole = Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null && value !== undefined))
    outfitLooks.set(key, whole)
  }
  return whole
}

/** What a hero wears in place of its own clothes. The player's hero may be named by either of its kits. */
export const wornOutfit = (id: string, game?: Game): string | undefined => game?.outfitOf(id === 'grobrax_p' ? 'grobrax' : id)

export function wornLook(id: string, game?: Game): Look | undefined {
  const outfit = wornOutfit(id, game)
  return (outfit && outfitLook(outfit, game?.state.gender)) || undefined
}

/** The speakers who change their clothes, each with the outfit of `HIDRESKAN_OUTFITS` that is worn in a game, or there in films and scenes. */
export const SPEAKER_OUTFITS: Record<string, (game: Game, inScenes: boolean) => string> = {}

export const wornBySpeaker = (id: string, game?: Game, inScenes = false): string | undefined =>
  game && Object.hasOwn(SPEAKER_OUTFITS, id) ? SPEAKER_OUTFITS[id](game, inScenes) : undefined

const mascotLooks = new Map<string, Look>()

/** The conductor in one of his outfits; the same record every time. */
export function hidreskanOutfitLook(id: string): Look {
  const uniform = SPEAKERS.hidreskan.look!
  const clothes = HIDRESKAN_OUTFITS[id]?.look
  if (!clothes) return uniform
  const look = mascotLooks.get(id) ?? { ...uniform, ...clothes }
  mascotLooks.set(id, look)
  return look
}

const lightened = new WeakMap<Look, Record<string, Look>>()

/** The look less one thing that it carries; the same object each time, as pictures are kept by their looks. */
export function lookWithout(look: Look, thing: string | undefined): Look {
  if (!thing) return look
  const known = lightened.get(look) ?? {}
  lightened.set(look, known)
  known[thing] ??= { ...look, acc: look.acc?.filter((one) => one.split(':')[0] !== thing) }
  return known[thing]
}

/**
 * The look of a hero, the player (`@`), the body that the player didn't choose (`second`) or a speaker. Without a game nobody
 * wears an outfit.
 */
export function lookOf(id: string, game?: Game): Look {
  if (id === '@' || id === 'grobrax' || id === 'grobrax_p') {
    return wornLook('grobrax', game) ?? grobraxLook(game?.state?.gender)
  }
  if (id === 'second') return grobraxLook(game?.state?.gender === 'f' ? 'm' : 'f')
  const hero = CHARS[id]
  if (hero) return wornLook(id, game) ?? hero.look
  const worn = wornBySpeaker(id, game)
  if (worn) return hidreskanOutfitLook(worn)
  const speaker = SPEAKERS[id]
  if (speaker?.look) return speaker.look
  // Only a hero lends a look: speakers that point at each other would never come to an end.
  if (speaker?.char && CHARS[speaker.char]) return lookOf(speaker.char, game)
  return SPEAKERS.townsman.look!
}

/** The look in films and scenes: the mascot changes its clothes there only when it is asked to. */
export function sceneLookOf(id: string, game?: Game): Look {
  const worn = wornBySpeaker(id, game, true)
  return worn ? hidreskanOutfitLook(worn) : lookOf(id, game)
}
