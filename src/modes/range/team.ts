// Who fights in the training range: a saved squad, or heroes of the player's choice, lent ones among them.
import { CHARS } from '../../core/content/heroes.ts'
import { labOnly } from '../../core/lab.ts'
import { clamp } from '../../core/math.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY, SQUADS } from '../../world/levels.ts'
import { squadOf } from '../../world/roster/squads.ts'
import { isTrial, trialKit } from './cleaning.ts'
import { PLAYER, rangeFullest, rangeOf, rangeValid } from './record.ts'

export function rangeKit(game: Game, key: string): string {
  return isTrial(key) ? trialKit(key) : game.kitOf(key)
}

/** The kits that can be lent. */
export function rangeTrialIds(game: Game): string[] {
  const { roster } = game.state
  return Object.keys(CHARS).filter((id) => !id.startsWith(PLAYER) && !Object.hasOwn(roster, id) && !labOnly(id))
}

export function rangeTrialLvl(game: Game, d: number, big = false): number {
  const range = rangeOf(game)
  range.trialLvl = clamp(range.trialLvl + (big ? 10 * d : d), 1, MAX_LVL)
  return range.trialLvl
}

/** The next squad that has members, and its index. */
export function rangeSquadStep(game: Game, d: number): number {
  const range = rangeOf(game)
  const from = range.team.squad ?? rangeFullest(game)
  for (let n = 1; n <= SQUADS; n++) {
    const squad = (((from + n * d) % SQUADS) + SQUADS) % SQUADS
    if (!squadOf(game, squad).length) continue
    range.team = { squad }
    return squad
  }
  return from
}

export function rangeUseSquad(game: Game, squad: number): boolean {
  const range = rangeOf(game)
  if (!squadOf(game, squad).length) return false
  range.team = { squad }
  return true
}

export function rangeUseOwn(game: Game): boolean {
  const range = rangeOf(game)
  if (!range.own.length) return false
  range.team = { own: true }
  return true
}

/** Takes a hero into the own team, or out of it. */
export function rangeOwnToggle(game: Game, key: string): boolean {
  const { own } = rangeOf(game)
  if (own.includes(key)) own.splice(own.indexOf(key), 1)
  else if (own.length >= PARTY || !rangeValid(game, key)) return false
  else own.push(key)
  return true
}
