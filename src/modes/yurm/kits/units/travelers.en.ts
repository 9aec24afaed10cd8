// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { travelers } from './travelers.ts'

// Supplies English for the texts in travelers, with the Russian sentence as the key, so both must
// be changed together to the letter. The unnamed marks # and @ have to come in the order of the
// Russian, because the kits list their values by position. Some sentences are built around this:
// "How many: @" and "coins: @" read well for one and for several, and the tables do hold both, 1,
// 1 and 2 foes or 1, 1 and 5 coins. The last entry is no kit description but the status shown in
// battle when Dethain finds one coin, so its number is already filled in.
addKitEnglish(travelers, {
  'Дарит каждому врагу по лепестку: физический урон #. Апофеоз отряда растёт до конца боя, до 10 раз: атака союзников +#, шанс крита +#.':
    "Presents every enemy with a petal: # Physical DMG. The team's Apotheosis grows until the end of the battle, up to 10 times: # ATK and # CRIT Rate for all allies.",
  'Абсолютная техника вручает всем скромный букет, урон #. Если повезёт, расцветёт весь сад: урон # и ещё @ шипов по #. Чем выше шанс счастливого удара, тем вероятнее сад.':
    'His Ultimate hands everyone a modest bouquet, # DMG. With luck the whole garden blooms: # DMG and another @ thorns of #. The higher his lucky hit chance, the likelier the garden.',
  'Навык загоняет в стадо и других врагов, кроме цели: их @, квантовый урон #. Чем больше стадо, тем страшнее сказка: урон Литукс +# за каждого живого врага.':
    'His Skill herds in other enemies besides the target. How many: @, # Quantum DMG each. The bigger the flock, the scarier the tale: Lithux deals # more DMG for every living enemy.',
  'Со связью «Горящая кровь» его абсолютная техника засчитывается как потеря # HP. Сам он при этом цел: сказка же.':
    "With the bond Burning Blood his Ultimate counts as a loss of # HP. He himself is unharmed: it's only a story.",
  'Самый крупный враг каждой волны уже в долгу у Греплек: до конца боя он получает на # больше урона.':
    'The biggest enemy of every wave already owes Greplek money: it takes # more DMG until the end of the battle.',
  'Детайн обходит всех с пастью наготове: огненный урон #. С шансом # приносит монеты: @. Хватает, пока за бой не наберётся @.':
    'Dethain does the rounds with his jaws open: # Fire DMG to all. There is a # chance that he brings coins: @. He goes on until there are @ in a battle.',
  'После навыка Вебре играет случайным врагам ноты: @ по # квантового урона. После абсолютной техники их @.':
    'After her Skill, Vebre plays notes at random enemies: @ of # Quantum DMG. After her Ultimate there are @.',
  'Каждая нота и каждый сражённый враг остаются в зале: урон Фитри +# до конца боя, до @ раз. Третий ряд, тише.':
    'Every note and every fallen enemy lingers in the hall: Fytry deals # more DMG until the end of the battle, up to @ times. Quiet in row three.',

  'Детайн: +1 мон.': 'Dethain: coins +1',
})
