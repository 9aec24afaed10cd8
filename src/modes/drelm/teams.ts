// Who fights in the nodes of a stage, and with which cacophony.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { PARTY } from '../../world/levels.ts'
import { perNode } from './record.ts'
import type { DrelmEffectDef, DrelmPlan } from './types.ts'

const teams = extend(Game, {
  /** Everybody who may fight, the strongest first. */
  drelmHeroes(): string[] {
    return this.strongestFirst().filter((key) => !this.state.roster[key].guest)
  },

  /** Until the player chose, the party begins and whoever else is there goes on. */
  drelmPlan(n: number): DrelmPlan {
    const { plan } = this.drelm()
    const heroes = this.drelmHeroes()
    if (!plan[n]) {
      const party = this.state.party.filter((key) => heroes.includes(key)).slice(0, PARTY)
      const first = [...new Set([...party, ...heroes])].slice(0, PARTY)
      const second = heroes.filter((key) => !first.includes(key)).slice(0, PARTY)
      plan[n] = { team: [first, second], caco: perNode(() => 0) }
    }
    // Those who have left the roster leave the lists, which stay the same ones.
    for (const team of plan[n].team) {
      if (team.some((key) => !heroes.includes(key))) team.splice(0, team.length, ...team.filter((key) => heroes.includes(key)))
    }
    return plan[n]
  },

  /** The teams by node. What is changed in them is kept. */
  drelmTeams(n: number): string[][] {
    return this.drelmPlan(n).team
  },

  /**
   * Puts a hero into a node's team, or takes it out. False when the team is full; else the index of the node that the hero
   * came from.
   */
  drelmToggle(n: number, node: number, key: string): { moved: number | null } | false {
    const all = this.drelmTeams(n)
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
  },

  /** The nodes change their teams and cacophonies. */
  drelmSwapRows(n: number): void {
    const { team, caco } = this.drelmPlan(n)
    team.reverse()
    caco.reverse()
  },

  drelmClearRows(n: number): void {
    for (const team of this.drelmTeams(n)) team.length = 0
  },

  /** Takes a saved squad as a node's team. False when nobody of it is here. */
  drelmLoadSquad(n: number, node: number, i: number): boolean {
    const heroes = this.drelmHeroes()
    const squad = this.squadOf(i)
      .filter((key) => heroes.includes(key))
      .slice(0, PARTY)
    if (!squad.length) return false
    const { team } = this.drelmPlan(n)
    team.forEach((other, at) => {
      team[at] = at === node ? squad : other.filter((key) => !squad.includes(key))
    })
    return true
  },

  /** Takes the teams and cacophonies of the best run. False when there is none. */
  drelmLoadRecord(n: number): boolean {
    const best = this.drelm().st[n]
    if (!best?.team.some((team) => team.length)) return false
    const heroes = this.drelmHeroes()
    const { caco } = this.drelmSeason()
    const plan = this.drelmPlan(n)
    plan.team = best.team.map((team) => team.filter((key) => heroes.includes(key)))
    plan.caco = best.caco.map((id) =>
      Math.max(
        0,
        caco.findIndex((effect) => effect.id === id),
      ),
    )
    return true
  },

  /** The cacophony of a node. */
  drelmCaco(n: number, node: number): DrelmEffectDef {
    const { caco } = this.drelmSeason()
    return caco[this.drelmPlan(n).caco[node]] ?? caco[0]
  },

  drelmSetCaco(n: number, node: number, index: number): void {
    this.drelmPlan(n).caco[node] = index
  },
})

type Teams = typeof teams
declare module '../../world/game.ts' {
  interface Game extends Teams {}
}
