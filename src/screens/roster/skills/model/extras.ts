// The notes under an ability: the bonus abilities and eidolons that change it.
import { TRACES } from '../../../../core/content/traces.ts'
import { inRussian } from '../../../../core/english/switch.ts'
import { inLang, t } from '../../../../core/language.ts'
import { growFlats } from '../../../../core/trace-texts.ts'
import type { Standing } from './standing.ts'
import { type AbilityKind, ROMAN, type SkillExtra } from './tables.ts'

/** An id, or an id with a text in the place of its own. */
export type ExtraRef = string | { id: string; text: string }

// no English: searched for in the Russian texts, so that both languages list the same notes
const KEYWORDS = {
  basic: ['базов', 'обычн', 'атак'],
  skill: ['навык'],
  ult: ['абсолютн', 'сверхспособн'],
  talent: ['талант', 'бонус-атак', 'контратак', 'щит'],
  tech: ['начале боя', 'техник'],
}

/** An ultimate is called a technique too, but is none; nor is a skill point a skill. */
const NO_ABILITY = /(абсолютн\p{L}*|очк\p{L}*) (?:техник|навык)/gu

/** Bonus abilities, then eidolons. */
function giftsOf(kitId: string) {
  const { bonus = [], eid = [] } = TRACES[kitId] ?? {}
  return [
    ...bonus.map(([title, text], i) => ({ id: `a${2 * i + 2}`, kind: 'trace' as const, n: 2 * i + 2, title, text })),
    ...eid.map(([title, text], i) => ({ id: `e${i + 1}`, kind: 'eid' as const, n: i + 1, title, text })),
  ]
}

/** Those whose text names the ability. */
export function autoExtrasFor(kitId: string, kind: AbilityKind): string[] {
  const mention = new RegExp(`(?<!\\p{L})(?:${KEYWORDS[kind === 'enhanced' ? 'basic' : kind].join('|')})`, 'u')
  return giftsOf(kitId)
    .filter(({ text }) => mention.test(inRussian(text).toLowerCase().replace(NO_ABILITY, '$1 ')))
    .map(({ id }) => id)
}

export function formatExtras({ tr, eid, lvl }: Standing, kitId: string, list: readonly ExtraRef[]): SkillExtra[] {
  const gifts = giftsOf(kitId)
  return list.flatMap((ref) => {
    const note = typeof ref === 'string' ? { id: ref } : ref
    const gift = gifts.find(({ id }) => id === note.id)
    if (!gift) return []
    const { n, ...named } = gift
    const state =
      gift.kind === 'trace'
        ? { tag: t('След Возвышения ', 'Ascension Trace ') + n, open: tr.on.includes(gift.id) }
        : { tag: inLang('Эйдолон ') + ROMAN[n - 1], open: eid >= n }
    return { ...named, text: growFlats(gift.text, lvl), ...state, ...note }
  })
}
