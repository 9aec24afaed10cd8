// What is written for the convention: its days, the letter that invites to it, and what its guests leave in the guest book.
import { nightBanners } from '../../core/content/banners/night.ts'
import { GUESTS, type GuestRow } from '../../core/content/guest-book.ts'
import { ITEMS } from '../../core/content/items.ts'
import { MAIL, type MailDef } from '../../core/content/mail.ts'
import { addEnTables } from '../../core/english/tables.ts'

const { con, alley } = nightBanners

/** The names are only names: a day comes with every day of play. */
export const DAYS = [
  { label: 'Четверг', badges: 2 },
  { label: 'Пятница', badges: 2 },
  { label: 'Суббота', badges: 3 },
  { label: 'Воскресенье', badges: 3 },
]

export const COL: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(con.stars).map(([id, { col }]) => [id, col]),
)

/** The prints that the alley offers beside any heroine's cone. */
export const ALLEY4 = alley.stars.blipefor.four

const LETTER: MailDef = {
  id: 'v14_tromito',
  from: 'Экипаж поезда',
  title: 'Дусайт',
  need: 'express_intro',
  give: { items: { badge: 10 } },
  text: [
    'Дусайт! Так там здороваются. Дашас уже выучила и здоровается так с чайником.',
    'Ночью в тамбуре появилась лишняя дверь с табличкой «Вход по бейджам». Хидрескан пошёл её снимать и вернулся с пакетом наклеек. За дверью конвент Тромито.',
    'Ищи его на экране прыжка. На главной сцене выступают Блипефор, Шожим и Клидрифакс, в Аллее художников продают их световые конусы.',
    'В конверте 10 бейджей. Ещё один дадут при регистрации и десять за четыре дня конвента. Носи на шее, а то Хидрескан волнуется.',
  ],
}
MAIL.push(LETTER)

const NOTES: GuestRow[] = [
  ['%has_blipefor', 'Блипефор', 'Расписка: взято одно место у окна. Поезд отличный, пока оставляю. Б.'],
  ['%has_shozhim', 'Шожим', 'Здесь можно спать без костюма. Лучший поезд. Это можно записывать. Ш.'],
  ['%has_klidryfax', 'Клидрифакс', 'Поезд осмотрен. Образцовый. Ещё раз: образцовый! Клидрифакс, Тромито.'],
]
GUESTS.push(...NOTES)

export const TROMITO_BANNER = {
  BANNERS: { con, alley },
  ITEMS: { badge: ITEMS.badge },
  DAYS,
  MAIL: LETTER,
  COL,
  ALLEY4,
  GUESTS: NOTES,
}
addEnTables({ TROMITO_BANNER })
