// The save of a player who has everything, for look scenes, benches and tests. It is made from the tables, so it grows with them.
//
//   roster: rich((ui) => ui.openChars('dashas'), 'ArrowDown 0.5')      a look scene
//   const game = richGame()                                            a bench or a test
import { CONES } from '../core/content/cones.ts'
import { CHARS } from '../core/content/heroes.ts'
import { ITEMS } from '../core/content/items.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../core/content/relics.ts'
import { ascPhase } from '../core/growth.ts'
import type { Scene } from '../look.ts'
import { fixAtlas } from '../screens/navigation/atlas/model.ts'
import { roomSyncGrants } from '../screens/train/room/rules/progress.ts'
import { roomOf } from '../screens/train/room/rules/record.ts'
import { applyNetRoom } from '../screens/train/room/rules/snapshot.ts'
import { mapLayout } from './field/layout.ts'
import { Game } from './game.ts'
import { fillTraces } from './growth/traces.ts'
import { MAX_LVL, PARTY, TL_MAX } from './levels.ts'
import { makeRelic } from './roster/relics.ts'
import { fixRecaps } from './saves/repairs.ts'
import { type GameState, newRosterEntry } from './state.ts'
import { MAPS, SCRIPTS } from './tables.ts'

const CONE_COUNT = 1500
const RELIC_COUNT = 3000

/** The same wealth all over would hide what a screen does with the rest: every third thing is not yet grown. */
const levelOf = (i: number, most: number): number => (i % 3 === 2 ? 1 + ((i * 7) % most) : most)

/** Every flag that a scene sets and none takes back. */
function passStory(state: GameState): void {
  const steps = Object.values(SCRIPTS).flatMap((script) => script.filter((step) => typeof step === 'object'))
  for (const step of steps) if ('flag' in step) state.flags[String(step.flag)] = true
  for (const step of steps) if ('unflag' in step) delete state.flags[String(step.unflag)]
  state.flags.events_note = true
  state.flags.ks_note = true
  state.flags.seen_glaiklor = true
  state.flags.asc_note = true
  state.anchors = Object.keys(MAPS).flatMap((id) => mapLayout(id)?.anchors.map(({ key }) => key) ?? [])
}

function gatherGoods(game: Game): void {
  const { state } = game
  Object.entries(ITEMS).forEach(([id, { kind, dish }], i) => {
    if (dish) state.recipes = { ...state.recipes, [dish]: true }
    else state.inv.items[id] = kind === 'key' ? 1 : 9999 - ((i * 997) % 9000)
  })
  const cones = Object.keys(CONES)
  for (let i = 0; i < CONE_COUNT; i++) {
    const [id, lvl] = [cones[i % cones.length], levelOf(i + Math.floor(i / cones.length), MAX_LVL)]
    state.inv.cones.push({ uid: state.uid++, id, sup: 1 + (i % 5), lvl, exp: 0, asc: ascPhase(lvl), lock: i % 4 === 0 })
  }
  const pieces = Object.entries(RELIC_SETS).flatMap(([set, { planar }]) =>
    RELIC_SLOTS.filter(({ kind }) => kind === (planar ? 'planar' : 'cavern')).map((slot) => ({ set, slot })),
  )
  for (let i = 0; i < RELIC_COUNT; i++) {
    const { set, slot } = pieces[i % pieces.length]
    makeRelic(game, set, slot, levelOf(game.rng.int(RELIC_COUNT), 15), MAX_LVL).lock = i % 7 === 0
  }
}

/** Every fifth hero wears nothing. */
function gatherHeroes(state: GameState): void {
  // The other Paths of the player's hero have no entry of their own.
  const keys = Object.keys(CHARS).filter((key) => !key.startsWith('grobrax_'))
  const cones = [...state.inv.cones]
  const relics = RELIC_SLOTS.map(({ key }) => state.inv.relics.filter(({ slot }) => slot === key))
  keys.forEach((key, i) => {
    const lvl = levelOf(i, MAX_LVL)
    const entry = { ...newRosterEntry(lvl), asc: ascPhase(lvl), eid: 6 - (i % 7) }
    state.roster[key] = entry
    if (i % 5 === 4) return
    const suited = cones.findIndex(({ id }) => CONES[id].path === CHARS[key].path)
    entry.cone = cones.splice(suited, 1)[0].uid
    entry.relics = Object.fromEntries(relics.map((ofSlot) => [ofSlot[i].slot, ofSlot[i].uid]))
  })
  state.party = keys.slice(0, PARTY)
}

/** The room is finished; its rewards are still to be claimed. */
function moveIn(game: Game): void {
  applyNetRoom(game)
  roomSyncGrants(game)
  Object.assign(roomOf(game.state), { logs: 12, shifts: 14 })
  game.state.quests.room_home = 'done'
}

function gather(): GameState {
  const game = new Game({ seed: 1 })
  const { state } = game
  passStory(state)
  game.fixMissions(true)
  fixRecaps(game, true)
  fixAtlas(game, true)
  moveIn(game)
  gatherGoods(game)
  gatherHeroes(state)
  // Every other hero still has traces to raise.
  for (const key of Object.keys(state.roster).filter((_, i) => i % 2)) fillTraces(game, key)
  const money = { credits: 98_765_432, jade: 1_234_567, starlight: 54_321, embers: 65_432 }
  return { ...state, ...money, tl: { lvl: TL_MAX, exp: 0 }, time: 500 * 3600, obj: '', map: 'express', x: null, y: null }
}

/** What was gathered last, and when. */
let last = { at: 0, text: '' }

/** All heroes, 1,500 cones, 3,000 relics, all items and plenty of money; the story is passed, and the hero is on the train. */
export function richState(): GameState {
  const at = Date.now()
  // Where the clock stands still, many scenes begin with the same one.
  if (at !== last.at) last = { at, text: JSON.stringify(gather()) }
  return JSON.parse(last.text)
}

/** The rich save, loaded as any other. */
export function richGame(): Game {
  const game = new Game({ seed: 1, state: richState() })
  // Whatever is due arrives now, unannounced.
  game.alerts()
  game.events = []
  return game
}

/** A look scene that begins on the field of the rich save. */
export const rich = (open?: Scene['show'], play?: string): Scene => ({
  show(ui) {
    ui.game = richGame()
    ui.enterField()
    ui.banner = undefined
    return open?.(ui)
  },
  play,
})
