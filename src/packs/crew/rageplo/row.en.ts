// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  промах: 'a miss',
  'Рагеплонда Тессим-Орвель': 'Rageplonda Tessim-Orvel',
  'Почти попала': 'Nearly Got It',
  'Ещё одну слева!': 'One More on the Left!',
  'Стойка рыцаря': "Knight's Stance",
  'Фамильные доспехи': 'Family Plate',
  'Прикрытие на 2 хода: берёт 50% урона союзников. Восстанавливает 20% макс. HP, Восторг +3, провоцирует всех врагов на 2 хода.':
    'Cover for 2 turns: takes 50% of the DMG meant for allies. Restores 20% of Max HP, Ecstasy +3, taunts all enemies for 2 turns.',
  'Неужели попала?!': 'Did I Really Hit?!',
  'При 6 единицах Восторга не промахивается: урон 160% и 120% от защиты, соседним целям 70% и 50% от защиты. Каждая единица усиливает удар на 12%.':
    'With 6 Ecstasy she never misses: DMG of 160% and 120% of DEF, to adjacent targets 70% and 50% of DEF. Each Ecstasy boosts the blow by 12%.',
  'Сопротивление эффектам +40%. Каждый полученный удар даёт Восторг, не больше 6: защита +5% за единицу.':
    'Effect RES +40%. Each hit taken gives Ecstasy, at most 6: DEF +5% for each.',
  'Сюда, пожалуйста': 'This Way, Please',
  'Рагепло провоцирует врагов на 2 хода и получает 3 Восторга.': 'Rageplo taunts the enemies for 2 turns and gains 3 Ecstasy.',
  'Поблагодарить за удар': 'Thank Them for the Blow',
  'Представиться полностью': 'Give Her Full Name',
  Прикрытие: 'Cover',
  'Крепкое тело': 'Sturdy Body',
  Восторг: 'Ecstasy',
  'Превосходная вмятина': 'An Excellent Dent',
  'Удар врага восстанавливает 2% макс. HP, раз за его атаку.': "An enemy's hit restores 2% of Max HP, once an attack.",
  'Двойная сталь': 'Double Steel',
  'Урон, который она берёт на себя за союзников, меньше на 30%.': 'The DMG that she takes for her allies is 30% lower.',
  'С разбега': 'With a Run-Up',
  'Урон усиленной атаки +30%.': 'DMG of the enhanced attack +30%.',
  'Будьте добры': 'If You Would Be So Kind',
  'Навык даёт 1 единицу Восторга.': 'The Skill gives 1 Ecstasy.',
  'Щит семьи': 'The Family Shield',
  'Абсолютная техника даёт ещё 3 единицы Восторга, Прикрытие берёт 70% урона союзников.':
    'The Ultimate gives 3 more Ecstasy, Cover takes 70% of the DMG meant for allies.',
  'Полное имя': 'The Full Name',
  'Ещё чуть-чуть': 'Just a Little More',
  'Прикрытие держится на 1 ход дольше.': 'Cover lasts 1 turn longer.',
  'Заметки о вмятинах': 'Notes on Dents',
  Бастион: 'Bastion',
  'Бастион стоит!': 'The Bastion stands!',
  'Один раз за бой остаётся на ногах с 30% здоровья.': 'Stays standing with 30% HP once in a battle.',
  Рагепло: 'Rageplo',
  'Прикрытие кончилось': 'Cover is over',
  'Выплюнута: жабы не едят железо': "Spat out: toads don't eat iron",
})
