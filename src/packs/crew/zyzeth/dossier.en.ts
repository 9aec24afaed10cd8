// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Первый клинок Майскайзо; в прокате записана как «Посетитель»': 'First Blade of Maiskaizo; "A. Customer" at the video shop',
  'Бюро Майскайзо': 'The Maiskaizo office',
  'Улица Липовая, дом 9. Адрес временно недоступен': '9 Linden Street. Address temporarily unavailable',
  'Самая известная охотница на каверны. Клуб её поклонников собирается по средам, поэтому по средам она берёт в прокате сразу два фильма. Закрывает каверну одним ударом, благодарит жильцов за терпение и идёт к следующей.\nО себе не рассказывает. Всё, что здесь записано, известно от служащей почтамта, окно номер три.':
    "The city's most famous cavern hunter. Her fan club meets on Wednesdays, so on Wednesdays she rents two films. She closes a cavern in one stroke, thanks the residents for their patience and moves on to the next.\nShe does not talk about herself. Everything set down here comes from the clerk at window three of the General Post Office.",
  'Что вы чувствуете в миг удара?': 'What do you feel at the moment of the stroke?',
  'Рукоять. Спасибо за вопрос. Следующий.': 'The hilt. Thank you for your question. Next.',
  'Самое длинное её интервью. Мы издали его брошюрой.': 'Her longest interview. We brought it out as a booklet.',
  'Что вы берёте в прокате?': 'What do you rent at the video shop?',
  'Где семья ужинает. Жанр не важен. Остальное я перематываю.':
    'Anything where a family has supper. Any genre. I fast-forward the rest.',
  'Взяла «Людоедов с болота» шесть раз. Говорит, они хорошо сидят. А булочку я не брала.':
    "She's had Swamp Cannibals out six times. Says they're nice at table. And I never touched the bun.",
  'Штемпели на одном конверте': 'Postmarks on One Envelope',
  '~«Адресат не найден».\n~«Дом не найден».\n~«Улица не найдена».\n~Карандашом: «Искали хорошо. Простите. Почтальон».':
    '~"Addressee not found."\n~"House not found."\n~"Street not found."\n~In pencil: "We did look. Sorry. The postman."',
  'Она приходит по четвергам, берёт талончик и стоит, как все. Я её года два не узнавала: на плакатах-то она с огнём. А раз у нас посреди зала открылась каверна, прямо под посылками. Визг, потолок винтом. Девушка из очереди говорит старичку: «Я за вами». Выходит. Я моргнула, а на стекле иней и каверны нет. Возвращается, а её номер уже прошёл. Весь зал кричит: идите так! Она поклонилась и взяла новый талончик.':
    "She comes on Thursdays, takes a ticket and stands in line like anybody. For two years I didn't know her; well, on the posters she's got flames. Then one day a cavern opens in the middle of our hall, right under Parcels. Screaming, ceiling going round like a corkscrew. And a girl in the queue says to an old gentleman, \"I'm after you,\" and steps out. I blink, there's frost on my glass and no cavern. Back she comes, and her number's been called. The whole hall's shouting, go on, go ahead! She bowed, and took a new ticket.",
  'Письмо всегда одно, двадцать граммов, на Липовую. А Липовой нет, милые мои, её каверна взяла целиком, шестнадцать лет назад. Девочку тогда послали за хлебом. Я по должности обязана предупредить, ну и предупредила. Она кивает: «Каверны не едят. Они переставляют. Значит, улица где-то стоит». И кладёт монетки, без сдачи. Я потом сообразила, почему она всегда первая на вызов. Она ведь, прежде чем ударить, заглядывает внутрь. Секунду. Нет ли там лип.':
    "It's always the one letter, twenty grams, for Linden Street. And there is no Linden Street, my dears, a cavern took the lot sixteen years ago. The little girl had been sent out for bread. It's my job to point these things out, so I did. She nods. \"Caverns don't eat. They rearrange. So the street is somewhere.\" And puts down the exact change. It came to me later why she's always first on a call. Before she strikes, she looks inside. Just for a second. To see if there are lindens.",
  'Грех на мне. Не выдержала я и одно письмо не вернула. Спрятала под весы, пусть, думаю, порадуется. Она в четверг: «Мне ничего?» Ничего, говорю. Батюшки, что с лицом сделалось. Она улыбаться-то не умеет, пробует с разных концов. Купила открытку с котёнком. Я ночь не спала, утром побежала в бюро и отдала. Думала, зарубит. А она: «Я знаю. Уголок торчал из-под весов. Спасибо, я хотела попробовать, как это будет».':
    "I've a sin on my conscience. I couldn't bear it, and one letter I didn't give back. Hid it under the scales; let her have a bit of joy, I thought. Thursday she says, \"Nothing for me?\" Nothing, I say. Oh, my days, that face. She doesn't know how to smile, she kept trying it from different ends. Bought a postcard with a kitten on. I didn't sleep a wink, and in the morning I ran to her office and handed it over. I thought she'd cut me in half. And she says, \"I know. The corner was showing. Thank you. I wanted to try what it will be like.\"",
  'Теперь она шлёт с какого-то поезда, из каждого мира по письму. Возвращаются всё равно к нам. Вчера пришло очередное, я уж и штемпель занесла. Гляжу, а конверт вскрывали. Аккуратно, над чайником, и заклеили мукой с водой, как в старину. И весит двадцать один грамм. Я три раза перевешивала. На просвет вроде листик, сердечком.\nВскрывать не имею права. Сегодня четверг. Я ей талончик уже оторвала, первый номер, сижу и держу.':
    "These days she posts them from some train, one from every world. They still come back to us. Another came yesterday, and I had the stamp in the air. Then I see it's been opened. Neatly, over a kettle, and stuck down again with flour and water, the old way. And it weighs twenty-one grams. I weighed it three times. Against the light it looks like a leaf, heart-shaped.\nI've no right to open it. Today's Thursday. I've torn off her ticket already, number one, and I'm sitting here holding it.",
  'Зизет, Майскайзо. Отойдите на шаг, пожалуйста. Теперь можно знакомиться.':
    'Zyzeth, Maiskaizo. One step back, please. Now we can be introduced.',
  'Добрый день. Вы целы. Мне приятно.': "Good afternoon. You're in one piece. I'm pleased.",
  'Разговор закрыт. Он был хороший.': 'This conversation is closed. It was a good one.',
  'Кассеты. Возвращаю перемотанными. Чужие тоже перематываю.': "Videotapes. I return them rewound. I rewind other people's too.",
  'Клуб поклонников. Их шесть тысяч. Каждому надо поклониться.': 'The fan club. There are six thousand. Each must be bowed to.',
  'Хлеб я тогда купила. Сдача у меня с собой.': 'I did buy the bread that day. I still have the change on me.',
  'Здесь есть почтовый ящик. И много новых улиц. Я остаюсь.': "It has a postbox. And a great many new streets. I'll stay.",
  'Уходя из дома, обернитесь. Это одна секунда.': 'When you leave the house, look back. It takes one second.',
  'Я смеялась один раз. Шутка была за прошлый квартал. Я всё обдумала.':
    'I laughed once. The joke was from the previous quarter. I had thought it over.',
  'О Гладрин': 'About Gladryn',
  'Она ищет, откуда она. Я знаю откуда и тоже ищу. Мы обменялись марками.':
    "She is looking for where she's from. I know where, and I'm looking too. We swapped stamps.",
  'Приносим извинения за неудобства.': 'We apologise for any inconvenience.',
  'Не двигайтесь, пожалуйста.': 'Hold still, please.',
  'Одну секунду. Благодарю.': 'One second. Thank you.',
  'Разрешите пройти.': 'May I get past?',
  'Замечание принято.': 'Your comment is noted.',
  'Вернуть... отправителю...': 'Return... to sender...',
  'Повторная доставка.': 'Second delivery attempt.',
  'Закрыто. Спасибо за терпение. Следующая.': 'Closed. Thank you for your patience. Next.',
})
