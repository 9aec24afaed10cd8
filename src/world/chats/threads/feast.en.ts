// The English of feast.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Blank lines only part the conversations; it is all one object, so a key must be unique across
// the whole call. Keys keep gender markers such as {ый|ая} and {|ла} unexpanded, and the English
// needs neither. Several lines state their own length, and the translation must still add up:
// "Rotodram's hiding" (2) plus "The far storeroom rustles" (4) makes the promised six, and writing
// out "Rotodram is" would make seven. Likewise "Hands free, then" is three, and "My office.
// Please. Just once." is 2+1+2, five. Capitals carry meaning too: the lower-case wednesday line
// has to stand out, since the next one disowns it.
addEnDict({
  'Многоуважаем{ый|ая} Гробракс.': 'Most esteemed Grobrax.',
  'Я приготовила для этого письма одиннадцать вступлений. Простите, обойдусь без них.':
    'I had prepared eleven preambles for this letter. Forgive me if I do without them.',
  'Я всё ещё жду девяти часов. И чайник ставлю на двоих.': "I still wait for nine o'clock. And I put the kettle on for two.",
  'Я могу зайти в девять.': 'I could come by at nine.',
  'Вегикс уже сидит на подоконнике и делает вид, что случайно. Но чашек хватит.':
    'Vegyx is already on the window sill, pretending it is by chance. But there are cups enough.',
  'Она успела взять вас за руку.': 'She had time to take your hand.',
  'Да. Рука была тёплая. Впервые за четырнадцать лет.': 'Yes. Her hand was warm. For the first time in fourteen years.',
  'Я не жалею, что настало сегодня. Мне нужно было, чтобы вы это знали. Спасибо.':
    'I am not sorry that today has come. I needed you to know that. Thank you.',

  'Говорит кабина. Над Квеклимом-VI ясно, рельс прогрет и, кажется, собирается расти.':
    'This is the cab. Clear skies over Queklim-VI, and the rail is warm and thinking of growing.',
  'Насчёт выстрела. Я целилась в правую руку.': 'About that shot. I was aiming for the right arm.',
  'Левая тоже подошла.': 'The left did fine.',
  'С орбиты, через тучу, не выпуская чашки. Пожалуй, да.':
    'From orbit, through cloud, without putting my cup down. Yes, I suppose it did.',
  'Я никому не скажу.': "I won't tell anybody.",
  'Поздно, коллега. Я уже сделал раскадровку.': 'Too late, colleague. I have already storyboarded it.',
  'Не спеши обратно. Стоянка столько чашек, сколько тебе нужно.': "Don't hurry back. We stop here for as many cups as you need.",

  'Даю шесть слов. Ротодрам заперлась. На дальнем складе шуршит.': "Six words. Rotodram's hiding. The far storeroom rustles.",
  'Эти новости связаны?': 'Are those two related?',
  'Даю два слова. Как обычно.': 'Two words. As usual.',
  'Я только что спас{|ла} планету.': "I've only just saved a planet.",
  'Даю три слова. Значит, руки свободны.': 'Three words. Hands free, then.',
  'Даю пять. Мой офис. Прошу. Не привыкай.': 'Five more. My office. Please. Just once.',

  'Друг мой, катастрофа. Я четырнадцать лет брал в долг «до завтра».':
    'My friend, it\'s a catastrophe. For fourteen years I\'ve been borrowing "until tomorrow".',
  'Очередь начинается от трамвая.': 'The queue starts at the tram stop.',
  'На что ушли деньги?': 'Where did the money go?',
  'На роскошь. Девять пар валенок, все маленькие. Каша. Много каши. Я порочный человек.':
    'On luxuries. Nine pairs of felt boots, all small. Porridge. A great deal of porridge. I am a man of vices.',
  'Продавай места в очереди.': 'Sell places in the queue.',
  'Я плачу. Это от гордости. С меня десять процентов.': "I'm weeping. It's pride. I owe you ten per cent.",
  'Если какие-то дети скажут, что знают меня, это реклама. Я им заплатил.':
    "If any children say they know me, that's advertising. I paid them.",

  'Клиника просохла! А наверху, оказывается, бывает насморк от цветочков.':
    'The clinic has dried out! And it turns out that up top people get sniffles from little flowers.',
  'И пчёлки кусаются. И сосульки падают. Какой щедрый мир.':
    'And little bees sting them. And icicles fall on them. What a generous world.',
  'Все пациенты вернулись?': 'Did all the patients come back?',
  'Один сам! Сказал, что соскучился. Я проверила: сотрясения нет.':
    "One by himself! He said he'd missed me. I checked: no concussion.",
  'Тебе самой надо отдохнуть.': 'You need a rest yourself.',
  'Я посидела на солнышке четыре минуты. Прописала себе повторить через год.':
    "I sat in the sun for four minutes. I've prescribed myself another dose next year.",
  'Домой больше не пишу, хожу ужинать. Вслух привирать труднее, так что я бросила.':
    "I don't write home any more, I go there for supper. Fibbing is harder out loud, so I've given it up.",

  'Боец, нужен совет. Тот цветок, с моста, дал второй бутон.':
    'Soldier, I need advice. That flower from the bridge has put out a second bud.',
  'Он остался у сестры. Неделю его никто не укутывал, не осматривал и не поил бульоном. Он окреп. В чём была моя ошибка?':
    "It stayed at my sister's. For a week nobody wrapped it up, examined it or gave it broth. It thrived. Where did I go wrong?",
  'Продолжай в том же духе.': 'Keep doing just that.',
  'Ничего не делать. Понял. Выставлю пост, чтобы меня к нему не пускали.':
    "Do nothing. Understood. I'll post a sentry to keep me away from it.",
  'Сними с него шапку.': 'Take its hat off.',
  'Откуда ты знаешь про шапку?': 'How do you know about the hat?',
  'БРАТ, ОН ПРОСИЛ ПЕРЕДАТЬ, ЧТО ЕМУ ХОРОШО! ТАМ ЗАПИСКА В ГОРШКЕ!':
    "BROTHER, IT SAYS TO TELL YOU IT'S HAPPY! THERE'S A NOTE IN THE POT!",
  'Вижу. У него твой почерк.': 'I see it. It has your handwriting.',

  'Проявила! На сорок третьем дубле моргнули все, даже монумент.':
    'Developed! On take forty-three everybody blinked, even the monument.',
  'Но на хвостике плёнки нашёлся ещё кадр. Камера щёлкнула сама, когда почти все разошлись. Смотри:':
    'But there was one more frame on the tail of the film. The camera went off by itself when nearly everybody had gone. Look:',
  'Я в кадре. Целиком. Недосмотр.': 'Me, in frame. All of me. An oversight.',
  'Хорошо стоим.': 'We look good together.',
  'Как будто всю жизнь знакомы. А для нас с тобой так и есть!':
    "As if we'd known each other all our lives. Which, for you and me, we have!",
  'Можно мне такой же?': 'Can I have a copy?',
  'Уже лежит у тебя под подушкой. И под диваном. Я напечатала девяносто.':
    "It's under your pillow already. And under the sofa. I printed ninety.",
  'Один экземпляр в архив. Один мне. Записано.': 'One copy for the archive. One for me. Noted.',

  'ПИШЕТ ТРЕСОДРУН. ПРИХОДИЛ ЧЕЛОВЕК, ХОТЕЛ КУПИТЬ У ОБЪЕКТА ЧЕТВЕРГ.':
    "TRESODRUN TYPING. A MAN CAME TO BUY THE OBJECT'S THURSDAY.",
  'Я СОБИРАЛСЯ ОТВЕТИТЬ ЗА НЕЁ. ОНА ОТВЕТИЛА РАНЬШЕ.': 'I WAS ABOUT TO ANSWER FOR HER. SHE ANSWERED FIRST.',
  'Что она сказала?': 'What did she say?',
  '«НЕТ». В ЧЕТВЕРГ ПРИХОДИТ ТОДРЕМ.': '"NO". THURSDAY IS WHEN TODREM COMES.',
  'Человек цел?': 'Is the man all right?',
  'ЦЕЛ. ДЯДЮШКА КРАНЖО ПОСТАВИЛ ЕГО НА ШКАФ. ТАМ СУХО.': 'INTACT. UNCLE KRANZHO PUT HIM ON TOP OF THE CUPBOARD. IT IS DRY THERE.',
  'среда тоже занята. это если ты придёшь': 'wednesday is taken too. thats if you come',
  'ПОСЛЕДНЕЕ ПИСАЛ НЕ Я.': 'THAT LAST ONE WAS NOT ME.',

  'Многоуважаем{ый|ая} Гробракс, имею честь доложить: сегодня среда. Вчера был вторник. Население привыкает.':
    'Most esteemed Grobrax, I have the honour to report that today is Wednesday. Yesterday was Tuesday. The population is adjusting.',
  'Достопочтенный господин Греплек повесил своё «завтра» в рамку и ежедневно справляется, не наступило ли.':
    'The honourable Mister Greplek has had his "tomorrow" framed, and enquires daily whether it has come.',
  'Что вы ему отвечаете?': 'What do you tell him?',
  'Чтобы зашёл завтра.': 'To call again tomorrow.',
  'Не жаль было отдавать лист?': 'Was it hard to part with the leaf?',
  'Сестра несла его четырнадцать лет. Пусть теперь понесёт тот, кто за это заплатил.':
    'My sister carried it for fourteen years. Let it be carried now by somebody who paid for the privilege.',
  'Остаюсь с глубочайшим уважением и с одной пустой клеткой в календаре. Число впишите сами. Приезжайте.':
    'I remain, with the deepest respect and one empty square in my calendar. Fill in the date yourself. Visit.',
})
