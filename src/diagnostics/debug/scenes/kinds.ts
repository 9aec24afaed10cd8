// The kinds of scenes that the debug menu shows, what belongs to each, and what of it is chosen. All of it comes from the
// tables that the game plays from.
import * as Fusions from '../../../cine/cut-ins/fusions.ts'
import { abilityOf } from '../../../cine/cut-ins/samples.ts'
import * as SkillCuts from '../../../cine/cut-ins/skill-cuts.ts'
import { outfitCutOf, ULT_SHOWS } from '../../../cine/cut-ins/tables.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import type { AbilityDef } from '../../../core/content/abilities.ts'
import { FUSIONS } from '../../../core/content/fusions.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { PATHS } from '../../../core/elements.ts'
import { labOnly } from '../../../core/lab.ts'
import { inLang } from '../../../core/language.ts'
import * as WarpIntro from '../../../draws/intros/warp-intro.ts'
import { FAMILIES } from '../../../draws/screen/families.ts'
import type { Game } from '../../../world/game.ts'
import { charIds, ownTesters } from '../grants/lists.ts'
import type { SceneChoice } from '../state.ts'

/** Eidolon counts at which a picture gains something. */
export const EID_STAGES = [0, Eidolons.STAGE.color, Eidolons.STAGE.decor, Eidolons.STAGE.life] as const

type CutKind = 'ult' | 'fus' | 'skin' | 'skill'
type BannerKind = 'sig' | 'conv' | 'guild' | 'mid' | 'con'
export type SceneKindId = CutKind | BannerKind | 'plolok' | 'warp' | 'eid' | 'follow'

export interface SceneKind {
  id: SceneKindId
  label: string
  icon: string
}

const ALL_KINDS: readonly SceneKind[] = [
  { id: 'ult', label: 'Абсолютная техника', icon: 'chars' },
  { id: 'fus', label: 'Слияние', icon: 'team' },
  { id: 'plolok', label: 'Миг Плолок', icon: 'warp' },
  { id: 'warp', label: 'Прыжок: появление', icon: 'warp' },
  { id: 'eid', label: 'Фон эйдолонов', icon: 'archive' },
  { id: 'sig', label: 'Плавокс: появление', icon: 'warp' },
  { id: 'conv', label: 'Призыв: появление', icon: 'warp' },
  { id: 'guild', label: 'Набор в отряд: появление', icon: 'warp' },
  { id: 'mid', label: 'Шудре: появление', icon: 'warp' },
  { id: 'con', label: 'Тромито: появление', icon: 'warp' },
  { id: 'skin', label: 'Навык облика', icon: 'chars' },
  { id: 'skill', label: 'Навык', icon: 'chars' },
  { id: 'follow', label: 'Бонус-атака', icon: 'chars' },
]

export const isCut = (kind: SceneKindId): kind is CutKind => ['ult', 'fus', 'skin', 'skill'].includes(kind)
export const isBanner = (kind: SceneKindId): kind is BannerKind => ['sig', 'conv', 'guild', 'mid', 'con'].includes(kind)
export const isDraw = (kind: SceneKindId): boolean => kind === 'warp' || isBanner(kind)

/** A banner without a film of its own has no scene to show. */
export const sceneKinds = (): SceneKind[] => ALL_KINDS.filter(({ id }) => !isBanner(id) || FAMILIES[id].film)

/** Names of a table in the heroes' order, and of its hidden entries those whose test hero travels with the player. */
function listed(game: Game, table: object, heroOf: (key: string) => string): string[] {
  const testers = ownTesters(game)
  const order = Object.getOwnPropertyNames(CHARS)
  return Object.getOwnPropertyNames(table)
    .filter((key) => !labOnly(heroOf(key)) || testers.includes(heroOf(key)))
    .sort((a, b) => order.indexOf(heroOf(a)) - order.indexOf(heroOf(b)))
}

const ownerOf = (key: string): string => key.split('.')[0]

