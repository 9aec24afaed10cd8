// The things in the parlour car.
import type { ScriptStep } from '../../script.ts'
import { talk } from '../talk.ts'
import { BROADCAST } from './broadcast.ts'

/**
 * Maps the things in the car to script steps, which run from top to bottom unless a jump leads to
 * a label such as '#pour'. The first cup skips the check of the day, because exp_coffee is not yet
 * set; later cups depend on the day mark that pouring leaves. The photo wall tells its
 * introduction once, and the drawing once after both vo_lamp_ok and ending are set. Whichever
 * lines are skipped, its steps end by opening the photo book.
 */
export const parlor = {
  exp_nav: [{ ui: 'nav' }],
  exp_warp: [{ ui: 'warp' }],
  exp_calyx: [{ ui: 'calyx' }],
  exp_phono: [{ ui: 'phono' }],
  exp_books: [{ ui: 'databank', section: 'books' }],
  // One cup a day.
  exp_quainyk_coffee: [
    { if: '!exp_coffee', jump: 'pour' },
    { day: 'coffee', jump: 'pour' },
    '|Кофейник пуст. Квайник варит раз в день: чаще не выдерживает посуда.',
    { end: true },
    '#pour',
    { flag: 'exp_coffee' },
    { day: 'coffee' },
    '|Кофе налит доверху. Ложка стоит сама.',
    { give: { items: { coffee: 1 } } },
  ],
  exp_photowall: [
    { if: 'exp_wall_seen', jump: 'kid' },
    { flag: 'exp_wall_seen' },
    '|Сорок снимков Веклайт. На каждом он выходит из кадра.',
    { if: '!exp_dashas', jump: 'kid' },
    '|А сорок первый твой: стоишь у окна и не убегаешь.',
    '#kid',
    { if: '!vo_lamp_ok|!ending|exp_wall_drawing', jump: 'wall' },
    { flag: 'exp_wall_drawing' },
    '|Между снимками висит рисунок: светящийся человек и фонарик. Подпись: «А почему ты не пишешь?»',
    '#wall',
    { ui: 'book', book: 'photos' },
  ],
  exp_guestbook: [{ ui: 'book', book: 'guests' }],
  exp_trolley: talk('trolley', {
    '': [
      '|Тележка едет по вагону сама и останавливается у того, кто голоден.',
      ['|Тележка останавливается у {name}. На ней миска супа и ложка, повёрнутая ручкой.', { give: { items: { soup: 1 } } }],
      '|Тележка проверяет {name} и едет дальше. Кто-то ещё не ужинал.',
    ],
  }),
  exp_mirror: ['|Отражение моргает на полсекунды позже.'],
  exp_broadcast: BROADCAST,
} satisfies Record<string, ScriptStep[]>
