// Russian texts give both genders in braces, as words ({он|она}) or as endings (Вышел{|ла}). English needs only the words.

const PAIRS: Readonly<Record<string, string>> = {
  'Дитрон|Дифин': '{Dytron|Dyfyn}',
  'он|она': '{he|she}',
  'Он|Она': '{He|She}',
  'его|её': '{his|her}',
  'Его|Её': '{His|Her}',
  'ему|ей': '{him|her}',
  'им|ей': '{him|her}',
  'ним|ней': '{him|her}',
  'парень|девушка': '{guy|girl}',
  'парня|девушку': '{guy|girl}',
  'парню|девушке': '{guy|girl}',
  'братец|сестрица': '{brother|sister}',
  'брат|сестра': '{brother|sister}',
  'друг|подруга': '{friend|friend}',
  'герой|героиня': '{hero|heroine}',
  'господин|госпожа': '{master|mistress}',
  'чужак|чужачка': '{stranger|stranger}',
  'новичок|новенькая': '{rookie|rookie}',
}

const GROUP = /([а-яА-ЯёЁ]*)\{([^{}|]*)\|([^{}|]*)\}/g

/** Puts English words in the place of gendered ones and drops gendered endings. */
export const withoutGender = (text: string, tr: (text: string) => string): string =>
  text.replace(GROUP, (_, stem: string, he: string, she: string) => {
    if (!stem) {
      const known = PAIRS[`${he}|${she}`]
      if (known) return known
      if (he.length > 3 && /[Ѐ-ӿ]/.test(he)) return `{${tr(he)}|${tr(she)}}`
    }
    return stem + he
  })
