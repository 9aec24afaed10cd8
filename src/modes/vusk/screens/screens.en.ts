// The English of the mode's screens.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  // The guide.
  'Награды за звёзды': 'Star rewards',
  'Сначала встретьте Посланника.': 'Meet the Messenger first.',

  // The hall.
  'Забрать награды': 'Claim rewards',
  'Этап {0} откроется после этапа {1}.': 'Stage {0} opens after stage {1}.',
  'Награды за звёзды: 200 нефрита, 5 000 кредитов и 80 нефритовых перьев за каждые 3':
    'Star rewards: 200 Jade, 5,000 credits and 80 Jade Feathers for every 3',
  'Один узел, один бой в две волны.': 'One node, one battle in two waves.',
  'Один узел, два боя. Порядок боёв выбираете вы.': 'One node, two battles. You choose their order.',
  'Два узла по одному бою. Каждому узлу нужна своя команда.': 'Two nodes, one battle each. Each node needs a team of its own.',
  'Победа, осталось циклов: {0}': 'Win with {0} cycles left',
  'Пало не больше 1 персонажа': 'At most 1 hero down',
  'Сначала пройдите этап {0}.': 'Clear stage {0} first.',
  'За первое прохождение': 'For the first clear',

  // The team.
  'Войти в воспоминание': 'Enter the memory',
  'В команду': 'Into the team',
  'Рекомендуется:': 'Recommended:',
  'В команде не больше четырёх персонажей.': 'A team has at most four heroes.',
  'Каждому узлу нужен хотя бы один персонаж.': 'Each node needs at least one hero.',
  'Выберите хотя бы одного персонажа.': 'Choose at least one hero.',

  // The run, its battles and its end.
  'Покинуть Зал': 'Leave the Hall',
  'Покинуть этап': 'Leave the Stage',
  'Выигранные бои пропадут: этап начнётся сначала.': 'The fights you have won will be lost: the stage starts over.',
  Циклы: 'Cycles',
  'осталось {0} из {1}': '{0} of {1} left',
  'Павших персонажей: {0}': 'Heroes down: {0}',
  'Энергия на старте: 50%. Техники команды срабатывают в начале боя.':
    "Energy at the start: 50%. The team's techniques act as the battle begins.",
  ЦИКЛ: 'CYCLE',
  'осталось {0}': '{0} left',
  'Воспоминание рассыпалось': 'The Memory Has Crumbled',
  'Циклы закончились раньше, чем враги.': 'The cycles ran out before the enemies did.',
  'Бой начнётся заново, циклы прошлых боёв этапа сохранятся.':
    "The battle starts anew; the cycles of the stage's earlier battles are kept.",
  'Покинуть Делот': 'Leave Delot',
  'Этап пройден': 'Stage Cleared',
  'Бой выигран': 'Battle Won',
  'Циклов на бой: {0}': 'Cycles for this battle: {0}',
  'Всего потрачено: {0} из {1}': 'Used in all: {0} of {1}',
  'Дальше: узел {0}, вторая команда.': 'Next: node {0}, the second team.',
  'Дальше: оставшийся бой узла.': "Next: the node's other battle.",
  'Осталось циклов: {0} из {1} · павших: {2}': 'Cycles left: {0} of {1} · heroes down: {2}',
  'Всего звёзд: {0} / {1}': 'Stars in all: {0} / {1}',
  'Награда за этот этап уже получена. Новые звёзды идут в общий счёт.':
    'You already have the reward of this stage. New stars count towards the total.',
  'К Делот': 'To Delot',

  // The shop.
  'Бесценные ценности': 'Priceless Valuables',
  'Товар закончился до обновления лавки.': 'Sold out until the shop restocks.',
  Подходит: 'Suits',
  'пока никому из команды': 'nobody in the crew yet',
  'Есть: S{0}': 'Owned: S{0}',
  'Есть: нет': 'Owned: none',
  'Сияющий отсвет дают этапы Делот,': 'Radiant Reflection: stages of Delot,',
  'Гриплут и Фахат.': 'Griplut and Fahat.',
  'Осталось {0} из {1}': '{0} of {1} left',
  'Кредиты для покупок и улучшений.': 'Credits for purchases and upgrades.',
  'Лавка обновляется раз в {0} дня.': 'The shop restocks every {0} days.',
  'Перья дают звёзды Делот и Гриплут.': 'Feathers come from the stars of Delot and Griplut.',
})
