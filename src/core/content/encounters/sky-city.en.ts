// The English of sky-city.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Флихуси: Adagio. Вы идёте на цыпочках, я веду.': 'Flyhusi: Adagio. You go on tiptoe, I lead.',
  'Флихуси: Тише. Вступает голос.': 'Flyhusi: Hush. Enter the voice.',
  'Флихуси: Этого солиста я одолжу. До репризы.': 'Flyhusi: I shall borrow this soloist. Until the reprise.',
  'Флихуси: Уже почти музыка. Теперь кто-нибудь, упадите красиво.':
    'Flyhusi: That is almost music. Now somebody fall over, beautifully.',
  'Мачта помнит рост': 'The Mast Remembers Growing',
  'Доски под ногами вспомнили, что были лесом.': 'The planks underfoot remember that they used to be a forest.',
  'Олень тяжело дышит. Мачта над городом скрипит ему в такт.':
    'The deer is breathing hard. The mast above the city creaks in time with it.',
  'Сломанный рог отрастает. На нём уже почки.': 'The broken antler grows back. It is already in bud.',
  'Глахо: Опоздавшие садятся вперёд. Звонка не будет, я проверяла.':
    'Glaho: Latecomers sit at the front. There will be no bell. I have made sure.',
  'Глахо: Кто скажет, чем всё кончается? Никто? Отлично.': 'Glaho: Who can tell me how it all ends? Nobody? Excellent.',
  'Теквенес: Торгуются те, кто спешит. Я подожду, пока вырастет.':
    'Thequenes: Haggling is for people in a hurry. I shall wait until it grows.',
  'Бигар: Вы арестованы. Извините. Копьё можно посмотреть?': 'Bigar: You are under arrest. Sorry. May I look at the spear?',
  'Бигар: Это последние мечи. Честно. Остальные дома.': 'Bigar: These are the last swords. Honest. The others are at home.',
  'Бигар: Именем Ставки, замрите. Пожалуйста.': 'Bigar: In the name of Headquarters, freeze. Please.',
  'Веклайт: Записываю: коллекция неполная. Моя очередь.': 'Veklaith: Note: the collection is incomplete. My turn.',
  'Бигар: А оно... продаётся?': 'Bigar: Is it... for sale?',
  'Теквенес: Берег здесь. Вы на нём стоите. Скоро вы в нём прорастёте.':
    'Thequenes: This is the shore. You are standing on it. Soon you will come up in it.',
  'Теквенес: Устали? У меня тоже был перерыв. Короткий.': 'Thequenes: Tired? I have had a break, too. A short one.',
  Вроссел: 'Vrossel',
  'Немок: Вроссел уже протрубил. Через минуту.': 'Nemok: Vrossel has already sounded. In a minute.',
  'Клехогит: Камень поставлен. Трубите.': 'Klehogyth: The stone is placed. Sound the horn.',
  'На зов рога бежит Бокхат. За ним бежит весь город.': 'Bokhat runs to the call of the horn. The whole city runs after him.',
})
