// What other features enter into the guide, each from its own folder.
import type { Game } from '../game.ts'

/** The kinds of places to which the guide leads. Features add theirs by merging. */
export interface GuideKinds {
  calyx: true
}
export type SiteKind = keyof GuideKinds

/** Whatever the guide can send the player to. */
export interface GuideRow {
  kind: SiteKind
  id: string
  open: boolean
  /** What keeps it closed. */
  why: string | null
}

export interface PlaceRow extends GuideRow {
  name: string
  /** Stamina for one run. */
  cost: number
  place: string
  /** It pays something that the build target lacks. */
  forTarget?: boolean
}

/** A place that pays one planar set. */
export interface OrnamentRow extends PlaceRow {
  kind: Exclude<SiteKind, 'calyx'>
  set: string
}

export interface GuideEntry {
  kind: Exclude<SiteKind, 'calyx'>
  /** The object that stands for it on the maps. */
  object: string
  /** The section that tells of it, and when its mark glows. */
  section: string
  alert(game: Game): boolean
  ornaments?(game: Game): OrnamentRow[]
}

export const IN_GUIDE: GuideEntry[] = []

export const inGuide = (entry: GuideEntry): void => void IN_GUIDE.push(entry)
