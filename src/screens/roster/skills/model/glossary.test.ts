// The glossary explains the word that is meant.
import { afterEach, expect, test } from 'vitest'
import '../../../../rules.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { setLang } from '../../../../core/english/switch.ts'
import { SkillsInfo } from './nodes.ts'

afterEach(() => void setLang('ru'))

/** What several heroes have: the rest is one hero's own. */
const SHARED =
  `break base_chance taunt shield freeze follow add_dmg bleed burn shock shear charge dot advance extra_turn bind frost
  all_out applause anomaly humour moment chain`.split(/\s+/)

test.each(['ru', 'en'] as const)("a term of one hero's own stands in no other hero's texts: %s", (lang) => {
  setLang(lang)
  const heroes = new Map<string, string[]>()
  for (const id of Object.getOwnPropertyNames(CHARS)) {
    const nodes = SkillsInfo.ORDER.filter((node) => node !== 'fusions')
    const text = nodes.flatMap((node) => SkillsInfo.buildNode(undefined, id, id, node)?.forms ?? []).map(({ full }) => full)
    for (const term of SkillsInfo.parseRichSegments(text.join('\n')).terms)
      heroes.set(term.id, [...(heroes.get(term.id) ?? []), id])
  }
  expect([...heroes].filter(([id, of]) => of.length > 1 && !SHARED.includes(id))).toEqual([])
})
