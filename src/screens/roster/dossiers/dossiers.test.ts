/*
 * Checks the registered dossiers against the heroes and against the rules that their types cannot
 * express. The import of the rules fills `INFO` before `KEYS` is read, and that list then yields
 * one group of tests per dossier. The small helpers flatten a dossier into texts with their needs,
 * so that locks, placeholders and repeats are checked in one way.
 */
import { describe, expect, test } from 'vitest'
import '../../../rules.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { Game } from '../../../world/game.ts'
import { type Dossier, INFO, SAID_IN_THE_ARENA, SAID_ON_A_VISIT, STORY_NUM, type VoiceItem, type VoiceLine } from './info.ts'

/** With the hidden heroes. */
const KEYS = Object.getOwnPropertyNames(INFO)

/**
 * Headings carry only `h`, so the presence of `t` tells a line from a heading.
 */
const lines = (items: VoiceItem[]): VoiceLine[] => items.filter((item) => 't' in item)
const openTitles = (items: VoiceItem[]): string[] => lines(items).flatMap(({ t, need }) => (need ? [] : [t]))
/**
 * An intro question takes part with its answer alone, renamed to `text` to match the other pieces.
 */
const pieces = ({ intro, extra, story, voice, battle }: Dossier) => [
  ...intro.map(({ a, need }) => ({ text: a, need })),
  ...extra,
  ...story,
  ...lines([...voice, ...battle]),
]

test('every hero has a dossier, and the two Paths of the player share one', () => {
  expect(Object.getOwnPropertyNames(CHARS).filter((kit) => !KEYS.includes(kit))).toEqual(['grobrax_p'])
})

describe.each(KEYS)('the dossier of %s', (key) => {
  const dossier = INFO[key]

  test('is complete', () => {
    const { full, faction, home, about, intro, extra, story, voice, battle } = dossier
    // A line that has the right title but also a need still counts as missing.
    const missing = (titles: string[], items: VoiceItem[]): string[] =>
      titles.filter((title) => !openTitles(items).includes(title)).map((title) => `the open line «${title}»`)
    // Each check yields false when it passes and a description when it fails, so a failure lists
    // all gaps of the dossier at once.
    const gaps = [
      !CHARS[key] && 'its hero',
      ...Object.entries({ full, faction, home, about }).map(([field, text]) => !text && field),
      ...intro.map(({ q, by, note }, i) => !(q && by && note) && `a whole question ${i + 1} in intro`),
      !intro.length && 'intro',
      !extra.length && 'extra',
      (story.length < 4 || story.length > STORY_NUM.length) && `4 to ${STORY_NUM.length} pieces of story`,
      ...missing(SAID_ON_A_VISIT, voice),
      ...missing(SAID_IN_THE_ARENA, battle),
    ]
    expect(gaps.filter(Boolean)).toEqual([])
  })

  test('has one open story, and locks that can be opened', () => {
    // The first story must have no need and each later one must have it; either mismatch is
    // reported.
    const wrong = dossier.story.flatMap(({ need }, i) =>
      Boolean(need) === i > 0 ? [] : `story ${i + 1} ${i ? 'lacks its need' : 'is locked'}`,
    )
    expect(wrong).toEqual([])
    // The defaults let pieces without a need pass. An `eid` of 7 fails because there is no seventh
    // numeral, and `char` must name a hero other than the dossier's own.
    for (const { need: { lvl = 1, eid = 1, char } = {} } of pieces(dossier)) {
      expect(lvl).toBeLessThanOrEqual(80)
      expect(STORY_NUM[eid - 1]).toBeDefined()
      if (char) expect(Object.keys(CHARS).filter((other) => other !== key)).toContain(char)
    }
  })

  test('leaves no placeholder unfilled and no line in quotation marks of its own', () => {
    const game = new Game({ seed: 1 })
    // The pattern refuses any brace left after filling, and an empty text too.
    for (const { text } of [{ text: dossier.about }, ...pieces(dossier)]) expect(game.fill(text)).toMatch(/^[^{}]+$/)
    for (const { text } of lines([...dossier.voice, ...dossier.battle])) expect(text).not.toMatch(/^«.*»$/)
  })
})

test('no two heroes say the same', () => {
  const texts = KEYS.flatMap((key) => pieces(INFO[key]).map(({ text }) => text))
  expect(texts.filter((text, i) => texts.indexOf(text) !== i)).toEqual([])
})
