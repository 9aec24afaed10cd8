// The English of ingenium.ts.
import { addEnDict } from '../../english/record.ts'

// Different Russian keys may share one English text: «Вручить под роспись» here and «Распишитесь»
// in ethereal.en.ts both read "Sign Here". That works because the Russian side is the key; the
// English could not be used to find the way back. These foes are "it" in every English
// description, and the gatekeeper's warning keeps to that with "Break it first!", although the
// Russian nouns have genders of their own. The gatekeeper's moves form a set about queues, passes
// and forms, so a changed line should still fit its neighbours.
addEnDict({
  Оробел: 'Cowed',
  'Рык для посторонних': 'A Roar for Trespassers',
  Накат: 'Roll Over',
  'Лев на шаре': 'Lion on a Ball',
  'Поставлен стеречь шар. Что стерёг шар, забыли оба.':
    'It was set to guard the ball. What the ball was guarding, both have forgotten.',
  'Праздничные искры': 'Festive Sparks',
  'Лопнувший фонарь': 'Burst Lantern',
  'Рыба-фонарь': 'Lantern Fish',
  'Освещала дорогу гостям. Гостей нет, масла полное брюхо: бейте с осторожностью.':
    'It used to light the way for guests. There are no guests, and its belly is full of oil: strike with care.',
  'Вручить под роспись': 'Sign Here',
  'На рассмотрении': 'Under Review',
  'Ожидайте ответа': 'Await Our Reply',
  'Посыльный с веером': 'Envoy with a Fan',
  'Несёт приглашение, срок которого вышел триста лет назад. Вручит любой ценой.':
    'It carries an invitation that expired three hundred years ago, and will deliver it at any cost.',
  'Жаба на фонаре': 'Toad on a Lantern',
  'Прикрутить фитиль': 'Turn Down the Wick',
  Сумерки: 'Dusk',
  'Сторожит фонарь, пока он горит. Фонарь горит, пока его сторожат.':
    'It guards the lantern for as long as it burns. The lantern burns for as long as it is guarded.',
  'Ваш билет': 'Your Ticket',
  'В хвосте очереди': 'Back of the Queue',
  'В порядке очереди': 'Wait Your Turn',
  'Без пропуска': 'No Pass',
  'Не тот образец': 'Wrong Form',
  'Привратник закрывает ворота на весь отряд. Пробейте его раньше!':
    'The gatekeeper is shutting the gate on the whole party. Break it first!',
  'Последнее предупреждение': 'Final Warning',
  'Приём окончен': 'Closed for the Day',
  'Привратник в шляпе': 'Gatekeeper in a Hat',
  'Пропускает по билетам нового образца. Новый образец так и не напечатали.':
    'It admits holders of the new ticket. The new ticket was never printed.',
})
