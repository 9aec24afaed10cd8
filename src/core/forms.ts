// Words that bend after whoever they speak of.
import { CHARS } from './content/heroes.ts'
import { SPEAKERS, type SpeakerDef } from './content/speakers.ts'

export type Gender = 'm' | 'f' | 'n'

const FORMS = /\{([^{}|]*)\|([^{}|]*)(?:\|([^{}|]*))?\}/g

/** Chooses among the forms of "{он|она}" or "пробит{|а|о}". */
export const bend = (text: string, gender: Gender): string =>
  text.replace(FORMS, (_, m: string, f: string, n = m) => ({ m, f, n })[gender])

/** The gender of a foe's Russian name: of people by their looks, of anything else by the ending of its first word. */
export function genderOf(name: string): Gender {
  const [first] = name.split(/[ ,-]/)
  const named = (who: SpeakerDef): boolean => who.name === first
  const person: SpeakerDef | undefined = Object.values(SPEAKERS).find(named) ?? Object.values(CHARS).find(named)
  const sex = (person?.look ?? CHARS[person?.char ?? '']?.look)?.sex
  return sex ?? (/([ая]|Турель)$/.test(first) ? 'f' : /[оеё]$/.test(first) ? 'n' : 'm')
}

// no English: "с Дашас", but "со Скажеги"
export const withWhom = (name: string): string => `${/^[СЗШЖ][^аеёиоуыэюя]/.test(name) ? 'со' : 'с'} ${name}`
