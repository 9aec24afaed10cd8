// The tables of the squad exchange: what it pays, the guild's board, and the skills of an adventurer's card.
import type { AbilityDef } from '../../../core/content/abilities.ts'
import type { Condition } from '../../../core/content/conditions.ts'
import type { GiveRecord } from '../../../core/content/rewards.ts'
import { addEnTables } from '../../../core/english/tables.ts'

export interface MilestoneDef {
  id: string
  name: string
  /** The task, as the end of a sentence. */
  text: string
  need: Condition
  give: GiveRecord
  /** The hero who comes with it. */
  char?: string
}

export interface CardSkillDef {
  name: string
  /** Its label in the battle's list of skills. */
  short: string
  /** Display name of who teaches it. */
  teacher: string
  text: string
  ab: AbilityDef
}

export interface BoardQuestDef {
  /** Of the quest that it starts, at `step`. */
  id: string
  title: string
  text: string
  /** Stars on the card. */
  rank: number
  /** The reward in the town's own money. It is only shown. */
  doklo: number
  /** The forecast of efficiency, in per cent. */
  kpd: number
  map: string
  step: string
}

const MILESTONES: MilestoneDef[] = [
  {
    id: 'swap',
    name: 'Обмен',
    text: 'поменяться отрядами с Пугригре',
    need: 'ks_swap',
    give: { jade: 100, items: { mana: 2 } },
  },
  {
    id: 'board',
    name: 'Три задания с доски',
    text: 'выполнить три задания гильдии',
    need: 'ks_toads&ks_blast&ks_lake',
    give: { jade: 200, credits: 30_000, items: { mana: 3 } },
  },
  {
    id: 'lovraim',
    name: 'Подземелье Ловрайм',
    text: 'пройти Подземелье Ловрайм',
    need: 'ks_i3',
    give: { jade: 100, items: { exp2: 4 } },
  },
  {
    id: 'done',
    name: 'Финал',
    text: 'завершить историю',
    need: 'ks_done',
    give: { jade: 300, items: { mana: 5 } },
    char: 'pugrigre',
  },
]

/** Nobody fights in this world below this level. */
const FLOOR = 40

const SKILLS: Record<string, CardSkillDef> = {
  steal: {
    name: 'Кража',
    short: 'Кража',
    teacher: 'Брелоге',
    text: 'Урон и кража усиления или щита. Иногда приносит добычу.',
    ab: { name: 'Кража', target: 'single', fx: [{ k: 'dmg', m: 1 }, { k: 'steal' }] },
  },
  bind: {
    name: 'Связывание',
    short: 'Связывание',
    teacher: 'Брелоге',
    text: 'Слабый урон. Обычный враг пропускает ход, по нему попадает Рагепло.',
    ab: { name: 'Связывание', target: 'single', fx: [{ k: 'dmg', m: 0.5 }, { k: 'bind' }] },
  },
  drain: {
    name: 'Иссушающее касание',
    short: 'Касание',
    teacher: 'Ормеда',
    text: 'Тянет силы из самого здорового врага, даёт союзнику энергию и поднимает Гроракс.',
    ab: { name: 'Иссушающее касание', target: 'ally', noSelf: true, fx: [{ k: 'drain', m: 0.7 }] },
  },
}
// The battle shows what a skill does where it offers it.
for (const { ab, short, text } of Object.values(SKILLS)) Object.assign(ab, { short, text })

/** Each of these gives a point for the card. */
const SP_FLAGS = ['ks_cards', 'ks_toads', 'ks_blast', 'ks_lake']

const BOARD: BoardQuestDef[] = [
  {
    id: 'ks_qa',
    title: 'Гигантские жабы',
    text: 'Пять гигантских жаб на лугах у западной стены. Платим за каждую.',
    rank: 1,
    doklo: 25_000,
    kpd: 34,
    map: 'ax_meadow',
    step: 'go',
  },
  {
    id: 'ks_qb',
    title: 'Обход холма у старого замка',
    text: 'Жители жалуются на ежедневный грохот с холма. Проверить и доложить.',
    rank: 1,
    doklo: 10_000,
    kpd: 41,
    map: 'ax_fort',
    step: 'hill',
  },
  {
    id: 'ks_qc',
    title: 'Очистить озеро',
    text: 'Вода в озере испортилась. Нужен жрец, который её очистит. Аллигаторы прилагаются.',
    rank: 2,
    doklo: 30_000,
    kpd: 12,
    map: 'ax_lake',
    step: 'go',
  },
]

export const MIVVEL = { MILESTONES, FLOOR, BOARD, SKILLS, SP_FLAGS }
addEnTables({ MIVVEL })
