import { expect, test } from 'vitest'
import { findOtherNames } from './names.mjs'

test('finds other names in the texts of both languages, but not on the signs that keep theirs', () => {
  const code = `
// Мопед, a moped
const moped = t('Мопед', "It's a moped") // мопед
say('Прокат мопедов', \`Байк \${n}, bike\`)`
  const found = findOtherNames(code, [{ ru: 'байк', en: 'bike', not: /мопед|moped/i, but: ['Прокат мопедов'] }])
  expect(found.map(({ line, found }) => `${line} ${found}`)).toEqual(['3 Мопед', '3 moped'])
})
