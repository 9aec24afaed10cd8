// The English of the seasons, the tutorial and the rules.
import { addEnDict } from '../../core/english/record.ts'

// Texts with numbers are kept once, with numbered slots. The whim's '50%', '35%' and '35%' become
// {0}, {1} and {2}: the sign belongs to the slot, so English must not add a second one. Tuning a
// number leaves the key alone, while a changed word or noun ending makes a new key. Slots go by
// number, so a translation may move them, but it needs the same set as its key. 'Раскол' is not a
// title from the seasons: it is the label drelmShatBlast gives its hits. One-word keys need no
// quotes, since Cyrillic letters are allowed in a name.
addEnDict({
  'Свинка-копилка последовательности': 'Piggy Bank of Sequence',
  'Крылатые слова Флизирон': "Flyziron's Winged Words",
  'Сказания о пойманной птице': 'Tales of a Caged Bird',

  'Словарный раскол': 'Shattered Vocabulary',
  'Абсолютная техника повышает раскол каждого задетого врага на {0} уровень, до {1}. В начале хода врага и когда он падает, раскол наносит фиксированный урон ему и соседям: чем выше уровень, тем больше.':
    'An Ultimate raises the Shatter of each enemy hit by {0} level, up to {1}. As an enemy begins its turn and as it falls, Shatter deals fixed DMG to it and its neighbours: the higher the level, the more.',
  Извержение: 'Eruption',
  'Абсолютная техника повышает раскол задетых врагов ещё на {0} уровень.':
    'An Ultimate raises the Shatter of enemies hit by {0} more level.',
  Воодушевление: 'Excitement',
  'Враг, вступая в бой, с шансом {0} сразу получает {1} уровень раскола.':
    'With a chance of {0}, an enemy begins with {1} level of Shatter as it enters the battle.',
  Раскалывание: 'Rupture',
  'Раскалывание ×{0}': 'Rupture ×{0}',
  'Каждый поверженный враг с расколом повышает урон абсолютных техник отряда на {0} до конца боя. Складывается до {1} раз.':
    "Each defeated enemy with Shatter raises the party's Ultimate DMG by {0} for the rest of the battle. Stacks up to {1} times.",
  'Слова острее ножа': 'Words Sharper Than Knives',
  'Враги получают на {0} больше периодического урона. Враг под периодическим уроном бьёт на {1} слабее, а удар героя приближает его ход на {2}.':
    "Enemies take {0} more DoT. An enemy under DoT deals {1} less DMG, and a hero's attack brings its turn {2} closer.",
  'Периодический урон растёт вместе с HP врагов этапа.': "DoT grows with the HP of the stage's enemies.",
  Клевета: 'Slander',
  'Периодический урон по врагу задевает его соседей с силой {0}.':
    'DoT on an enemy also strikes its neighbours, at {0} strength.',
  Слухи: 'Rumours',
  'Атака героя оставляет на враге Порыв ветра на {0} хода.': "A hero's attack leaves Wind Shear on the enemy for {0} turns.",
  Диффамация: 'Defamation',
  'Каждый раз, когда враг получает периодический урон, самый израненный герой восстанавливает {0} макс. HP, а его ход приближается на {1}.':
    'Each time DoT strikes an enemy, the most wounded hero regains {0} of Max HP, and their turn comes {1} closer.',

  Раскол: 'Shatter',
  'Без Риторики': 'Out of Rhetoric',
  'Циклы закончились.': 'The cycles have run out.',

  '«В копии ищут ошибку, в пересказе ищут правду, и оба раза находят автора». Историк Мовайпли ██':
    '"In a copy we look for the mistake, in a retelling for the truth, and both times we find the author." Movaipli ██, historian',

  'Каждый бой Гриплут длится несколько циклов. Он кончается, когда кончились циклы или побеждены все враги. До тех пор враги идут и идут: чем больше вы победите, тем больше очков и наград.':
    'Every battle of Griplut lasts a few cycles. It ends when the cycles run out or every enemy is defeated. Until then enemies keep coming: the more you defeat, the more points and rewards you get.',
  'Оставшиеся циклы отсчитывает очередь ходов. Очки приносит и урон: бейте любого врага, пока бой не кончился, даже если добить его уже не успеть.':
    "The turn order counts down the remaining cycles. Damage pays, too: strike any enemy while the battle lasts, even if there's no time to finish it off.",
  'Во время боя видно, какая волна идёт и сколько её врагов уже побеждено. Когда волна кончится, сразу начнётся следующая, и каждый враг в ней платит по-своему.':
    'During the battle you can see which wave is on and how many of its enemies are defeated. When a wave is over, the next begins at once, and each enemy in it pays in its own way.',
  'В этапе два узла, и в каждом сражается свой отряд. Итог этапа складывается из очков первого и второго узла.':
    "A stage has two nodes, each fought by a team of its own. The stage's score is the sum of the points of node 1 and node 2.",

  'Очки и звёзды': 'Points and Stars',
  'Правила сезона': 'Season Rules',
  'Как идёт бой': 'How a Battle Goes',
  'Флизирон рассказывает историю, и врагов в ней больше, чем было. На место побеждённого сразу встаёт следующий, пока волна не кончится.':
    'Flyziron tells a story, and there are more enemies in it than there were. Whoever is defeated is replaced at once, until the wave is over.',
  '● В узле три волны. В первых двух этапах бой длится {0} циклов, в последних двух {1}.':
    '● A node has three waves. In the first two stages a battle lasts {0} cycles, in the last two {1}.',
  '● В каждом узле сражается свой отряд, до четырёх героев. Герой может быть только в одном из них.':
    '● Each node is fought by a team of its own, of up to four heroes. A hero can be in only one of them.',
  '● Герои вступают в бой здоровыми, с половиной энергии и уже подготовленными техниками.':
    '● Heroes enter in full health, with half their Energy and their Techniques already prepared.',
  '● За победу над врагом герой получает вдвое меньше энергии, чем обычно.':
    '● For defeating an enemy a hero gains half as much Energy as usual.',
  'Кого бить': 'Whom to Strike',
  'Советы у каждого узла называют два типа урона, перед которыми слабо большинство его врагов.':
    'The advice at each node names the two types that most of its enemies are weak to.',
  '● Свинка-копилка убегает после {0} своих ходов. Её слабости всегда совпадают с советами узла.':
    '● A Piggy Bank runs away after {0} turns of its own. Its weaknesses always match the advice of the node.',
  '● Босса держит Риторика: упасть он не может, пока в его волне не побеждено {0} врагов. Потом он получает на {1} больше урона.':
    '● Rhetoric keeps a boss on its feet: it cannot fall until {0} enemies of its wave are defeated. After that it takes {1} more DMG.',
  Сезон: 'The Season',
  'Сезон длится {0} дня. Неполученные награды придут сами, когда он кончится.':
    'A season lasts {0} days. Rewards that you have not claimed arrive by themselves when it ends.',
  '● Этап с тремя звёздами в новом сезоне уже пройден, и все этапы до него тоже. Так переходит до трёх первых этапов.':
    '● A stage with three stars is already cleared in the new season, and so are all stages before it. Up to the first three stages carry over like this.',
  '● Пройденный этап открывает следующий. Звёзды и лучший счёт не теряются, сколько бы раз вы ни пробовали снова.':
    '● A cleared stage opens the next one. Stars and the best score are never lost, however often you try again.',
  'Каждый враг стоит определённых очков. Часть их он отдаёт вместе с HP, остальное отдаёт, когда падает.':
    'Every enemy is worth a number of points. It gives up some of them with its HP, and the rest as it falls.',
  '● Первая и вторая волны стоят по {0} очков, третья стоит {1}.':
    '● The first and second waves are worth {0} points each, the third is worth {1}.',
  '● Обычный враг стоит {0} очков, босс {1}.': '● An ordinary enemy is worth {0} points, a boss {1}.',
  '● Элита и свинки-копилки делят между собой всё, что осталось в цене волны.':
    '● Elites and Piggy Banks share whatever is left of the price of their wave.',
  '● Враги, которых призвали другие враги, не стоят ничего.': '● Enemies summoned by other enemies are worth nothing.',
  Звёзды: 'Stars',
  'Этап пройден, если два узла вместе принесли {0} очков.':
    'A stage is cleared when its two nodes have brought {0} points together.',
  '● Первая звезда: {0}.': '● First star: {0}.',
  '● Вторая звезда: {0}.': '● Second star: {0}.',
  '● Третья звезда: {0}.': '● Third star: {0}.',
  'Три звезды за этап засчитываются и всем этапам до него.': 'Three stars for a stage count for every stage before it, too.',
  'Каждая звезда сезона приносит свою награду, и ещё одна положена за каждый пройденный этап.':
    'Every star of the season brings a reward, and so does every stage cleared.',
  'Нелепость действует весь сезон, во всех боях.': 'The Whim acts all season, in every battle.',
  'Какофонию вы выбираете сами, свою для каждого узла.': 'The Cacophony is your choice, one for each node.',

  'Пока отряд разделён, истории Флизирон подождут.': "While the party is divided, Flyziron's stories will wait.",
  'Гриплут обновлён': 'Griplut has a new season',
  'Сезон сменился, незавершённая история закрыта.': 'The season has changed, and the unfinished story is closed.',
  'Гриплут откроется после прохождения миссии «Мастерское приукрашивание Флизирон»':
    'Griplut opens after the mission "Flyziron\'s Masterly Embellishment"',
})
