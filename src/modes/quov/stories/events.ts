// What can wait in the frames of a run.
import { EVENTS } from '../tables.ts'
import type { QuovEventDef } from '../types.ts'

/**
 * The key of a row is what a saved run keeps as its event, and stored.ts refuses an event whose
 * key is not in EVENTS, so renaming a key here costs the runs that stand in that event. In these
 * rows the script is 'quov_ev_' and the key, as in tea and quov_ev_tea, while art is free: club
 * shows 'fist' and tuner shows 'gear'. Where worlds is given it lists world numbers, and gaps are
 * meant literally: tea has 2 and 4, without 3. satisfies checks the rows against QuovEventDef but
 * keeps their exact keys and values in the type.
 */
const events = {
  zizhat: { kind: 'event', title: 'Идея Зижат', art: 'frame', script: 'quov_ev_zizhat' },
  lottery: { kind: 'event', title: 'Лотерея Плолок', art: 'mask', script: 'quov_ev_lottery' },
  robot: { kind: 'event', title: 'Ремонтный робот', art: 'robot', script: 'quov_ev_robot' },
  bank: { kind: 'event', title: 'Банк времени', art: 'clock', script: 'quov_ev_bank' },
  sea: { kind: 'event', title: 'Голос моря', art: 'shell', script: 'quov_ev_sea' },
  puppet: { kind: 'event', title: 'Пыльная кукла', art: 'puppet', script: 'quov_ev_puppet' },
  queblik: { kind: 'event', title: 'Сапоги в сугробе', art: 'snow', worlds: [2, 3, 4], script: 'quov_ev_queblik' },
  tea: { kind: 'event', title: 'Чай на посту', art: 'tea', worlds: [2, 4], script: 'quov_ev_tea' },
  merchant: { kind: 'trade', title: 'Галактический торговец', art: 'merchant', script: 'quov_ev_merchant' },
  flea: { kind: 'trade', title: 'Лавка Клогайде', art: 'flea', worlds: [3, 4], script: 'quov_ev_flea' },
  tuner: { kind: 'trade', title: 'Мастерская Логас', art: 'gear', script: 'quov_ev_tuner' },
  club: { kind: 'encounter', title: 'Круг поединков', art: 'fist', worlds: [3, 4], script: 'quov_ev_club' },
  dazazar: { kind: 'encounter', title: 'Свинка-копилка пространства', art: 'dazazar', script: 'quov_ev_dazazar' },
  legion: { kind: 'encounter', title: 'Зов Вома', art: 'legion', script: 'quov_ev_legion' },
} satisfies Record<string, QuovEventDef>

// The rows are copied into the shared table itself, so whoever imported EVENTS earlier sees them
// too. It has to run before a save is read: a run that waits in 'tea' would fail its check while
// the table lacks that row. A key that is already in the table would be overwritten silently.
Object.assign(EVENTS, events)
