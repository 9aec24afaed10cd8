// The English of documents.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Наши пластиковые вилки': 'Our Plastic Forks',
  'Стенгазета смены № 4. Выходит, когда дописана': 'Wall newspaper of shift 4. Appears when finished',
  'Завтра ожидается космос. Местами сильный.': 'Space is expected tomorrow. Heavy in places.',
  Спорт: 'Sport',
  'Матч «Склад» — «Кухня» прерван тревогой при счёте 3:3. Победила вилка.':
    'Stores against Kitchen was interrupted by the alarm at 3:3. The fork won.',
  Объявления: 'Notices',
  'Потерялась перчатка. Нашедшего просят потерять вторую.': 'Lost: one glove. The finder is asked to lose the other.',
  'Отдам в хорошие руки хорошие руки. Манипуляторный цех.':
    'Good hands to be given away into good hands. Ask at the robot workshop.',
  Кроссворд: 'Crossword',
  'По горизонтали: да. По вертикали: тоже.': 'Across: yes. Down: the same.',
  Стихи: 'Verse',
  'Над станцией звёзды горят без конца,': 'The stars above us burn without an end,',
  'но конец теперь есть. Вилка.': 'but now there is an end. Fork.',
  'План эвакуации': 'Evacuation Plan',
  'Утверждён. Выносить из помещения запрещается': 'Approved. Not to be taken out of the room',
  '1. Объявить.': '1. Announce.',
  '2. Взять последнюю коробку.': '2. Take the last box.',
  '3. См. пункт 2.': '3. See point 2.',
  'Составил: Орсел': 'Written by: Orsel',
  'Проверил: Орсел, но быстрее': 'Checked by: Orsel, but faster',
  'Носильщик, модель «Гробракс», 2 шт.': 'Porter, model "Grobrax", 2 pcs.',
  'Назначение: носить.': 'Purpose: carrying.',
  'Питание: не проверялось.': 'Feeding: not tested.',
  'Имя: впишет получатель.': 'Name: to be filled in by the recipient.',
  'Одна штука выдана без подписи, вместе с экспонатом «Бамос».':
    'One piece was issued without a signature, together with the exhibit "Bamos".',
  'Одна штука осталась. Спрашивает, почему не её. Молча.': 'One piece is left. It asks why not it. Silently.',
  'Даю три слова. Чек не выбрасывать.': 'Three words. Keep this receipt.',
  'К.': 'K.',
  'О манерах': 'On Manners',
  'Письмо семьи Фогор, страница 31 из 40': "A letter from Fogor's family, page 31 of 40",
  '...посему благовоспитанная особа не извиняется перед мебелью ранее, чем та будет ей представлена.':
    '...wherefore a person of good breeding does not apologise to furniture before it has been introduced to her.',
  'О телескопах. Смотреть в упор на незнакомые планеты неприлично. Следует смотреть чуть левее и ждать, пока планета поздоровается первой.':
    'Of telescopes. To stare at planets whom one does not know is improper. One looks a little to the left and waits until the planet bows first.',
  'О женихах. Их по-прежнему четверо. Пятый перестал ждать и женился на четвёртой тётушке; мы им довольны.':
    'Of suitors. There are still four. The fifth has tired of waiting and has married your fourth aunt; we are pleased with him.',
  'О расходах. Счёт за окна, щит и чужой обед мы получили и оплатили. Мы не сердимся. Мы пишем это на дорогой бумаге, чтобы Вы поняли, как мы не сердимся...':
    "Of expenses. The bill for the windows, the shield and a stranger's dinner has reached us and been paid. We are not angry. We write this on expensive paper, so that you may see how very much we are not angry...",
  'Сосуд пустой, носильный': 'Vessel, Hollow, Carrying',
  'Протокол сборки. К.': 'Assembly notes. K.',
  'Руки: две. Хватит.': 'Arms: two. Enough.',
  'Ноги: см. руки.': 'Legs: see arms.',
  'Голова: для шапки.': 'Head: for the cap.',
  'Память: нет. Меньше весит.': 'Memory: none. Weighs less.',
  'Сердце: поставить полку. Груз повышенной тишины держать там.':
    'Heart: fit a shelf. Keep cargo there that needs special quiet.',
  'Изготовлено две штуки. Вторая на случай, если первая уйдёт.': 'Two pieces made. The second in case the first one leaves.',
  'Первая ушла.': 'The first one left.',
  'Вопрос второй (глазами): «А мне бирку?»': 'Question from the second (with its eyes): "And my tag?"',
  'Ответ: потом.': 'Answer: later.',
  'Обратно не принимать.': 'Not to be taken back.',
  '(Строка зачёркнута. Дважды.)': '(The line is crossed out. Twice.)',
})
