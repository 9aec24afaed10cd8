// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English for the names and rule texts of Plagyl's kit, keyed by the Russian sentences in
// row.ts. The figures 92% and 7% stand in both languages, and row.ts uses those same figures to
// tie its tables of levels to the texts, so leave them in that form. The name of the debuff is an
// entry of its own because the overlay shows it alone, while the sentences that mention it carry
// their own translation. Rewording a Russian rule means changing its key here as well.
addEnDict({
  Газофе: 'Gazofe',
  'Нож на бис': 'A Knife for an Encore',
  'Не повторяйте дома': "Don't Try This at Home",
  'Восьмой, это для тебя': 'For You, Viewer Eight',
  'Урон 120% всем врагам. Горение на них сразу наносит 92% своего урона и запускает талант.':
    '120% DMG to all enemies. Burn on them deals 92% of its DMG at once and sets off the Talent.',
  'Враг, получивший урон от Горения, с базовым шансом 100% получает Газофе на 3 хода: получаемый урон +7%, складывается до 3 раз.':
    'An enemy that takes Burn DMG gets Gazofe for 3 turns with a 100% base chance: DMG taken +7%, stacking up to 3 times.',
  'Разогрев публики': 'Warming Up the Crowd',
  'Случайные враги получают 4 удара огненным уроном по 50% атаки Плагил, и каждый удар оставляет Газофе.':
    "Random enemies take 4 hits of Fire DMG of 50% of Plagyl's ATK, and each hit leaves Gazofe.",
  'Позвать в зрители': 'Ask Them to Tune In',
  'Проглотить факел': 'Swallow a Torch',
  'Горячий реквизит': 'Hot Props',
  'Обычная атака с базовым шансом 80% поджигает цель так же, как навык.':
    'The Basic Attack burns the target like the Skill, with an 80% base chance.',
  'Мы в эфире': "We're Live",
  'В начале боя ход Плагил продвигается на 25%.': "As the battle starts, Plagyl's turn advances by 25%.",
  'Крупным планом': 'In Close-Up',
  'Урон горящим врагам +20%.': 'DMG to burning enemies +20%.',
  'Глаз не отвести': "Can't Look Away",
  'Навык с базовым шансом 100% снижает сопротивление целей эффектам на 10% на 2 хода.':
    "The Skill lowers the targets' Effect RES by 10% for 2 turns with a 100% base chance.",
  'Ждём и не гасим': 'Keeping It Lit',
  'Обычная атака и навык усиливают её Горение на цели на 40% атаки, раз за Горение.':
    'The Basic Attack and the Skill add 40% of ATK to her Burn on the target, once per Burn.',
  'Лапша в долг': 'Noodles on Credit',
  'Монетка в шляпу': 'A Coin in the Hat',
  'Когда её Горение наносит урон в ход врага, Плагил восстанавливает 2 энергии.':
    "When her Burn deals DMG on an enemy's turn, Plagyl regains 2 Energy.",
  'Плита пополам': 'The Slab in Two',
  'Зрителей восемь!': 'Eight Viewers!',
  'Газофе складывается до 4 раз.': 'Gazofe stacks up to 4 times.',
  Фейерверк: 'Fireworks',
})
