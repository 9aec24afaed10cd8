// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the names and descriptions in row.ts and for the doll's name, which
// rules.ts and follow-up.ts use. Keys repeat the Russian text letter for letter. The figures
// inside the sentences are plain text that nothing computes, so a change of balance has to be made
// in the rule, in the Russian and here: the 40% of the doll's strike, for example, is the 0.4 in
// rules.ts, and the 20% of the Skill is vsHalf: 0.2 in row.ts. The wording of SKILL_UP and ULT_UP
// is not entered here, as those two strings come from levels.ts.
addEnDict({
  'Образец номер ноль': 'Specimen Number Zero',
  'Ледяные иглы': 'Ice Needles',
  'Урон 100%. Кто сохранил хотя бы половину здоровья, получает на 20% больше.':
    '100% DMG. Whoever still has at least half of their HP takes 20% more.',
  'Коллекция пополнена': 'New in the Collection',
  'Когда здоровье врага падает до половины, кукла Кайскин бьёт всех врагов льдом в 40% атаки и приносит ей 5 энергии.':
    "When the HP of an enemy falls to half, Kaiskyn's doll strikes all enemies with Ice DMG of 40% of ATK and brings her 5 Energy.",
  'Пусть сходит кукла': 'Send the Doll',
  'Атака Кайскин повышается на 40% на 3 хода.': "Kaiskyn's ATK rises by 40% for 3 turns.",
  'Взять пробу': 'Take a Sample',
  Скучно: 'Boring',
  Выбраковка: 'Rejects',
  'Навык наносит врагам, у которых не меньше половины здоровья, на 25% больше урона.':
    'The Skill deals 25% more DMG to enemies with at least half of their HP.',
  'Фарфоровое терпение': 'Porcelain Patience',
  'Шанс заморозить Кайскин ниже на 35%.': 'Chance to freeze Kaiskyn −35%.',
  'Под стекло': 'Behind Glass',
  'Абсолютная техника наносит замороженным врагам на 20% больше урона.': 'The Ultimate deals 20% more DMG to frozen enemies.',
  'Образец номер один': 'Specimen Number One',
  'Обычная атака бьёт ещё раз врага, у которого не больше половины здоровья: 40% атаки.':
    'The Basic Attack strikes an enemy with at most half of its HP once more: 40% of ATK.',
  'Куклы спорят': 'The Dolls Argue',
  'Каждая атака куклы повышает шанс крита на 3% до конца боя, не больше 5 раз.':
    'Each attack of the doll raises CRIT Rate by 3% until the end of battle, at most 5 times.',
  'Чек на носильщика': 'Receipt for a Porter',
  'Витрина полна': 'The Showcase Is Full',
  'Урон куклы +10%.': 'DMG of the doll +10%.',
  'Четыре слова': 'Four Words',
  'Удивите меня': 'Surprise Me',
  'После абсолютной техники атака +25% на 1 ход.': 'After the Ultimate ATK +25% for 1 turn.',
  Кайскин: 'Kaiskyn',
  'Кукла Кайскин': 'Kaiskyn Doll',
})
