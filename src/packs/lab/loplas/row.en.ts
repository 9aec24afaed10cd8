// The English of this hero's row and rules.
import { addEnDict } from '../../../core/english/record.ts'

// Holds the English of the names and rule texts in row.ts, and of some status lines that a battle
// shows, such as the Inspiration count with a sample 1. The keys repeat the Russian wording, so an
// edit there needs the same edit here. The figures are plain text on both sides and follow no
// tuning: the 8% and 4% of the conclusion stand for lpBonusMain and lpBonusOther in rules.ts, and
// +400%, +250% and +140% for lpE6Ult. To change such a number, change the rule, the Russian text
// and both halves of the entry.
addEnDict({
  'Пометка на полях': 'A Note in the Margin',
  'Смотрите и учитесь': 'Watch and Learn',
  'Интерпретация цели +1. Три волны по 70%: в цель, в неё и соседей, затем ещё шире.':
    'Interpretation of the target +1. Three waves of 70%: on the target, on it and its neighbours, then wider still.',
  'У меня есть идея': 'I Have an Idea',
  Идея: 'Idea',
  'Тратит Вдохновение. Три волны по 80% и вывод: 40% всем врагам, сильнее за каждую Интерпретацию цели. У цели остаётся 1.':
    'Spends an Inspiration. Three waves of 80% and a conclusion: 40% to all enemies, more for each Interpretation of the target. The target keeps 1.',
  'Разбор ошибок вслух': 'Mistakes, Read Aloud',
  'Разбор ошибок': 'Error Review',
  'Переносит наибольшую Интерпретацию на элитного врага. Урон 200% всем врагам, атака +80% на 3 хода, Вдохновение +1, Лоплас ходит сразу.':
    'Moves the highest Interpretation to an elite enemy. 200% DMG to all enemies, ATK +80% for 3 turns, Inspiration +1, and Loplas acts at once.',
  'В начале волны один враг получает 25 Интерпретации, до 42. Каждая усиливает вывод на 8% по цели и на 4% по остальным, с двумя героями Пути Ниден вдвое.':
    'As a wave begins one enemy gets 25 Interpretation, up to 42. Each raises the conclusion by 8% on the target and 4% on the others, twice as much with two heroes of the Path of Nyden.',
  'Домашняя заготовка': 'Homework Done',
  'Атака Лоплас повышается на 60% на 2 хода.': "Loplas's ATK rises by 60% for 2 turns.",
  'Указать на ошибку': 'Point Out a Mistake',
  'Молча записывать': 'Take Notes in Silence',
  'Всё записано': 'All Noted Down',
  'Атаки союзников дают задетым врагам Интерпретацию, а Лоплас 3 энергии за каждого, до 5. При 42 урон усиленного навыка +50%.':
    'Attacks of allies give each enemy hit an Interpretation, and Loplas 3 Energy for each, up to 5. At 42, DMG of the enhanced Skill +50%.',
  'После атаки задетый враг с наибольшей Интерпретацией получает ещё 1, от героя Пути Ниден 3. С двумя такими героями крит. урон отряда +80%, а энергия идёт не меньше чем за 3 врагов.':
    'After an attack the enemy hit with the most Interpretation gets 1 more, or 3 from a hero of the Path of Nyden. With two such heroes, party CRIT DMG +80%, and Energy is paid for at least 3 enemies.',
  'Ответ прилагается': 'Answer Attached',
  'Каждая новая Интерпретация даёт Ответ, до 99. Каждый Ответ добавляет 1% к множителю абсолютной техники.':
    'Each new Interpretation gives an Answer, up to 99. Each Answer adds 1% to the multiplier of the Ultimate.',
  'Смотри также': 'See Also',
  'Вывод учитывает ещё половину наибольшей Интерпретации среди цели и её соседей. У цели остаётся 15.':
    'The conclusion also counts half of the highest Interpretation among the target and its neighbours. The target keeps 15.',
  'Озарение по графику': 'Insight on Schedule',
  'Бой начинается с Вдохновением, абсолютная техника даёт 2. После усиленного навыка Лоплас ходит на 35% раньше.':
    'The battle starts with an Inspiration, and the Ultimate gives 2. After the enhanced Skill Loplas acts 35% sooner.',
  'Красные чернила': 'Red Ink',
  'Не отставайте, коллеги': 'Do Keep Up, Colleagues',
  'Скорость героев Пути Ниден +12%.': 'SPD of heroes of the Path of Nyden +12%.',
  'Сноска к сноске': 'A Footnote to a Footnote',
  'Вопросов больше нет': 'No Further Questions',
  'Пробивание сопротивлений +20%. Множитель абсолютной техники +400% против одного врага, +250% против двух, +140% против большего числа.':
    'RES PEN +20%. Multiplier of the Ultimate +400% against one enemy, +250% against two, +140% against more.',
  'Интерпретация +25': 'Interpretation +25',
  'Вдохновение 1': 'Inspiration 1',
})
