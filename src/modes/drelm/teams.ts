// Who fights in the nodes of a stage, and with which cacophony.

import { strongestFirst } from '../../world/battles/party.ts'
import type { Game } from '../../world/game.ts'
import { PARTY } from '../../world/levels.ts'
import { squadOf } from '../../world/roster/squads.ts'
import { perNode } from './record.ts'
import { drelm, drelmSeason } from './season.ts'
import type { DrelmEffectDef, DrelmPlan } from './types.ts'

/** Everybody who may fight, the strongest first. */
export function drelmHeroes(game: Game): string[] {
  return strongestFirst(game).filter((key) => !game.state.roster[key].guest)
}

/** Until the player chose, the party begins and whoever else is there goes on. */
export function drelmPlan(game: Game, n: number): DrelmPlan {
  const { plan } = drelm(game)
  const heroes = drelmHeroes(game)
  if (!plan[n]) {
    const party = game.state.party.filter((key) => heroes.includes(key)).slice(0, PARTY)
    const first = [...new Set([...party, ...heroes])].slice(0, PARTY)
    const second = heroes.filter((key) => !first.includes(key)).slice(0, PARTY)
    plan[n] = { team: [first, second], caco: perNode(() => 0) }
  }
  // Those who have left the roster leave the lists, which stay the same ones.
  for (const team of plan[n].team) {
    if (team.some((key) => !heroes.includes(key))) team.splice(0, team.length, ...team.filter((key) => heroes.includes(key)))
  }
  return plan[n]
}

/** The teams by node. What is changed in them is kept. */
export function drelmTeams(game: Game, n: number): string[][] {
  return drelmPlan(game, n).team
}

/**
 * Puts a hero into a node's team, or takes it out. False when the team is full; else the index of the node that the hero
 * came from.
 */
export function drelmToggle(game: Game, n: number, node: number, key: string): { moved: number | null } | false {
  const all = drelmTeams(game, n)
  const team = all[node]
  if (team.includes(key)) {
    team.splice(team.indexOf(key), 1)
    return { moved: null }
  }
  if (team.length >= PARTY) return false
  const from = all.findIndex((other) => other.includes(key))
  if (from >= 0) all[from].splice(all[from].indexOf(key), 1)
  team.push(key)
  return { moved: from >= 0 ? from : null }
}

/** The nodes change their teams and cacophonies. */
export function drelmSwapRows(game: Game, n: number): void {
  const { team, caco } = drelmPlan(game, n)
  team.reverse()
  caco.reverse()
}

export function drelmClearRows(game: Game, n: number): void {
  for (const team of drelmTeams(game, n)) team.length = 0
}

/** Takes a saved squad as a node's team. False when nobody of it is here. */
export function drelmLoadSquad(game: Game, n: number, node: number, i: number): boolean {
  const heroes = drelmHeroes(game)
  const squad = squadOf(game, i)
    .filter((key) => heroes.includes(key))
    .slice(0, PARTY)
  if (!squad.length) return false
  const { team } = drelmPlan(game, n)
  team.forEach((other, at) => {
    team[at] = at === node ? squad : other.filter((key) => !squad.includes(key))
  })
  return true
}

/** Takes the teams and cacophonies of the best run. False when there is none. */
export function drelmLoadRecord(game: Game, n: number): boolean {
  const best = drelm(game).st[n]
  if (!best?.team.some((team) => team.length)) return false
  const heroes = drelmHeroes(game)
  const { caco } = drelmSeason(game)
  const plan = drelmPlan(game, n)
  plan.team = best.team.map((team) => team.filter((key) => heroes.includes(key)))
  plan.caco = best.caco.map((id) =>
    Math.max(
      0,
      caco.findIndex((effect) => effect.id === id),
    ),
  )
  return true
}

/** The cacophony of a node. */
export function drelmCaco(game: Game, n: number, node: number): DrelmEffectDef {
  const { caco } = drelmSeason(game)
  return caco[drelmPlan(game, n).caco[node]] ?? caco[0]
}

export function drelmSetCaco(game: Game, n: number, node: number, index: number): void {
  drelmPlan(game, n).caco[node] = index
}
