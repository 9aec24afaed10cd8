/*
 * Checks the skill forms from the outside, mostly through `SkillsInfo.buildNode`, with the real
 * heroes loaded by the rules import. Some tests pass no game and see a hero's default standing;
 * others create a seeded game, change its traces and build the node again. The rest call the
 * sentence writer, the keyword search or the term parser directly. Expected texts are Russian
 * unless a test switches the language, which is shared state and is put back after each one.
 */
import { afterEach, expect, test } from 'vitest'
import '../../../../rules.ts'
import type { AbilityDef } from '../../../../core/content/abilities.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { setLang } from '../../../../core/english/switch.ts'
import { Game } from '../../../../world/game.ts'
import { traceOf } from '../../../../world/growth/traces.ts'
import { setPath } from '../../../../world/roster/heroes.ts'
import { autoExtrasFor } from './extras.ts'
import { SkillsInfo } from './nodes.ts'
import { autoAbDescription } from './sentences.ts'

/**
 * A node that is not built gives an empty list, so a test fails on its expectation and not on
 * reading `forms`.
 */
const formsOf = (...args: Parameters<typeof SkillsInfo.buildNode>) => SkillsInfo.buildNode(...args)?.forms ?? []

afterEach(() => void setLang('ru'))

test.each<[Pick<AbilityDef, 'target' | 'fx'>, ru: string, en: string]>([
  [
    { target: 'all', fx: [{ k: 'dmg', m: 1.205, e: 'fire', hits: 5 }] },
    'Наносит всем противникам огненный урон, равный 120,5% от силы атаки (5 ударов подряд).',
    'Deals Fire DMG equal to 120.5% of ATK to all enemies (5 hits).',
  ],
  [
    { target: 'blast', fx: [{ k: 'dmg', m: 0, hpM: 0.5, plusDef: 0.2, adj: 0.3 }] },
    'Наносит выбранному противнику ледяной урон, равный 50% от макс. HP + 20% от защиты, а соседним целям — 30% от силы атаки.',
    'Deals Ice DMG equal to 50% of Max HP + 20% of DEF to a single enemy, and 30% of ATK to adjacent targets.',
  ],
  [
    { target: 'self', fx: [{ k: 'shield', m: 0.125, flat: 60, turns: 3 }] },
    'Накладывает на себя Щит прочностью 12,5% от защиты + 132 ед. на 3 х.',
    'Gives the user a Shield of 12.5% of DEF + 132 for 3 turns.',
  ],
  [
    { target: 'ally', fx: [{ k: 'buff', s: 'atkP', v: 0.2, name: 'Приказ' }] },
    'Накладывает усиление «Приказ» (Атака% +20%) на 2 х.',
    'Grants "Order" (ATK% +20%) for 2 turns.',
  ],
])('effects are told in both languages: %j', (ab, ru, en) => {
  // A function, because the text has to be made anew after the language changes.
  const told = (): string => autoAbDescription(CHARS.dashas, 'skill', { name: '', ...ab }, 11).short
  expect(told()).toBe(ru)
  setLang('en')
  expect(told()).toBe(en)
})

test('a card without a written text names the hero, the ability and the Path, and ends with the own text', () => {
  // The short text is the ability's own wording alone, while the full one puts a lead before it
  // and ends its second paragraph with it.
  const [{ full, short }] = formsOf(undefined, 'grobrax_p', 'grobrax_p', 'basic')
  expect([full.split('\n\n'), short]).toEqual([
    [
      expect.stringMatching(/^\S+ применяет приём «.+» \(базовая атака Пути .+\)\.$/),
      expect.stringMatching(/урон, равный .+ Урон 60%, Магма \+1\.$/),
    ],
    'Урон 60%, Магма +1.',
  ])
})

