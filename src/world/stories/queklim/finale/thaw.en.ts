// The English of thaw.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Ещё несу.': 'Still carrying it.',
  'И неси, не торопись. Варенье ждать умеет, мама тоже.': 'Carry on, no hurry. The jam knows how to wait, and so does Mum.',
  'Клиника отплывает': 'The Clinic Sets Sail',
  'Талая вода заливает клинику. Вайхо решает поднять больных наверх, но сначала нужно высушить мотор канатной дороги.':
    'Meltwater floods the clinic. Vaiho decides to take her patients up top, but first the motor of the cable car must be dried.',
  'В клинике весна: она капает с потолка и стоит по колено. Мимо проплывает тапок с градусником.':
    'It is spring in the clinic: it drips from the ceiling and stands knee-deep. A slipper floats by with a thermometer aboard.',
  'Следующий! Греби сюда. Чемоданчик мой дошёл?': 'Next! Paddle over here. Did my little suitcase get there?',
  'Мама переспросила.': 'Your mum asked again.',
  'И ты сказал{|а} ещё раз? Спасибо. Она варенье обратно прислала, с ложкой. Значит, ждёт.':
    "And you told her again? Thank you. She's sent the jam back, with a spoon. That means she's expecting me.",
  'Доктор, моя койка отчалила. Я не нарочно.': "Doctor, my bed has cast off. It wasn't on purpose.",
  'Переезжаем наверх, всей палаточкой. Только у канатной дороги мотор отсырел, а у Блокловар горн залило.':
    "We're moving upstairs, the whole dear little ward. Only the cable car's motor is damp, and Bloklovar's forge is flooded.",
  'Я возьму ящики': "I'll take the boxes",
  'Больные согласны?': 'Do the patients agree?',
  'Вот эти три. На третьем надпись заклеена, так надо.': "These three. The label on the third is taped over. It's meant to be.",
  'Кто против, пусть встанет и выйдет. Видите? Вода холодненькая, все согласны.':
    "Anyone against may get up and walk out. See? The water's a teeny bit cold. Unanimous.",
  'Помочь Блокловар разжечь горн': 'Help Bloklovar light his forge',
  'Сухой огонь': 'Dry Fire',
  'В Бригевро не осталось сухих спичек. Отряд ловит для горна живой огонь.':
    "There isn't a dry match left in Brigevro. The party catches a live fire for the forge.",
  'Раз — спички мокрые. Два — трут мокрый. Три — я мокрый. Нокаут.':
    'One: wet matches. Two: wet tinder. Three: wet me. Knockout.',
  'Но светень оживает, и из него лезет сухой огонь. Вон, трое на крыше. Воды боятся, шипят.':
    "But the ore's coming back to life, and dry fire's crawling out of it. Three of them there, on the roof. Scared of the water. Hissing.",
  'Тодрем ставила мышеловку. Сгорела в первом раунде. С печеньем.':
    'Todrem set a mousetrap. It burned down in round one. With the biscuit in it.',
  'Брать живьём. По корпусу, легонько, пока не устанет. И в ведро.':
    'Take them alive. Body shots, gently, till they tire. Then into the bucket.',
  'Огонь сидит в ведре и дуется. {name} чешет его кочергой. Огонь подставляет другой бок.':
    'The fire sits in the bucket, sulking. {name} scratches it with the poker. It turns the other side.',
  'Двоих в горн, на довольствие. Третьего несу к мотору. Встречаемся на канатке, доктор уже грузит.':
    "Two for the forge, full board. I'll take the third to the motor. See you at the cable car, the doctor's loading already.",
  'Проводить больных на канатную дорогу': 'See the patients onto the cable car',
  'Ест с руки. Уголь, щепки. Капусту выплюнул, уважаю.':
    'Eats out of my hand. Coal, kindling. Spat out the cabbage. I respect that.',
  'Весна по колено': 'Knee-Deep in Spring',
  'Койки едут наверх по канатной дороге. Больные впервые видят город целиком и забывают сбежать. Ненадолго.':
    'The beds go up by cable car. The patients see the whole city for the first time and forget to run. Briefly.',
  'Ящички сюда, коечки сюда. Из кабины на ходу не выписываю.':
    'Little boxes here, little beds here. Nobody gets discharged while the car is moving.',
  'Кабина выходит из скалы. Внизу вся Мабреска, мокрая и блестящая, как вымытая посуда.':
    'The car comes out of the rock. Below lies all Mabreska, wet and shining like washed dishes.',
  'А эту лампу кто заправляет? Она же без жетонов горит! Великий Мрак требует инспектирации!':
    "Who fills that lamp? It's burning without tokens! The Great Gloom demands an inspectigation!",
  'Очень высоко. Тресодрун не влез, так что это я сама боюсь. А можно ещё выше?':
    "It's very high. Tresodrun didn't fit in, so I'm being scared by myself. Can we go higher?",
  'Вон наша крыша, зелёненькая. И кто-то на крыльце стоит. Без платка, в такую сырость...':
    "There's our roof, the little green one. And somebody's out on the porch. With no shawl, in this damp...",
  'Помаши ей': 'Wave to her',
  'Больные отвязывают койку': 'The patients are untying a bed',
  'Вайхо машет шприцем. Фигурка на крыльце машет чем-то очень похожим.':
    'Vaiho waves her syringe. The figure on the porch waves something very similar.',
  'Пусть. Я сейчас на минуточку не доктор.': "Let them. Just for a tiny minute I'm not a doctor.",
  'На верхней станции больные разбегаются по всем улицам сразу. Сверху это похоже на салют.':
    'At the top station the patients scatter down every street at once. From above it looks like fireworks.',
  'Как бегут! А ведь лежачие были. Это всё я.': 'Look at them go! And they were bedridden. I did that.',
  'Тебя Габеску искала. У неё что-то с датой. Я предложила укольчик, но это не то.':
    "Gabesku was looking for you. Something's the matter with the date. I offered a little jab, but it isn't that kind.",
  'Помочь Габеску с датой': 'Help Gabesku with the date',
  'По бумагам канун': 'Still the Eve, on Paper',
  'Официально праздник ещё не наступил. Три ведомства должны заверить, что сегодня — это сегодня.':
    'Officially the feast has not yet come. Three offices must certify that today is today.',
  'Многоуважаем{ый|ая} Гробракс, у нас затруднение. Праздник прошёл, посуда вымыта, а по бумагам всё ещё канун.':
    'Most esteemed Grobrax, we are in a difficulty. The feast is over, the dishes are done, and on paper it is still the eve.',
  'Я не могу выдать жалованье, открыть школу и записать четырёх младенцев. Они числятся ожидаемыми.':
    'I cannot pay wages, open the school or register four babies. They are listed as expected.',
  'Приказ. Одна строка. Подпись.': 'A decree. One line. Signature.',
  'Однажды дату здесь уже назначал один человек. Пусть теперь это будет долго, скучно и с тремя печатями.':
    'One person has set the date here before. From now on let it be slow, and dull, and take three stamps.',
  'Я схожу': "I'll go",
  'Почему я?': 'Why me?',
  'Благодарю. Возьмите оружие: каждое ведомство принимает экзамен.': 'Thank you. Go armed: each office sets an examination.',
  'Нужен свидетель, который не жил здесь вчера. И который выдержит экзамен. Экзаменаторы с алебардами.':
    'We need a witness who did not live here yesterday. And who can stand the examination. The examiners have halberds.',
  'Получить справку у писаря в Солвенге': 'Get a certificate from the clerk in Solveng',
  'Писарь в Солвенге, часовщик у башни, затем Драхубрем. Я пока пишу сестре некролог. Девятый черновик.':
    "The clerk in Solveng, the clockmaker by the tower, then Drahubrem. Meanwhile I am writing my sister's obituary. Ninth draft.",
  'Не вчера': 'Not Yesterday',
  'Писарь заверяет, что сегодня не вчера.': 'The clerk certifies that today is not yesterday.',
  'Первая степень: что сегодня не вчера. Чем докажете?': 'First degree: that today is not yesterday. What is your evidence?',
  'Вчера меня тут не было': "I wasn't here yesterday",
  'Пирог зачерствел': "The cake's gone stale",
  'Отсутствие к делу не подошьёшь. Нужно что-нибудь, чего вчера точно не было. Экзаменаторы!':
    "One cannot file an absence. We need something that certainly wasn't there yesterday. Examiners!",
  'Вещественное доказательство съедено комиссией. Нужно другое. Экзаменаторы!':
    'The exhibit has been eaten by the committee. We need another. Examiners!',
  'Шишка на лейтенанте. Свежая, вчера не значилась. Прикладываю печать. Держите холодной стороной, лейтенант.':
    'One lump, on the lieutenant. Fresh; not listed yesterday. I apply the stamp. Cold side down, Lieutenant.',
  'Получить справку у часовщика': 'Get a certificate from the clockmaker',
  'Не завтра': 'Not Tomorrow',
  'Часовщик боится, что завтра уже наступило и он его пропустил. Полуденная пушка его успокаивает.':
    'The clockmaker fears that tomorrow has come and he has missed it. The noon gun sets his mind at rest.',
  'Что не завтра? А вдруг завтра? Я его четырнадцать лет ждал. Я пиджак купил.':
    "That it isn't tomorrow? But what if it is? I waited fourteen years for it. I bought a jacket.",
  'Если это оно и есть, то что же, и всё? Лужи и голова болит?': 'If this is it, is this all? Puddles and a headache?',
  'Будет ещё одно.': "There'll be another.",
  'Ещё одно... Это надо проверить. Полуденная пушка бьёт только сегодня. Встаньте вон там, для точности.':
    'Another... That needs testing. The noon gun only ever fires today. Stand over there, for accuracy.',
  'Попала! Значит, сегодня, а завтра ещё впереди. Какое облегчение. Пойду сниму пиджак.':
    "A hit! So it's today, and tomorrow is still to come. What a relief. I shall go and hang up the jacket.",
  'Заверить обе справки у Драхубрем': 'Have Drahubrem certify both papers',
  'Стрелки пошли. Обе в одну сторону. Стою, смотрю, не мешаю.':
    'The hands are moving. Both the same way. I stand here and try not to interfere.',
  'Справка о справках': 'A Certificate of Certificates',
  'Драхубрем заверяет первые две справки и просит честный отзыв.':
    'Drahubrem certifies the first two certificates and asks for an honest review.',
  'Параграф сто: две справки недействительны без третьей. Параграф сто один: в конце должна быть битва.':
    'Paragraph one hundred: two certificates are void without a third. Paragraph one hundred and one: there must be a battle at the end.',
  'В уставе девяносто параграфов.': 'The regulations have ninety paragraphs.',
  'Иначе провисает финал. Это мне сказал один автор, вы его не знаете. Караул, на сцену!':
    'Otherwise the ending sags. An author told me that, nobody you know. Guards, your cue!',
  'Заверено. И как вам? В целом? Только честно.': 'Certified. And how did you find it? On the whole? Honestly, now.',
  'Середина затянута': 'The middle drags',
  'Хочу продолжения': 'I want a sequel',
  'Затянута. Настоящий отзыв! Я пойду поплачу и перепишу.': 'It drags. A real review! I shall go and have a cry and rewrite it.',
  'Параграф сто два: автор краснеть не обязан. Идите к Скевдара.':
    'Paragraph one hundred and two: the author is not obliged to blush. Go and see the Skevdara.',
  'Отнести три справки Габеску': 'Take the three certificates to Gabesku',
  'Справка о сегодняшнем дне': 'Certificate of Today',
  'Сегодняшний день вступает в силу. Габеску решает, что рассказать городу о сестре.':
    'Today comes into force. Gabesku decides what to tell the city about her sister.',
  'Три печати. Сегодняшний день вступает в силу. Младенцев поздравьте от меня.':
    'Three stamps. Today hereby comes into force. Give the babies my congratulations.',
  'Осталась одна бумага. Вечером я читаю её с балкона. У меня две редакции.':
    'One paper remains. I am to read it from the balcony this evening. I have two versions.',
  'В первой всё: осколок, лампы, запертая дверь. Внизу имеют право это услышать. Её станут проклинать, и не зря.':
    'The first has everything: the splinter, the lamps, the locked door. Those below have a right to hear it. She will be cursed, and with reason.',
  'Во второй сказано, что она много ходила. Это тоже правда. Долг я верну и так, углём и ключами.':
    'The second says that she walked a lot. That is true as well. I shall repay the debt either way, in coal and in keys.',
  'Расскажите всё': 'Tell them everything',
  'Скажите, что много ходила': 'Say she walked a lot',
  'Габеску читает целый час, без единого титула. Никто не уходит. Кто-то снизу плюёт на мостовую.':
    'Gabesku reads for a full hour without a single title. Nobody leaves. Somebody from below spits on the cobbles.',
  'Утром у камня на тропе стоят девятьсот семь ламп. Кто их принёс, Вегикс не знает. Руки у неё в масле.':
    'In the morning nine hundred and seven lamps stand by the stone on the path. Vegyx has no idea who brought them. There is oil on her hands.',
  'Габеску читает одну строку. Площадь ждёт продолжения, потом понимает и снимает шапки.':
    'Gabesku reads one line. The square waits for more, then understands, and takes off its hats.',
  'Полную редакцию она относит Сибе. Та читает, наливает ей чаю и убирает листы в стол: «Кто спросит, дам».':
    'The full version she takes to Sibe, who reads it, pours her some tea and puts it in a drawer: "It\'s here for whoever asks."',
  'А теперь все к монументу! Пока у города есть число, его надо написать на обороте.':
    "And now everybody to the monument! The city's got a date at last, and we need a photo to write it on the back of.",
  'Сфотографироваться у монумента': 'Have your picture taken at the monument',
  'Дубль сорок три': 'Take Forty-Three',
  'Дашас снимает оба города у монумента. На последнем кадре моргают все.':
    'Dashas photographs both towns at the monument. In the last frame everybody blinks.',
  'Высокие назад, Мрак вперёд! Тресодрун, присядь. Ещё. Ладно, будешь фоном.':
    "Tall ones at the back, Gloom in front! Tresodrun, crouch. More. Fine, you're the backdrop.",
  'Дубль один. Вегикс, я тебя вижу за Габеску. Выйди из тени, это единственная тень в кадре.':
    "Take one. Vegyx, I can see you behind Gabesku. Come out of the shadow, it's the only one in the shot.",
  'Дубль девятнадцать. Капитан, не надо застёгивать соседей. Квеблик, места в первом ряду не продаются!':
    'Take nineteen. Captain, stop buttoning up your neighbours. Queblik, the front row is not for sale!',
  'Уже нет, друг мой.': 'Not any more, my friend.',
  'Сорок два. Остался один кадр. Всё время чего-то не хватает, а чего, не пойму.':
    "Forty-two. One frame left. Something's missing every time and I can't tell what.",
  Тебя: 'You are',
  'Поставь на автоспуск': 'Use the timer',
  'Меня? Я же... У меня ни одного снимка, где я с кем-то. Подвиньтесь!':
    "Me? But I... I haven't got a single picture of me with anybody. Budge up!",
  'Место рядом со мной. Держу с первого дубля.': 'A place next to me. Kept since take one.',
  'Дашас бежит в кадр. Из-за тучи выходит солнце, к которому тут ещё никто не привык.':
    'Dashas runs into the frame. The sun comes out, and nobody here is used to it yet.',
  'Моргнули все. Включая робота.': 'Everybody blinked. Robot included.',
  'Как будто всем снится одно и то же. Оставляем.': "As if they were all having the same dream. That's the one.",
  'Досточтимые гости. Ворота больше не запираются, так что приезжайте когда угодно. Хоть... сегодня.':
    'Most honoured guests. The gates are no longer locked, so come whenever you please. Even... today.',
  'Поговорить с Хидрескан': 'Talk to Hidreskan',
})
