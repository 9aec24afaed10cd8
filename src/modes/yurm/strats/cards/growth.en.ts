// The English of the cards about levels, health and strategies.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers the English for the cards about levels, health and further strategies; importing the
// module is enough. Each key repeats a name or a text from growth.ts exactly, so the two have to
// be edited as a pair. Nearly every text states figures that the hooks hold as numbers, such as 20
// and 15 HP, the level cap of 8 or the limit of 30, and nothing ties them together: change one and
// the texts in both languages need the same change. Silver, gold and prism are the words for the
// qualities that the cards write as s, g and p.
addEnDict({
  Репетитор: 'Private Tutor',
  'Сразу 12 опыта. Домашнее задание: победить.': '12 experience at once. Homework: win.',
  'Премия за рост': 'Growth Bonus',
  'Каждый новый уровень приносит 6 монет. Рост измеряют у дверного косяка.':
    'Every new level brings 6 coins. Growth is measured at the door frame.',
  'Каша из столовой': 'Canteen Porridge',
  'Сразу 20 HP команды и ещё 15 в начале каждого нового измерения, хоть бы и сверх предела. Добавки просят все.':
    'The team gains 20 HP at once and 15 more at the start of every new plane, beyond its limit if need be. Everybody wants seconds.',
  'Справка от врача': "Doctor's Note",
  'Победа над соперником, в которой никто не был на грани гибели, возвращает команде 5 HP. Диагноз: везение.':
    "A victory over a rival in which nobody was at death's door gives the team back 5 HP. Diagnosis: luck.",
  'Сдача картами': 'Change in Cards',
  'Сразу новый выбор серебряной стратегии, и каждую карту в нём можно заменить дважды.':
    'A new choice of silver strategies at once, in which every card can be replaced twice.',
  'Вечерняя школа': 'Evening School',
  'Каждый новый узел приносит 3 опыта. Прогульщиков ищут с фонарём.':
    'Every new node brings 3 experience. They go after truants with a lantern.',
  'Страховой случай': 'Insurance Claim',
  'За каждое HP, которое команда теряет в поражении, вам платят монету. Страховщик уже жалеет.':
    'You are paid a coin for every HP that the team loses in a defeat. The insurer is having regrets.',
  'Почта до востребования': 'Poste Restante',
  'Через 4 узла предложит выбрать призматическую стратегию. Почта просит не стучать в окошко.':
    'In 4 nodes you are offered a choice of prism strategies. Please do not knock on the counter.',
  'Стеклянный потолок': 'Glass Ceiling',
  'Уровень не поднимется выше 8, зато сразу два самоцвета богатства: в отряде на два места больше. Голову беречь.':
    'Your level will not rise above 8, but you get two gems of wealth at once: the team has room for two more. Mind your head.',
  'Хрустальная команда': 'Crystal Team',
  'Предел HP команды падает до 30, зато сразу 80 монет. Кантовать нельзя, ронять тем более.':
    "The limit of the team's HP drops to 30, but you get 80 coins at once. Do not tip. Do not even think of dropping.",
  'Туз в рукаве': 'Ace up the Sleeve',
  'Когда у команды впервые кончатся HP, партия продолжится: 40 HP, 80 монет и 30 опыта. Рукав был общий.':
    'The first time the team runs out of HP, the run goes on: 40 HP, 80 coins and 30 experience. We all wore that sleeve.',
  'Две по цене призмы': 'Two for a Prism',
  'Сразу один за другим два выбора золотой стратегии, и каждую карту в них можно заменить.':
    'Two choices of gold strategies at once, one after the other, in which every card can be replaced.',
})
