// The English of viewer.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Малышке Плагил не хватает одного зрителя. Квадик считает, что ей не хватает ведра.':
    'Little Plagyl is one viewer short. Quadyk thinks she is one bucket short.',
  'Зрителей семь! Один из них мама, она смотрит с двух телефонов. Стань восьмым, а?':
    'Seven viewers! One of them is my mum, on two phones. Will you be the eighth?',
  Показывай: "Let's see it",
  'А что ты делаешь?': 'What is it you do?',
  'Ем огонь! Он невкусный, зато никто не просит поделиться.': 'I eat fire! It tastes awful, but nobody ever asks for a bite.',
  'Огонь поднимается красивой дугой. На самой вершине в него прилетает полное ведро воды.':
    'The fire rises in a beautiful arc. At the very top it is met by a full bucket of water.',
  'Пожар потушен! Ещё одно доброе дело! Гражданка, вы целы?': 'Fire extinguished! One more good deed! Are you all right, miss?',
  'Зрителей девять. Стоп. Девять?! Куда делось ведро? Беги за ним на ярмарку!':
    "Nine viewers. Wait. Nine?! Where's that bucket gone? Run after it, it's at the fair!",
  'Пожарное ведро. На дне вмятина, на боку надпись: «Только для пожара». Рядом стоят двое и аплодируют.':
    'A fire bucket. There is a dent in the bottom, and on the side it says "For fires only". Two people are standing next to it, clapping.',
  'Это то самое? Со вчерашнего эфира? Можно потрогать?': "Is this the one? From yesterday's show? May we touch it?",
  'Ведро при исполнении! Хотя... если оно поможет гражданке, это ведь тоже спасение?':
    "The bucket is on duty! Although... if it helps that lady, isn't that a rescue, too?",
  'Спасение. Неси на площадь': 'It is. Take it to the square',
  'Спроси у ведра': 'Ask the bucket',
  'Квадик наклоняется к ведру и серьёзно слушает. Ведро гудит. «Оно согласно», — докладывает она.':
    'Quadyk bends down and listens to the bucket gravely. The bucket hums. "It agrees," she reports.',
  'Восьмой зритель: эфир': 'Viewer Number Eight: On the Air',
  'Огонь и ведро выходят на площадь вместе. Зрителей четыре тысячи, и все они пришли к ведру.':
    'Fire and bucket appear on the square together. There are four thousand viewers, and all of them have come for the bucket.',
  'Зрителей двести! Восемьсот! Они пишут... «Когда ведро?»':
    'Two hundred viewers! Eight hundred! They\'re writing... "When does the bucket come on?"',
  'Огонь взлетает. Ведро взлетает. Они встречаются в воздухе, и вся ярмарка говорит «ах».':
    'The fire flies up. The bucket flies up. They meet in the air, and the whole fair says "ooh".',
  'Четыре тысячи. Все до одного за ведро. Моё имя написали через «о».':
    "Four thousand. Every last one of them for the bucket. They've spelt my name wrong.",
  'Я {пришёл|пришла} к тебе': 'I came for you',
  'Хорошее ведро': "It's a good bucket",
  'Значит, один точно мой. Восьмой! Я же говорила, что мы тебя ждём и не гасим!':
    'Then one of them is mine for sure. Number eight! Told you we were keeping the fire on for you!',
  'Лучшее. Ведро, слышишь? Беру тебя в труппу. Оклад, крыша, вода бесплатно.':
    "The best. Hear that, bucket? You're hired. Wages, a roof, free water.",
  'Спасены: гражданка, одна. Ведро, одно. Засчитайте как два!': 'Rescued: one lady. One bucket. Please count it as two!',
  'Репетирую! Ведро ещё гримируется, оно на ярмарке.': "I'm rehearsing! The bucket is still in make-up, over at the fair.",
})
