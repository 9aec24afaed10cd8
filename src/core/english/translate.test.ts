/*
 * Runs tr and asWritten against a handful of made-up entries and one pattern, added on top of the
 * real English. The state is shared: EN holds the entries and translated holds finished results,
 * so both are put back when the tests end. The set-up depends on its order, first taking up the
 * English, then the snapshot, then the additions. After that the tables send texts through tr,
 * each row aimed at one rule or at a text that has to stay Russian.
 */
import { afterAll, expect, test } from 'vitest'
import { addEnDict, addEnPatterns, EN, takeUpEnglish, translated } from './record.ts'
import { asWritten, tr } from './translate.ts'

// tr calls this for every string it is given. Calling it before the snapshot keeps what it does to
// EN from being undone by the restore.
takeUpEnglish()
/**
 * The spread alone would share the two maps and the array with EN, and an entry added in place
 * would then appear in the snapshot as well. The other fields keep their references.
 */
const before = { ...EN, DICT: new Map(EN.DICT), TPL: new Map(EN.TPL), PATTERNS: [...EN.PATTERNS] }
// Assigning into the same EN object matters, as translate.ts reads its tables through that object.
// The cache goes too, or results made from the trial entries would outlive them.
afterAll(() => {
  Object.assign(EN, before)
  translated.clear()
})

// 'Trial 7 of 2' is odd on purpose: 7 does not occur in its Russian, so that entry cannot serve
// other numbers. 'Проба 5 из 6' must get its 'Trial 5 of 6' from the entry with 3 and 4 instead.
addEnDict({
  'Проба клинка +20%': 'Blade trial +20%',
  'За 3 хода до 5 проб': 'Up to 5 trials in 3 turns',
  'Проба 1 из 2': 'Trial 7 of 2',
  'Проба 3 из 4': 'Trial 3 of 4',
  'Длина пробы 1,5': 'Trial length 1.5',
  Сталь: 'Steel',
  проба: 'trial',
  'Сила пробы': 'ATK of trial',
  '{Он|Она} держит пробу': '{He|She} holds the trial',
  'Вышел на пробу': 'Left for the trial',
  'Первая проба\nВторая проба': 'First trial\nSecond trial',
  'Проба за ходом': 'Trial after turn',
  'Проба ур. Сталь': 'Trial Lv. Steel',
  'Проба {0}%. Стали +{1}.': '+{1} steel, trial {0}%.',
})
// The captured name goes through tr by itself, so 'Пробник «Сталь»' becomes 'Sampler "Steel"' with
// no Cyrillic left, and byPattern need not translate the result again.
addEnPatterns([[/^Пробник «(.+)»$/, (_, name) => `Sampler "${tr(name)}"`]])

// Half-translated results are refused within a line but not across lines. 'Сталь. Нетакого' stays
// wholly Russian, because clean drops a result that still has Cyrillic, while 'Сталь\nНетакого' is
// translated line by line without that check and gives 'Steel\nНетакого'. In 'Проба ур. Сталь.'
// the stop after "ур" ends no sentence, since SHORTENED knows the abbreviation.
test.each([
  ['Проба клинка +35%', 'Blade trial +35%'],
  ['Проба клинка −3,5%', 'Blade trial −3.5%'],
  ['За 7 хода до 9 проб', 'Up to 9 trials in 7 turns'],
  ['Проба 5 из 6', 'Trial 5 of 6'],
  ['Длина пробы 12,345', 'Trial length 12,345'],
  ['Проба 46%. Стали +2.', '+2 steel, trial 46%.'],
  ['  Сталь \t', '  Steel \t'],
  ['Она держит пробу', 'She holds the trial'],
  ['сталь', 'steel'],
  ['Сталь: проба ×2, Сталь ×12', 'Steel: trial ×2, Steel ×12'],
  ['Проба', 'Trial'],
  ['сила пробы', 'ATK of trial'],
  ['«Сталь»', '"Steel"'],
  ['«Нетакого»', '«Нетакого»'],
  ['[Сталь]', '[Steel]'],
  ['— Сталь —', '— Steel —'],
  ['~ Сталь', '~ Steel'],
  ['◆ Сталь', '◆ Steel'],
  ['2) Сталь', '2) Steel'],
  ['ab|Сталь', 'ab|Steel'],
  ['guard=Сталь|Сталь!', 'guard=Steel|Steel!'],
  ['Вышел{|ла} на пробу', 'Left for the trial'],
  ['{Он|Она} держит пробу', '{He|She} holds the trial'],
  ['Пробник «Сталь»', 'Sampler "Steel"'],
  ['Сталь. Проба ур. Сталь. Сталь?', 'Steel. Trial Lv. Steel. Steel?'],
  ['Сталь · Проба 5 из 6', 'Steel · Trial 5 of 6'],
  ['Сталь: проба, сталь', 'Steel: trial, steel'],
  ['Сталь (проба)', 'Steel (trial)'],
  ['12 «Сталь»', '12 "Steel"'],
  ['Сталь?!', 'Steel?!'],
  ['Вторая проба', 'Second trial'],
  ['Сталь\nНетакого', 'Steel\nНетакого'],
  ['Сталь. Нетакого', 'Сталь. Нетакого'],
  ['HP', 'HP'],
  [undefined, ''],
  [5, '5'],
])('%s → %s', (ru, en) => {
  expect(tr(ru)).toBe(en)
  // For a Russian text the second call is answered from translated, so this checks that the stored
  // result equals the computed one.
  expect(tr(ru)).toBe(en)
})

test('a full cache is emptied before the next new text', () => {
  translated.clear()
  // Counting from 0 to 25,000 inclusive stores 25,001 texts, one more than KEPT; tr clears only
  // when the size is above that limit.
  for (let i = 0; i <= 25_000; i++) translated.set(`т${i}`, '')
  // The leading space is needed. 'Сталь' is itself an entry and would be stored before the size
  // check is reached; with the space, tr trims the text, finds the entry and passes the check.
  expect(tr(' Сталь')).toBe(' Steel')
  expect(translated.size).toBe(1)
})

// 'Сталь' alone would turn into 'Steel'. asWritten puts an invisible mark on both sides of each
// word with Cyrillic in it, and hasCyrillic ignores what stands between marks, so the words around
// the name are translated and the name is left as it is.
test.each([
  ['{}', 'Сталь-проба Сталь'],
  ['«{}»', '"Сталь-проба Сталь"'],
  ['Steel, {}!', 'Steel, Сталь-проба Сталь!'],
  ['Сталь: {}', 'Steel: Сталь-проба Сталь'],
])("a player's name stays as it was written: %s", (text, shown) => {
  const whole = text.replace('{}', asWritten('Сталь-проба Сталь'))
  // The marks are removed only after tr has seen them; left in, they would make the comparison
  // fail although the text looks the same.
  const plain = (part: string): string => tr(part).replaceAll('\u2060', '')
  expect(plain(whole)).toBe(shown)
  // Also where the line ends in the midst of it.
  if (!text.startsWith('Сталь')) expect(whole.split(' ').map(plain).join(' ').replace(/[«»]/g, '"')).toBe(shown)
})