export function sceneIds(game: Game, kind: SceneKindId): string[] {
  const heroes = (has: (id: string) => boolean): string[] => [...Object.keys(CHARS), ...ownTesters(game)].filter(has)
  if (kind === 'plolok') return []
  if (kind === 'fus') return Object.keys(FUSIONS).filter((id) => Fusions.SHOWS[id])
  if (kind === 'ult') return heroes((id) => !!ULT_SHOWS[id])
  if (kind === 'warp') return heroes((id) => !!WarpIntro.SHOWS[id])
  if (kind === 'eid') return heroes(Eidolons.has)
  if (kind === 'skin') return Object.keys(CHARS).filter((id) => sceneOutfits('skin', id).length)
  if (kind === 'skill') return listed(game, SkillCuts.SHOWS, ownerOf)
  if (kind === 'follow') return listed(game, SkillCuts.FOLLOW, (key) => SkillCuts.FOLLOW[key].charId)
  return charIds(game)
}

/** The outfits in which an entry looks different; null is the hero's own clothes. */
export function sceneOutfits(kind: SceneKindId, id: string): (string | null)[] {
  const fits = (outfit: string): boolean => {
    const { char } = OUTFITS[outfit]
    if (kind === 'fus') return FUSIONS[id].members.includes(char) && !!outfitCutOf(outfit, 'fusions')?.[id]
    if (char !== id) return false
    if (kind === 'ult' || kind === 'warp') return !!outfitCutOf(outfit, kind)
    return (kind === 'skin' && !!outfitCutOf(outfit, 'skill')) || (kind === 'eid' && !!outfitCutOf(outfit, 'eidolon'))
  }
  const made = Object.keys(OUTFITS).filter(fits)
  return kind === 'skin' ? made : [null, ...made]
}

export interface SceneNow {
  kind: SceneKind
  ids: string[]
  /** Missing where the kind has no entry. */
  id: string | undefined
  outfits: (string | null)[]
  outfit: string | null
}

/** What is chosen now. An entry that the kind lacks gives way to its first. */
export function sceneNow(game: Game, sc: SceneChoice): SceneNow {
  const kinds = sceneKinds()
  const kind = kinds[sc.kind] ?? kinds[0]
  const ids = sceneIds(game, kind.id)
  const id = sc.id !== null && ids.includes(sc.id) ? sc.id : ids[0]
  const outfits = id === undefined ? [null] : sceneOutfits(kind.id, id)
  return { kind, ids, id, outfits, outfit: outfits[sc.out % outfits.length] ?? null }
}

/** The hero of an entry; the first member of a combo. */
export function heroOf(game: Game, kind: SceneKindId, id: string): string {
  if (kind === 'fus') return FUSIONS[id].members[0]
  if (kind === 'follow') return SkillCuts.FOLLOW[id].charId
  return kind === 'eid' ? game.kitOf(id) : ownerOf(id)
}

export const rarityOf = (game: Game, kind: SceneKindId, id: string): number =>
  kind === 'fus' ? Math.max(...FUSIONS[id].members.map((member) => CHARS[member].rarity)) : CHARS[heroOf(game, kind, id)].rarity

/** In the language of the game. */
export function nameOf(game: Game, kind: SceneKindId, id: string): string {
  if (kind === 'fus') return inLang(FUSIONS[id].name)
  const { name, path } = CHARS[heroOf(game, kind, id)]
  if (kind === 'follow') return `${inLang(name)} · ${inLang(SkillCuts.FOLLOW[id].name)}`
  return id.startsWith('grobrax') ? `${inLang(name)} · ${inLang(PATHS[path].name)}` : inLang(name)
}

/** What the hero does in the cut-in. */
export function sceneAbility(kind: CutKind, id: string): AbilityDef | undefined {
  if (kind === 'fus') return FUSIONS[id]
  const [hero, cut] = id.split('.')
  return kind === 'ult' ? CHARS[hero].ult : abilityOf(hero, cut)
}

export const entryLabel = ({ kind }: SceneNow): string => (kind.id === 'fus' ? 'Слияние' : 'Персонаж')

/** The eidolons that fly in when the assembly of the chosen stage is played. */
export const assemblyOf = ({ stage }: SceneChoice): [from: number, to: number] =>
  stage ? [EID_STAGES[stage - 1], EID_STAGES[stage]] : [0, EID_STAGES[3]]
