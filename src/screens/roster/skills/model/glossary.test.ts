// The glossary explains the word that is meant.
import { afterEach, expect, test } from 'vitest'
import '../../../../rules.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { setLang } from '../../../../core/english/switch.ts'
import type { Lang } from '../../../../core/language.ts'
import { SkillsInfo } from './nodes.ts'

// The language is shared state that `explained` changes and does not put back.
afterEach(() => void setLang('ru'))

/** What several heroes have: the rest is one hero's own. */
const SHARED =
  `break base_chance taunt shield freeze follow add_dmg bleed burn shock shear charge dot advance extra_turn bind frost
  all_out applause anomaly humour moment chain`.split(/\s+/)

/** The terms that each hero's texts explain. */
function explained(lang: Lang): [hero: string, terms: string[]][] {
  // Must come before the nodes are built, since their texts are made in the language then set.
  setLang(lang)
  // Unlike `Object.keys`, this also lists entries that are not enumerable.
  return Object.getOwnPropertyNames(CHARS).map((id) => {
    // A fusion belongs to several heroes, so its terms would seem shared by all its members.
    const nodes = SkillsInfo.ORDER.filter((node) => node !== 'fusions')
    const text = nodes.flatMap((node) => SkillsInfo.buildNode(undefined, id, id, node)?.forms ?? []).map(({ full }) => full)
    return [id, SkillsInfo.parseRichSegments(text.join('\n')).terms.map((term) => term.id)]
  })
}

test.each(['ru', 'en'] as const)("a term of one hero's own stands in no other hero's texts: %s", (lang) => {
  const heroes = new Map<string, string[]>()
  // Counts heroes by term, relying on each hero's list naming a term once.
  for (const [id, terms] of explained(lang)) for (const term of terms) heroes.set(term, [...(heroes.get(term) ?? []), id])
  expect([...heroes].filter(([id, of]) => of.length > 1 && !SHARED.includes(id))).toEqual([])
})

test('whatever is explained in Russian is explained in English', () => {
  const english = new Map(explained('en'))
  // The hero's id stays in front, so a failure names whose terms are missing; the check below
  // looks past it.
  const missing = explained('ru').map(([id, terms]) => [id, ...terms.filter((term) => !english.get(id)?.includes(term))])
  expect(missing.filter(([, ...terms]) => terms.length)).toEqual([])
})
