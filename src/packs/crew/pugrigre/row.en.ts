// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вемлуг Пугригре': 'Vemlug Pugrigre',
  'Короткий меч': 'Short Sword',
  'Чисто случайно': 'Purely by Accident',
  'Урон 160%, снимает с врага усиление или щит, иначе обезоруживает: атака −20% на 2 хода. Может принести добычу. Юмор +2.':
    '160% DMG, takes a buff or shield off the enemy, else disarms it: ATK −20% for 2 turns. May bring loot. Humour +2.',
  'Связать и бежать': 'Tie and Run',
  'Урон 110%. С базовым шансом 60% враг связан и пропускает ход, босс отстаёт на 30%. Юмор +3.':
    '110% DMG. With a 60% base chance the enemy is bound and loses its turn, a boss is delayed by 30%. Humour +3.',
  'Дружеское касание': 'Friendly Touch',
  'Наносит самому здоровому врагу ветряной урон в 80% атаки. Выбранный союзник получает 20 энергии, лечится на половину этого урона и приходит в себя. Даёт 2 Юмора.':
    'Deals Wind DMG of 80% of ATK to the healthiest enemy. A single ally gains 20 Energy, heals by half of that DMG and comes round. Gives 2 Humour.',
  'Навык выбирается перед применением: украсть усиление, связать врага или передать силы союзнику.':
    'The Skill is chosen before use: steal a buff, bind an enemy or hand strength to an ally.',
  'Камень, ножницы, бумага': 'Rock, Paper, Scissors',
  'Бьёт всех врагов, затем играет 6 раундов со случайными врагами. Победа в раунде удваивает урон и даёт 1 Юмор.':
    'Strikes all enemies, then plays 6 rounds with random ones. Winning a round doubles the DMG and gives 1 Humour.',
  'Удача выше нормы': 'Luck Above the Norm',
  'Снимает с врага все усиления и щит, прерывает его подготовку, обезоруживает и приносит добычу. Урон 280%, соседним целям 120%. Юмор +4, Плолок ходит на 20% раньше.':
    'Takes all buffs and the shield off the enemy, interrupts its preparation, disarms it and brings loot. 280% DMG, 120% to adjacent targets. Humour +4, Plolok acts 20% sooner.',
  'Невероятная удача: шанс крита повышен на 10%.': 'Incredible Luck: CRIT Rate is 10% higher.',
  'Выбежать первым': 'First out of the Door',
  'Действия всех союзников продвигаются вперёд на 25%. Даёт 3 Юмора.': "All allies' actions are advanced by 25%. Gives 3 Humour.",
  'Оно само!': "It Wasn't Me!",
  'Вернуть кошелёк': 'Return the Wallet',
  'Щит снят': 'Shield removed',
  Кража: 'Steal',
  Связывание: 'Bind',
  Касание: 'Touch',
  'Навык Пугригре': "Pugrigre's Skill",
  Связан: 'Bound',
  'Невероятная удача': 'Incredible Luck',
  реликвия: 'relic',
  'Вошёл и споткнулся': 'Came In and Tripped',
  'В начале боя Юмора на 3 единицы больше.': 'Battles start with 3 more Humour.',
  'Лежачего можно': 'Kick Them When They Are Down',
  'Обычная атака наносит связанным и обезоруженным врагам на 30% больше урона.':
    'The Basic Attack deals 30% more DMG to bound and disarmed enemies.',
  'Две руки': 'Two Hands',
  'В каждом раунде навыка Глайклор две попытки.': 'Two tries in every round of the Glaiklor Skill.',
  'Глубокие карманы': 'Deep Pockets',
  'Кража снимает ещё 1 усиление или щит.': 'Theft takes 1 more buff or shield.',
  'Узел Брелоге': "Breloge's Knot",
  'Базовый шанс связать врага +20%.': 'Base chance to bind an enemy +20%.',
  'Билет куда угодно': 'A Ticket to Anywhere',
  'Подвёз по пути': 'A Lift on the Way',
  'Абсолютная техника продвигает Плолок на 40%, Касание даёт ещё 10 энергии.':
    'The Ultimate advances Plolok by 40%, the Touch gives 10 more Energy.',
  'Ещё пять минут': 'Five More Minutes',
  'Чисто случайно. Девять раз': 'Purely by Chance. Nine Times',
  'В навыке Глайклор 9 раундов, победа даёт 2 единицы Юмора.': 'The Glaiklor Skill has 9 rounds, and a win gives 2 Humour.',
  Обезоружен: 'Disarmed',
  Пугригре: 'Pugrigre',
})
