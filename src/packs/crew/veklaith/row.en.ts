// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Короткий выпад': 'Short Lunge',
  'Сквозной ветер': 'Through Draught',
  'Опись закрыта': 'Inventory Closed',
  'Урон 400%, замедленному врагу ещё 120%.': '400% DMG, and another 120% to a slowed enemy.',
  'Когда союзник применяет к нему способность, следующая атака Веклайт игнорирует 36% сопротивления ветру. Повторно через 2 хода.':
    "When an ally uses an ability on him, Veklaith's next attack ignores 36% of Wind RES. Again after 2 turns.",
  'Ночной дозор': 'Night Watch',
  'Атака Веклайт повышается на 40% на 3 хода.': "Veklaith's ATK rises by 40% for 3 turns.",
  'Записать в архив': 'Enter It in the Archive',
  Промолчать: 'Say Nothing',
  'Верхом на ветре': 'Riding the Wind',
  Записано: 'Noted',
  'Обычная атака наносит замедленным врагам на 40% больше урона.': 'The Basic Attack deals 40% more DMG to slowed enemies.',
  'Вне кадра': 'Out of the Frame',
  'Пока здоровья не меньше 30%, враги атакуют Веклайт вдвое реже.': 'With at least 30% HP Veklaith is attacked half as often.',
  'Ветер в дверях': 'Wind in the Doorway',
  'После навыка скорость +10% на 2 хода.': 'After the Skill SPD +10% for 2 turns.',
  'Первый лист описи': 'First Page of the Inventory',
  'Шанс крита по врагам, у которых не меньше половины здоровья, +12%.':
    'CRIT Rate against enemies with at least half of their HP +12%.',
  'Талант срабатывает повторно уже через 1 ход.': 'The Talent is ready again after 1 turn.',
  'Архив закрыт': 'The Archive Is Closed',
  'Короткая запись': 'A Short Entry',
  'Сразив врага абсолютной техникой, ходит сразу.': 'Acts at once after defeating an enemy with the Ultimate.',
  'Дом без адреса': 'A Home Without an Address',
  'Рога из воды': 'Horns of Water',
  'Замедление от навыка сильнее на 8%.': 'The Skill slows by 8% more.',
  Веклайт: 'Veklaith',
})
