/*
 * Registers the English for the captions drawn by signal.ts, under the Russian wording used there
 * as keys.
 */
import { addEnDict } from '../../../core/english/record.ts'

// The three numbered versions must match the VERSIONS list.
addEnDict({
  'МОДА ЭКСПРЕССА': 'EXPRESS FASHION',
  'ХИДРЕСКАН · СТАНЦИЯ «КАЙСКИН»': 'HIDRESKAN · KAISKYN STATION',
  'ХИДРЕСКАН · КВЕКЛИМ-VI': 'HIDRESKAN · QUEKLIM-VI',
  'КТО Я?': 'WHO AM I?',
  'версия 12: принцесса': 'version 12: a princess',
  'версия 41: космическая пиратка': 'version 41: a space pirate',
  'версия 67: ...': 'version 67: ...',
  'не забыть!': 'remember this!',
})
