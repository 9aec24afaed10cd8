// Stray weather, and those whom the winter has kept.
import { addEnDict } from '../../english/record.ts'

// Adds English for the winter lore, where a few entries lean on one another. Two speeches open
// with the same "It was a splendid year" and each ends with a sister spoiling it, so their wording
// should stay parallel. The note after each sends the reader to the other view, by the names
// Quaiblox and Zheklera, and those spellings need to agree with the names used elsewhere. The
// dictionary entry leaves out that «ксевора» comes straight after «крыльцо», because that is
// Cyrillic alphabetical order and "xevora" would not follow "porch". The "obsolete" mark in the
// next key still refers to that same word.
addEnDict({
  'Когда мир относит от рельсов, от него откалывается погода. Этот кусок был серединой лета: пыльная дорога, осы над вареньем, никому ничего не хочется.':
    'When a world drifts from the rails, bits of its weather break off. This bit was high summer: a dusty road, wasps over the jam, nobody feeling like anything.',
  'Пробовали держать его вместо печки. Тепло, но весь дом спит до четырёх.':
    'People have tried keeping one as a stove. It is warm, but the whole house sleeps until four.',
  'Идёт на свет окон и подолгу стоит снаружи. Узоры на стёклах оставляет он: это следы ладоней и носа.':
    'It makes for lighted windows and stands outside them for hours. The ferns on the glass are its doing: they are the prints of its palms and nose.',
  'Детям объясняют, что пускать его нельзя. Дети понимают и выставляют на крыльцо варежки.':
    'Children are told that it must not be let in. The children understand, and leave mittens on the step.',
  'Гром от него отстал ещё при отколе и с тех пор догоняет. По расчётам, разрыв составляет одиннадцать лет.':
    'Its thunder fell behind when it broke off and has been catching up ever since. The gap is reckoned at eleven years.',
  'Так что если в ясный день у вас над ухом громыхнуло ни с того ни с сего, не пугайтесь. Всё плохое здесь уже случилось.':
    "So if there is a crash over your head on a clear day for no reason at all, don't be alarmed. The bad part has already happened.",
  'До сих пор носит с собой всё, что поднял в последний день дома: три листа, чью-то шляпу и запах пирога.':
    "It still carries everything it picked up on its last day at home: three leaves, somebody's hat and the smell of a pie.",
  'Шляпу отнимать пробовали. Теперь у него четыре шляпы.': 'Attempts have been made to recover the hat. It now has four hats.',
  'Она уверена, что из осколков можно собрать целый год, если подобрать нитку. Примеряет ливень к засухе, подшивает метель по краю полдня, распарывает и начинает снова.':
    'She is sure that a whole year can be pieced together from the shards, given the right thread. She tries a downpour against a drought, hems a noon with blizzard, unpicks it all and starts again.',
  'Прохожих принимает за подкладку.': 'Passers-by she takes for lining.',
  'Её вырезали к большому вечеру, раскрасили и положили сохнуть. Вечер не состоялся. Смех, заготовленный на шесть часов танцев, остался внутри и выходит понемногу.':
    'It was carved for a great evening, painted and put out to dry. The evening never came. Enough laughter for six hours of dancing stayed inside, and leaks out a little at a time.',
  'Ищет лицо. Размер значения не имеет.': 'It is looking for a face. Any size will do.',
  '«Год был прекрасный. Снег лёг в срок и лежал ровно. Реки стояли как следует, никто не шумел, не цвёл и не ходил по газонам. А потом пришла моя сестра и всё растопила».':
    '"It was a splendid year. The snow came on time and lay straight. The rivers stood properly still, and nobody made a noise, or blossomed, or walked on the grass. And then my sister came and melted everything."',
  'Записано по инею на стекле. Другую точку зрения см. у Квайблокс.':
    'Taken down from the frost on a pane. For another view, see Quaiblox.',
  '«Год был прекрасный. Всё горело, зрело и лопалось, спать было невозможно, и никто не спал. А потом пришла моя сестра и всех уложила».':
    '"It was a splendid year. Everything blazed and ripened and burst, it was impossible to sleep, and nobody did. And then my sister came and put them all to bed."',
  'Записано по подпалинам на заборе. Другую точку зрения см. у Жеклера.':
    'Taken down from the scorch marks on a fence. For another view, see Zheklera.',
  'Возраст узнают по рогам: каждая ветка была молнией. Осенью он их сбрасывает, и тогда где-нибудь сгорает сарай.':
    'You can tell his age by the antlers: every tine was once a bolt of lightning. He sheds them in autumn, and somewhere a barn burns down.',
  'Тавренц, на полях путеводителя: «Говорят, смирный, если не стоять на открытом месте с длинным железным предметом. Проверено лично. Больше не буду».':
    'Tavrenz, in the margin of the guide book: "Said to be tame unless one stands in the open holding a long iron object. Tested in person. Never again."',
  'С одной стороны число, с другой, как положено, полезный совет. Разобрать удалось три: «Не откладывайте», «Как сохранить тепло в доме» и «Засолка грибов».':
    'A date on one side and on the other, as is customary, a household hint. Three have been deciphered: "Don\'t Put It Off", "Keeping the Warmth In" and "Pickling Mushrooms".',
  'Кто хоть раз резался бумагой, может представить остальное.': 'Anyone who has had a paper cut can imagine the rest.',
  '«Ну, мне пора. Нет-нет, не провожайте. Чудесный был вечер. Да, чуть не забыла: как здоровье вашей тётушки? Ну, теперь точно пора».':
    '"Well, I must be off. No, no, don\'t see me out. Such a lovely evening. Oh, I nearly forgot: how is your aunt? Well, now I really must be off."',
  'На каждое слово у неё уходит около месяца. Перебивать опасно: она начнёт сначала.':
    'Each word takes her about a month. It is dangerous to interrupt: she starts again from the beginning.',
  'Соседи уезжали на одну ночь и попросили приглядеть. Она сказала: «Конечно, о чём разговор».':
    'The neighbours were going away for one night and asked her to keep an eye on the place. "Of course," she said, "don\'t mention it."',
  'Крыша с тех пор упала, стены разошлись по сугробам. Но никто чужой в эту дверь не входил, и ей будет что ответить, когда соседи вернутся.':
    'Since then the roof has fallen and the walls have wandered off into the drifts. But no stranger has come through that door, and she will be able to say so when the neighbours are back.',
  'Уголь кончился в полночь. Он сжёг лавку, потом дверь, потом черенок лопаты. Стрелка всё падала, а наверху было восемьдесят квартир.':
    'The coal ran out at midnight. He burned the bench, then the door, then the handle of his shovel. The needle kept falling, and there were eighty flats upstairs.',
  'Что он бросил в топку последним, в журнале не записано. Стрелка продержалась ещё час.':
    'The log does not say what he put on the fire last. The needle held for another hour.',
  'Шорк. Шорк. Если слышите это в пустом переулке, сойдите с тротуара и постойте в сугробе.':
    'Scrape. Scrape. If you hear that in an empty lane, step off the pavement and wait in a drift.',
  'К людям он равнодушен. Он не выносит следов: только что было чисто.':
    'He has nothing against people. It is footprints he cannot stand: he had only just done that bit.',
  'Обычное эхо повторяет голос. Ледяное повторяет походку, наклон головы и то, как человек перекладывает ношу в другую руку.':
    'An ordinary echo repeats a voice. An echo in ice repeats a walk, the tilt of a head, the way somebody shifts a load to the other hand.',
  'С одного раза лёд не запоминает. Нужно пройти мимо очень много раз.':
    'Ice does not learn at the first go. One has to pass it a great many times.',
  'Из городского справочника: «Скевдара ведёт календарь, объявляет праздники и отвечает за то, чтобы за каждым днём следовал ещё один. Приём ежедневно до семи вечера. Отпуск не предусмотрен».':
    'From the city directory: "The Skevdara keeps the calendar, announces holidays and sees to it that each day is followed by another. Callers daily until seven in the evening. There is no provision for leave."',
  'Горожане добавляют, что она помнит всех по именам и никогда не говорит «я».':
    'The townspeople add that she knows them all by name and never says "I".',
  'В старом словаре слово «ксевора» стоит сразу после «крыльцо» и объяснено так: час перед рассветом, когда дрова кончились, а будить никого не хочется.':
    'An old dictionary explains the word "xevora" like this: the hour before dawn when the firewood has run out and you don\'t like to wake anybody.',
  'Помета: «устаревшее». Кто-то зачеркнул её ногтем.': 'It is marked "obsolete". Somebody has scored that out with a fingernail.',
})
