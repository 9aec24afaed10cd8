/*
 * Registers the English of the sentences that describe buffs, and a pattern for counters whose
 * name varies.
 */
import { addEnDict, addEnFallbacks } from '../../../core/english/record.ts'
import { hasCyrillic, tr } from '../../../core/english/translate.ts'

addEnDict({
  'В начале хода восстанавливает 100 HP.': 'Restores 100 HP at the start of each turn.',
  'Макс. HP +100.': 'Max HP +100.',
  'Ещё раз': 'Once more',
  'Враги чаще выбирают этого героя.': 'Enemies pick this hero more often.',
  'Враги реже выбирают этого героя.': 'Enemies pick this hero less often.',
  'Нужно не больше половины HP.': 'Needs half of the HP or less.',
  'Нужно не меньше 30% HP.': 'Needs 30% of the HP or more.',
  'Нужен полный Напев.': 'Needs a full Chant.',
})

// Turns "name 3 из 5" into "name 3 of 5" for one-word names. If the name has no translation, the
// text stays wholly Russian, not half translated.
addEnFallbacks([
  [/^(\S+) (\d+) из (\d+)$/, (text, name, n, most) => (hasCyrillic(tr(name)) ? text : `${tr(name)} ${n} of ${most}`), ' из '],
])
