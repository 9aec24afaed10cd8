// The door through which a stored state comes in: whatever its age and condition, what leaves is a whole `GameState`.
import { DIRS } from '../map-def.ts'
import { type GameState, newRosterEntry, newState, OWN_CHECKS } from '../state.ts'
import { type Check, isPlain, listOf, mapOf, mark, number, oneOf, orNull, recordLike, text, whole, yesNo } from './checks.ts'

const texts = listOf(text)
const marks = mapOf(mark)
const item = { lvl: number, exp: number, asc: number, lock: yesNo }
const pair: Check = (value) => (Array.isArray(value) && text(value[0]) && Number.isFinite(value[1]) ? [...value] : undefined)

/** An entry of the draw log; the oldest logs hold texts. */
const draw = recordLike({ n: 0, kind: '', id: '', rar: 3, at: 0, batch: 0, pity: 0 }, {}, ['kind', 'id', 'rar'])

/** What the first values of a new game don't say of its fields. */
const CHECKS: { readonly [K in keyof GameState]?: Check } = {
  gender: oneOf('m', 'f'),
  mcPath: oneOf('grobrax', 'grobrax_p'),
  roster: mapOf(
    recordLike(newRosterEntry(), {
      cone: orNull(number),
      relics: mapOf(number),
      hp: orNull(number),
      asc: number,
      eidSeen: number,
      eidBy: mapOf(number),
      guest: yesNo,
    }),
  ),
  party: texts,
  inv: recordLike(
    { items: {}, cones: [], relics: [] },
    {
      items: mapOf(number),
      cones: listOf(recordLike({ uid: 0, id: '', sup: 1 }, item, ['uid', 'id'])),
      relics: listOf(
        recordLike(
          { uid: 0, set: '', slot: '', main: '', mv: 0, subs: [], lvl: 0, lock: false, trash: false },
          { subs: listOf(pair) },
          ['uid', 'set', 'slot', 'main'],
        ),
      ),
    },
  ),
  outfits: texts,
  pets: texts,
  pet: orNull(text),
  powerAt: orNull(number),
  flags: marks,
  x: orNull(whole),
  y: orNull(whole),
  dir: oneOf(...Object.keys(DIRS)),
  anchors: texts,
  lastAnchor: orNull(recordLike({ map: '', x: null, y: null }, { x: orNull(whole), y: orNull(whole) }, ['map'])),
  opened: marks,
  broken: marks,
  bank: recordLike(
    { enemies: {}, fusions: [] },
    { enemies: mapOf(recordLike({ seen: 0, kills: 0, contacts: {} }, { contacts: mapOf(number) })), fusions: texts },
  ),
  recaps: texts,
  pendingTechs: texts,
  warpLog: listOf((entry) => text(entry) ?? draw(entry)),
  warpBan: orNull(text),
  will: listOf(number),
  mail: mapOf(recordLike({ read: false, got: false, at: 0 })),
  record: orNull(text),
  quests: mapOf(text),
  quov: orNull(recordLike({ d: 0, dom: { used: {} } }, {}, ['dom'])),
  quovPaths: texts,
  // The place of a team in the list is its number.
  squads: listOf(texts, () => []),

  vov: number,
  qv: number,
  midStar: text,
  compStar: text,
  tl: recordLike({ lvl: 1, exp: 0 }),
  days: mapOf(text),
  marvel: marks,
  guest: recordLike({ party: [], added: [] }, { party: texts, added: texts }),
  scenes: texts,
}

/** Heroes are there, the party has a leader, and no serial number comes twice. */
function holdTogether(state: GameState): void {
  const { roster, inv } = state
  roster.grobrax ??= newRosterEntry()
  state.party = [...new Set(state.party)].filter((key) => roster[key])
  if (!state.party.length) state.party = ['grobrax']
  for (const { uid } of [...inv.cones, ...inv.relics]) if (uid >= state.uid) state.uid = uid + 1
}

/** Written by a later version of the game, of which this one can't know what it means. */
export const isNewerState = (stored: unknown): boolean => isPlain(stored) && Number(stored.v) > newState().v

/** A stored state of any version up to this one as a whole one. It shares nothing with what it was read from. */
export function readState(stored: unknown): GameState {
  const read = recordLike(newState(), { ...CHECKS, ...Object.fromEntries(OWN_CHECKS) })
  const state = read(stored) as GameState | undefined
  if (!state) throw new Error('The stored game is not a record')
  holdTogether(state)
  return state
}
