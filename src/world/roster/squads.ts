// The saved teams. The members of the active one are the party.
import type { Game } from '../game.ts'
import { PARTY, SQUADS } from '../levels.ts'

/** False while the story or a run decides who is in the party. */
function canSwitchSquad(game: Game, i: number): boolean {
  return !game.state.guest && !game.state.quov && Number.isInteger(i) && i >= 0 && i < SQUADS
}

/** The party is kept under its number. */
function enterSquad(game: Game, i: number, members: string[]): void {
  const { state } = game
  const lists = Array.from({ length: SQUADS }, (_, at) => state.squads[at] ?? [])
  lists[state.squad] = [...state.party]
  lists[i] = []
  state.squads = lists
  state.party = members
  state.squad = i
}

/** The members of a team. */
export function squadOf(game: Game, i: number): string[] {
  const { squad, squads, party } = game.state
  return i === squad ? party : (squads[i] ?? [])
}

/** Begins an empty team with one hero and makes it the party. */
export function startSquad(game: Game, i: number, key: string): boolean {
  if (i === game.state.squad || !canSwitchSquad(game, i) || squadOf(game, i).length || !game.state.roster[key]) return false
  enterSquad(game, i, [key])
  return true
}

/** Sets the members of the active team in their order. There is always a leader. */
export function setParty(game: Game, members: readonly string[]): void {
  if (members.length) game.state.party = [...members]
}

/** Makes a team the party. An empty one is refused. */
export function setSquad(game: Game, i: number): boolean {
  if (i === game.state.squad) return true
  const members = squadOf(game, i)
  if (!canSwitchSquad(game, i) || !members.length) return false
  enterSquad(game, i, members.slice(0, PARTY))
  return true
}
