// The promo codes, each with the letter that brings its gift.
import { BRAND } from '../../../core/brand.ts'
import type { MailDef } from '../../../core/content/mail.ts'

/**
 * A letter without its id and need, because rules.ts makes both from the code: KELTUR41 gives
 * promo_KELTUR41.
 */
export interface Promo extends Omit<MailDef, 'id' | 'need'> {
  /** In capitals, without blanks or hyphens. */
  code: string
  /** The last day on which it is taken, as 2026-12-31. */
  until?: string
}

/**
 * A code must be unique, as the search stops at the first match. It is also the key under which a
 * save remembers the redeeming, so a renamed code could be taken again. One that is removed stays
 * in the player's list with an empty title. The dialog sets 16 as its max, which a new code has to
 * fit.
 */
export const PROMOS: Promo[] = [
  {
    code: 'BRONKETHALUD',
    title: 'Подарок Экспресса',
    from: BRAND.team,
    give: { jade: 50, credits: 10000 },
    text: [
      'Дорогой пассажир!',
      'Этот код весь экипаж придумывал за ужином, каждый по две буквы. Что он значит, выяснить не удалось, поэтому решили: пусть значит «хорошо, что вы с нами». Подарок собирали так же, вскладчину.',
    ],
  },
  {
    code: 'KELTUR41',
    title: 'Билет от Хидрескан',
    from: 'Хидрескан',
    give: { jade: 60, items: { fuel: 1 } },
    text: [
      'Уважаемый пассажир!',
      'Хидрескан нашёл за подкладкой фуражки билет номер сорок один. Билет счастливый: Хидрескан проверил и чуть не съел. Теперь он ваш. Топливо к билету прилагается, пить его нельзя.',
    ],
  },
  {
    code: 'VASKINO27',
    title: 'Записка с тележки',
    from: 'Хидрескан',
    give: { jade: 30, credits: 5000 },
    text: [
      'Пассажиру, который читает мелкий шрифт!',
      'Хидрескан написал этот код на нижней полке чайной тележки и двадцать семь дней ждал, кто нагнётся. Вот награда. Раз уж пассажир всё равно внизу: там где-то ложечка.',
    ],
  },
]