test('a node is kept until the hero grows, and a preview leaves the own level', () => {
  const game = new Game({ seed: 1 })
  const skill = (preview?: number) => formsOf(game, 'grobrax', 'grobrax', 'skill', preview)[0]
  // `toBe` compares identity: two calls with nothing changed must return the very same form, not
  // an equal copy.
  expect(skill()).toBe(skill())
  // Raising the level directly must be enough for the next call to build a new form instead of
  // returning the kept one.
  traceOf(game, 'grobrax').lv.skill = 4
  expect([skill(), skill(9)]).toMatchObject([
    { lv: 4, baseLv: 4 },
    { lv: 9, baseLv: 4 },
  ])
})

test("the hero's other Path shows its own levels and bonuses", () => {
  const game = new Game({ seed: 1 })
  // Written before the switch below, while the first Path is still in use; the form asked for
  // afterwards is that Path's and must still show level 7 and the open bonus.
  Object.assign(traceOf(game, 'grobrax'), { lv: { basic: 1, skill: 7, ult: 1, talent: 1 }, on: ['a6'] })
  setPath(game, 'grobrax_p')
  const [form] = formsOf(game, 'grobrax', 'grobrax', 'skill')
  expect([form.lv, form.extras.find(({ id }) => id === 'a6')?.open]).toEqual([7, true])
})

test('an enhanced skill is the second form of the skill, and the Glaiklor skill the last', () => {
  expect(formsOf(undefined, 'hook', 'hook', 'basic')).toHaveLength(1)
  // Index 1 is the second form, whose pill carries its number from one. The other hero's form is
  // taken from the end, so the check holds however many forms precede it.
  expect(formsOf(undefined, 'hook', 'hook', 'skill')[1].pill).toBe('2. Гнев Великого Мрака')
  expect(formsOf(undefined, 'pugrigre', 'pugrigre', 'skill').at(-1)?.title).toBe(CHARS.pugrigre.glaiklorSkill?.name)
})

// The number is the index of the form within its node, so 1 under a basic attack is its second
// form. A toughness may be a range, which is why it is compared as text.
test.each([
  ['greplek', 'basic', 0, '10'],
  ['bloklovar', 'basic', 1, '17–26'],
  ['mitolar', 'ult', 0, '40'],
] as const)('a blow that follows rules of its own is told as one too: %s, %s', (kit, node, form, tough) => {
  const { tag, stats } = formsOf(undefined, kit, kit, node)[form]
  // Toughness is expected as the last row, the place that the default rows give it too.
  expect([tag, stats.at(-1)]).toEqual(['Одиночная атака', ['Урон стойкости', tough]])
})

// These three have techniques whose tags differ: a strengthening, a weakening, and a support or
// field.
test.each([
  ['fogor', 'Усиление'],
  ['queblik', 'Ослабление'],
  ['brokefas', 'Поддержка / Поле'],
])('the technique of %s is tagged by its effect', (kit, tag) => {
  expect(formsOf(undefined, kit, kit, 'tech')[0].tag).toBe(tag)
})

// In Russian the word for defence contains the word for shield, a talent keyword. Without the
// check for a preceding letter, a note on defence would be listed under the talent.
test('keywords and terms count at the start of a word only', () => {
  // It makes her ultimate ignore defence.
  expect(autoExtrasFor('grorax', 'talent')).not.toContain('e2')
  const { segs, terms } = SkillsInfo.parseRichSegments('Защита −2,5% под щитом')
  // A star marks a highlighted number and an underscore an explained term, so one list shows both
  // the cuts and their kinds. The sign and the decimal comma must stay within the number.
  expect(segs.map(({ t, hot, ul }) => (hot ? `*${t}` : ul ? `_${t}` : t))).toEqual(['Защита ', '*−2,5%', ' под ', '_щитом'])
  expect(terms.map(({ id }) => id)).toEqual(['shield'])
  // Beginning with the same letters is not enough either: the word for chocolate must stay plain,
  // while the inflected name of the status is cut out as a segment of its own.
  expect(SkillsInfo.parseRichSegments('Шоколад не от Шока').segs.map(({ t }) => t)).toEqual(['Шоколад не от ', 'Шока'])
})
