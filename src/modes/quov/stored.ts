// How the records of runs are read from a save. A damaged run costs the run: nothing of it is guessed.
import { RELIC_SETS } from '../../core/content/relics.ts'
import {
  allIn,
  amount,
  between,
  type Check,
  id,
  listOf,
  mapOf,
  mark,
  oneOf,
  orNull,
  strict,
  text,
  whole,
  yesNo,
} from '../../world/saves/checks.ts'
import { OWN_CHECKS, ownRecord, type QuovRun } from '../../world/state.ts'
import { BLESSINGS, CURIOS, DOMAINS, EVENTS, LAYOUTS, PATHS, WORLDS } from './tables.ts'

/** A list of which every entry is sound. */
const allOf = (check: Check, least = 0): Check => {
  // The reader is built once for each allOf call and reused for each value that the returned check
  // is given.
  const read = listOf(check)
  return (value) => {
    // The check may hand back undefined, so the next line tests the list before it touches any
    // length.
    const list = read(value) as unknown[] | undefined
    // A list shorter than the stored one means that an entry was dropped, and that refuses the
    // whole list: three entries of which two are readable give 2 against 3, so undefined. The cast
    // is sound because it is reached only once a list was read. With least at 0 an empty list
    // passes, with least at 1 it is refused.
    return list && list.length === (value as unknown[]).length && list.length >= least ? list : undefined
  }
}

/**
 * The keys are taken once, when this module loads, so PATHS has to hold its rows by then. DOMAINS,
 * WORLDS and LAYOUTS are read in the same way, unlike EVENTS, which is asked anew at each check.
 */
const path = oneOf(...Object.keys(PATHS))
const type = oneOf(...Object.keys(DOMAINS))
const world = oneOf(...WORLDS.map((row) => row.id))
const rarity = oneOf(1, 2, 3)
/** The rows of later versions are unknown here: whoever holds them loses only them. */
const among =
  (rows: readonly { readonly id: string }[]): Check =>
  (value) =>
    rows.some((row) => row.id === value) ? value : undefined
/**
 * Here `optional` is a field of the group itself, a yes or no like elite and boss, not a setting
 * of strict. Neither g nor waves may be empty, and a wave must hold at least one id too, so
 * [['a'], []] is refused.
 */
const group = strict(
  { g: allOf(id, 1), lvl: between(1, 100) },
  { optional: yesNo, elite: yesNo, boss: yesNo, waves: allOf(allOf(id, 1), 1) },
)
/**
 * Only sets marked planar may stand here, with rl from 0 to 15. This is listOf and not allOf, so
 * no length is compared: one ornament that can't be read doesn't refuse the whole list. Results
 * and waiting claims share this check.
 */
const ornaments = listOf(
  strict({ set: oneOf(...Object.keys(RELIC_SETS).filter((set) => RELIC_SETS[set].planar)), rl: between(0, 15) }),
)
/**
 * Spread into the first map of the result below, next to world, first, win and sets.
 */
const numbers: Readonly<Record<string, Check>> = { frag: amount, bless: amount, curios: amount, jade: amount, credits: amount }

/**
 * The eight names in the string become eight fields that share the amount check, so a new number
 * of this kind needs only one more word there. The string is split at single spaces: a doubled
 * space would add a field with an empty name.
 */
const result = strict(
  { world, first: yesNo, win: yesNo, sets: ornaments, ...numbers },
  {
    pending: yesNo,
    full: yesNo,
    ...Object.fromEntries(
      'power tracks scoreGain scoreNow scoreCap bonds worldBonds scoreBonds'.split(' ').map((key) => [key, amount]),
    ),
  },
)

/**
 * A pick between blessings or curios that waits for the player. Its rar, where given, is 1, 2 or
 * 3.
 */
const choice = strict({ type: oneOf('ui'), ui: oneOf('quov_bless', 'quov_curio'), opts: listOf(id), why: text }, { rar: rarity })
/**
 * The two shapes can't be confused, since one demands the type 'ui' and the other 'script'. The
 * second is tried only when the first gives nothing.
 */
const item: Check = (value) => choice(value) ?? strict({ type: oneOf('script'), name: id })(value)

/**
 * The event is looked up in EVENTS when a value is checked, not when this module loads, because
 * the stories add their rows to that table as they load. Object.hasOwn keeps inherited names such
 * as 'toString' from passing as events. An empty next is allowed, an unknown type in it is not.
 */
const domain = strict(
  {
    type,
    layout: oneOf(...Object.values(LAYOUTS).flat()),
    lvl: between(1, 100),
    groups: allIn(group),
    done: mapOf(mark),
    used: mapOf(mark),
    cleared: yesNo,
    next: allOf(type),
  },
  { event: orNull((value) => (Object.hasOwn(EVENTS, String(value)) ? value : undefined)), final: yesNo, bought: listOf(id) },
)

/**
 * Some fields are strict as a whole and some forgive. Team and log use allOf with at least one
 * entry, so a single bad entry there refuses the run. Blessings and curios use listOf with among,
 * so a row that the tables don't know costs only itself. An hp entry may be null, an en entry may
 * not.
 */
const run = strict(
  {
    world,
    path,
    team: allOf(id, 1),
    hp: mapOf(orNull(amount)),
    en: mapOf(amount),
    d: whole,
    dom: domain,
    bless: listOf(strict({ id: among(BLESSINGS), lvl: between(1, 2) })),
    curios: listOf(strict({ id: among(CURIOS), uses: orNull(amount), broken: yesNo })),
    frag: amount,
    seen: listOf(id),
    bank: amount,
    wins: amount,
    elites: amount,
    log: allOf(type, 1),
  },
  { tut: yesNo, queue: listOf(item), lotto: amount, shown: item, result },
)

// Registered as a side effect of loading this module. The shape is checked first, then whether the
// parts agree with each other; null refuses the run.
OWN_CHECKS.set('quov', (value) => {
  const read = run(value) as QuovRun | undefined
  // The lookup tolerates a run that failed its check: read?.world is then undefined, no plan is
  // needed, and the next line returns null.
  const plan = WORLDS.find((row) => row.id === read?.world)?.plan
  // The position must exist in the plan of its world, and the log must hold one entry for each
  // position up to and including it. With d at 2, plan[2] has to be there and the log must have
  // exactly 3 entries.
  if (!read || !plan?.[read.d] || read.log.length !== read.d + 1) return null
  // A zone that is neither cleared nor tied to an event needs a group under index 1, or the player
  // would be stuck in it. With cleared false, event null and nothing at groups[1], the run is
  // refused even though each field is sound by itself.
  const { cleared, event, groups } = read.dom
  // Something has to open the portals.
  return cleared || event || groups[1] ? read : null
})

/** The Paths that runs can follow, and the rewards that wait. */
export const pathsOf = ownRecord(
  'quovPaths',
  () => [],
  (value) => {
    // Undefined here means that the value could not be read as a list at all, and it is passed on
    // as it is by the next line.
    const paths = listOf(path)(value) as string[] | undefined
    // A Path counts once however often it was stored, and the first mention keeps its place: a, b,
    // a becomes a, b. An empty list stays an empty list.
    return paths && [...new Set(paths)]
  },
)
/**
 * Unlike the Paths, claims are not thinned out: two entries for the same world both stay, since
 * each holds rewards of its own.
 */
export const claimsOf = ownRecord('quovClaims', () => [], listOf(strict({ world, sets: ornaments })))
