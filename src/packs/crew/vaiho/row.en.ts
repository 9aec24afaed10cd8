// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лёгкий укольчик': 'A Tiny Little Jab',
  'Приём без очереди': 'No Waiting Room',
  'Лечит союзника на 9% макс. HP + 17 HP, и 2 хода он восстанавливает ещё 3% + 5 HP в начале хода.':
    'Heals an ally by 9% of Max HP + 17 HP, who regains another 3% + 5 HP at the start of each of 2 turns.',
  'Общий осмотр': 'General Check-Up',
  'Союзников, у которых осталось не больше 30% здоровья, Вайхо лечит на 50% сильнее.':
    'Vaiho heals allies with 30% HP or less by 50% more.',
  'Скажите «а»': 'Say "Ah"',
  'Садитесь, садитесь': 'Sit Down, Sit Down',
  'Показать шприц': 'Show the Syringe',
  'Навык снимает с союзника 1 ослабление.': 'The Skill removes 1 debuff from the ally.',
  'Дышите. Не дышите': 'Breathe. Stop Breathing',
  Отличница: 'Top of the Class',
  'Лечение +10%.': 'Healing +10%.',
  'Полный курс': 'The Full Course',
  'Восстановление от навыка длится на 1 ход дольше.': 'The healing over time of the Skill lasts 1 turn longer.',
  'Личная аптечка': 'Personal First-Aid Kit',
  'Один раз за бой, когда удар оставил ей не больше 30% здоровья, восстанавливает 15% макс. HP.':
    'Once in a battle, when a hit leaves her at most 30% HP, she restores 15% of Max HP.',
  'Повторный приём': 'Follow-Up Appointment',
  'Кого абсолютная техника не подняла выше 30% здоровья, лечит и в начале хода.':
    'Whoever the Ultimate leaves at 30% HP or less is healed again at the start of their turn.',
  'Письмо домой': 'A Letter Home',
  'Карточка заведена': 'On Record',
  'Получив удар, восстанавливает ещё 5 энергии.': 'Restores 5 more Energy when hit.',
  'Очередь разбежалась': 'The Queue Has Run Away',
  'Большой шприц': 'The Big Syringe',
  'Обычная атака наносит ещё физический удар в 40% макс. HP.': 'The Basic Attack adds a Physical hit of 40% of Max HP.',
  Вайхо: 'Vaiho',
})
