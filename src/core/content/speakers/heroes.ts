// Speakers who are playable characters and look like them, in every coat that the player has put on them.
import type { SpeakerDef } from '../speakers.ts'

export const heroes = {
  grobrax: { name: '@', char: 'grobrax' },
  // The body that the player didn't choose. It never says a word.
  second: { name: '', char: 'grobrax' },
  dashas: { name: 'Дашас', char: 'dashas' },
  veklaith: { name: 'Веклайт', char: 'veklaith' },
  quainyk: { name: 'Квайник', char: 'quainyk' },
  lablun: { name: 'Лаблун', char: 'lablun' },
  kaiskyn: { name: 'Кайскин', char: 'kaiskyn' },
  kaiskyn_doll: { name: 'Кукла Кайскин', char: 'kaiskyn' },
  fogor: { name: 'Фогор', char: 'fogor' },
  peretrain: { name: 'Перетрайн', char: 'peretrain' },
  gabesku: { name: 'Габеску', char: 'gabesku' },
  trikeshal: { name: 'Трикешал', char: 'trikeshal' },
  vegyx: { name: 'Вегикс', char: 'vegyx' },
  vaiho: { name: 'Вайхо', char: 'vaiho' },
  brokefas: { name: 'Брокефас', char: 'brokefas' },
  queblik: { name: 'Квеблик', char: 'queblik' },
  queblik_mabreska: { name: 'Квеблик', char: 'queblik' },
  drahubrem: { name: 'Драхубрем', char: 'drahubrem' },
  hook: { name: 'Тодрем', char: 'hook' },
  bigroth: { name: 'Бигрот', char: 'bigroth' },
  baifam: { name: 'Байфам', char: 'baifam' },
  bloklovar: { name: 'Блокловар', char: 'bloklovar' },
  flyhusi: { name: 'Флихуси', char: 'flyhusi' },
  skofyblak: { name: 'Скофиблак', char: 'skofyblak' },
  skazhegy: { name: 'Скажеги', char: 'skazhegy' },
  rotodram: { name: 'Ротодрам', char: 'rotodram' },
} satisfies Record<string, SpeakerDef>
