import { describe, expect, it } from 'vitest'
import '../../rules.ts'
import type { AbilityDef } from './abilities.ts'
import { FUSIONS } from './fusions.ts'
import { CHARS, type CharDef } from './heroes.ts'

const abilities = (hero: CharDef): AbilityDef[] =>
  [
    hero.basic,
    hero.skill,
    hero.ult,
    hero.enhanced,
    hero.nbasic,
    hero.nskill,
    hero.cue,
    ...(hero.skills ?? []),
    ...(hero.charged ?? []),
  ].filter((ability) => ability !== undefined)

describe('heroes', () => {
  it('fit their narrow places', () => {
    for (const [id, hero] of Object.entries(CHARS)) {
      expect(hero.short ?? hero.name, id).toMatch(/^.{3,11}$/u)
      for (const { name } of abilities(hero)) expect(name.length, `${id}: ${name}`).toBeLessThanOrEqual(26)
    }
  })

  it('have the forms that their mechanics switch to', () => {
    for (const id of ['grobrax_p', 'rageplo', 'gladryn', 'fytry', 'skazhegy', 'hook'])
      expect(CHARS[id].enhanced, id).toBeDefined()
    expect(CHARS.zyzeth.charged?.map(({ lv }) => lv)).toEqual([1, 2, 3])
    expect(CHARS.pugrigre.skill).toBe(CHARS.pugrigre.skills?.[0])
  })
})

describe('combo attacks', () => {
  it('name heroes that exist, and take numbers only from members', () => {
    for (const [id, { members, fx }] of Object.entries(FUSIONS)) {
      for (const member of members) expect(CHARS, id).toHaveProperty(member)
      for (const { statOf, who, k, v } of fx) {
        const named = [statOf, who?.split('member:')[1], k === 'tauntTo' ? v : undefined].filter(Boolean)
        for (const member of named) expect(members, id).toContain(member)
      }
    }
  })
})
