// How a hero's way of talking to foes is told, and which families answer it.
import { CONTACT, type Mood } from '../../../../core/content/contact.ts'
import type { CharDef, ContactApproach, ContactTag } from '../../../../core/content/heroes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { plural } from '../../../../core/plural.ts'
import { TUNING } from '../../../../core/tuning.ts'
import { SKILLS_INFO } from './entries.ts'
import { LEVELLESS, paragraphs, type SkillForm, TAG_LABELS } from './tables.ts'

/** The names of the families, by how they answer. */
export function contactMatrix(tag: ContactTag): { eager: string[]; happy: string[]; bad: string[] } {
  // `marks` both selects and labels: a family is kept when its mood has a mark, and the mark is
  // added to its name. The empty mark counts as a match, hence the test against undefined and not
  // for truth.
  const answering = (marks: Partial<Record<Mood, string>>): string[] =>
    Object.values(CONTACT).flatMap(({ name, react }) => {
      // A family with no reaction to this approach becomes 'none', which no call below has a mark
      // for, so it appears in none of the three lists.
      const mark = marks[react[tag] ?? 'none']
      return mark === undefined ? [] : name + mark
    })
  // Two moods share the last list, so only there do the names need a suffix to tell them apart.
  return {
    eager: answering({ eager: '' }),
    happy: answering({ happy: '' }),
    bad: answering({ angry: inLang(' (злость)'), scared: inLang(' (испуг)') }),
  }
}

/**
 * `idx` counts from zero and also picks the scene, so the scenes in a hero's texts must stand in
 * the order of its approaches. Index 0 gives the id `contact_0` and a pill that begins with '1.'.
 */
export function buildContactForm(kitId: string, kit: CharDef, { name, tag }: ContactApproach, idx: number): SkillForm {
  const label = TAG_LABELS[tag]
  const matrix = contactMatrix(tag)
  // An empty list joins to an empty string, which the `||` fallbacks below turn into words or a
  // dash.
  const [eager, happy, bad] = [matrix.eager, matrix.happy, matrix.bad].map((names) => names.join(', '))
  const nobody = t('нет уязвимых семейств', 'no family is open to it')
  const enough = TUNING.contactThreshold
  const points = t(`${enough} ${plural(enough, 'очко', 'очка', 'очков')}`, `${enough} points`)
  const scene =
    SKILLS_INFO[kitId]?.contact?.[idx]?.scene ??
    t(
      `${kit.name} обращается к противнику в бою, используя переговорный подход «${label}» («${name}»).`,
      `${kit.name} speaks to the enemy in battle. Approach: ${label} ("${name}").`,
    )
  // The two outcomes are joined by a single line break further down, which keeps them together in
  // one paragraph between the scene and the bad reactions.
  const wins = [
    `${t(`Вызывает Интерес (трофей за ${points})`, `Stirs Interest (a trophy for ${points})`)}: ${eager || nobody}.`,
    `${t(`Вызывает Довольство (мирный уход за ${points})`, `Brings Contentment (leaves in peace for ${points})`)}: ${happy || nobody}.`,
  ]
  return {
    ...LEVELLESS,
    subId: `contact_${idx}`,
    pill: `${idx + 1}. ${name}`,
    badge: 'Контакт · Переговоры',
    title: name,
    tag: t('Переговоры · ', 'Negotiation · ') + label,
    stats: [
      ['Подход', label + t(' (клавиша T в бою)', ' (key T in battle)')],
      ['Порог успеха', points + t(' одного настроения', ' of one mood')],
    ],
    full: paragraphs(
      scene,
      wins.join('\n'),
      `${t('Вызывает Злость или Страх', 'Causes Anger or Fear')}: ${bad || inLang('нет')}.`,
    ),
    short: t(
      `Подход «${label}». Интерес (трофей): ${eager || '—'}. Довольство (уход): ${happy || '—'}.`,
      `Approach: ${label}. Interest (trophy): ${eager || '—'}. Contentment (leaves): ${happy || '—'}.`,
    ),
  }
}

/**
 * A function and not a constant, so that `t` picks the language in force when the form is asked
 * for.
 */
export function noContactForm(): SkillForm {
  const text = t('Этот персонаж с противниками не разговаривает.', 'This character does not talk to enemies.')
  return {
    ...LEVELLESS,
    ...{ subId: 'none', pill: t('Нет подходов', 'No approaches'), badge: 'Контакт', title: 'Переговоры', tag: 'Контакт' },
    ...{ stats: [], full: text, short: text },
  }
}
