// The English of question.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Здравствуйте. Вы уже поздоровались. Потом вы спросили, где Флихуси.':
    'Good afternoon. You have already said hello. Then you asked where Flyhusi was.',
  'Я ещё не {спрашивал|спрашивала}.': "I haven't asked yet.",
  'Да, вы сказали и это. Она была в Машине ответов, по собственному желанию. Я открыла вам дверь, вы забыли сказать спасибо.':
    'Yes, you said that, too. She was inside the Answer Engine, at her own request. I opened the door for you, and you forgot to say thank you.',
  Спасибо: 'Thank you',
  'Раз {забыл|забыла}, пойду': "Since I forgot, I'll be going",
  'Она моргает. Потом ещё раз, внимательнее.': 'She blinks. Then once more, with greater attention.',
  'Этого не было. Как мило. Я уже записала вас на четверг, для сюрпризов.':
    "That didn't happen. How nice. I have put you down for Thursday, under surprises.",
  'Именно так. Порог, кстати, был высокий.': 'Just so. The doorstep, by the way, was high.',
  'Флихуси дала себя поймать, чтобы спросить машину о последней остановке. Та отвечает наполовину, и в гавань выходит новый рельс.':
    'Flyhusi let herself be caught so as to ask the machine about the last stop. It gives half an answer, and a new rail comes into the harbour.',
  'Наконец-то вступили. Пауза длилась неделю.': "There's your entry at last. The rest lasted a week.",
  'Машина знает всё и молчит. Она отвечает только тому, кто поедет. Я никуда не еду, я провожаю.':
    "The machine knows everything and won't say a word. It only answers those who will travel. I'm not travelling, I'm seeing you off.",
  'Вопрос один: где последняя остановка. С чувством, но без нажима.':
    "There's one question: where is the last stop? With feeling, but don't force it.",
  'Где последняя остановка?': 'Where is the last stop?',
  'Меня там кто-нибудь ждёт?': 'Is anybody waiting for me there?',
  'Это не по нотам. Но так, пожалуй, лучше.': "That isn't in the score. Though it may be an improvement.",
  'Полответа. Вторую половину слышат те, кто стоит на ногах сам. Я отпускаю нити. Проверим?':
    "Half an answer. The other half is for those who can stand on their own feet. I'm letting go of the threads. Shall we see?",
  'Она кланяется низко, как на бис. Кто упал, тому она помогает встать.':
    'She bows low, as for an encore. Whoever fell is helped to their feet.',
  'Браво. Вы почти не качались. Мне это не нравится: скоро я буду не нужна.':
    "Bravo. You hardly swayed. I don't like it: soon I won't be needed.",
  'За три квартала отсюда из причала выходит рельс. Короткий, зато в нужную сторону.':
    'Three districts away a rail comes out of the quay. A short one, but it points the right way.',
  'На экране машины остаётся одно слово: «ДА».': 'One word is left on the machine\'s screen: "YES".',
  'Остальное застряло у них в мачте. Что-то там ворочается. Спросите в архиве, кого они баюкают три тысячи лет.':
    "The rest is stuck in that mast of theirs. Something is tossing about in there. Ask at the archive who they've been singing to sleep for three thousand years.",
  'А мне пора сидеть. Мой арест, кажется, у вас? Вернёте, когда наиграетесь.':
    "And I must get back to my cell. I believe you have my arrest? Do return it when you've finished playing.",
  'М-м... ваш ход. Дела о мачте? Я на них сплю. Они мягкие, их никто не читал.':
    "Mm... your turn. The files on the mast? I sleep on them. They're soft, nobody's ever read them.",
  Сыграть: 'Play',
  'Можно их почитать?': 'May we read them?',
  'Партия длится два хода. Греглайр выигрывает, не открывая глаз, и извиняется перед плитками за шум.':
    'The game lasts two moves. Greglair wins without opening her eyes and apologises to the tiles for the noise.',
  'Хорошо играете. Быстро проигрываете, можно спать дальше.': 'You play well. You lose fast, so one can go back to sleep.',
  'Читайте. Двери там на подложках. Порядок я знала, а потом выспалась.':
    "Go ahead. The doors have plates. I used to know the order, and then I had a good night's sleep.",
  'Корабль ищет берег три тысячи лет и сорок раз отказался сойти. Мачта у него живая, и кто-то обещал при ней посадить сад.':
    'The ship has looked for a shore for three thousand years and forty times refused to land. Its mast is alive, and somebody promised to plant a garden by it.',
  'Папка сверху примята щекой. «Приказ по судну. Идти, пока не увидим берег». Срок не указан.':
    'The top folder has the print of a cheek on it. "Ship\'s orders. Sail until we sight a shore." No date is given.',
  'Сорок берегов! Сорок раз доехать и сказать «ещё немножко». Знала я таких водителей.':
    'Forty shores! To get there forty times and say "just a little further". I\'ve known drivers like that.',
  '«Мачта Трокзел. Порода: дерево, живое. Держать спящей. Проснувшись, пустит корни, и рейс окончен».':
    '"The mast, Trokzel. Material: a tree, living. To be kept asleep. On waking it will take root, and the voyage is over."',
  '«Садовница при мачте: Теквенес. Принята на борт до высадки сада». Подпись стоит. Даты высадки нет.':
    '"Gardener to the mast: Thequenes. Taken aboard until the garden is planted." There is a signature. There is no date of planting.',
  'И она до сих пор на борту?': "And she's still aboard?",
  'Кто же её будит?': "Who's waking it, then?",
  'Три тысячи лет, коллега. По моему опыту, за это время любой персонаж теряет терпение.':
    'Three thousand years, colleague. In my experience any character runs out of patience by then.',
  'Может, она сама? Я вот просыпаюсь, когда на меня долго смотрят.':
    'Maybe it wakes by itself? I do, when people stare at me for long enough.',
  'Последний лист свежий: «Комиссия по ремёслам топит печи соком мачты. Мачте снится лес. Просьба не шуметь».':
    'The last sheet is new: "The Crafts Commission heats its furnaces with the sap of the mast. The mast is dreaming of a forest. Quiet, please."',
  'Прочли? Положите на место. Я на это опираюсь.': 'Read it? Put it back. I lean on that.',
})
