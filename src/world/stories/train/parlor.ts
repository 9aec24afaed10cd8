// The things in the parlour car.
import type { ScriptStep } from '../../script.ts'

export const parlor = {
  exp_nav: [{ ui: 'nav' }],
  exp_warp: [{ ui: 'warp' }],
  exp_calyx: [{ ui: 'calyx' }],
  exp_phono: [{ ui: 'phono' }],
  exp_books: [{ ui: 'databank', section: 'books' }],
  exp_quainyk_coffee: [
    { day: 'coffee', jump: 'no' },
    { day: 'coffee' },
    '|Кофе налит доверху. Ложка стоит сама.',
    { give: { items: { coffee: 1 } } },
    { end: true },
    '#no',
    '|Кофейник смотрит с упрёком: на сегодня хватит.',
  ],
  exp_photowall: [
    '|Сорок снимков Веклайт. На каждом он выходит из кадра.',
    { if: '!exp_dashas', jump: 'kid' },
    '|Сорок первый твой. Ты в кадре. Стоишь.',
    '#kid',
    { if: '!vo_lamp_ok|!ending', jump: 'end' },
    '|Между снимками висит рисунок: светящийся человек и фонарик. Подпись: «А почему ты не пишешь?»',
    '#end',
  ],
  exp_guestbook: ['|Последняя запись: «Ехал хорошо, вышел не там. Спасибо». Без подписи.'],
  exp_trolley: ['|Тележка едет по вагону сама и останавливается у того, кто голоден.'],
  exp_mirror: ['|Отражение моргает на полсекунды позже.'],
  exp_broadcast: ['|На экране помехи. Помехи смотрят в ответ.'],
} satisfies Record<string, ScriptStep[]>
