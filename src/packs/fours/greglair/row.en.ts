// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

// Serves two files: the names and rule texts of row.ts, and short notices that rules.ts pushes in
// battle, such as 'Очко навыка +1'. The figures are written out on both sides, so a change of
// balance touches the rule, the Russian text, its key here and the English. The third and fifth
// eidolons have just their titles here, as their texts are the shared SKILL_UP and ULT_UP.
addEnDict({
  'Закрытый конг': 'Concealed Kong',
  Бамбук: 'Bamboo',
  Круги: 'Circles',
  Знаки: 'Signs',
  'Сброс не глядя': 'A Blind Discard',
  'Бросает во врага фишку самой редкой в руке масти: урон 100%.': 'Throws a tile of her rarest suit at an enemy: 100% DMG.',
  'Ещё одну, и спать': 'One More, Then Bed',
  'Берёт 2 фишки, урон +28% до конца хода, складывается до 4 раз. Ход не кончается. Первый раз за бой возвращает очко навыка.':
    'Draws 2 tiles, DMG +28% until the turn ends, stacking up to 4 times. The turn goes on. The first use in a battle returns its Skill Point.',
  'Разбудите, я выиграла': "Wake Me, I've Won",
  'Урон 200% всем врагам, и на руках сразу 4 фишки одной масти.':
    '200% DMG to all enemies, and she holds 4 matching tiles at once.',
  'Платят все': 'Everybody Pays',
  'Урон 240% цели и 100% соседям. Закрытый конг на этом кончается.':
    '240% DMG to the target and 100% to those beside it. This ends the Concealed Kong.',
  'В начале хода любого союзника берёт фишку одной из 3 мастей, в руке не больше 4. Четыре одной масти в её ход дают Закрытый конг: атака +72%, обычная атака усилена, навык недоступен.':
    "Draws a tile of one of 3 suits as any ally's turn starts, and holds up to 4. Four matching tiles on her turn make a Concealed Kong: ATK +72%, the Basic Attack is enhanced, the Skill is unavailable.",
  'Фишки в рукаве': 'Up Her Sleeve',
  'Греглайр начинает бой с 2 фишками.': 'Greglair starts the battle with 2 tiles.',
  'Позвать четвёртым': 'Invite to the Table',
  'Заразительно зевнуть': 'Yawn Contagiously',
  'За казённый счёт': 'At Public Expense',
  'Первый навык в бою даёт ещё 1 очко навыка.': 'The first Skill of a battle gives 1 more Skill Point.',
  'Игра лёжа': 'Playing Lying Down',
  'Каждый навык повышает урон ещё на 10%.': 'Each Skill raises DMG by another 10%.',
  'Начальство идёт': 'The Boss Is Coming',
  'После усиленной атаки скорость +10% на 1 ход.': 'After the enhanced attack, SPD +10% for 1 turn.',
  'Ноль инициативы': 'Zero Initiative',
  'Урон абсолютной техники +10%.': 'Ultimate DMG +10%.',
  'Тяну во сне': 'Drawing in Her Sleep',
  'Каждый раз, беря фишки, восстанавливает 1 энергию.': 'Regains 1 Energy each time she draws tiles.',
  'Подушка из каталога': 'A Catalogue for a Pillow',
  'Само сыгралось': 'It Played Itself',
  'Навык с шансом 24% повторяет следующую обычную или усиленную атаку как бонус-атаку.':
    'The Skill has a 24% chance to repeat the next basic or enhanced attack as a follow-up.',
  'Кубок под чай': 'A Trophy for Tea',
  'Работа в удовольствие': 'Work Is a Pleasure',
  'Усиленная атака даёт ещё 1 очко навыка.': 'The enhanced attack gives 1 more Skill Point.',
  'Урон +28%': 'DMG +28%',
  'Очко навыка +1': 'Skill Point +1',
})
