// The fights of the story as players meet them: the party of that moment at its level, on auto-battle. `npm run balance` tells them.
import { CONES } from '../core/content/cones.ts'
import { ENCOUNTERS } from '../core/content/encounters.ts'
import { CHARS } from '../core/content/heroes.ts'
import { ascPhase } from '../core/growth.ts'
import { Game } from '../world/game.ts'
import { fillTraces } from '../world/growth/traces.ts'
import { equipCone } from '../world/roster/cones.ts'
import { autoEquip, rollRelic } from '../world/roster/relics.ts'
import { newRosterEntry } from '../world/state.ts'
import { autoStep } from './turns/auto.ts'

type Party = readonly string[]

const PAIR = ['flyhusi', 'skofyblak']
const THREE = ['grobrax', 'dashas', 'veklaith']

/** Who fights where the story sends its own party, and at which level: on the way to the first city, and in place of the squad of Baitre. */
const SENT: Readonly<Record<string, readonly [Party, lvl: number]>> = {
  tut: [['flyhusi'], 5],
  k_route: [PAIR, 5],
  k_lone: [PAIR, 5],
  k_check: [THREE, 1],
  k_ambush: [THREE, 2],
  s_drones: [THREE, 5],
  doomsday: [THREE, 6],
  calyx_first: [THREE, 7],
  plains_guards: [[...THREE, 'queblik'], 8],
  trikeshal: [[...THREE, 'queblik'], 9],
  // Only she can break its barrier.
  ks_proto: [['rageplo', 'pugrigre', 'zibek', 'grorax'], 45],
}

/** The parties of all other fights: whom everybody has and a first draw, without a healer and with one. An encounter lends heroes in place of the last. */
const USUAL: Readonly<Record<string, readonly Party[]>> = {
  alone: [
    [...THREE, 'kaiskyn'],
    [...THREE, 'hook'],
  ],
  healed: [
    ['veklaith', 'vaiho', 'dashas', 'grobrax'],
    ['lablun', 'vaiho', 'dashas', 'grobrax'],
  ],
}

/** Cones that everybody finds, one a Path. */
const CARDS = ['moles', 'subscribe', 'promise', 'pursuit', 'thermae', 'dayone', 'warmth', 'masquerade', 'getaway']

/** The level of a party that has come this far: that of the foes, of a boss's companions. */
export function levelOf(id: string): number {
  const { enemies = [], waves = [enemies], boss } = ENCOUNTERS[id]
  const levels = waves.flat().map((foe) => Number(foe.split(':')[1]))
  return SENT[id]?.[1] ?? (boss ? Math.min(...levels) : Math.round(levels.reduce((a, b) => a + b) / levels.length))
}

export const partiesOf = (id: string): Readonly<Record<string, readonly Party[]>> => (SENT[id] ? { alone: [SENT[id][0]] } : USUAL)

/** A player with these heroes. `gear` says how much of the equipment and the traces of their level they have, from 0 to 1. */
export function playerWith(party: Party, lvl: number, gear: number, seed: number): Game {
  const game = new Game({ seed })
  const { state } = game
  for (const key of party) {
    // Traces are cheaper than equipment, and are raised twice as far.
    state.roster[key] = newRosterEntry(Math.max(1, Math.round(lvl * Math.min(1, 2 * gear))))
    if (gear) fillTraces(game, key)
    // At a cap, the hero has not ascended yet.
    Object.assign(state.roster[key], { lvl, asc: ascPhase(lvl - 1) })
  }
  state.party = [...party]
  if (!gear || SENT.doomsday[1] >= lvl) return game
  const coneLvl = Math.max(1, Math.round(lvl * gear))
  for (const key of party) {
    const card = CARDS.find((id) => CONES[id].path === CHARS[game.kitOf(key)].path)
    if (card) equipCone(game, key, Object.assign(game.addCone(card), { lvl: coneLvl, asc: ascPhase(coneLvl) }).uid)
  }
  for (let n = 0; n < 6 * gear * party.length; n++) rollRelic(game, lvl)
  for (const key of party) autoEquip(game, key)
  return game
}

export interface Measured {
  /** Share of the fights won, and of the party's health that is left in the mean; the fallen count as 0. */
  wins: number
  left: number
  /** Actions of the party. */
  actions: number
}

/** Fights an encounter so many times with each of the parties. */
export function measure(id: string, parties: readonly Party[], gear: number, times: number): Measured {
  const sum = { wins: 0, left: 0, actions: 0 }
  for (const party of parties) {
    for (let seed = 1; seed <= times; seed++) {
      const battle = playerWith(party, levelOf(id), gear, seed).startBattle({ kind: 'scene', encId: id, seed })
      battle.start()
      for (let n = 0; n < 600 && !battle.over; n++) autoStep(battle)
      if (battle.result?.win) sum.wins++
      sum.left += battle.allies.reduce((left, { hp, maxHp }) => left + hp / maxHp, 0) / battle.allies.length
      sum.actions += battle.actions
    }
  }
  const all = times * parties.length
  return { wins: sum.wins / all, left: sum.left / all, actions: sum.actions / all }
}
