// The English of the live screen.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Партия на паузе': 'The game is paused',
  'Партия прервана': 'The game was interrupted',

  'Волна {0} отбита': 'Wave {0} repelled',
  'Босс угрозы': "The threat's boss",
  'Босс выходит из разлома': 'A boss steps out of the rift',
  'Чистая линия: +10% золота': 'Clean line: +10% gold',
  Вылазка: 'Raid',
  'Уровень {0}': 'Level {0}',
  'Очко развития: Shift + Q, E, R или T': 'A point to spend: Shift + Q, E, R or T',
  'N: досрочно {0}/{1}': 'N: start early {0}/{1}',

  'Enter: восстановить за {0}': 'Enter: rebuild for {0}',
  'Восстановить можно в перерыве': 'Can be rebuilt during a break',
  'Лавка на площади. F: возврат': 'The shop is on the plaza. F: recall',
  'Герой снова преследует врагов': 'Your hero chases foes again',
  'Герой стоит на месте': 'Your hero holds their ground',

  'Времени до волны мало, пассажир.': 'The wave is not far off, passenger.',
  'Хидрескан открыл лавку. Враги не ждут, пассажир.': "Hidreskan is open. The foes won't wait, passenger.",
  'Хидрескан всё пересчитал. Дважды.': 'Hidreskan has counted everything. Twice.',
  'Хидрескан уважает крупных пассажиров!': 'Hidreskan respects passengers of substance!',
  'Хидрескан завернёт в красивое.': 'Hidreskan will wrap it in something pretty.',
  'Пассажир! Хидрескан слышит, как трещит Экспресс!': 'Passenger! Hidreskan can hear the Express creaking!',
  'Хидрескан торгует быстро: вагон горит!': 'Hidreskan trades fast: the car is on fire!',
})
