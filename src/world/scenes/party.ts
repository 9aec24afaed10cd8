// Who the story brings into the party: companions who stay, and guests for a part of the way.
import { extend } from '../../core/extend.ts'
import { ascPhase } from '../../core/growth.ts'
import { Game } from '../game.ts'
import { PARTY } from '../levels.ts'
import { avgLevel, keepGuest } from '../roster/heroes.ts'
import { newRosterEntry } from '../state.ts'

/** The story of the player's own crew. Older saves don't say whose their guests are. */
const CREW = 'crew'

export interface GuestOptions {
  lvl?: number
  /** Nobody else fights. */
  solo?: boolean
  /** They come on top of the party as it is. */
  add?: boolean
  /** Whose guests they are, where the story can be played while another one's travel along. */
  story?: string
}

/** Story guests enter the party. Without any, those who are there leave. */
export function setGuest(game: Game, keys: readonly string[], { lvl, solo, add, story = CREW }: GuestOptions = {}): void {
  const { state } = game
  const { roster } = state
  const own = (state.guest?.story ?? CREW) === story
  if (!keys.length) {
    if (!state.guest || !own) return
    // Where strangers rested there may be no way back from.
    if (state.party.every((key) => roster[key]?.guest)) state.lastAnchor = null
    for (const key of state.guest.added) delete roster[key]
    const back = state.guest.party.filter((key) => roster[key])
    state.party = back.length ? back : Object.keys(roster).slice(0, 1)
    if (state.guest.under) state.guest = state.guest.under
    else delete state.guest
    return
  }
  if (!state.guest || !own) state.guest = { party: [...state.party], added: [], story, under: state.guest }
  const level = lvl ?? avgLevel(game)
  for (const key of keys) {
    if (roster[key]) continue
    roster[key] = { ...newRosterEntry(Math.max(1, level)), asc: ascPhase(level), guest: true }
    state.guest.added.push(key)
  }
  if (solo) state.party = [...keys]
  else if (add) state.party = [...new Set([...state.party, ...keys])].slice(0, PARTY)
  else {
    const others = state.guest.party.filter((key) => !keys.includes(key))
    state.party = [...others.slice(0, Math.max(0, PARTY - keys.length)), ...keys]
  }
}

/** A companion joins for good, at the party's level, and enters the party while there is a place. */
export function recruit(game: Game, id: string): void {
  const { party, roster, guest } = game.state
  // Who was here as a guest stays as they are.
  if (roster[id]?.guest) keepGuest(game, id)
  else if (game.addChar(id, avgLevel(game)) !== 'new') return
  for (const list of [party, guest?.party]) {
    if (list && list.length < PARTY && !list.includes(id)) list.push(id)
  }
}

const party = extend(Game, {
  /** A member of the party takes the lead. */
  setLeader(member: number): boolean {
    const { party } = this.state
    if (this.busy() || !party[member]) return false
    party.unshift(...party.splice(member, 1))
    return true
  },
})

type Party = typeof party
declare module '../game.ts' {
  interface Game extends Party {}
}
