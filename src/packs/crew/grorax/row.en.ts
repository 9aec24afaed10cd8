// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys come from three places: names and descriptions in row.ts, the verses in rules.ts, and
// the exhaustion labels the overlay shows as well. The figures in the values are plain text that
// nothing here calculates, so they must be kept in step by hand: 260% is the multiplier 2.6 in the
// kit, 180% is the 1.8 of the technique, 3 Chants and 2 turns are chantMax and collapseTurns, and
// 4 is chantMax plus one. A change of balance therefore touches the rule, the Russian text and its
// key and value here.
addEnDict({
  'Тычок посохом': 'Staff Poke',
  'Заклинание, строфа': 'Incantation, Next Verse',
  'Даёт 1 Напев, всего не больше 3, и ещё 20 энергии.': 'Gives 1 Chant, 3 at most, and 20 more Energy.',
  'Взрыв!': 'Blast!',
  'Урон 260% всем врагам, сильнее за каждый Напев, снижает любую стойкость. Потом Гроракс лежит без сил 2 следующих хода.':
    '260% DMG to all enemies, more for each Chant, lowers Toughness of any type. Then Grorax lies exhausted for her next 2 turns.',
  'Каждый Напев усиливает Взрыв на 35%, не больше 3 Напевов. После Взрыва Гроракс 2 следующих хода лежит без сил.':
    'Each Chant boosts the Blast by 35%, at most 3 Chants. After the Blast Grorax lies exhausted for her next 2 turns.',
  'Взрыв натощак': 'Blast on an Empty Stomach',
  'Все враги получают огненный урон в 180% атаки Гроракс. Она начинает бой без сил на 1 ход.':
    "All enemies take Fire DMG of 180% of Grorax's ATK. She starts the battle exhausted for 1 turn.",
  'Прогноз: взрыв': 'Forecast: Explosive',
  'Назвать чужой меч': "Name Somebody's Sword",
  'Гори, чему положено гореть': 'Burn, whatever is meant to burn',
  'Третья строфа, она же вторая': 'Verse three, also known as verse two',
  'Кто не спрятался, пусть дочитает до точки': 'Whoever has not hidden may read on to the full stop',
  'Точка. Теперь громко': 'Full stop. Now loudly',
  'Без сил': 'Exhausted',
  'Без сил: беззащитна': 'Exhausted: defenceless',
  'Строфа целиком': 'The Whole Verse',
  'При полном Напеве шанс крита +20%.': 'CRIT Rate +20% with a full Chant.',
  'Лежать с достоинством': 'Lying Down With Dignity',
  'Пока Гроракс лежит без сил, она получает на 30% меньше урона.': 'Grorax takes 30% less DMG while she lies exhausted.',
  'Оценка за взрыв': 'Marks for the Blast',
  'Сразив врага абсолютной техникой, возвращает очко навыка, раз за взрыв.':
    'Returns a Skill Point after defeating an enemy with the Ultimate, once a blast.',
  'Завтрак мага': "A Mage's Breakfast",
  'Каждый Напев восстанавливает ещё 10 энергии.': 'Each Chant restores 10 more Energy.',
  'Свет и грохот': 'Light and Thunder',
  'Абсолютная техника игнорирует 20% защиты.': 'The Ultimate ignores 20% of DEF.',
  'Имя для чужого меча': "A Name for Somebody's Sword",
  'Вынос на руках': 'Carried Out',
  'После Взрыва Гроракс лежит без сил на 1 ход меньше.': 'After the Blast Grorax lies exhausted for 1 turn less.',
  'Девяносто девять из ста': 'Ninety-Nine Out of a Hundred',
  'Полная сотня': 'The Full Hundred',
  'Напев копится до 4.': 'Chant builds up to 4.',
  Гроракс: 'Grorax',
})
