// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Этот маршрут закрыт.': 'This route is closed.',
  'Звёздный ялик': 'Star Skiff',
  'Товрик здесь ничего не чует.': "Tovrik can't smell anything here.",
  'Эта печать уже снята.': 'This seal has already been lifted.',
  'Огни гаснут.': 'The lights go out.',
  'Печать снята': 'Seal lifted',
  'Ширма телепортации не работает.': "The teleport screen isn't working.",
  'Узлы Шувраток уже уничтожены.': 'The Shuvratok nodes have already been destroyed.',
  'Узлы Шувраток уничтожились одновременно': 'The Shuvratok nodes were destroyed all at once',
  'Узлы Шувраток не уничтожились одновременно': 'The Shuvratok nodes were not destroyed all at once',
  'Нефритовая схема: первая подложка': 'Jade Circuit: First Substrate',
  'Это вычислительный модуль, который можно перемещать.': 'The bright sign is a computing module, and it can be moved.',
  'Выберите основу оси, чтобы переместить вычислительные модули вокруг неё.':
    'Select the base of an axis to turn the computing modules around it.',
  'Переместите все вычислительные модули на соответствующие базы для нормального функционирования подложки.':
    'Bring every computing module to the base with its sign, and the substrate will work as it should.',
  'Нефритовая схема: вторая подложка': 'Jade Circuit: Second Substrate',
  'Теперь модулей два, а у оси три основы. Одна ось двигает все модули вокруг себя сразу.':
    'Now there are two modules and three axis bases. An axis moves every module around it at once.',
  'Греглайр: «Если один модуль уже на месте, не трогайте его ось без необходимости».':
    'Greglair: "If one module is already in place, leave its axis alone unless you have to."',
  'Временной терминал': 'Temporal Terminal',
  'Внутреннее кольцо': 'Inner Ring',
  'Внешнее кольцо': 'Outer Ring',
  'Совместите части знака с образцом на стеле. Кольца вращаются независимо.':
    'Line the parts of the sign up with the pattern on the stele. The rings turn independently.',
  'Пространственный терминал': 'Spatial Terminal',
  'Среднее кольцо': 'Middle Ring',
  'Внешнее и среднее': 'Outer and Middle',
  'Третья ручка тянет за собой среднее кольцо. Начинайте с внешнего.':
    'The third handle drags the middle ring along. Start with the outer one.',
  'Кармический терминал': 'Karmic Terminal',
  'Внутреннее и среднее': 'Inner and Middle',
  'Среднее назад': 'Middle, Backwards',
  'Внешнее кольцо закреплено: оно и задаёт верное положение. Первая ручка двигает сразу два кольца.':
    'The outer ring is fixed, and it sets the right position. The first handle moves two rings at once.',
})
