// What the tutorial holds, in the order in which it is shown.
import { addEnTables } from '../../../../core/english/tables.ts'
import './adventure.en.ts'
import { ADVENTURE } from './adventure.ts'
import './combat.en.ts'
import { COMBAT } from './combat.ts'
import './modes.en.ts'
import { MODES } from './modes.ts'
import type { TutorialEntry, TutorialTab } from './records.ts'
import './special.en.ts'
import { SPECIAL } from './special.ts'
import './systems.en.ts'
import { SYSTEMS } from './systems.ts'
import './tabs.en.ts'
import './trials.en.ts'
import { TRAINING_TRIALS } from './trials.ts'

/**
 * Gathers the tutorial's articles, tabs and trials into tables and hands them to addEnTables once.
 * The imports run first, so the .en.ts modules, imported purely for their effect, have made their
 * calls before any line below executes. The tables are then built from the Russian articles and
 * registered at the end. Tabs other than 'all' carry the same ids as the cat values of
 * TutorialEntry; 'all' is no category, so no entry can name it. The id of a tab is typed as a
 * plain string, so the compiler won't catch a misspelt one here.
 */
export const TUTORIAL_CATS: readonly TutorialTab[] = [
  { id: 'all', label: 'Все', icon: 'tut_all' },
  { id: 'combat', label: 'Бой', icon: 'tut_combat' },
  { id: 'adv', label: 'Приключения', icon: 'tut_adv' },
  { id: 'sys', label: 'Системы', icon: 'tut_sys' },
  { id: 'modes', label: 'Режимы', icon: 'tut_modes' },
  { id: 'special', label: 'Особое', icon: 'tut_special' },
]

/**
 * These tabs are a separate set from the categories above. The id 'special' occurs in both lists
 * with different labels, 'Особое' there and 'Особые приёмы' here, so an id means something only
 * together with its list. TrainingTrial.group is a plain string as well, and the type checker does
 * not tie it to these three ids.
 */
export const TRAINING_GROUPS: readonly TutorialTab[] = [
  { id: 'basics', label: 'Азы боя', icon: 'tut_combat' },
  { id: 'tactics', label: 'Тактика', icon: 'tut_train' },
  { id: 'special', label: 'Особые приёмы', icon: 'tut_special' },
]

/**
 * The order of the spreads is the order of the entries, and it follows the tabs after 'all':
 * combat, adventure, systems, modes, special. Spreading makes a new array but keeps the same entry
 * objects, so an entry changed in place would show up both here and in its own list. A list of
 * articles that is imported but not spread here would be absent from this table.
 */
export const TUTORIAL_ENTRIES: readonly TutorialEntry[] = [...COMBAT, ...ADVENTURE, ...SYSTEMS, ...MODES, ...SPECIAL]

// This call has to stay below the constants: a const can't be read before its declaration has run,
// and moving the call up would throw while the module loads. The shorthand makes each constant's
// name its key in the object, so renaming one also changes the name that addEnTables receives.
// TRAINING_TRIALS comes straight from its import, while the other three are built above.
addEnTables({ TRAINING_GROUPS, TRAINING_TRIALS, TUTORIAL_CATS, TUTORIAL_ENTRIES })
