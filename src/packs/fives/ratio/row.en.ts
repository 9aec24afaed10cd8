// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Доктор: 'Doctor',
  'Замечание на полях': 'A Note in the Margin',
  'От противного': 'By Contradiction',
  'Урон 150%. Может последовать Вывод: шанс 40% и ещё 20% за каждое ослабление цели.':
    '150% DMG. A Conclusion may follow: a 40% chance, and 20% more for each debuff on the target.',
  'Образцовая ошибка': 'An Exemplary Mistake',
  'Урон 240% и Метка глупости: за следующими 2 атаками союзников по этому врагу следует Вывод.':
    "240% DMG and the Mark of Folly: a Conclusion follows the allies' next 2 attacks on this enemy.",
  'Вывод бьёт вне очереди: мнимый урон в 270% атаки и 5 энергии. Если цель уже пала, он достаётся другому врагу.':
    'A Conclusion strikes out of turn: Imaginary DMG of 270% of ATK, and 5 Energy. If the target has fallen, another enemy gets it.',
  'Вводная лекция': 'An Introductory Lecture',
  'Враги задумываются: их скорость −15% на 2 хода.': 'The enemies stop to think: their SPD −15% for 2 turns.',
  'Допустить их правоту': 'Suppose They Are Right',
  'Спросить у бюста': 'Consult the Bust',
  'Сумма посылок': 'Sum of Premises',
  'Навык даёт на этот ход шанс крита +2,5% и крит. урон +5% за каждое ослабление цели, до 6.':
    'For this turn the Skill gives CRIT Rate +2.5% and CRIT DMG +5% for each debuff on the target, up to 6.',
  'Слабое звено довода': 'The Weak Step',
  'Навык с базовым шансом 100% снижает сопротивление цели эффектам на 10% на 2 хода.':
    "The Skill lowers the target's Effect RES by 10% for 2 turns with a 100% base chance.",
  'Достаточное основание': 'Sufficient Reason',
  'Если у цели не меньше 3 ослаблений, урон +10% за каждое, до 50%.':
    'If the target has at least 3 debuffs, DMG +10% for each, up to 50%.',
  'Пришёл подготовленным': 'He Came Prepared',
  'Бой начинается с 30 лишними единицами энергии. Сумма посылок считает до 10 ослаблений.':
    'The battle begins with 30 extra Energy. Sum of Premises counts up to 10 debuffs.',
  'Противоречие и синяк': 'A Contradiction and a Bruise',
  'После Вывода цель получает на 10% больше урона 2 хода.': 'After a Conclusion the target takes 10% more DMG for 2 turns.',
  'Гипсовый оппонент': 'A Plaster Opponent',
  'Мел не кончается': 'The Chalk Never Ends',
  'Вывод, который цель пережила, даёт ещё 10 энергии.': 'A Conclusion that the target survives gives 10 more Energy.',
  'Взаймы до лекции': 'A Loan Until the Lecture',
  'Опровергните меня': 'Refute Me',
  'Метка глупости вызывает на 1 Вывод больше.': 'The Mark of Folly brings 1 more Conclusion.',
  Вывод: 'Conclusion',
})

addEnPhrases({
  'За атаками по этому врагу следуют Выводы доктора. Осталось: {n}.':
    "The doctor's Conclusions follow attacks on this enemy. Left: {n}.",
})
