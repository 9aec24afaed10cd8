// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers the English of Gabesku's dossier: her biography, questions and answers, speeches, and
// the short lines she says. The whole Russian string is the key, so a changed comma, line break or
// dash in dossier.ts would no longer match its entry here. Marks inside the text belong to it and
// are carried over: the # before a speech's title, the ~ before each item of the list, and \n
// between paragraphs. The {ый|ая} choice of endings has to stay in the key, while its English
// needs no such choice and drops it.
addEnDict({
  'Командующая стражей; полный титул читается четыре минуты': 'Commander of the Guard; the full title takes four minutes',
  'Мабреска, Квеклим-VI': 'Mabreska, Queklim VI',
  'Командует стражей города за снежной стеной. Выросла в форте, при старшей сестре, хранительнице календаря, и первым её словом было «позвольте».\nУчтива со всеми, включая сугробы и мишени. Любую речь ведёт издалека и кончает одним словом, после которого все почему-то уже бегут исполнять. Мечтает увидеть городские ворота открытыми.':
    'She commands the guard of the city behind the snow wall. She grew up in the fort under her elder sister, the keeper of the calendar, and her first words were "if I may".\nShe is courteous to all, snowdrifts and targets included. Every speech of hers starts a long way off and ends in a single word, after which people find they are already running to obey. She longs to see the city\'s gates stand open.',
  'Нельзя ли отдавать приказы покороче?': "Couldn't your orders be shorter?",
  'Глубокоуважаемый вопрошающий, пока я перечисляю присутствующих, каждый успевает вспомнить, что он человек, и завязать шнурки. Поэтому... Нет.':
    'Most esteemed enquirer, while I am naming those present, each has time to recall that he is a human being and to tie his bootlaces. Therefore... No.',
  'И отдышаться. Очень полезные приказы.': 'And to get his breath back. Very wholesome orders.',
  'Вы когда-нибудь грубили?': 'Have you ever been rude?',
  'Однажды, в одиннадцать лет, я назвала дверь просто дверью. Мы обе это помним.':
    'Once, when I was eleven, I addressed a door as simply "door". Neither of us has forgotten.',
  'Подтверждаю. Извинение подшито, четыре листа.': 'Confirmed. The apology is on file. Four sheets.',
  'Порядок обращений': 'Order of Address',
  '~Достопочтенный: старше семидесяти или крупнее меня.\n~Многоуважаемый: все прочие.\n~Уважаемый: предметы и погода.\n~Любезный: бегите.':
    '~Venerable: over seventy, or larger than I am.\n~Most esteemed: everybody else.\n~Respected: objects and weather.\n~My good sir: run.',
  '#Речь перед новобранцами\nМногоуважаемые новобранцы, почтенный плац! Вы спросите, зачем величать противника. В шестнадцать лет я стояла в первом карауле, и из метели на меня вышло нечто огромное. Устав велел стрелять. Я же от ужаса начала: «Достопочтенное чудовище...» — и не могла остановиться. На шестом титуле чудовище сняло тулуп с головы и оказалось булочником, который заблудился. У него сейчас пятеро внуков. Вот для чего нужны шесть титулов. Если же не булочник... Огонь.':
    '#Address to the Recruits\nMost esteemed recruits, worthy parade ground! You will ask why one should give the enemy his titles. At sixteen I stood my first watch, and something enormous came at me out of the blizzard. Regulations said shoot. I, from sheer terror, began, "Venerable monster..." and could not stop. At the sixth title the monster pulled a sheepskin off its head and was a baker who had lost his way. He now has five grandchildren. That is what the six titles are for. And if it is not a baker... Fire.',
  '#Речь, произнесённая в ванной\nДостопочтенное зеркало! Мне поручено сказать тост на дне рождения сослуживицы, причём просили «по-простому». Я готовилась девять дней. Я вычеркнула сограждан, погоду и обзор истории вопроса. Осталось: «Ты хорошая». Вчера я встала, подняла стакан, произнесла это, и все замерли, ожидая, когда начнётся. Я села. Именинница заплакала и спросила, не больна ли я смертельно. Многоуважаемое зеркало, сегодня у нас юбилей повара. Попробуем ещё раз. Улыбнуться.':
    '#Address Delivered in the Bathroom\nVenerable mirror! I was charged with the toast at a colleague\'s birthday, and asked to "keep it simple". I prepared for nine days. I struck out the fellow citizens, the weather and the survey of the historical background. There remained: "You are nice." Yesterday I rose, lifted my glass and said it, and everyone froze, waiting for it to begin. I sat down. The lady burst into tears and asked whether I was dying. Most esteemed mirror, today it is the cook\'s anniversary. We shall try again. Smile.',
  '#Речь к воротам, ночная\nУважаемые ворота! Не тревожьтесь, я без приказа. Восемь лет я прихожу смазывать ваши петли, и казначей уже спрашивал, куда уходит масло, если вас не отворяют. Я ответила, что на нужды обороны, и солгала впервые в жизни. Сегодня, однако, я обнаружила, что нижняя петля уже смазана. И не моим маслом, а постным. А на снегу следы: валенки, сапожки, чьи-то санки. Стало быть, нас много. Уважаемые ворота, осталось недолго... Терпеть.':
    "#Address to the Gates, by Night\nRespected gates! Do not be alarmed, I bring no order. For eight years I have come to oil your hinges, and the treasurer has asked where the oil goes, seeing that you are never opened. I said it was for purposes of defence, the first lie of my life. Tonight, however, I find that the bottom hinge has been oiled already. Not with my oil, but with cooking oil. And there are tracks in the snow: felt boots, small boots, somebody's sledge. So there are many of us. Respected gates, it will not be long now... Endure.",
  '#Речь, не произнесённая\nДостопочтенная Скевдара, хранительница... Нет. Многоуважаемая... Нет.\nТы приходила поздно, и я притворялась, что сплю. Ты стояла в дверях, холодная, как с горы, и не подходила, чтобы меня не застудить. Я думала, тебе не хочется. А лампу на окне я оставляла просто потому, что боялась темноты. Я не знала, что ты на неё оглядываешься. Я давно не боюсь, но зажигаю. Ворота открыты, всё тает, ты бы ругалась на лужи. Мне некому это приказать, но всё-таки... Вернись.':
    "#Address Not Delivered\nVenerable Skevdara, keeper of... No. Most esteemed... No.\nYou came home late, and I pretended to be asleep. You stood in the doorway with the cold of the hill on you and came no nearer, so as not to chill me. I thought you didn't want to. And I only left the lamp in the window because I was afraid of the dark. I didn't know you looked back at it. I am not afraid any more, but I light it. The gates are open, everything is melting, you would be cross about the puddles. There is nobody I can give this order to, and yet... Return.",
  'Многоуважаем{ый|ая} Гробракс, досточтимая бита, уважаемые обстоятельства нашей встречи... Габеску.':
    'Most esteemed Grobrax, honourable bat, respected circumstances of our meeting... Gabesku.',
  'Позвольте от лица города, гарнизона и от своего, слегка обветренного, лица... Здравствуйте.':
    'Permit me, on behalf of the city, the garrison and my own somewhat windburnt self... Hello.',
  'Да будет дорога к вам почтительна, а погода хотя бы корректна... Ступайте.':
    'May the road be respectful to you, and the weather at least civil... Go.',
  'Я пишу благодарственные письма. Недавно поблагодарила за ответ на благодарность. Переписке шестой год.':
    'I write letters of thanks. I have just thanked somebody for replying to my thanks. The correspondence is in its sixth year.',
  'Когда я кричу «пожар», к концу обращения он обыкновенно уже потушен. Чувствую себя лишней.':
    'When I raise the fire alarm, it is generally out by the end of the salutation. One feels superfluous.',
  'Иногда мне хочется, чтобы кто-нибудь крикнул через всю площадь: «Эй, ты!» И чтобы это была я.':
    'Sometimes I wish somebody would shout "Hey, you!" right across the square. And that it would be me.',
  'Достопочтенный поезд! У вас столько дверей, и каждая открывается... Завидую.':
    'Venerable train! So many doors, and every one of them opens... Envy.',
  'Будьте учтивы до последней возможности. Тогда последняя возможность застаёт всех врасплох.':
    'Be courteous to the last possible moment. The last possible moment then takes everybody by surprise.',
  'Глубокоуважаемая Вегикс полагает, что ключи не нужны, если есть коса. Она неправа. Я жду этих споров всю неделю.':
    'The most esteemed Vegyx holds that nobody needs keys who has a scythe. She is wrong. I look forward to these disputes all week.',
  'О Вегикс': 'About Vegyx',
  'Капитан вяжет мне одиннадцатый шарф. Я ношу все. Поворачиваться приходится целиком.':
    'The captain is knitting me an eleventh scarf. I wear them all. I have to turn round in one piece.',
  'О Трикешал': 'About Trikeshal',
  'Многоуважаемый противник... К бою.': 'Most esteemed adversary... Engage.',
  'Не будете ли вы так любезны... Вперёд.': 'If you would be so very kind... Forward.',
  'Сограждане, соратники, друзья... Залп.': 'Citizens, comrades, friends... Volley.',
  'Уважаемый отряд... Равняйсь.': 'Respected company... Attention.',
  'Это было неучтиво.': 'That was discourteous.',
  'Прошу... меня извинить...': 'Pray... excuse me...',
  'Возвращаясь к сказанному... Стоять.': 'As I was saying... Halt.',
  'Благодарю всех участников... Вольно.': 'My thanks to all who took part... Dismissed.',
})
