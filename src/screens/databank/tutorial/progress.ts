// What the player has read and won, and how articles and trials are looked up.
import { wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { mapOf, mark, oneOf, recordLike } from '../../../world/saves/checks.ts'
import { ownRecord } from '../../../world/state.ts'
import { TRAINING_GROUPS, TUTORIAL_CATS, TUTORIAL_ENTRIES } from './content/index.ts'
import { type TrainingTrial, TUTORIAL, type TutorialEntry, type TutorialTab } from './content/records.ts'
import { TRAINING_TRIALS } from './content/trials.ts'

/**
 * Keeps the player's tutorial marks in the game state and answers questions about articles and
 * trials from them. Content comes from the fixed tables, while the record holds nothing but ids,
 * so a list or a count is worked out afresh on each call by matching the two. The yes-or-no checks
 * read the state directly and treat an absent record as no marks; code that writes goes through
 * tutorialState to get a record first. Importing the module also wraps the alerts method of Game,
 * which adds the tutorial's alert to those already there.
 */
export interface TutorialRecord {
  /**
   * The type and the oneOf(1) check below both pin this to 1, so a new record format has to change
   * the two together.
   */
  v: 1
  /** Entries that were shown. */
  read: Record<string, true>
  /** Trials that were won, and those that have paid. */
  trials: Record<string, true>
  /**
   * Separate from the wins because winning and being paid are two events: an id can stand in
   * trials and not yet here. Progress counts the former, the alert looks at the latter.
   */
  claimed: Record<string, true>
}

/**
 * A function and not a shared constant, so that each call makes new maps. With one constant, marks
 * set in one game would show up in another that started from the same object.
 */
const first = (): TutorialRecord => ({ v: 1, read: {}, trials: {}, claimed: {} })
/**
 * One check serves all three maps, since each has the same shape: an id leading to true.
 */
const marks = mapOf(mark)
/**
 * Ties together the state key, the maker of an empty record and the check of its shape. A field
 * added to TutorialRecord has to be added to first and to this check too.
 */
const recordOf = ownRecord('tutorial', first, recordLike(first(), { v: oneOf(1), read: marks, trials: marks, claimed: marks }))

/**
 * Expects a query already in lower case, as only the texts are lowered here. Tags are stripped
 * from page text first, so that searching for "orange" doesn't hit markup and a phrase partly
 * inside a tag can still be found. Titles and pages are tested one at a time, so a phrase can't
 * match across two of them.
 */
const mentions = ({ title, pages }: TutorialEntry, query: string): boolean =>
  [title, ...pages.flatMap((page) => [page.title, TUTORIAL.stripTags(page.text)])].some((text) =>
    text.toLowerCase().includes(query),
  )

/**
 * Accepts undefined so that a caller may pass an optional id straight in; that, like an unknown
 * id, gives undefined.
 */
export const trainingTrialOf = (id: string | undefined): TrainingTrial | undefined =>
  TRAINING_TRIALS.find((trial) => trial.id === id)

/**
 * Reads the state without going through tutorialState, so asking never creates a record. With no
 * record, or no mark for the id, the answer is false.
 */
export function isTrialDone(game: Game, id: string): boolean {
  return !!game.state.tutorial?.trials[id]
}

/**
 * Looks at the payment mark alone and doesn't check that the trial was won.
 */
export function isTrialClaimed(game: Game, id: string): boolean {
  return !!game.state.tutorial?.claimed[id]
}

/** Whether a reward waits, in one group or in any. Nobody is called to train before they have seen the train. */
export function tutorialAlert(game: Game, group?: string): boolean {
  // Until the express_intro flag is set the answer is false, whatever the trials say. After that
  // one unclaimed trial is enough, won or not: with three of the four basics claimed the alert
  // stays on, and it goes out when the fourth is claimed. A group with no trials gives false.
  return !!game.state.flags.express_intro && trainingTrials(group).some(({ id }) => !isTrialClaimed(game, id))
}

/**
 * Returns the record that belongs to the state, not a throwaway: the marking functions below write
 * into the result and rely on the change staying in the game.
 */
export function tutorialState(game: Game): TutorialRecord {
  return recordOf(game.state)
}

/**
 * Category and search must both match. An empty category and "all" let every entry through, and so
 * does a search of nothing but spaces, because it is trimmed first. A search of "  Shield "
 * becomes "shield", the lower case that mentions expects. Entries keep the order of the table.
 */
export function tutorialEntries(cat = 'all', search = ''): TutorialEntry[] {
  const query = search.trim().toLowerCase()
  return TUTORIAL_ENTRIES.filter((entry) => (!cat || cat === 'all' || entry.cat === cat) && (!query || mentions(entry, query)))
}

export const tutorialEntryOf = (id: string): TutorialEntry | undefined => TUTORIAL_ENTRIES.find((entry) => entry.id === id)

/**
 * Like the trial checks, this leaves the state untouched and takes an absent record as unread.
 */
export function isTutorialRead(game: Game, id: string): boolean {
  return !!game.state.tutorial?.read[id]
}

/** False when there is no such entry. */
export function markTutorialRead(game: Game, id: string): boolean {
  // Checked before the record is fetched, so an unknown id neither leaves a mark in the save nor
  // touches the state.
  if (!tutorialEntryOf(id)) return false
  // Marking an entry twice changes nothing, and the result is still true: it says that the entry
  // exists, not that it was new to the player.
  tutorialState(game).read[id] = true
  return true
}

/**
 * No group, an empty one and "all" each give the whole list; an unknown group gives an empty one.
 * The filter builds a new array, so a caller may sort the result without disturbing the table, but
 * the trials inside are the shared objects.
 */
export const trainingTrials = (group?: string): TrainingTrial[] =>
  TRAINING_TRIALS.filter((trial) => !group || group === 'all' || trial.group === group)

/** @public */
export const tutorialCats = (): readonly TutorialTab[] => TUTORIAL_CATS

/** @public */
export function markAllTutorialsRead(game: Game): void {
  // The ids come from the table itself, so the existence check of markTutorialRead isn't needed
  // here. Marks already set are simply set again.
  for (const { id } of TUTORIAL_ENTRIES) tutorialState(game).read[id] = true
}

/** @public */
export const trainingGroups = (): readonly TutorialTab[] => TRAINING_GROUPS

/**
 * Counts wins, whether or not they have been paid. Two wins among the tactics trials give 2 of 7.
 * An unknown group gives 0 of 0, so a caller that turns this into a share must look out for a zero
 * total.
 */
export function tutorialProgress(game: Game, group?: string): { done: number; total: number } {
  const trials = trainingTrials(group)
  return { done: trials.filter(({ id }) => isTrialDone(game, id)).length, total: trials.length }
}

// Runs once, when the module is first imported; until then the alerts of Game have no tutorial
// entry from here.
wrap(
  Game,
  'alerts',
  (previous) =>
    function () {
      // The wrapper is a plain function because it needs the game as its own "this", which an
      // arrow function wouldn't receive. The earlier result is spread first, which keeps the other
      // alerts and lets this value win if a tutorial key was already present.
      return { ...previous.call(this), tutorial: tutorialAlert(this) }
    },
)

/**
 * Adds the field to the shared GameState type from here, so the state module needn't know about
 * the tutorial. It is optional because a state may have no such record yet, which is why the
 * checks above use "?." before reading a map.
 */
declare module '../../../world/state.ts' {
  interface GameState {
    tutorial?: TutorialRecord
  }
}
