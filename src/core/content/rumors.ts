// Rumours on sale: what each one tells, and what comes true with it.
import { BUFFET_DISCOUNT } from './shops.ts'

export interface RumorDef {
  /** Also the flag that buying it sets. */
  id: string
  /** Who sells it. */
  who: string
  cost: number
  title: string
  text: string
  effect: string
}

export const RUMORS: RumorDef[] = [
  {
    id: 'rumor_discount',
    who: 'queblik_mabreska',
    cost: 600,
    title: 'Проводник и комплименты',
    text: 'Если похвалить уши проводника, буфет дешевеет. Хвалить надо оба: он сравнивает.',
    effect: `Цены в буфете поезда ниже на ${100 * BUFFET_DISCOUNT}%.`,
  },
  {
    id: 'rumor_sword',
    who: 'queblik_mabreska',
    cost: 900,
    title: 'Меч под прилавком',
    text: 'В Солвенге под прилавком лежит карточка с мечом. Продавец клянётся, что это закладка.',
    effect: 'В магазине Солвенг появляется световой конус за 3500 кредитов.',
  },
  {
    id: 'rumor_kind',
    who: 'queblik_mabreska',
    cost: 1200,
    title: 'Стылые скучают по разговорам',
    text: 'Один мой знакомый поздоровался со Стылым. Тот ответил через четырнадцать лет, зато вежливо.',
    effect: 'Стылые не злятся на разговоры, а Довольство всех врагов растёт вдвое быстрее.',
  },
  {
    id: 'rumor_echo',
    who: 'queblik_mabreska',
    cost: 1500,
    title: 'Зверь с платформы жив',
    text: 'Тот большой зверь со станции остался в памяти симулятора. Симулятор просил никому не говорить. Поэтому полторы тысячи.',
    effect: 'В симуляторе открывается Фахат «Последняя строка».',
  },
  {
    id: 'rumor_dripilam',
    who: 'queblik_mabreska',
    cost: 2500,
    title: 'Хозяйка прячет лучший товар',
    text: 'У хозяйки лавки в Бригевро за мешками стоит ещё один мешок. Что в нём, она не скажет. Я скажу, но это дороже.',
    effect: 'В магазине Бригевро появляется редкий световой конус за 15 000 кредитов.',
  },
]
