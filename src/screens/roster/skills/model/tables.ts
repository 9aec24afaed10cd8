// The categories of abilities, their labels, and the form in which one ability is told.
import type { TargetKind } from '../../../../core/content/abilities.ts'
import type { ContactTag } from '../../../../core/content/heroes.ts'
import type { ElementId } from '../../../../core/elements.ts'
import { addEnTables } from '../../../../core/english/tables.ts'

export { percent as fmtPct } from '../../../../core/trace-texts.ts'

export const NODE_ORDER = ['basic', 'skill', 'ult', 'talent', 'tech', 'contact', 'fusions'] as const
export type NodeId = (typeof NODE_ORDER)[number]
export type AbilityKind = Exclude<NodeId, 'contact' | 'fusions'> | 'enhanced'

export interface SkillCategory {
  badge: string
  wheel: string
  short: string
  col: string
  /** The key in battle. */
  key: string
}

const category = (name: string, col: string, key: string, short = name): SkillCategory => ({
  ...{ badge: name, wheel: name, short, col, key },
})

export const SKILL_CATS: Record<NodeId, SkillCategory> = {
  basic: category('Базовая атака', '#4a6382', 'Q', 'Атака'),
  skill: category('Навык', '#8a6d3b', 'E'),
  ult: category('Сверхспособность', '#6e4887', '1–4'),
  talent: category('Талант', '#38757a', 'Пасс.'),
  tech: category('Техника', '#9e5a34', 'E'),
  contact: category('Контакт', '#3a7d5c', 'T'),
  fusions: category('Слияния', '#8c4662', 'R'),
}

export const TARGET_TAGS: Record<TargetKind, string> = {
  single: 'Одиночная атака',
  blast: 'Взрывная атака',
  all: 'Групповая атака',
  bounce: 'Отскок',
  ally: 'Поддержка союзника',
  allies: 'Поддержка отряда',
  self: 'Усиление / Защита',
}

export const TAG_LABELS: Record<ContactTag, string> = {
  joke: 'Шутка',
  cute: 'Милота',
  threat: 'Напор / Угроза',
  science: 'Наука / Логика',
  kind: 'Доброта / Честь',
  sing: 'Музыка / Артистизм',
  bribe: 'Выгода / Сделка',
  silent: 'Хладнокровие',
  weird: 'Эксцентрика',
}

export const ELEM_ADJ: Record<ElementId, string> = {
  phys: 'физический урон',
  fire: 'огненный урон',
  ice: 'ледяной урон',
  elec: 'электрический урон',
  wind: 'ветряной урон',
  quant: 'квантовый урон',
  imag: 'мнимый урон',
}

addEnTables({ SKILL_CATS, TARGET_TAGS, TAG_LABELS, ELEM_ADJ })

export const ROMAN = ['I', 'II', 'III', 'IV', 'V', 'VI']

export type StatRow = readonly [label: string, value: string]

/** A bonus ability or an eidolon that changes an ability. */
export interface SkillExtra {
  /** `a2` to `a6`, `e1` to `e6`. */
  id: string
  kind: 'trace' | 'eid'
  title: string
  tag: string
  /** The hero has it. */
  open: boolean
  text: string
}

/** What one tab of the skill card shows, in the current language. */
export interface SkillForm {
  subId: string
  /** The label of its tab. */
  pill: string
  badge: string
  title: string
  tag: string
  /** The level shown, and the one that the hero really has. */
  lv: number | null
  baseLv?: number
  /** Levels that eidolons add. */
  up: number
  maxLv: number
  stats: readonly StatRow[]
  /** Paragraphs, parted by an empty line. */
  full: string
  short: string
  extras: readonly SkillExtra[]
}

/** What the forms without a level share. */
export const LEVELLESS = { lv: null, up: 0, maxLv: 1, extras: [] } as const

export const paragraphs = (...texts: string[]): string => texts.join('\n\n')
