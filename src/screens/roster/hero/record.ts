// The record of the character screen. Its sections keep their cursors in it, and other screens turn it to a hero or a section.
import type { AssemblyHost } from '../../../cine/pictures/assembly.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'

export const SECTIONS = [
  { id: 'details', label: 'Детали', icon: 'chars' },
  { id: 'traces', label: 'Следы', icon: 'traces' },
  { id: 'relics', label: 'Реликвии', icon: 'relic' },
  { id: 'skills', label: 'Способности', icon: 'tut_combat' },
  { id: 'eidolons', label: 'Эйдолоны', icon: 'warp' },
  { id: 'info', label: 'Досье', icon: 'info' },
  { id: 'outfits', label: 'Наряды', icon: 'outfit' },
] as const

export type SectionId = (typeof SECTIONS)[number]['id']

export interface CharScreen extends Screen, AssemblyHost {
  /** The roster key of the hero shown. */
  k: string
  /** An index of `SECTIONS`. */
  sec: number

  // A section whose focus is on has the keys.
  trFocus: boolean | 'click'
  trSel: string

  slotFocus: boolean
  /** An index of `RELIC_SLOTS`. */
  slot: number

  starFocus: boolean
  star: number

  infoFocus: boolean
  infoPage: number
  infoSc: ScrollState
  /** The hero and the page that the scroll belongs to. */
  infoFor: string | null
  /** Rows in view, once drawn. */
  infoVis?: number

  skillSc: ScrollState
  skillFor: string | null
  /** The skill card is open in the place of the sections and their panel. */
  skillFocus: boolean
  skillNode: string
  skillSub: number
  skillBrief: boolean
  skillLvPreview: number | null
  /** The other Path of the player's hero, while the card shows it. */
  skillKitOverride: string | null
  skillDetailSc: ScrollState
  skillDetailFor: string | null

  outfitFocus: boolean
  outfitPick: number
  outfitFor: string | null

  /** The strip of heroes: its first slot in view, where it is drawn on its way there, and the last first slot. */
  rTop?: number
  rPos?: number
  rMax?: number
  /** Where the hero shown stood when the strip last followed. */
  rAt?: number

  /** To the previous hero (−1) or the next (1). */
  switchChar(d: number): void
  scrollStrip(d: number): void
  followStrip(list: readonly string[]): void
  toggleFav(): void
  openActions(): void
}

export const isCharScreen = (screen: Screen | undefined): screen is CharScreen => !!screen && 'followStrip' in screen

/** The one that is open, perhaps under a notice that came with it. */
export const openCharScreen = ({ screens }: { screens: readonly Screen[] }): CharScreen | undefined =>
  screens.findLast(isCharScreen)
