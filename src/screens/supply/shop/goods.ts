// What the supply shop sells for the starlight and the embers that draws leave behind.
import { addEnTables } from '../../../core/english/tables.ts'
import type { GlowCurrency } from '../../../world/draws/glow.ts'

export interface SupplyRow {
  /** Unique over both currencies. */
  id: string
  kind: 'item' | 'credits' | 'cone' | 'char'
  /** The item, cone or hero that is granted; for credits only their icon. */
  ref: string
  /** Units a purchase; 1 when absent. */
  per?: number
  price: number
  /** Purchases an hour; any number when absent. */
  limit?: number
  /** A former price. */
  was?: number
  /** Cones and heroes are described by their own tables. */
  text?: string
}

/** The two four-star heroes of the hour stand before the other goods for starlight. */
export const HERO_PRICE = 140

const SPECIAL_PASS = 'Один прыжок события. Билет с красной полосой: пассажир едет к кому-то определённому.'
const STANDARD_PASS = 'Один стандартный прыжок. Станция назначения не указана, но кто-нибудь да встретит.'
const TRACKS = 'Нужна для высших Следов. Стрелочник уверяет, что запасная и что никто никуда не свернёт.'

const cone = (ref: string): SupplyRow => ({ id: `s_${ref}`, kind: 'cone', ref, price: 600, limit: 1 })

/** At most ten a currency, the heroes included: the shelves don't scroll. */
export const SUPPLY: Record<GlowCurrency, SupplyRow[]> = {
  starlight: [
    { id: 's_spass', kind: 'item', ref: 'spass', price: 20, text: SPECIAL_PASS },
    { id: 's_pass', kind: 'item', ref: 'pass', price: 20, text: STANDARD_PASS },
    { id: 's_tracks', kind: 'item', ref: 'tracks', price: 30, limit: 2, text: TRACKS },
    ...['dripilam', 'vradoklu', 'moment', 'makovrom', 'totor'].map(cone),
  ],
  embers: [
    { id: 'e_spass', kind: 'item', ref: 'spass', price: 75, was: 150, limit: 5, text: SPECIAL_PASS },
    { id: 'e_pass', kind: 'item', ref: 'pass', price: 75, was: 150, limit: 5, text: STANDARD_PASS },
    { id: 'e_tracks', kind: 'item', ref: 'tracks', price: 150, limit: 2, text: TRACKS },
    {
      id: 'e_fuel',
      kind: 'item',
      ref: 'fuel',
      price: 100,
      limit: 1,
      text: 'Восстанавливает 60 энергии освоения. Одна банка в одни руки: остальное нужно самому поезду.',
    },
    {
      id: 'e_tears',
      kind: 'item',
      ref: 'tears',
      per: 10,
      price: 30,
      limit: 10,
      text: 'Заменяют недостающие материалы Путей в Следах. Собраны в спальном вагоне, с согласия спящих.',
    },
    {
      id: 'e_scion',
      kind: 'item',
      ref: 'scion1',
      per: 9,
      price: 12,
      text: 'Материал для Следов и возвышения. Кромвиль возит его издалека и не любит вопросов о дороге.',
    },
    {
      id: 'e_artifex',
      kind: 'item',
      ref: 'artifex1',
      per: 9,
      price: 12,
      text: 'Материал для Следов и возвышения. Кромвиль отсчитывает по девять: десятый всегда куда-то уползает.',
    },
    {
      id: 'e_exp',
      kind: 'item',
      ref: 'exp2',
      per: 4,
      price: 16,
      limit: 20,
      text: 'По 5 000 опыта герою. Забыты в купе прежними пассажирами, закладки на месте.',
    },
    {
      id: 'e_aether',
      kind: 'item',
      ref: 'aether2',
      per: 4,
      price: 16,
      limit: 20,
      text: 'По 2 000 опыта световому конусу. Оседает на окнах после каждого прыжка.',
    },
    {
      id: 'e_credits',
      kind: 'credits',
      ref: 'credits',
      per: 10_000,
      price: 10,
      text: 'Пепел по весу, кредиты по счёту. Курс не менялся с тех пор, как потеряли табличку.',
    },
  ],
}

addEnTables({ SUPPLY })
