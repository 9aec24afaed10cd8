// Levels of the heroes and of the account.
import { expToNext, tlExpToNext } from '../../core/growth.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import { ASC } from '../growth/asc-table.ts'
import { levelCap } from '../growth/phases.ts'
import { TL_MAX } from '../levels.ts'

/** What a hero pays for experience from books. */
export function expCredits(experience: number): number {
  return Math.round((experience / ASC.heroCredit) * TUNING.upCredit)
}

/** True when the hero gained a level. At the cap further experience is lost. */
export function addExp(game: Game, key: string, n: number): boolean {
  const entry = game.state.roster[key]
  if (!entry || !(n > 0)) return false
  const cap = levelCap(game, key)
  const before = entry.lvl
  entry.exp += n
  while (entry.lvl < cap && entry.exp >= expToNext(entry.lvl)) entry.exp -= expToNext(entry.lvl++)
  if (entry.lvl >= cap) entry.exp = 0
  return entry.lvl > before
}

/** The account level. */
export function grobraxLevel(game: Game): number {
  return game.state.tl?.lvl ?? 1
}

/** True when the account level rose. */
export function addGrobraxExp(game: Game, n: number): boolean {
  game.state.tl ??= { lvl: 1, exp: 0 }
  const { tl } = game.state
  if (!(n > 0) || tl.lvl >= TL_MAX) return false
  const from = tl.lvl
  tl.exp += Math.round(n)
  while (tl.lvl < TL_MAX && tl.exp >= tlExpToNext(tl.lvl)) tl.exp -= tlExpToNext(tl.lvl++)
  if (tl.lvl >= TL_MAX) tl.exp = 0
  if (tl.lvl === from) return false
  game.emit({ t: 'tl', from, lvl: tl.lvl })
  return true
}

export function setGrobraxLevel(game: Game, lvl: number): number {
  game.state.tl = { lvl: clamp(Math.round(lvl) || 1, 1, TL_MAX), exp: 0 }
  return game.state.tl.lvl
}
