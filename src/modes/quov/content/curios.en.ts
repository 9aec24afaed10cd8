// The English of curios.ts.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Сыр из дежурки': 'Guardroom Cheese',
  'Каждая победа лечит героев, которые остались на ногах, на 15% макс. HP.':
    'Every victory heals the heroes still standing by 15% of Max HP.',
  'Билет в первый ряд': 'Front Row Ticket',
  'В следующем выборе без заданной редкости первая карта будет 3★. Хватит на 2 раза.':
    'In the next choice without a set rarity the first card is 3★. Good for 2 uses.',
  'Слива из тихого сада': 'Plum from a Quiet Garden',
  'После победы поднимает всех павших с полным HP. Хватит на 1 раз.':
    'After a victory all the fallen get up with full HP. Good for 1 use.',
  'Халат стажёра': "Trainee's Gown",
  'Благословения 1★ приходят уже усиленными.': '1★ blessings arrive enhanced.',
  'Две костяшки': 'Two Dominoes',
  'Сразу выпадает 1 или 2 случайных благословения.': 'Deals 1 or 2 random blessings at once.',
  'Глаз в клеточку': 'Chequered Eye',
  'Выбирая благословение, можно взять два. Хватит на 2 раза.': 'A choice of blessings lets you take two. Good for 2 uses.',
  'Клей «Вчера»': 'Glue "Yesterday"',
  'Сразу усиливает 2 случайных благословения.': 'Enhances 2 random blessings at once.',
  'Коробка без описи': 'Box without an Inventory',
  'Отряд начинает бой с прибавкой в 20 энергии. Откуда она, в описи не сказано.':
    'The party starts a battle with 20 more Energy. The inventory does not say where from.',
  'Автомат со скидкой': 'Discount Automaton',
  'Покупки и усиления у Кайскин дешевле на 20%.': "Kaiskyn's wares and enhancements are 20% cheaper.",
  'Облигация Банка времени': 'Bond of the Time Bank',
  'При входе в новую зону приносит 10% от накопленных фрагментов.': 'Each new zone pays 10% of the fragments that you hold.',
  'Монета с трещиной': 'Cracked Coin',
  'В Зоне сделок всё дешевле на 30%. Торговцы боятся, что она сломается у них.':
    'In the Trade Zone all is 30% cheaper. The traders fear that it will break on them.',
  'Спутник-сборщик': 'Gathering Satellite',
  'Бои приносят на 35% больше фрагментов.': 'Battles pay 35% more fragments.',
  'Ходики, которые спешат': 'A Clock Running Fast',
  'Договор с зубами': 'Contract with Teeth',
  'Усиление благословений у Кайскин дороже на 50%. Зато атака отряда +12%.':
    "Enhancing blessings at Kaiskyn's costs 50% more. The party's ATK, though, is +12%.",
  'Кубик энтропии': 'Entropy Die',
  'Атака врагов +10%. Зато открытый резонанс начинает бой полным и сильнее на 40%.':
    "The enemies' ATK +10%. An unlocked Resonance, though, starts battles full and is 40% stronger.",
  'Часы с траурной лентой': 'Clock with a Mourning Band',
  'В начале боя отряд теряет 2 очка навыка, а враги 12% макс. HP (боссы 6%).':
    'At the start of a battle the party loses 2 Skill Points, and enemies 12% of Max HP (bosses 6%).',
})

addEnPhrases({
  'Сургуч {a}': '{a} Sealing Wax',
  'Сразу даёт благословение Пути «{a}». Благословения этого Пути попадаются чаще.':
    'Gives a blessing of the Path of {a} at once. Blessings of this Path turn up more often.',
})
