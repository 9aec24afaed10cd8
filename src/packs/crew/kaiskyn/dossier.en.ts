// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Номер восемьдесят три общества Зомат': 'Number eighty-three of the Zomat society',
  'Дом, в который перестала помещаться коллекция': 'A house that the collection outgrew',
  'Гений. Построила космическую станцию, потому что кончились полки. На встречи посылает кукол со своим лицом; есть мнение, что куклы тоже посылают кукол.\nПеред тем как заговорить, объявляет, сколько слов потратит, и ни разу не дала сдачи. Всё знает заранее и очень от этого устала. Многословна только на музейных табличках.':
    'A genius. She built a space station because she had run out of shelves. To meetings she sends dolls with her face; some hold that the dolls send dolls.\nBefore she speaks she announces how many words she will spend, and she has never given change. She knows everything in advance and is very tired of it. Only her museum labels run long.',
  'Я говорю с вами или с куклой?': 'Am I speaking to you or to a doll?',
  'Даю три слова. Вам хватит куклы.': 'Three words. A doll suffices.',
  'Простите, но это была она сама. Куклы вежливее.': 'Forgive me, but that was herself. The dolls are more polite.',
  'Зачем вы считаете слова?': 'Why do you count your words?',
  'Даю пять слов. Однажды объяснила подробно. Все ушли.': 'Five words. Explained properly once. Everyone left.',
  'Не все. Я выходила поставить чайник.': 'Not everyone. I had gone to put the kettle on.',
  Расценки: 'Tariff',
  '~Приветствие: ноль слов.\n~Отказ: одно.\n~Научный доклад: до девяти.\n~Соболезнование: присылает куклу, кукла сидит рядом сколько надо.':
    '~Greeting: no words.\n~Refusal: one.\n~Scientific paper: up to nine.\n~Condolences: she sends a doll, and the doll sits with you as long as it takes.',
  '#Экспонат 1. Коробка, картон, лента\nПодарена владелице на пятилетие. Владелица определила содержимое по весу, звуку и выражению лица матери, о чём и сообщила, не развязывая ленты. Заодно назвала цену и лавку. Мать сказала: «Ну вот», — и ушла на кухню. Больше подарков не заворачивали. Коробка не вскрыта по сей день. Внутри заводная утка. Вероятность ошибки: одна сотая процента. Ради этой сотой экспонат и хранится. Руками не трогать.':
    '#Exhibit 1. Box, cardboard, ribbon\nGiven to the owner on her fifth birthday. The owner deduced the contents from the weight, the rattle and her mother\'s expression, and announced them without untying the ribbon. She added the price and the shop. Her mother said, "Oh, well," and went into the kitchen. No present was ever wrapped again. The box remains unopened. It contains a clockwork duck. Probability of error: one hundredth of a per cent. The exhibit is kept for the sake of that hundredth. Do not touch.',
  '#Экспонат 406. Кукла, первая модель\nИзготовлена, чтобы не ходить на юбилей. Умела кивать и говорить «надо же». Вернулась за полночь с цветами, тремя приглашениями и репутацией чудесной собеседницы. Один академик плакал у неё на плече. Владелица из научного интереса явилась на следующий юбилей лично. Её отвели в сторону и спросили, не заболела ли она: в прошлый раз была такая живая. Пятно на плече оставлено как есть.':
    '#Exhibit 406. Doll, first model\nMade in order to miss an anniversary dinner. Could nod and say "fancy that". Came home after midnight with flowers, three invitations and a name for wonderful conversation. An academician had wept on its shoulder. Out of scientific interest the owner attended the next dinner in person. She was taken aside and asked whether she was unwell, as she had been so full of life last time. The stain on the shoulder has been left as found.',
  '#Экспонат 7719. Машина неожиданностей\nЛатунь, пружины, одиннадцать лет труда. Должна была раз в жизни сделать то, чего владелица не предвидит. После пуска не сделала ничего. Владелица это предвидела. Просидела перед ней ночь, затем месяц, затем перенесла сюда кровать. Перебрала все узлы: исправны. На исходе года обнаружила, что каждое утро бежит к машине босиком, не выпив чаю. Такого поведения расчёт не предсказывал. Считать ли опыт удавшимся, не решено. Не выключать.':
    "#Exhibit 7719. Surprise engine\nBrass, springs, eleven years' work. Designed to do, once in its life, something the owner did not foresee. On being started it did nothing. The owner had foreseen this. She sat in front of it for a night, then a month, then had her bed moved in. She stripped every part: all sound. Towards the end of the year she noticed that she ran to it each morning barefoot, before her tea. The calculations had not predicted this. Whether the experiment counts as a success is undecided. Do not switch off.",
  '#Экспонат без номера. Подставка, пустая\nЗдесь стоял носильщик. Задуман для переноски ящиков; лицо для этой цели не требовалось. На лицо ушло четыре года. Владелица переделывала его по вечерам и рассказывала ему, как прошёл день, без счёта слов. Экспонат похищен, затем ушёл своими ногами. На днях прислал открытку: «Тут снег. Наденьте что-нибудь». На станции плюс двадцать два, совет бессмысленный. Подставку не занимать. Шарф на владелице к экспозиции не относится.':
    '#Unnumbered exhibit. Stand, empty\nThe porter stood here. Designed for carrying crates, a purpose that did not call for a face. The face took four years. The owner reworked it in the evenings and told it about her day, without counting the words. The exhibit was stolen, then left on its own feet. It has lately sent a postcard: "Snow here. Put something on." The station is kept at twenty-two degrees, so the advice is meaningless. This stand is not to be reused. The scarf on the owner is not part of the exhibition.',
  'Даю четыре слова. Кайскин. Остальное в буклете.': 'Four words. Kaiskyn. See the brochure.',
  'Даю два слова. Опять носильщик.': 'Two words. Porter again.',
  'Даю одно слово. Возвращайтесь. Это не просьба, это прогноз. Перерасход.':
    'One word. Return. That is a forecast, not a request. Over budget.',
  'Даю пять слов. Собираю редкое. Потом оно надоедает.': 'Five words. Collecting rarities. Then yawning, mostly.',
  'Даю три слова. Опять оказалась права.': 'Three words. Right yet again.',
  'Даю шесть слов. Иногда хочется, чтобы меня кто-нибудь перебил.': 'Six words. I wish somebody would interrupt me.',
  'Даю четыре слова. Устарел. Скрипит. Не продаёте?': 'Four words. Obsolete. Creaks. For sale?',
  'Даю два слова. Сначала подумайте.': 'Two words. Think first.',
  'Даю пять слов. С ней молчу бесплатно. Часами.': 'Five words. With her, silence costs nothing.',
  'О Ротодрам': 'About Rotodram',
  'Даю шесть слов. Взламывает по средам. Оставляю ей печенье.': 'Six words. Breaks in Wednesdays. I leave biscuits.',
  'О Скофиблак': 'About Skofyblak',
  'Одно слово. Недолго.': 'One word. Briefly.',
  'Два слова. Все сразу.': 'Two words. Everyone, please.',
  'Три слова. Вы теперь экспонаты.': "Three words. You're exhibits now.",
  'Одно слово. Завожу.': 'One word. Winding.',
  'Два слова. Казённая кукла.': 'Two words. Company doll.',
  'Слова... кончились.': 'Out of... words.',
  'Два слова. Взяла запасную.': 'Two words. Spare doll.',
  'Одно слово. Предсказуемо.': 'One word. Predictable.',
})
