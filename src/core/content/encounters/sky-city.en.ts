// The English of sky-city.ts.
import { addEnDict } from '../../english/record.ts'

// Registers the English of the sky city's fights when the module is loaded, and exports nothing. A
// key is the whole Russian string as the fight holds it, so a spoken line includes the speaker's
// name and the colon, and the English repeats that form. One entry can serve several fights:
// «Мачта помнит рост» is the rebirth text of both `lf_hunt` and `lf_deer`. The name Вроссел has an
// entry of its own for the help gauge, apart from the line of Немок that mentions it, so a new
// spelling has to go into both.
addEnDict({
  'Пары эликсира': 'Elixir Vapours',
  'Флихуси: Adagio. На цыпочках. Я веду.': 'Flyhusi: Adagio. On tiptoe. I lead.',
  'Флихуси: Тише. Вступает голос.': 'Flyhusi: Hush. Enter the voice.',
  'Флихуси: Этого солиста я одолжу. До репризы.': 'Flyhusi: I shall borrow this soloist. Until the reprise.',
  'Флихуси: Почти музыка. Теперь упадите. Красиво.': 'Flyhusi: Almost music. Now fall. Beautifully.',
  'Мачта помнит рост': 'The Mast Remembers Growing',
  'Доски под ногами вспомнили, что были лесом.': 'The planks underfoot remember that they used to be a forest.',
  'Олень дышит тяжело. Мачта скрипит в такт.': 'The deer breathes hard. The mast creaks in time.',
  'Сломанный рог отрастает. На нём уже почки.': 'The broken antler grows back. It is already in bud.',
  'Глахо: Опоздавшие, вперёд. Звонка не будет.': 'Glaho: Latecomers to the front. There will be no bell.',
  'Глахо: Чем всё кончается? Никто? Отлично.': 'Glaho: How does it all end? Nobody? Excellent.',
  'Теквенес: Торгуются те, кто спешит.': 'Thequenes: Haggling is for people in a hurry.',
  'Бигар: Вы арестованы. Можно посмотреть копьё?': 'Bigar: You are under arrest. May I see the spear?',
  'Бигар: Последние мечи. Честно. Остальные дома.': 'Bigar: My last swords. Honest. The rest are at home.',
  'Бигар: Именем Ставки, замрите. Пожалуйста.': 'Bigar: In the name of Headquarters, freeze. Please.',
  'Веклайт: Записано: коллекция неполная.': 'Veklaith: Noted: the collection is incomplete.',
  'Бигар: А оно... продаётся?': 'Bigar: Is it... for sale?',
  'Теквенес: Берег здесь. Вы в нём прорастёте.': 'Thequenes: This is the shore. You will take root in it.',
  'Теквенес: Устали? Перерыв устрою я.': 'Thequenes: Tired? I shall see to your break.',
  Вроссел: 'Vrossel',
  'Немок: Вроссел уже протрубил. Через минуту.': 'Nemok: Vrossel has already sounded. In a minute.',
  'Клехогит: Камень поставлен. Трубите.': 'Klehogyth: The stone is placed. Sound the horn.',
  'Бежит Бокхат. За ним бежит весь город.': 'Here runs Bokhat. After him runs the whole city.',
})
