import { expect, test } from 'vitest'
import { findUntranslated } from './texts.mjs'

const ENGLISH: Record<string, string> = {
  'Горение 3': 'Burn 3',
  'Осталось 3 хода': '3 turns left',
  'Ranver в отряде': 'Ranver joins',
}
const left = (code: string): string[] =>
  findUntranslated('a.ts', code, (text: string) => ENGLISH[text] ?? text).map(({ line, text }) => `${line} ${text}`)

test('finds every shown text that stays Russian', () => {
  const code = `
type Mood = 'Злость'
const a = { name: 'Меч', 'Ключ': \`Щит\` } as Record<string, string>
const b = n > 1 ? 'Много' : x === 'Один' ? /Мало/ : t('Нет', 'None')
const c = [counted(n, 'ход|хода|ходов', 'turn|turns'), { ru: 'ключ', en: 'key' }, counted('Шаг')]
say('Горение 3', list.includes('Лёд') && 'Всего: ' + n)`
  expect(left(code)).toEqual(['3 Меч', '3 Щит', '4 Много', '5 Шаг', '6 Всего: '])
})

test('judges a template with values in its holes, and each text that it can make', () => {
  const code = `
const a = [\`Горение \${n}\`, \`\${name} в отряде\`, \`Шок \${n}\`]
const b = \`Осталось \${n} \${n > 1 ? 'хода' : 'ход'}\`
const c = \`\${names.map((name) => 'Дом ' + name)} в отряде\``
  expect(left(code)).toEqual(['2 Шок {0}', '3 Осталось {0} ход', '4 Дом '])
})

test('a comment excuses a line or the whole block below it', () => {
  const code = `
const a = 'Раз' // no English: a key
const b = 'Два'
// no English
/** Letters by place. */
export const KEYS = {
  one: ['й', 'ц'],
}
const c = [
  // no English
  { id: 'Три' },
  { id: 'Четыре' },
]`
  expect(left(code)).toEqual(['3 Два', '12 Четыре'])
})
