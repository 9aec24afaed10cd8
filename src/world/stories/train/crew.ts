// What the crew says between stops.
import type { ScriptStep } from '../../script.ts'

export const crew = {
  hidreskan_talk: [
    { if: '?pc_rewards=talk', jump: 'gift' },
    {
      menu: [
        ['Буфет', 'shop'],
        ['Подарки за уровень', 'lvl', 'pc_rewards_done'],
        ['Как дела?', 'talk'],
      ],
      exit: ['Потом', 'bye'],
    },
    '#shop',
    { ui: 'shop', id: 'express' },
    { end: true },
    '#lvl',
    { ui: 'tlrewards' },
    { end: true },
    '#talk',
    {
      one: [
        'hidreskan|Хидрескан проверил расписание. Расписание в порядке. Хидрескан волнуется.',
        'hidreskan|Пассажир ел? Багаж не кормят, но Хидрескан не видел.',
        'hidreskan|Хидрескан помыл полку. Теперь полка скользкая и гордая.',
      ],
    },
    { end: true },
    '#gift',
    { script: 'pc_rewards_talk' },
    '#bye',
  ],
  quainyk_talk: [
    { if: '!departed', jump: 'go' },
    {
      one: [
        'quainyk|Дорогу помню наполовину. Вторую половину помнит кофе.',
        'quainyk|До поворота чашка. После поворота держите её двумя руками.',
      ],
    },
    { end: true },
    '#go',
    { script: 'exp_depart' },
  ],
  lablun_talk: [
    {
      one: [
        'lablun|Кадр первый: вы садитесь. Кадр второй: вы слушаете, коллега. Кадра три нет, уснули оба.',
        'lablun|Трость просит не трогать. Она спит чутко.',
      ],
    },
  ],
  veklaith_talk: [
    { one: ['veklaith|Архив цел. Две полки новых. Одна о тебе. Пустая. Записано.', 'veklaith|Хороший кофе. Не шучу.'] },
  ],
  dashas_talk: [
    {
      one: [
        'dashas|Версия сорок три: меня тоже забыли на складе. Снимаем?',
        'dashas|Не смотри в объектив! Смотри, будто едешь домой. Ладно, дубль два.',
      ],
    },
  ],
  pc_rewards_talk: [
    { recap: 'Подарок с опозданием', text: 'Хидрескан хранил подарки за каждый уровень. Теперь у них есть окошко.' },
    'hidreskan|Хидрескан копил подарки с первого уровня. Они разложены по грусти.',
    '@|Начнём с самого грустного.',
    'hidreskan|Он липкий.',
    { give: { items: { pass: 1 } } },
    { flag: 'pc_rewards_done' },
    { quest: 'pc_rewards', step: 'done' },
  ],
} satisfies Record<string, ScriptStep[]>
