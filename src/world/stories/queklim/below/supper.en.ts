// The English of supper.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Supplies the English for the scenes about the orphanage, the broadcast and the letter, entered
// in the dictionary as the module loads. The humour rests on who is speaking: the voice behind the
// shutter keeps up an official tone that slips into a child's, hence "establish his identity"
// beside "Plee-ease". Replies belong to particular answers, so "Don't tell us, then" and "Never
// mind the name, then" are not interchangeable. "A tenth off rumours" states a real rule, the
// factor 0.9 checked in quests.test.ts, and must change with it. {name} has to stay unaltered in
// key and translation.
addEnDict({
  'Человек в пальто': 'Man in a coat',
  'Приют закрыт на тихий час. Взрослых у нас много, и все очень сильные.':
    'The orphanage is closed for nap time. We have lots of grown-ups in here, all extremely strong.',
  'Администрация ждёт результатов. Администрация даже не пошла гулять.':
    "The management is waiting for results. The management hasn't even gone out to play.",
  'Вчера он вышел в эфир в шарфе! Сказал, что купил. Администрация ревела всем составом.':
    "He was wearing the scarf on air last night! He said he'd bought it. The entire management cried.",
  'У нас остался черновик. Можете ознакомиться.': 'We kept the rough copy. You may peruse it.',
  'Скоро мне тринадцать, и голос будет настоящий. Тогда и ставню откроем.':
    "I'll be thirteen soon, and then the voice will be real. We'll open the shutter then.",
  'По телевизору идёт снег. Дети говорят, что в окне он интереснее.':
    'There is snow on the television. The children say that the one in the window has a better plot.',
  'К экрану приклеена программа передач: «Ужин». И так семь раз.':
    'A list of the week\'s programmes is stuck to the screen. It says "Supper" seven times.',
  'Передача без названия: заявка': 'The Programme Without a Name: A Request',
  'Голос из-за ставни просит узнать имя человека, который кормит приют. Без имени некуда отправить спасибо.':
    'A voice behind a shutter asks for the name of the man who feeds the orphanage. Without a name there is nowhere to send the thanks.',
  'За ставней откашливаются. Потом говорят басом, в кастрюлю.':
    'Behind the shutter somebody clears their throat, then speaks in a deep voice, into a saucepan.',
  'Гражданин! Или гражданка, отсюда не видно. С вами говорит администрация приюта. Взрослая.':
    "Sir! Or madam, it's hard to see from here. This is the management of the orphanage speaking. The grown-up management.",
  'Слушаю.': "I'm listening.",
  'Каждый вечер по телевизору выступает человек в пальто. Объявляет ужин. Потом ужин стоит за дверью.':
    'Every evening a man in a coat comes on the television. He announces supper. And then supper is outside the door.',
  'Мы написали ему спасибо. А на конверте надо имя, иначе не считается. Установите личность. Пожа-алуйста.':
    "We've written him a thank-you. But you need a name on the envelope or it doesn't count. Kindly establish his identity. Plee-ease.",
  'На последнем слове бас срывается. Кастрюля падает.': 'On the last word the deep voice cracks. The saucepan hits the floor.',
  'Передача без названия: эфир': 'The Programme Without a Name: On Air',
  'Человек в пальто объявляет кашу и обещает записать её на счёт. Он прячет лицо, пока не чихает, а в дверь уже стучат.':
    'The man in the coat announces porridge and promises to put it on the bill. He hides his face until he sneezes, and then there is a knock at the door.',
  'Садись, начинается! Только не загораживай, там сейчас самое главное.':
    "Sit down, it's starting! And don't get in the way, this is the best bit.",
  'На экране человек в пальто. Лампа стоит так, чтобы лица не было видно.':
    "A man in a coat appears on the screen. The lamp has been placed so that his face can't be seen.",
  'Добрый вечер, неплательщики. В эфире передача без названия: название стоило бы денег.':
    'Good evening, debtors. This is the programme without a name. A name would have cost money.',
  'Сегодня каша с тыквой. Тыква попала ко мне по ошибке, выбросить дороже. Запишу на ваш счёт.':
    "Tonight, porridge with pumpkin. The pumpkin reached me by mistake and it's dearer to throw away. I'll put it on your bill.",
  'У кого горло, тому банка с синей крышкой. Это не забота, друзья мои. Больной должник невыгоден.':
    'Whoever has the sore throat gets the jar with the blue lid. This is not kindness, my friends. A sick debtor is bad business.',
  'Он чихает, и камера отъезжает. Видно всю студию: задний двор, кошку и очень знакомую синюю причёску.':
    'He sneezes, and the camera rolls back. The whole studio is on view: a back yard, a cat, and some very familiar blue hair.',
  'Это не я. Это реклама. Выключай!': "That isn't me. That's an advertisement. Switch it off!",
  'Стучат! Только сразу не выходи. Мы всегда считаем до ста, он медленно бегает.':
    "That's the knock! Don't go out straight away. We always count to a hundred, he's not a fast runner.",
  'Передача без названия: улики': 'The Programme Without a Name: Clues',
  'Ужин завёрнут в плакат о розыске, а в снегу лежит накладной ус. Голос отдаёт письмо без адреса.':
    'The supper is wrapped in a wanted poster, and a false moustache lies in the snow. The voice hands over a letter with no address.',
  'У двери ящик, в ящике горячий котёл. Вокруг никого.':
    'A crate stands at the door with a hot pot in it. There is nobody about.',
  'Развернуть обёртку': 'Unfold the wrapping',
  'Осмотреть следы': 'Look at the footprints',
  'Заглянуть под крышку': 'Look under the lid',
  'Всё ясно': "It's clear enough",
  'Котёл укутан в плакаты «Разыскивается». На каждом от руки: «С автографом дороже».':
    'The pot is bundled up in wanted posters. Each is marked by hand: "Signed copies extra".',
  'Следы ведут к вентиляции. Сапоги разные: один за сорок кредитов, другой из тех, что не удалось продать.':
    "The prints lead to an air shaft. The boots don't match: one is a forty-credit boot, the other is one that wouldn't sell.",
  'Под крышкой счёт за много лет. Столбец длинный, а в графе «Итого» дырка. Вырезана ножницами.':
    'Under the lid is the bill for a good many years. The column is long, and where the total should be there is a hole, cut out with scissors.',
  'В снегу лежит накладной ус. На подкладке ценник.': 'A false moustache lies in the snow. There is a price tag on the back.',
  'Ну? Установили?': 'Well? Have you established it?',
  'Он стесняется': "He's shy",
  'Имя у него платное': 'He charges for his name',
  'Это администрация понимает. Тогда не говорите. Просто отнесите.':
    "The management knows how that is. Don't tell us, then. Just take it to him.",
  'У нас есть только пуговица. Тогда не надо имени. Просто отнесите.':
    "All we've got is a button. Never mind the name, then. Just take it to him.",
  'Из-под ставни выползает конверт, толстый и мягкий. Рука, которая его толкает, вся в чернилах и очень небольшая.':
    'An envelope slides out under the shutter, fat and soft. The hand pushing it is inky and not at all large.',
  'Передача без названия: адресат': 'The Programme Without a Name: The Addressee',
  'Квеблик всё отрицает и продаёт своё молчание за полцены. Письмо он берёт, когда на конверте появляется «Никому, лично».':
    'Queblik denies everything and sells his own silence at half price. He takes the letter once it is addressed "To Nobody, Personal".',
  'Ты обронил ус.': 'You dropped your moustache.',
  'Впервые вижу, друг мой. И левый у меня дома совершенно не такой.':
    'Never seen it before, my friend. And the left half, which I have at home, is quite different.',
  'Каша с тыквой.': 'Porridge with pumpkin.',
  'Тише! Ты меня разоришь. Узнают, что Квеблик кормит даром, и все захотят скидку.':
    "Hush! You'll ruin me. Let it get about that Queblik feeds people for nothing, and they'll all want a discount.",
  'Сделаем так. Я об этом молчу, а ты покупаешь моё молчание. Тебе за полцены.':
    "Here's what we'll do. I keep quiet about this, and you buy my silence. Half price, as it's you.",
  'Они тебя любят': 'They love you',
  'Тут письмо. Нужна подпись': "There's a letter. Sign here",
  'Вот этого я и боялся. Это же не отдашь. Я там вырос, друг мой, и только-только начал выходить в ноль.':
    "That's what I was afraid of. How do you pay that back? I grew up in that house, my friend, and I was just about to break even.",
  'Подпись — это признание. Я в том доме вырос и за кашу ещё не рассчитался. Какие мне письма.':
    "A signature is a confession. I grew up in that house, and I haven't paid off the porridge yet. I'm in no position to get letters.",
  'Никто их не кормит. Так и передай: никто.': 'Nobody feeds them. You tell them that: nobody.',
  '{name} пишет на конверте: «Никому, лично». Квеблик долго смотрит на адрес.':
    '{name} writes on the envelope: "To Nobody, Personal". Queblik looks at the address for a long time.',
  'Это я, пожалуй, могу передать. Мы с ним видимся.': 'I suppose I could pass that on. I see him now and then.',
  'Шерсть дрянная. Глаза от неё слезятся. Держи сдачу с молчания, и слухи тебе теперь на десятую дешевле. Иди.':
    "Shoddy wool. Makes the eyes water. Here's your change from the silence, and a tenth off rumours from now on. Off you go.",
})
