// The recruited heroes: who stands behind a roster key, who is new, who gained an eidolon.
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { ascPhase } from '../../core/growth.ts'
import { charGlow } from '../draws/glow.ts'
import { Game } from '../game.ts'
import { newRosterEntry } from '../state.ts'
import { clampHp } from './health.ts'

/** Whoever was here only as a guest of the story stays when the others leave. */
export function keepGuest(game: Game, key: string): void {
  delete game.state.roster[key]?.guest
  for (let story = game.state.guest; story; story = story.under) story.added = story.added.filter((id) => id !== key)
}

/** The player's hero sleeps while the story's first guests are on their way, and nobody has seen who it will be. */
export function asleep({ state }: Game, key: string): boolean {
  return key === 'grobrax' && !!state.guest && !state.flags.chaos && !state.party.includes(key)
}

/** The average level of the party, at least 1. */
export function avgLevel(game: Game): number {
  const { party, roster } = game.state
  const levels = party.flatMap((key) => roster[key]?.lvl ?? [])
  return levels.length ? Math.max(1, Math.round(levels.reduce((sum, lvl) => sum + lvl, 0) / levels.length)) : 1
}

/** Whether the story has given the player's hero the second Path. */
export function secondPathOpen(game: Game): boolean {
  const { flags, mcPath } = game.state
  return flags.ending || flags.trirasom_done || flags.glaiqua_path || mcPath === 'grobrax_p'
}

/** The player's hero takes another Path. Each Path has eidolons of its own. */
export function setPath(game: Game, kit: string): void {
  const { state } = game
  const hero = state.roster.grobrax
  const before = state.mcPath
  if (kit === before || !CHARS[kit]) return
  state.mcPath = kit
  if (!hero) return
  const { [kit]: eid = 0, ...others } = hero.eidBy ?? {}
  hero.eidBy = { ...others, [before]: hero.eid }
  hero.eid = eid
  delete hero.eidSeen
  clampHp(game, 'grobrax')
}

export function isFav(game: Game, key: string): boolean {
  return !!game.state.roster[key]?.fav
}

/** Flips the favourite mark. */
export function toggleFav(game: Game, key: string): boolean {
  const entry = game.state.roster[key]
  if (!entry) return false
  if (entry.fav) delete entry.fav
  else entry.fav = true
  return !!entry.fav
}

/** How many eidolons the player has not looked at yet. */
export function eidNew(game: Game, key: string): number {
  const entry = game.state.roster[key]
  return entry?.eidSeen === undefined ? 0 : Math.max(0, entry.eid - entry.eidSeen)
}

export function seeEid(game: Game, key: string): void {
  delete game.state.roster[key]?.eidSeen
}

const heroes = extend(Game, {
  /** The character behind a roster key: the player's hero fights as the kit of the current Path. */
  kitOf(key: string): string {
    return key === 'grobrax' ? this.state.mcPath : key
  },

  /** A hero joins, or one who is here already gains an eidolon; a surplus becomes starlight. A guest of the story comes anew. */
  addChar(id: string, lvl = 1): 'new' | 'eid' | 'max' {
    // Both forms of the player's hero share one entry.
    const key = id === 'grobrax_p' ? 'grobrax' : id
    const entry = this.state.roster[key]
    if (!entry || entry.guest) {
      keepGuest(this, key)
      const level = Math.max(1, lvl)
      this.state.roster[key] = { ...newRosterEntry(level), asc: ascPhase(level) }
      return 'new'
    }
    const result = entry.eid < 6 ? 'eid' : 'max'
    if (result === 'eid') {
      entry.eidSeen ??= entry.eid
      entry.eid++
    }
    this.state.starlight += charGlow(result, CHARS[key]?.rarity)
    return result
  },
})

type Heroes = typeof heroes
declare module '../game.ts' {
  interface Game extends Heroes {}
}
declare module '../state.ts' {
  interface RosterEntry {
    /** A favourite of the player. */
    fav?: boolean
  }
}
