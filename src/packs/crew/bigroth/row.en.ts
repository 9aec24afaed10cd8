// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Это Тресодрун сам': 'Tresodrun Did It',
  'Он только помахал': 'He Was Only Waving',
  'Урон 100% всем врагам, врагам с Меткой Тресодрун ещё 80%. Метки снимаются.':
    '100% DMG to all enemies, another 80% to enemies with a Tresodrun Mark. The Marks are removed.',
  'Семейный совет': 'Family Council',
  'На 2 хода получает на 25% меньше урона и чаще привлекает врагов. Следующие 2 ответа Тресодрун усилены, бьют соседей и приходят за любого союзника.':
    "Takes 25% less DMG and draws more attacks for 2 turns. Tresodrun's next 2 counters are enhanced, strike adjacent targets and answer for any ally.",
  'За спиной Тресодрун': 'Behind Tresodrun',
  'Бигрот получает на 10% меньше урона. Когда враг бьёт её, Тресодрун отвечает физическим уроном в 160% атаки, ставит Метку и даёт ей 5 энергии.':
    'Bigroth takes 10% less DMG. When an enemy hits her, Tresodrun counters with Physical DMG of 160% of ATK, leaves a Mark and gives her 5 Energy.',
  'Он спрашивает, кто там': "He Asks Who's There",
  'Тресодрун наносит всем врагам урон в 80% атаки Бигрот, а она 2 хода привлекает их удары.':
    "Tresodrun deals DMG of 80% of Bigroth's ATK to all enemies, and she draws their attacks for 2 turns.",
  'Спрятаться за робота': 'Hide Behind the Robot',
  'Пусть скажет он': 'Let Him Say It',
  'Тресодрун обещал': 'Tresodrun Promised',
  'Тресодрун отвечает': 'Tresodrun Answers',
  'Метка Тресодрун': "Tresodrun's Mark",
  'Руки Тресодрун': 'Arms of Tresodrun',
  'Он чинит': 'He Repairs',
  'Получив удар, с шансом 35% избавляется от 1 ослабления.': 'When hit, she sheds 1 debuff with a 35% chance.',
  'У робота тепло': "It's Warm by the Robot",
  'Шанс заморозить Бигрот ниже на 35%.': 'Chance to freeze Bigroth −35%.',
  'Он тренировался': 'He Has Practised',
  'Урон ответов Тресодрун +30%.': "DMG of Tresodrun's answers +30%.",
  'Он всё помнит': 'He Remembers Everything',
  'Навык больше не снимает Метки Тресодрун.': "The Skill no longer removes Tresodrun's Marks.",
  'Слово робота': "A Robot's Word",
  'После абсолютной техники атака +30% на 2 хода.': 'After the Ultimate ATK +30% for 2 turns.',
  'Дядюшка Кранжо': 'Uncle Kranzho',
  'Большие ладони': 'Big Hands',
  'После удара врага получает на 30% меньше урона 1 ход.': 'After being hit she takes 30% less DMG for 1 turn.',
  'Подойдите. Медленно': 'Come Closer. Slowly',
  'Вся родня': 'The Whole Family',
  'Тресодрун с шансом 50% отвечает и за союзников.': 'Tresodrun answers for allies too with a 50% chance.',
  Бигрот: 'Bigroth',
  Тресодрун: 'Tresodrun',
})
