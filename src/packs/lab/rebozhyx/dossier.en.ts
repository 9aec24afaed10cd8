// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Each key is the complete Russian string, so its punctuation, dashes and line breaks are part of
// it: change one character in the Russian text and this entry no longer has the same key. Keep the
// marks at the start of lines in both languages, # before the title of a story and ~ before each
// item of the list, and keep the number of \n equal; the horse story, for example, has a title and
// three paragraphs on both sides. The list runs 1, 2, 2, 4, 5 in Russian as well, so do not
// renumber it. English values that contain an apostrophe are in double quotes, which saves
// escaping it.
addEnDict({
  'Уже Почти Вылетела': 'Just About to Set Off',
  'Почта Файквис': 'The Faiquys Post',
  'Адрес был на бумажке. Где же бумажка?': "The address was on a bit of paper. Now where's the paper?",
  'Маленькая крылатая почтальонша. Доставляет подарки, письма и мир, именно в таком порядке и всегда с опозданием: от получаса до полувека. Всё, что надо сделать, записано у неё в списке. Список она ищет.\nЧтобы ничего не пропало, на всякий случай всё отправляет дважды. На друзей в бою это тоже действует.':
    'A small winged postwoman. She delivers presents, letters and peace, in that order and always late, by anything from half an hour to half a century. Everything she has to do is on her list. She is looking for the list.\nSo that nothing goes astray, she sends it all twice. This also works on her friends in a fight.',
  'Почему вы всегда опаздываете?': 'Why are you always late?',
  'На это три причины! Во-первых, ветер. В-третьих... Ой, какая у вас пуговица! А о чём мы?':
    'Three reasons! First, the wind. Third... Ooh, what a nice button! What were we saying?',
  'Летает быстрее меня! Честно! Просто не туда!': "She's faster than me! Honest! Just not in that direction!",
  'Как выглядит мир, который вы доставляете?': 'What does the peace you deliver look like?',
  'Такой свёрток, тёплый, немножко протекает. Его нельзя оставлять под дверью, надо, чтобы расписались оба.':
    "It's a sort of bundle, warm, leaks a bit. You can't leave it on the step. They both have to sign.",
  'Многоуважаемая почта принесла мне варежки, заказанные в пять лет. Ношу на пальцах.':
    'The most esteemed post has brought me the mittens I asked for at five. I wear them on my thumbs.',
  'Список (найден в чайнике)': 'The List (Found in the Teapot)',
  '~1. Не терять список.\n~2. Подарки.\n~2. Письма.\n~4. Помирить этих, с усами.\n~5. Вынуть список из чайника, а то опять.':
    "~1. Don't lose list.\n~2. Presents.\n~2. Letters.\n~4. Make up those two with the moustaches.\n~5. Take list out of teapot, or it'll be like last time.",
  '#Посылка: лошадка, одна\nЗначит, мальчик просил лошадку. На палочке! Я сразу полетела, только сначала занесла капли, а там ежи переезжали, ну и... В общем, стучу. Открывает дедушка. Я говорю: позовите мальчика. А он посмотрел на лошадку и говорит: «Гнедая. Я же гнедую и просил».\nЯ чуть не сгорела! Говорю, давайте обменяю на тапочки. А он не отдаёт. У него как раз нога болела, а трость он не хотел, потому что трость — это для стариков.\nТеперь ходит с ней по бульвару. Когда никто не видит, немножко цокает. Так что я, выходит... ой, капли! Вторые капли!':
    "#Parcel: Horse, One\nSo this boy asked for a horse. On a stick! And I set off straight away, only first I dropped off some cough drops, and then some hedgehogs were moving house, and... Anyway, I knock. And it's an old man. I say, is the little boy in? And he looks at the horse and says, \"A bay. I did ask for a bay.\"\nI could have died! I said I'd swap it for slippers. But he wouldn't let go. His leg had been playing up, you see, and he wouldn't have a cane, because canes are for old people.\nHe takes it along the promenade now. When no one's looking he clip-clops a bit. So really I was... oh, the cough drops! The other cough drops!",
  '#Письмо: срочное, с молнией\nОдин король написал другому, что идёт на него войной и чтобы выходил в поле в четверг. Я положила отдельно, чтобы не забыть. Это я зря.\nИ вот первый пришёл, с пушками, а второго нет. Стоит, обиделся. Год стоит. Солдаты картошку посадили. А второй едет мимо, на рыбалку, и говорит: ой, сосед, а вы чего тут, давайте к нам. Ну неудобно же объяснять!\nЯ донесла, ты не думай! Прямо на золотую свадьбу их детей. Второй прочёл вслух, и они так смеялись, так смеялись, а первый потихоньку его съел.\nГалочку я поставила в графу «мир». Промахнулась.':
    "#Letter: Urgent, with a Thunderbolt On\nOne king wrote to another that it was war, and to come out to the field on Thursday. I put it somewhere special so I wouldn't forget. That was the mistake.\nSo the first one turns up with his cannons, and no second one. He stands there, offended. For a year. The soldiers put in potatoes. And the second one rides by, going fishing, and says why, neighbour, what are you doing out here, come round to ours. Well, you couldn't very well explain!\nI did deliver it, mind! At their children's golden wedding. The second one read it out and they laughed and laughed, and the first one quietly ate it.\nI ticked it off under \"peace\". Missed the column.",
  '#Письмо: без марки\nЭто я не теряла. Это я один раз нарочно... нет, сначала про другое. Нет, про это.\nЕго дал мне матрос, на бегу. Там всего-то: «Мам, шапку я взял, не ищи». А корабль потом не вернулся. Я прилетела в тот же день, вовремя, представляешь? Единственный раз. Смотрю в окно, а у неё полон дом, все в чёрном и говорят, говорят. Она бы и не расслышала.\nЯ прилетала каждый год и смотрела. На девятый вижу: сидит одна, чистит яблоко и уже может. Постучала.\nОна прочла и говорит: «А я-то искала». И улыбнулась.\nМеня оштрафовали. Что я хотела... Да ничего. Всё.':
    "#Letter: No Stamp\nThis one I didn't lose. This one time I meant to... no, I'll tell you a different one. No, this one.\nA sailor gave it me, running. All it said was, \"Mum, I've got my hat, don't look for it.\" And the ship never came back. I got there that same day, on time, imagine! The only time ever. And I look in, and the house is full, all in black and talking, talking. She wouldn't even have heard it.\nI went back every year and looked. And the ninth year she's by herself, peeling an apple, and I could see she could. So I knocked.\nShe read it and said, \"And I looked everywhere.\" And she smiled.\nI got fined. What was I going to... No, nothing. That's all.",
  '#Посылка: на самом дне\nЯ вчера вытряхивала сумку, искала список, и вывалилась коробочка. Старая-старая, самая первая, мне её дали в день, когда приняли на почту. Адрес стёрся. Я всё откладывала: вот разнесу остальные...\nПотёрла рукавом, а там: «Ребожикс. Открыть, когда всё доставишь». Это от нашей старой начальницы! Но я же никогда всё не доставлю! Я поревела и открыла так.\nВнутри ириска, каменная. И записка: «Так и знала. Всё не доставит никто. Сядь, поешь, ты молодец».\nСижу вот, ем. Третий час. Хочешь половину? Только у меня было какое-то дело... Ну и пусть.':
    "#Parcel: At the Very Bottom\nI was shaking out my bag yesterday, looking for the list, and out fell a little box. Ever so old, the very first, they gave it me the day I joined. The address had worn off. I'd kept thinking, I'll just do the others...\nI rubbed it with my sleeve and it says, \"Rebozhyx. Open when everything's delivered.\" From our old postmistress! But I'll never get everything delivered! So I had a cry and opened it anyway.\nOne toffee, hard as a rock. And a note: \"Thought so. Nobody delivers everything. Sit down, eat this, you're doing well.\"\nSo I'm sitting and eating it. Three hours so far. Want half? Only there was something I had to do... Oh, let it.",
  'Вам посылка! Ой, нет, вы сами посылка. Тогда распишитесь на себе!':
    'Parcel for you! Oh, no, you are the parcel. Sign on yourself, then!',
  'С днём рождения! С каким-нибудь из прошлых!': 'Happy birthday! One of the earlier ones!',
  'Я мигом! Не жди, ложись, расти, я найду.': "Back in a tick! Don't wait up, go to bed, grow old, I'll find you.",
  'Завязываю узелки на память. Уже вышел гамак! А про что он?':
    "I tie knots to remember things by. I've got a whole hammock now! What was it about?",
  '«Адресат выбыл». Куда выбыл? Я же несу!': '"Gone away." Gone where? I was just coming!',
  'Тебя я в список не записывала. А всё равно помню. Странно, да?':
    "I never put you on the list. And I remember you anyway. Funny, isn't it?",
  'Он приходит, когда написано! Каждый раз! Это какой-то фокус?': 'It comes when it says it will! Every time! Is it a trick?',
  'Если поздно, всё равно неси. «Поздно» и «никогда» — это совсем разные улицы.':
    "If it's late, take it anyway. Late and Never are quite different streets.",
  'Она благодарит за письма, которых я ещё не принесла. Значит, принесу! Такое облегчение.':
    "She thanks me for letters I haven't brought yet. So I'm going to! Such a relief.",
  'У меня для неё что-то есть, очень старое и холодное. Или не для неё. Или это мороженое.':
    "I've got something for her, very old and cold. Or it's not for her. Or it's an ice cream.",
  'Я не опоздала? Ой, как жалко!': 'Am I too late? No? Oh, bother!',
  'И копию, на всякий случай!': 'And a copy, just in case!',
  'Всем-всем-всем! Разбирайте!': 'Something for everyone! Help yourselves!',
  'Почта! Откройте, а то влечу!': "Post! Open up or I'll fly in!",
  'Там же написано «хрупкое»!': 'It says "fragile"!',
  'Зайдите... завтра...': 'Call again... tomorrow...',
  'Вспомнила! Я же дерусь!': "That's it! I was fighting!",
  'Мир! Распишитесь, кто может.': 'Peace! Sign here, whoever can.',
})
