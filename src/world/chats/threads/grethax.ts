// What is written from the ship without a shore.
import type { ChatContact, ChatPhoto, ChatThread } from '../tables.ts'

/**
 * Keyed by the same short names that the threads below use in who and before the | in a step. Only
 * taiplo and greglair are set up here; veklaith, dashas and hidreskan also speak in this module
 * but have no entry in this record. As the type is Record<string, ...>, the compiler will not
 * notice a misspelt key. The mask value lf_greglair is the same string as the need of the
 * greglair_index thread, so renaming it means changing both places. The sign text is also a key in
 * grethax.en.ts and has to be edited there too.
 */
export const grethaxContacts: Record<string, ChatContact> = {
  taiplo: { sign: 'Середина сегодня подешевела.' },
  greglair: { sign: 'Сплю. Печатаю тоже.', mask: 'lf_greglair', maskSign: '...' },
}

/**
 * The key grethax_jade is what the photo step in greglair_index names, so the two must be spelt
 * alike; the compiler cannot check this, as both are plain strings. The figs list is empty, so
 * this entry itself places no figures over the lf_jade background. The caption is a translated
 * text: «Уже пора» must match its key in grethax.en.ts. It is also quoted by the message straight
 * after the picture, «говорят, уже пора. куда?», so the photo step has to stay ahead of that line
 * and a new caption would need a new reply.
 */
export const grethaxPhotos: Record<string, ChatPhoto> = { grethax_jade: { bg: 'lf_jade', cap: 'Уже пора', figs: [] } }

/**
 * A spoken step is 'speaker|text'. A pick holds pairs of the player's line and the answer to it,
 * the answer again carrying its speaker. In veklaith_bun, «С зелёной.» is paired with «Хорошо.
 * Записано. Дважды.», and «Дашас не пересылать.» stands after the pick, outside both pairs, so it
 * must make sense after either choice. The need strings come in three shapes: a bare name
 * (lf_done), names joined by & with ! before one (lf_haven_in&!lf_q6_done), and ? with name=value
 * (?grethax_q9=done). Changing any text after the | or any player line also means changing its key
 * in grethax.en.ts.
 */
export const grethax: ChatThread[] = [
  {
    id: 'veklaith_bun',
    alone: true,
    who: 'veklaith',
    need: 'lf_haven_in&!lf_q6_done',
    steps: [
      'veklaith|Поезд стоит. Занавеска закрыта. Сквозняк приносит запах. Водоросли, кунжут, корица.',
      'veklaith|Вопрос служебный. Булочная на углу ещё с зелёной дверью?',
      {
        pick: [
          ['С зелёной.', 'veklaith|Хорошо. Записано. Дважды.'],
          ['Приди и посмотри.', 'veklaith|Возражение. Слабое.'],
        ],
      },
      'veklaith|Дашас не пересылать.',
    ],
  },
  {
    id: 'greglair_index',
    who: 'greglair',
    need: 'lf_greglair',
    steps: [
      'greglair|м-м. это я. архив. пишу лёжа',
      'greglair|нашла ваше дело. «{name}. Багаж». тонкое, подушка из него плохая',
      {
        pick: [
          ['Я скоро стану толще.', 'greglair|хорошо. оставлю место под ухом'],
          ['Вычеркни «багаж».', 'greglair|это не мне. это тому, кто вписал. я только сплю'],
        ],
      },
      { photo: 'grethax_jade', who: 'greglair' },
      'greglair|мне снимок сделали. говорят, уже пора. куда?',
    ],
  },
  {
    id: 'taiplo_rate',
    who: 'taiplo',
    need: '?grethax_q9=done',
    steps: [
      'taiplo|Дорогой клиент! Ящик проветрен, прилавок мой. Пересчитала всё, что она раздала с первой цены.',
      'taiplo|Два раза пересчитала. Второй раз сидя.',
      {
        pick: [
          [
            'Много вышло?',
            'taiplo|Триста довольных людей. Довольный человек не возвращается торговаться! Это убытки на поколения.',
          ],
          ['Я верну свою скидку.', 'taiplo|Не смей. Сойдёмся на том, что мне приятно.'],
        ],
      },
      'taiplo|Загляни на ярмарку. Двойная цена, для тебя половина. Подумай, прежде чем радоваться.',
    ],
  },
  {
    id: 'dashas_sea',
    who: 'dashas',
    need: 'grethax_sea_open',
    steps: [
      'dashas|Смотри, что я НЕ сняла! Пустой кадр. Это он рога показал, а я стояла и держала камеру в руках.',
      'dashas|Сто лет буду помнить. Это же лучше снимка?',
      {
        pick: [
          ['Лучше.', 'dashas|Тогда вешаю пустую рамку! Подпишу: «Дубль один».'],
          ['Попроси его повторить.', 'dashas|Он сказал: «Приём с девяти». Это же да?!'],
        ],
      },
    ],
  },
  {
    id: 'hidreskan_ticket',
    alone: true,
    who: 'hidreskan',
    need: 'lf_done',
    steps: [
      'hidreskan|Пассажир! Хидрескан пишет просто так. Хидрескан хотел написать слово «пассажир».',
      {
        pick: [
          ['Красивое слово.', 'hidreskan|Хидрескан напишет его ещё раз вечером.'],
          ['Проводник!', 'hidreskan|Ой. Хидрескан теперь весь день красный, под цвет формы.'],
        ],
      },
      { sticker: 'hidreskan_ok', who: 'hidreskan' },
    ],
  },
]
