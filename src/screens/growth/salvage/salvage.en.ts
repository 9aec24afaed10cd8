// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Each key has to match the Russian text in the code character for character, with its quotation
// marks, stars and bullets, so rewording a text in body.ts, boxes.ts or pane.ts means changing its
// key here. Where the code builds a text around a number, the entry carries a sample number, and
// the English repeats the same one: the counter in body.ts is written with 2, and the warnings in
// boxes.ts with level 20. The long rules and the note on locks are entered whole, as they stand
// before being wrapped into lines.
addEnDict({
  'Разобрать Световой конус': 'Salvage Light Cones',
  'Можно разобрать 2': 'Salvageable: 2',
  'Включать усиленные конусы': 'Include enhanced cones',
  'Нет конусов 1-го уровня. Включите «Включать усиленные конусы».': 'No level 1 cones. Turn on "Include enhanced cones".',
  'Нет подходящих Световых конусов для разбора.': 'No Light Cones can be salvaged.',
  'Выберите предмет для разбора': 'Choose something to salvage',
  Выбрано: 'Selected',
  Результат: 'Result',
  'Выбрать всё': 'Select all',
  Разобрать: 'Salvage',
  Отметить: 'Mark',
  Замок: 'Lock',
  Усиленные: 'Enhanced',
  Блокировка: 'Locks',
  Сортировка: 'Sort',
  'Выбрано максимум предметов (500).': 'No more can be selected (500).',
  'Нет разблокированных конусов для выбора.': 'There are no unlocked cones to select.',
  'Выберите Световые конусы для разбора.': 'Select Light Cones to salvage.',

  'Управление блокировкой': 'Manage Locks',
  '• Разблокировать всё': '• Unlock all',
  '• Заблокировать всё': '• Lock all',
  'Все Световые конусы 4★': 'All 4★ Light Cones',
  'Лишние копии Световых конусов 4★': 'Spare copies of 4★ Light Cones',
  'Все Световые конусы 4★ и ниже': 'All Light Cones of 4★ and below',
  'Обратите внимание: опция «Лишние копии Световых конусов 4★» означает, что заблокированным останется только то количество копий одного Светового конуса, которого достаточно для максимального уровня наложения, а остальные разблокируются.':
    'Note: "Spare copies of 4★ Light Cones" keeps just enough copies of each Light Cone locked to reach its highest superimposition, and unlocks the rest.',
  'Очистить всё': 'Clear all',
  'Выберите режим блокировки.': 'Choose what to lock or unlock.',
  'Блокировка обновлена: затронуто конусов — 2.': 'Locks updated. Cones changed: 2.',
  'Изменений блокировки не требуется.': 'No lock needs to change.',

  'Правила разборки Световых конусов': 'Rules for Salvaging Light Cones',
  'Разобрать можно конусы 3★ и 4★, если они не надеты и не заблокированы. Обычно видны только конусы 1-го уровня с наложением I. Переключатель «Включать усиленные конусы» добавляет улучшенные конусы и конусы с наложением II–V.':
    'You can salvage 3★ and 4★ cones that are neither equipped nor locked. At first only level 1 cones of superimposition I are shown. The switch "Include enhanced cones" adds levelled cones and those of superimposition II–V.',
  'Конусы, надетые на героев, заблокированные конусы и конусы 5★ разобрать нельзя.':
    "Cones worn by heroes, locked cones and 5★ cones can't be salvaged.",
  'Каждый конус 3★ даёт «Разрежённый эфир» ×1 (500 опыта конуса), каждый конус 4★ — «Конденсированный эфир» ×3 (6 000 опыта конуса). Усиленные конусы возвращают ещё и эфир за вложенный опыт и наложения.':
    'Each 3★ cone gives Thin Aether ×1 (500 cone EXP), each 4★ cone Condensed Aether ×3 (6,000 cone EXP). Enhanced cones also give back aether for the EXP and the superimpositions put into them.',
  'Опция «Лишние копии Световых конусов 4★» в управлении блокировкой оставляет под замком столько копий, сколько нужно для наложения V, а остальные копии 1-го уровня разблокирует.':
    'In Manage Locks, "Spare copies of 4★ Light Cones" keeps as many copies locked as superimposition V needs, and unlocks the other level 1 copies.',

  'Подтверждение разборки': 'Confirm Salvage',
  'Выбрано Световых конусов: 2': 'Light Cones selected: 2',
  'Внимание: выбраны конусы 4★ и усиленные конусы (до ур. 20)!':
    'Careful: 4★ cones and enhanced cones (up to Lv. 20) are selected!',
  'Внимание: среди выбранных предметов есть Световые конусы 4★!': 'Careful: there are 4★ Light Cones among them!',
  'Внимание: среди выбранных есть усиленные конусы (до ур. 20)!': 'Careful: there are enhanced cones (up to Lv. 20) among them!',
  'Разобранные Световые конусы исчезнут безвозвратно.': 'Salvaged Light Cones are gone for good.',
  'Вы получите:': 'You will receive:',
})

// Patterns for texts with a changing part that may be a name and not just a number. The first fits
// the toast of a yield cell in body.ts: for an item worth 500, {a} is the item's name and {b} is
// 500, which gives the name followed by "+500 Light Cone EXP". The second fits the path line of
// the side pane, where {a} is the name between the Russian quotation marks; the English leaves
// those marks out. A placeholder needs the same letter on both sides, since the letter ties the
// part to its place in the translation.
addEnPhrases({
  '{a}: +{b} опыта Светового конуса': '{a}: +{b} Light Cone EXP',
  'Только для Пути «{a}»': 'Only for the Path of {a}',
})
