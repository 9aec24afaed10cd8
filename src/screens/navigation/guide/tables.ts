// The guide's preface, and the categories of its index.
import { addEnTables } from '../../../core/english/tables.ts'
import type { IndexCategory } from '../../../world/guide/sources.ts'
import { KIND_NAME } from '../../relics/domains/kinds.ts'

export const GUIDE_RULES = {
  intro: [
    'Дорогой читатель! Раз вы открыли правила, вы уже заблудились. Ничего страшного: эта книга целиком написана из такого положения.',
    'Здесь сказано, куда идти, что оттуда нести и кому отдать. Нажмите «Войти», и книга сама доставит вас к ближайшему якорю. Условия два: тот якорь вы уже нашли, а сами стоите у другого или в безопасной зоне. Из середины драки я никого не вывожу.',
    'Все сведения проверены лично. Больше не буду.',
  ],
  sign: 'Ваш Тавренц, проездом',
}

/**
 * A category is chosen by its position in GUIDE_INDEX, while `id` is what `guideIndexList` gets to
 * build its rows.
 */
export interface GuideCategory {
  id: IndexCategory
  label: string
  sub: string
  icon: string
  /** Has to show on paper and on ink. */
  col: string
  /** The section whose lock closes it too. */
  section?: string
}

/**
 * The screen's `cat` is an index into this array, so moving an entry changes which category a
 * given number shows. 'target' has its label written out, since it is not a kind of domain; the
 * others take theirs from KIND_NAME and so match the names used for domains.
 */
export const GUIDE_INDEX: GuideCategory[] = [
  { id: 'target', label: 'Цель развития', sub: 'Кому и чего не хватает', icon: 'chars', col: '#c8743c' },
  { id: 'golden', label: KIND_NAME.golden, sub: 'Опыт, эфир и кредиты', icon: 'calyx', col: '#c49a2c' },
  { id: 'crimson', label: KIND_NAME.crimson, sub: 'Материалы Следов', icon: 'calyx', col: '#d04848' },
  { id: 'shadow', label: KIND_NAME.shadow, sub: 'Материалы возвышения', icon: 'smat', col: '#9468dc' },
  { id: 'cavern', label: KIND_NAME.cavern, sub: 'Наборы реликвий', icon: 'relic', col: '#2ea092' },
  { id: 'echo', label: KIND_NAME.echo, sub: 'Редкие материалы Следов', icon: 'foes', col: '#e06c3a' },
]

// The tables are passed under their own variable names, so renaming a constant also changes the
// key it is registered by.
addEnTables({ GUIDE_RULES, GUIDE_INDEX })
