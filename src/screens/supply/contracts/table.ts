// The contracts: fixed bundles for jade, each so many times in its period.
import type { GiveRecord } from '../../../core/content/rewards.ts'
import { addEnTables } from '../../../core/english/tables.ts'

/** The station's calendar runs fast: its week is an hour, its version six. */
export const CONTRACT_PERIODS = {
  week: { ms: 3_600_000, label: 'неделя' },
  version: { ms: 21_600_000, label: 'версия' },
}

export type Bundle = Pick<GiveRecord, 'items' | 'credits'>

export interface ContractDef {
  id: string
  name: string
  rar: 3 | 4 | 5
  /** In jade. */
  price: number
  /** Purchases a period; without a period, in the whole game. */
  limit: number
  period: keyof typeof CONTRACT_PERIODS | null
  /** The chest on its card. */
  look: string
  text: string
  give: Bundle
  /** So many of the options in `from` have to be chosen. */
  pick?: number
  from?: Bundle[]
}

/** One good of a bundle; credits have the id "credits". */
export interface ContractLot {
  id: string
  n: number
}

export const contractLots = ({ items, credits }: Bundle): ContractLot[] => [
  ...Object.entries(items ?? {}).map(([id, n]) => ({ id, n })),
  ...(credits ? [{ id: 'credits', n: credits }] : []),
]

const GRAND = 'Лоплас заранее вычислила, что вам понадобится. Из вежливости она оставила в договоре пустые клетки.'
const PLAIN = 'Типовой договор со станцией «Кайскин». Куклы собрали ящик, пересчитали и расписались за вас.'

const options = (items: Record<string, number>): Bundle[] => Object.entries(items).map(([id, n]) => ({ items: { [id]: n } }))

export const CONTRACTS: ContractDef[] = [
  {
    id: 'c_coop',
    name: 'Лоплас: Контракт стратегического сотрудничества',
    rar: 5,
    price: 2680,
    limit: 5,
    period: 'version',
    look: 'grand',
    text: GRAND,
    give: { items: { spass: 10 } },
    pick: 3,
    from: options({ resin: 2, remains: 1600, tears: 480, exp3: 200 }),
  },
  {
    id: 'c_support',
    name: 'Лоплас: Контракт стратегической поддержки',
    rar: 5,
    price: 720,
    limit: 5,
    period: 'version',
    look: 'grandDark',
    text: GRAND,
    give: {},
    pick: 2,
    from: options({ resin: 1, remains: 800, tears: 240, exp3: 100 }),
  },
  {
    id: 'c_aid',
    name: '«Кайскин»: Контракт на снабжение Гробракс',
    rar: 4,
    price: 880,
    limit: 1,
    period: null,
    look: 'aid',
    text: PLAIN,
    give: { items: { exp3: 60 }, credits: 24_000 },
  },
  {
    id: 'c_fuel',
    name: '«Кайскин»: Контракт на восполнение топлива',
    rar: 4,
    price: 240,
    limit: 1,
    period: 'week',
    look: 'fuel',
    text: PLAIN,
    give: { items: { fuel: 2 }, credits: 3_000 },
  },
  {
    id: 'c_quest',
    name: '«Кайскин»: Контракт на совместные приключения',
    rar: 3,
    price: 180,
    limit: 2,
    period: 'week',
    look: 'quest',
    text: PLAIN,
    give: { items: { exp2: 25, exp1: 60 }, credits: 5_000 },
  },
  {
    id: 'c_roam',
    name: '«Кайскин»: Контракт на поставки в путешествиях',
    rar: 4,
    price: 330,
    limit: 8,
    period: 'version',
    look: 'roam',
    text: PLAIN,
    give: { items: { exp3: 20, exp2: 15 }, credits: 12_000 },
  },
  {
    id: 'c_res2',
    name: '«Кайскин»: Контракт на снабжение материалами 2',
    rar: 4,
    price: 660,
    limit: 5,
    period: 'version',
    look: 'res2',
    text: PLAIN,
    give: { items: { tears: 150 }, credits: 12_000 },
  },
]

addEnTables({ CONTRACTS, CONTRACT_PERIODS })
