// Whoever the story says is somewhere else leaves the party, and comes back into it when they can.
import { wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { Game } from '../game.ts'
import { PARTY } from '../levels.ts'
import { id, listOf } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'
import { ABSENCES } from './absences.ts'
import { setParty } from './squads.ts'

const awayOf = ownRecord('away', () => [], listOf(id))

/** The party sets out: without those who are elsewhere, and again with those who were. */
function settleParty(game: Game): void {
  const { state } = game
  if (state.guest || state.quov || game.passing) return
  const here = (key: string): boolean => !elsewhere(game, key)
  const gone = state.party.filter((key) => !here(key))
  const back = awayOf(state).filter((key) => here(key) && state.roster[key])
  if (!gone.length && !back.length) return
  for (const key of gone) game.toast(whyAway(game, key))
  const party = [...new Set([...state.party.filter(here), ...back])].slice(0, PARTY)
  setParty(game, party.length ? party : Object.keys(state.roster).filter(here).slice(0, 1))
  state.away = [...awayOf(state).filter((key) => !here(key)), ...gone]
}

/** Why a hero can't be in the party now. */
export function elsewhere(game: Game, key: string): string | undefined {
  const { solo } = game.state.guest ?? {}
  if (solo && !solo.includes(key)) return 'сейчас далеко отсюда'
  return ABSENCES.find((row) => row.hero === key && game.cond(row.if))?.why
}

export function whyAway(game: Game, key: string): string {
  const [name, why] = [game.nameOfSpeaker(key), elsewhere(game, key) ?? '']
  return t(`${name} ${why}.`, `${inLang(name)} ${inLang(why)}.`)
}

wrap(
  Game,
  'loadMap',
  (previous) =>
    function (id, at, options) {
      previous.call(this, id, at, options)
      settleParty(this)
    },
)

wrap(
  Game,
  'setSquad',
  (previous) =>
    function (i) {
      const done = previous.call(this, i)
      settleParty(this)
      return done
    },
)

declare module '../state.ts' {
  interface GameState {
    /** Members of the party whom the story keeps somewhere else. */
    away?: string[]
  }
}
