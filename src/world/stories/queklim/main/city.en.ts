// The English of city.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Pairs Russian story lines with their English and hands them to addEnDict as one object when the
// module loads. Nothing is exported, so the import itself does the work. The entries run in scene
// order through three scenes: the reception, the torn leaf and the night at the hotel. A scene
// opens with its title and a summary, goes on with narration, speech and choices, and ends on the
// next goal. Speakers are not recorded here, so wording and neighbouring entries are the cues to
// who is talking. The last goal, losing the guard in Vordulin, leads into the scenes of
// flight.en.ts.
addEnDict({
  'Приём у Скевдара': 'The Keeper Receives',
  'Трирасом принимает гостей ласково и спрашивает, когда уходит поезд. У города одна просьба: не трогать календарь.':
    'Trirasom receives the guests kindly and asks when their train leaves. The city has one request: leave the calendar alone.',
  'Досточтимая Скевдара, уважаемые колонны! К нам гости. Настоящие, снаружи, с мокрыми ногами... Подойти.':
    'Most honoured Skevdara, respected pillars! We have guests. Real ones, from outside, with wet feet... Approach.',
  'Трирасом смотрит не в лицо, а ниже, туда, где под курткой спит Бамос. Так смотрят на знакомый почерк.':
    'Trirasom is looking not at the face but lower, where Bamos sleeps under the jacket. It is how one looks at familiar handwriting.',
  'Да мы только приехали! И рельса дальше нет. Мы как раз хотели спросить, почему он у вас не растёт.':
    "But we only just got here! And the rail stops. We were hoping to ask why it won't grow on your planet.",
  'Нам сейчас не до рельсов. У нас завтра Праздник Солнца, столько хлопот. Вот отпразднуем и сразу займёмся.':
    'We have no time for rails just now. The Feast of the Sun is tomorrow, and there is so much to do. We shall see to it directly afterwards.',
  'Вчера тоже было «завтра». И пять тысяч раз до того.': 'Yesterday, also "tomorrow". And five thousand times before that.',
  'Пять тысяч сто десять. За это время у нас никто не замёрз. Немногие города могут этим похвалиться.':
    'Five thousand one hundred and ten. In all that time nobody here has frozen. Few cities can say as much.',
  'Вы очень устали': 'You look very tired',
  'Почему вы не садитесь?': "Why don't you sit down?",
  'Мы? Город бодр.': 'We? The city is wide awake.',
  'Она перекладывает фонарь в другую руку. На перчатке остаётся глубокий след от дужки.':
    'She shifts the lantern to her other hand. The handle has left a deep groove in her glove.',
  'Если мы сядем, то уснём. А у нас вечером ещё одно дело.':
    'If we sit, we shall sleep. And we have one more thing to do this evening.',
  'Сестра гуляет перед сном. В восемь, в любую погоду. Я предлагала караул, но ей нравится одной.':
    'My sister takes a walk before bed. At eight, in any weather. I have offered an escort, but she likes to go alone.',
  'У тебя воротник завернулся. Вот так.': 'Your collar is turned under. There.',
  'Гостиница за счёт города. Посмотрите площадь, трамвай, монумент. Только календарь, пожалуйста, издали. Он старенький.':
    'The city will pay for your hotel. Do see the square, the tram, the monument. Only look at the calendar from a distance, please. It is rather old.',
  'Издали, конечно! Издали у меня как раз ничего не выходит, но мы постараемся.':
    "From a distance, of course! Nothing I take from a distance ever comes out, but we'll try.",
  'Посмотреть на календарь у монумента': 'See the calendar at the monument',
  'Сорванный лист': 'The Torn Leaf',
  'Лист «ЗАВТРА» сам отходит от календаря, под ним стоит «СЕГОДНЯ». Над городом впервые звонит колокол.':
    'The leaf that says "TOMORROW" comes off the calendar by itself, and the next one says "TODAY". A bell rings over the city for the first time.',
  'Отрывной календарь ростом с дверь. Верхний лист пожелтел, на нём одно слово: «ЗАВТРА».':
    'A tear-off calendar as tall as a door. The top leaf has gone yellow. It bears one word: "TOMORROW".',
  'Надрыв. Слева, на две трети. Кто-то начал отрывать и не закончил.':
    'A tear. From the left, two thirds across. Begun by somebody and never finished.',
  'Не закончил? {name}, а ну-ка руки в карманы.': 'Never finished? {name}, hands in your pockets. Now.',
  'Ветер загибает уголок листа. В груди у {name} тепло и щекотно, как перед чиханием.':
    "The wind lifts a corner of the leaf. Something in {name}'s chest is warm and ticklish, like a sneeze on its way.",
  'Пригладить уголок': 'Smooth the corner down',
  'Пусть Дашас сначала снимет': 'Let Dashas take a picture first',
  'Я только поправлю.': "I'll only straighten it.",
  'До листа остаётся целая ладонь. Но рукав на ладонь длиннее.': 'The hand stops well short of the leaf. The sleeve does not.',
  'Встань рядом, для масштаба. Левее. Ещё левее. Да не бойся ты, ещё полшага!':
    "Stand next to it, for scale. Left a bit. Bit more. Oh, don't be shy, another half step!",
  'Снимок выходит отличный. На нём хорошо видно, как рукав задевает лист.':
    'The picture comes out beautifully. It shows quite clearly how the sleeve brushes the leaf.',
  'Лист отходит сразу, с облегчением, и сам складывается в карман. Под ним новый, белый: «СЕГОДНЯ».':
    'The leaf comes away easily, with relief, and folds itself into a pocket. Under it is a new one, quite white: "TODAY".',
  'На башне бьёт колокол. С него съезжает сугроб, и прохожие задирают головы: они думали, это такая крыша.':
    'A bell strikes in the tower. A snowdrift slides off it, and people crane their necks: they had always taken it for a roof.',
  'Это что за слово? Се-го... Я такого не проходил. Никому не расходиться, я пойду спрошу!':
    "What's that word? To... day... We never did that one in training. Nobody leave, I'm going to ask!",
  'Может, обойдётся? Ну, будет у людей праздник. Они же его хотели.':
    "Maybe it'll be fine? So they get their feast. They did want it.",
  'Минус двадцать один. Минуту назад минус двадцать. Лучше под крышу.':
    'Twenty-one below. A minute ago, twenty. Indoors, preferably.',
  'Переночевать в гостинице': 'Spend the night at the hotel',
  'Розыск по любви к порядку': 'Wanted, for the Love of Order',
  'Ночью по улице идёт мороз и останавливает часы. Стража приходит за ворами завтрашнего дня, и гости уходят дворами.':
    'In the night the frost walks down the street and stops the clocks. The guard comes for the thieves of tomorrow, and the guests leave by the back streets.',
  'Отбой! Хидрескан проверяет, все ли легли. Хидрескан слышал, пассажиру дали кровать. Багажу обычно дают полку.':
    'Lights out! Hidreskan is checking that everybody is in bed. Hidreskan hears the passenger got a bed. Luggage usually gets a rack.',
  'С подушкой.': 'With a pillow.',
  'Подушку Хидрескан запишет карандашом. Спокойной ночи.': 'Hidreskan will enter the pillow in pencil. Good night.',
  '{name} просыпается от тишины. По улице идёт мороз. Не спеша, от дома к дому, как почтальон.':
    'It is the silence that wakes {name}. The frost is walking down the street. It takes its time and calls at every house, like a postman.',
  'Где он прошёл, там белеют окна и встают часы. В котельной напротив кто-то стучит по холодной трубе.':
    'Where it has passed, windows whiten and clocks stop. In the boiler house opposite, somebody is banging on a cold pipe.',
  'Так уже было. В точности так, в ночь перед праздником. Котлы встали, я под конец легла и думаю: не проснусь. А утром обошлось.':
    "This has happened before. Just like this, the night before the feast. The boilers died, and in the end I lay down thinking I'd never wake. And in the morning it was all right.",
  'Не обошлось. Отложилось. Это та же самая ночь, с того же места.':
    'Not all right. Put off. The same night, from where it stopped.',
  'Это из-за меня': 'This is my doing',
  'Лист можно приклеить?': 'Can we glue the leaf back?',
  'Из-за нас. Я стояла рядом и тоже дышала. И вообще, надень второй носок.':
    'Our doing. I was standing right there, breathing on it. Now put your other sock on.',
  'Пробовал, пока ты спал{|а}. Клей, нитки, варенье. Не держится.': 'Tried while you slept. Glue, thread, jam. No hold.',
  'Откройте! Здесь проживают воры завтрашнего дня? Выходите по одному и одевайтесь теплее!':
    'Open up! Are the thieves of tomorrow staying here? Come out one at a time, and dress warmly!',
  'Это на три минуты, потом оттают. Ой, а на столбе уже мы! Слушай, как похоже. Кто им делал свет?':
    "That lasts three minutes, then they thaw. Oh look, we're on that post already! It's so like us. Who did their lighting?",
  'Они правы: мы сломали. Но из камеры не починить. На западе закрытый квартал, Вордулин. Туда.':
    'They are right: we broke it. But no mending from a cell. A closed quarter to the west, Vordulin. That way.',
  'Уйти от стражи через Вордулин': 'Lose the guard in Vordulin',
})
