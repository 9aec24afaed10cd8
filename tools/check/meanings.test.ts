import { expect, test } from 'vitest'
import { enter } from '../../src/core/english/record.ts'
import { findBorrowed, findClashes, findPieces, findRepeats } from './meanings.mjs'

/** Entries are written "Russian = English". */
function clashes(lines: string[]): string[] {
  const entries = lines.map((line) => line.split(' = ')).map(([ru, en]) => ({ ru, en }))
  return findClashes(entries, enter).map(({ text, first, second }) => `${text}: ${first.en} / ${second.en}`)
}

test.each([
  ['one text', ['Карта = Map', 'Поле = Field', 'Карта = Card'], 'Карта: Map / Card'],
  ['two examples of a template', ['Ранг 2 = Rank 2', 'Ранг 5 = Tier 5'], 'Ранг {0}: Rank 2 / Tier 5'],
  ['a template and an example', ['Ранг 12 = Rank 12', 'Ранг {0} = Tier {0}'], 'Ранг {0}: Rank 12 / Tier {0}'],
  ['numbers that change places', ['2 из 5 = 2 of 5', '3 из 7 = 7 of 3'], '{0} из {1}: 2 of 5 / 7 of 3'],
  ['a singular that would serve every number', ['1 х. = 1 turn', '2 х. = 2 turns'], '{0} х.: 1 turn / 2 turns'],
  ['a form of a gender', ['Готова = Done', 'Готов{|а} = Ready'], 'Готова: Done / Ready'],
  ['a text and its template, told once', ['Ранг 2 = Rank 2', 'Ранг 2 = Tier 2'], 'Ранг 2: Rank 2 / Tier 2'],
])('two meanings: %s', (_, lines, clash) => {
  expect(clashes(lines)).toEqual([clash])
})

test.each([
  ['equal repeats', ['Карта = Map', 'Карта = Map', 'Ранг 2 = Rank 2', 'Ранг 5 = Rank 5', 'Ранг {0} = Rank {0}']],
  ['forms that agree', ['{Он|Она} здесь = {He|She} is here', 'Она здесь = She is here']],
  ['a singular beside a written template', ['1 х. = 1 turn', '{0} х. = {0} turns']],
])('one meaning: %s', (_, lines) => {
  expect(clashes(lines)).toEqual([])
})

test('a piece of a text has no entry under a word that stands elsewhere by itself', () => {
  const entries = [
    { ru: 'Лестница', en: 'Ladder to' },
    { ru: 'Посох на', en: 'Staff for' },
    { ru: 'Слабости', en: 'Weak to' },
  ]
  const codes = ["title: ['Лестница', 'до полки']", "hint: 'Лестница'", "['Посох на', 'Слабости']", "t('Слабости', 'Weak to')"]
  expect(findPieces(entries, codes)).toEqual([entries[0]])
})

test('a text does not take its English from a line of a longer one', () => {
  const entries = [
    { ru: 'Лестница\nдо полки', en: 'Ladder to\nthe Shelf' },
    { ru: 'Страх\nи чай', en: 'Fear\nand Tea' },
    { ru: 'Страх', en: 'Fear' },
  ]
  expect(findBorrowed(entries, ["hint: 'Лестница'", "mood: 'Страх'", "title: 'Лестница\\nдо полки'"])).toEqual(['Лестница'])
})

test('a text is not translated anew as the dictionary has it', () => {
  const tr = (text: string) => ({ Карта: 'Map' })[text] ?? text.replace(/^Волна (.+)$/, 'Wave $1')
  const codes = ["[t('Карта', 'Map'), t('Карта', 'Card')]", "t('Слабости', 'Weak to')", `t(\`Волна \${n}\`, \`Wave \${n}\`)`]
  expect(findRepeats(tr, codes)).toEqual(['Карта', `Волна \${n}`])
})
