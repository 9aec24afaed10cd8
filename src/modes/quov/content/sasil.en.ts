// The English of sasil.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лёгкая сумка': 'A Light Bag',
  'Скорость отряда +5%.': "The party's SPD +5%.",
  'Пометка на полях': 'A Note in the Margin',
  'После своего действия герой получает крит. усиление +1, до 8.': 'After their action a hero gains CRIT Boost +1, up to 8.',
  'Мне только спросить': 'Just a Quick Question',
  'Урон по врагам, у которых осталась хотя бы половина HP, выше на 15%.':
    'DMG to enemies with at least half of their HP left is 15% higher.',
  'Верный глаз': 'A True Eye',
  'Шанс крита отряда +6%.': "The party's CRIT Rate +6%.",
  'Без сдачи': 'Exact Change',
  'Победив врага, герой получает 12 энергии, не чаще раза за ход.':
    'Defeating an enemy gives the hero 12 Energy, at most once a turn.',
  'Пока не остыло': 'While It Is Warm',
  'Победив врага, герой приближает свой ход на 25% и получает к нему крит. усиление +2, до 12.':
    "Defeating an enemy brings the hero's turn 25% closer, and CRIT Boost +2 with it, up to 12.",
  'Короткий разбег': 'A Short Run-up',
  'Пробив врага, герой приближает свой ход на 20% и получает к нему крит. усиление +2, до 12.':
    "Breaking an enemy brings the hero's turn 20% closer, and CRIT Boost +2 with it, up to 12.",
  'Один адрес': 'One Address',
  'Крит. урон отряда +20%.': "The party's CRIT DMG +20%.",
  'Крестик на карте': 'A Cross on the Map',
  'Атака повышает шанс крита по целям на 4% на 2 хода, до 3 раз.':
    'An attack raises the chance to crit its targets by 4% for 2 turns, up to 3 times.',
  'Стрела уже там': 'The Arrow Is There Already',
  'В начале своего хода герой получает крит. усиление +3, до 8.':
    'At the start of their turn a hero gains CRIT Boost +3, up to 8.',
  'Следующий, пожалуйста': 'Next, Please',
  'Точка уже стоит': 'Full Stop',
  'Отряд начинает бой с прибавкой в 30 энергии. Урон абсолютных выше на 20%.':
    'The party starts a battle with 30 more Energy. Ultimate DMG is 20% higher.',
})
