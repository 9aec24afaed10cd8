// Who fights in the training range: a saved squad, or heroes of the player's choice, lent ones among them.
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { labOnly } from '../../core/lab.ts'
import { clamp } from '../../core/math.ts'
import { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY, SQUADS } from '../../world/levels.ts'
import { squadOf } from '../../world/roster/squads.ts'
import { isTrial, trialKit } from './cleaning.ts'
import { rangeFullest, rangeOf, rangeValid } from './record.ts'
import { lvlOf } from './values.ts'

const PLAYER = 'grobrax'

/** Who was chosen. */
function rangeMembers(game: Game): string[] {
  const { team, own } = rangeOf(game)
  const keys = team.own ? own : squadOf(game, team.squad)
  return keys.filter((key) => rangeValid(game, key)).slice(0, PARTY)
}

export function rangeKit(game: Game, key: string): string {
  return isTrial(key) ? trialKit(key) : game.kitOf(key)
}

export function rangeHeroLvl(game: Game, key: string): number {
  return isTrial(key) ? rangeOf(game).trialLvl : game.state.roster[key].lvl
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

const team = extend(Game, {
  /** Who fights: the player's hero alone when nobody was chosen. */
  rangeKeys(): string[] {
    const members = rangeMembers(this)
    return members.length ? members : [PLAYER]
  },

  /** The mean level of those who fight. */
  rangeTeamLvl(): number {
    const members = rangeMembers(this)
    const levels = (members.length ? members : [PLAYER]).map((key) => rangeHeroLvl(this, key))
    return lvlOf(levels.reduce((sum, lvl) => sum + lvl, 0) / levels.length)
  },
})

type Team = typeof team
declare module '../../world/game.ts' {
  interface Game extends Team {}
}
