// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian texts serve as keys, so a change of wording in the code needs the same change here.
// `{0}` marks the place of a value and must stay in the translation.
addEnDict({
  'Отсчёт закончился. Узел не пройден.': 'The countdown has run out. The node was not cleared.',
  'О гибели! Отсчёт {0}': 'Near death! Countdown {0}',
  'О гибели!': 'Near death!',
  'Большая свинка-копилка': 'Big Piggy Bank',
  'Аура разбита': 'Aura broken',
  Мелдрувин: 'Meldruvin',
  'Мелдрувин × {0}': 'Meldruvin × {0}',
  'Двигатель Мабрески': 'Engine of Mabreska',
  'Светлая колея': 'Bright Track',
  'Двигатель: ход сразу': 'Engine: acts at once',
  'удар вне поля': 'strike from off the field',
})
