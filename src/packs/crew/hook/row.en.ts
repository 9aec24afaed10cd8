// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The figures are part of the Russian keys as well as of the English text. A change such as 390%
// to another share has to be made in the Russian source, in the key and in the translation.
// "Cattaclism" answers the misspelt «катаклизьма» and is spelled the same way in both ability
// names here and in her battle cry in dossier.en.ts, so the three belong together. Names that are
// one word need no quotes, because Cyrillic letters are allowed in a plain property name, while
// names with spaces or punctuation do.
addEnDict({
  'Лопатой по лбу': 'Shovel to the Forehead',
  'Поджигай!': 'Light It Up!',
  Катаклизьма: 'Cattaclism',
  'Урон 390% выбранному врагу. Следующий навык становится усиленным.':
    '390% DMG to a single enemy. The next Skill is the enhanced one.',
  'Гнев Великого Мрака': 'Wrath of the Great Gloom',
  'Атакуя горящего врага, Тодрем наносит ещё один огненный удар в 100% атаки и восстанавливает 5 энергии.':
    'When Todrem attacks a burning enemy, she strikes again for Fire DMG of 100% of ATK and regains 5 Energy.',
  'Костёр Вуртанов': 'Vurtany Campfire',
  'Все враги горят 2 хода: 35% атаки Тодрем за ход.': "All enemies burn for 2 turns: 35% of Todrem's ATK a turn.",
  'Принять в банду': 'Recruit to the Gang',
  'Поделиться печеньем': 'Share a Biscuit',
  'Ха-ха!': 'Ha-ha!',
  'Печенье вождя': "The Chief's Biscuits",
  'Удар таланта восстанавливает Тодрем 5% макс. HP.': 'A hit of the Talent restores 5% of Max HP to Todrem.',
  'Великих не морозят': 'The Great Are Not Frozen',
  'Шанс заморозить Тодрем ниже на 35%.': 'Chance to freeze Todrem −35%.',
  'Вуртаны, за мной': 'Vurtany, Follow Me',
  'Абсолютная техника продвигает следующий ход Тодрем на 20%.': "The Ultimate advances Todrem's next turn by 20%.",
  'Мрак сгущается': 'The Gloom Thickens',
  'Урон усиленного навыка +20%.': 'DMG of the enhanced Skill +20%.',
  'Долго горит': 'Burns for Long',
  'Горение от навыка держится на 1 ход дольше.': 'Burn from the Skill lasts 1 turn longer.',
  'Каска с кротом': 'The Mole Helmet',
  'Костёр на всех': 'A Bonfire for Everybody',
  'Удар таланта с базовым шансом 100% поджигает соседей цели на 2 хода: 60% атаки за ход.':
    'A hit of the Talent burns adjacent targets for 2 turns with a 100% base chance: 60% of ATK a turn.',
  'Катаклизьма номер два': 'Cattaclism Number Two',
  'Мрак ещё более Великий': 'An Even Greater Gloom',
  'Урон горящим врагам +20%.': 'DMG to burning enemies +20%.',
  Тодрем: 'Todrem',
})
