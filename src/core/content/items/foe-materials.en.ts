// The English of foe-materials.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Тусклый шарик': 'Dim Marble',
  'Панефокс пробует сделать шарик и пока учится.': 'Panefox is trying to make a ball and still learning.',
  'Шарик с глазом': 'Marble with an Eye',
  'Моргает, когда про него говорят.': 'It blinks when it is talked about.',
  'Шарик чужой памяти': "Marble of Someone's Memory",
  'Помнит то, чего с ним не было, и очень живо.': 'Remembers what never happened to it, and vividly.',
  'Скрученная лента': 'Twisted Band',
  'Вома грызли её, пока не отвлеклись на недописанное письмо.':
    'The Voma gnawed at it until an unfinished letter caught their eye.',
  'Лента с тёмным глазом': 'Band with a Dark Eye',
  'Ищет, что бы ещё не доделать.': 'It looks for something else to leave unfinished.',
  'Пустота в зажиме': 'Clamped Void',
  'Держите за железное. Остального нет.': 'Hold it by the iron. The rest is not there.',
  'Стёртые жетоны': 'Worn Badges',
  'На одном имя, на другом долг. Которое где, стёрлось.': 'One has a name, the other a debt. Which is which has worn off.',
  'Медяки на шнурке': 'Coppers on a Cord',
  'Плата за стражу, которую забыли сменить.': 'Pay for a watch that nobody relieved.',
  'Медаль с синей лентой': 'Medal with a Blue Ribbon',
  'За терпение. Вручена посмертно, получена лично.': 'For patience. Awarded posthumously, collected in person.',
  'Медные шестерни': 'Copper Gears',
  'Довернулись до конца смены и ждут новой.': 'They turned to the end of the shift and wait for the next.',
  'Бронзовая катушка': 'Bronze Reel',
  'Крутится от вздоха. Вздыхать приходится часто.': 'It turns at a sigh. One has to sigh often.',
  'Янтарный мотор': 'Amber Motor',
  'Работает на плане, который давно выполнен.': 'Runs on a plan that was fulfilled long ago.',
  'Ветка с одним листом': 'Stick with One Leaf',
  'Отказалась засыхать из принципа.': 'It refused to wither, on principle.',
  'Ветка в белом цвету': 'Branch in White Blossom',
  'Цветёт на Проросших и просит не подсказывать ей время года.': 'It blooms on the Overgrown and asks not to be told the season.',
  'Золотая ветвь Трокзела': 'Golden Bough of Trokzel',
  'Растёт, даже если положить в карман. Проверьте карман.': 'It grows even in a pocket. Check the pocket.',
  'Кубики и шайба': 'Cubes and a Washer',
  'Остались после сборки. Заводной зверь уверяет, что лишние.':
    'Left over from assembly. The clockwork beast insists they are spare.',
  'Бордовая шестерня': 'Maroon Cogwheel',
  'Крутится против часовой, чтобы все опоздали поровну.': 'Turns anticlockwise, so that everyone is equally late.',
  'Золотой гироскоп': 'Gold Gyroscope',
  'Держит город Рупагар ровно. Один город, один гироскоп, не роняйте.':
    "It keeps the city of Rupagar level. One city, one gyroscope, don't drop it.",
})
