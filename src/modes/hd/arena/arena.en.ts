// The English of what the arena tells its players.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Возврат на площадь': 'Returning to the plaza',
  'Возврат прерван': 'Return interrupted',
  'Герой на площади': 'Your hero is on the plaza',
  'Канал прерван': 'Channel interrupted',
  'Турель пала': 'A turret has fallen',
  'Турель восстановлена': 'Turret rebuilt',
  'Подготовка сорвана': 'Preparation foiled',
  'Свинка-копилка убежала': 'The piggy bank got away',
  Рывок: 'Sprint',

  'Срочный вызов уже был в этой волне': 'You have already bought back this wave',
  'Мало золота': 'Not enough gold',
  'Сначала возьмите способность': 'Take an ability first',
  'Только в перерыве': 'Only during a break',
  'Подойдите к турели': 'Go up to the turret',
  'Способность не изучена': 'This ability is not learned yet',
  'Герой оглушён': 'Your hero is stunned',
  Перезарядка: 'On cooldown',
  'Мало энергии': 'Not enough Energy',
  'Нет цели рядом': 'No target nearby',

  'Абсолютная техника выпадет после {0}-й волны': 'The ultimate comes after wave {0}',
  'Талант выпадет после {0}-й волны': 'The talent comes after wave {0}',
})
