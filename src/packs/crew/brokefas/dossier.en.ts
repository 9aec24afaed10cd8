// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Голос «Грумвель»; в жалобах соседей «источник»': 'The voice of Grumvel; in the neighbours\' complaints, "the source"',
  'Мабреска, мастерская «Рувралор»': 'Mabreska, the Ruvralor workshop',
  'Чинит что угодно в любой час, и после починки оно работает громче. По вечерам ведёт соло в группе «Грумвель». Старшая из троих Тиже и единственная, кого слышно из-за стены.\nПеред всяким делом даёт отсчёт. О важном умеет говорить только в микрофон, между песнями, когда из-за прожекторов не видно лиц.':
    'She mends anything at any hour, and afterwards it works louder. In the evenings she plays lead in Grumvel. Eldest of the three Tizhes, and the only one who can be heard from outside the wall.\nShe counts herself in before everything. Things that matter she can only say into a microphone, between songs, when the lights hide the faces.',
  'Вы механик или музыкант?': 'Are you a mechanic or a musician?',
  'А В ЧЁМ РАЗНИЦА? Берёшь железку, слушаешь, где ей больно, и крутишь, пока не запоёт!':
    "WHAT'S THE DIFFERENCE? You pick up a lump of metal, listen for where it hurts and twist till it sings!",
  'Отдал ей чайник. Теперь он закипает в ля миноре и на бис.': 'Gave her my kettle. It now boils in A minor and does encores.',
  'Почему после вас всё работает громче?': 'Why is everything louder once you have mended it?',
  'ПОТОМУ ЧТО ЕМУ ПОЛЕГЧАЛО!': 'BECAUSE IT FEELS BETTER!',
  'Записано с соседней улицы.': 'Taken down from the next street.',
  'Табличка на двери': 'The Sign on the Door',
  '~Стучите ногами.\n~Утюги до полуночи, разбитые сердца после.\n~Гарантия: три куплета.\n~Брат, если это ты, НЕ ЗАГЛЯДЫВАЙ ПОД БРЕЗЕНТ.':
    "~Knock with your feet.\n~Irons before midnight, broken hearts after.\n~Guaranteed for three verses.\n~Little brother, if that's you, DON'T LOOK UNDER THE TARP.",
  'Раз, раз! Меня слышно? А в форте? ОТЛИЧНО! Следующая вещь называется «Котёл номер шесть». Мне было двенадцать, в школе встало отопление, все сидят в варежках, диктант пишут. Я спустилась в подвал и дала по трубе ключом. Со злости! А труба мне: ля-а. Я по другой. Она: ми-и! Через час пробка вылетела, батареи жарят, а я всё луплю. Директор прибежал, орёт: «Уже работает, перестань!» А я ему: «Я ЗНАЮ!» Раз, два, раз-два-три!':
    'One, one! Can you hear me? How about in the fort? GREAT! This next one\'s called "Boiler Number Six". I\'m twelve, right, the school heating\'s packed up, we\'re all doing dictation in mittens. I go down to the cellar and whack a pipe with a spanner. Out of pure temper! And the pipe goes: laaa. I whack another. It goes: miii! An hour later the blockage has blown, the radiators are roasting, and I\'m still whacking. Down comes the head, yelling, "It\'s working, you can stop!" And I go, "I KNOW!" One, two, one-two-three!',
  'Пока ударник ищет палочку, расскажу про красную гитару. Да, которая на стене. Я на ней играла в гарнизонном оркестре, в погонах, честное слово! И на смотре мне дали соло, восемь тактов. Я сыграла восемь. Потом девятый. На сто двадцатом с крыши форта сошёл снег и накрыл комиссию. Меня вызывают: или погоны, или это. Я кладу погоны. А генерал, весь ещё в снегу, шепчет: «Там после сотого такта... как вы это сделали?» Папаша, я тебя вижу, второй ряд! ЭТО ТЕБЕ!':
    "While the drummer finds his stick, here's one about the red guitar. Yeah, the one on my wall. I played her in the garrison band, in epaulettes, I swear! And at the review they gave me a solo, eight bars. I played eight. Then a ninth. At bar a hundred and twenty the snow came off the fort roof and buried the inspectors. They call me in: it's the epaulettes or that thing. I hand over the epaulettes. And the general, still full of snow, whispers, \"That bit after bar a hundred... how did you do it?\" I see you, Grandad, second row! THIS ONE'S YOURS!",
  'Медляк! Не расходиться! Есть один человек, не скажу кто, капитан. Он меня тяжелее вдвое и младше на три года. И он думает, что ему везёт. Щит сам не трескается! Печка в караулке сама не гаснет! В сапогах откуда-то подогрев! Девять лет лазаю к нему в окно с паяльником. А вчера лезу, и на подоконнике коврик. Чтобы коленкам не холодно. И термос. И он лежит, храпит, старается, аж уши красные. Песня называется «Никто ничего не знает». Раз. Два.':
    "Slow one! Nobody leave! There's this person, naming no names, he's a captain. Twice my weight and three years younger. And he thinks he's lucky. His shield just never cracks! The guardroom stove just never goes out! His boots are somehow heated! Nine years I've been climbing in at his window with a soldering iron. And last night I climb in, and there's a little mat on the sill. So my knees won't get cold. And a flask. And there he lies, snoring so hard his ears are red. This song's called \"Nobody Knows a Thing\". One. Two.",
  'Выключите усилитель. Да, совсем. Спрашивают, чего я всё время ору. Отец водил обозы за стену. В метель возчиков выводили на звук: кто-нибудь стоял наверху и бил в рельс. В ту ночь рельс лопнул от мороза, и я кричала сама. Мне было пятнадцать. Хватило на два часа, потом голос сел. Их нашли весной... то есть какая у нас весна. В трёхстах шагах. Так что я сделаю из этой стены динамик, и больше никто не заблудится. Всё. Включай. ВКЛЮЧАЙ, ГОВОРЮ!':
    "Turn the amp off. Yeah, right off. People ask why I'm always yelling. Our dad drove sledges outside the wall. In a blizzard they brought the drivers in by ear: somebody stood up top and beat a length of rail. That night the rail cracked in the frost, so I shouted instead. I was fifteen. I lasted two hours, then my voice went. They found them in the spring... well, what we get for spring. Three hundred paces out. So that wall's going to be a loudspeaker, and nobody gets lost again. That's all. Turn it on. I SAID TURN IT ON!",
  'Раз, два, проверка! Брокефас! Будешь вторым голосом, первый занят!':
    "One, two, testing! Brokefas! You're on backing vocals, lead's taken!",
  'Второй голос! ГДЕ ТЕБЯ НОСИТ? Держи вот этот провод. Нет, за другой конец!':
    "Second voice! WHERE'VE YOU BEEN? Hold this wire. No, the other end!",
  'Три, четыре, пока! На бис приходи!': 'Three, four, bye! Come back for the encore!',
  'Собираю звуки. Вчера записала, как лопается банка с огурцами. ВОТ ЭТО БАС!':
    "I collect noises. Yesterday I taped a jar of pickles bursting. NOW THAT'S BASS!",
  'Почему у ручки громкости есть конец? Кто это придумал? Я хочу с ним поговорить!':
    'Why does a volume knob have an end? Whose idea was that? I want a word with him!',
  'Я тишины боюсь. Только это между нами, ЛАДНО?': "Silence scares me. But that's just between us, OKAY?",
  'Ту-дум, ту-дум, и ни разу не сбился! Отдайте мне его в ударники!':
    'Da-dum, da-dum, and never drops a beat! Let me have him on drums!',
  'Ошибся нотой — повтори её два раза и посмотри в зал. Всё, теперь это стиль!':
    "Hit a wrong note? Hit it twice more and stare at the crowd. Now it's a style!",
  'Приходит с уставом, садится за клавиши, и через минуту из инструмента дым! Тихони, они такие!':
    "Turns up with her rule book, sits down at the keys, and a minute later there's smoke coming out! It's always the quiet ones!",
  'О Драхубрем': 'About Drahubrem',
  'Сестрёнка сбежала от шума в буран. Говорит, я тут ни при чём. По рации говорит, убавив звук!':
    "My kid sister moved into a blizzard for the quiet. Says it's nothing to do with me. Says it by radio, with the volume down!",
  'О Байфам': 'About Baifam',
  'Раз, два, раз-два-три!': 'One, two, one-two-three!',
  'Не трогай, под напряжением!': "Hands off, it's live!",
  'А ТЕПЕРЬ ПРИПЕВ! ВСЕ ВМЕСТЕ!': 'HERE COMES THE CHORUS! EVERYBODY!',
  'Проверка звука!': 'Sound check!',
  'Мимо нот!': "You're flat!",
  'Пробки... выбило...': 'Blew... a fuse...',
  'НА БИС!': 'ENCORE!',
  'Спасибо, вы были ужасной публикой!': "Thank you, you've been a terrible audience!",
})
