// The English of houses.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Трос целый, мотор целый. Ехать некуда: все уже приехали.':
    "The cable's sound, the motor's sound. There's nowhere to go, that's all: everybody has arrived.",
  'Заказ на имя Трикешал. К горшку привязана записка: «Дышите носом».':
    'An order in the name of Trikeshal. A note is tied to the pot: "Breathe through the nose".',
  'Ледяные не вянут. Живые вянут от заботы. Капитан Трикешал заботится изо всех сил.':
    'The ice ones never wilt. The live ones wilt from too much care, and Captain Trikeshal cares with all his might.',
  'Я приехал к празднику. Чемодан не распаковываю, чего зря мять.':
    "I've come for the feast. I'm not unpacking, it would only crease things.",
  'У часов нет стрелок. Зато они ни разу не опоздали.': 'The clock has no hands. But it has never once been late.',
  'Номер сегодня, завтрак завтра. Четырнадцать лет без единой жалобы на кашу.':
    'A room today, breakfast tomorrow. Fourteen years without one complaint about the porridge.',
  'Параграф четыре: посетитель стоит. Параграф пять: если устал, стоит дальше.':
    'Paragraph four: the visitor stands. Paragraph five: when tired, he goes on standing.',
  'Скевдара принимает сегодня, решает завтра.': 'The Skevdara receives today and decides tomorrow.',
  'В форте не бегать. За вами не бегаем тоже.': "No running in the fort. We don't run after you either.",
  'Две сестры в снегу. Старшая держит младшую за руку, младшая держит снежок.':
    'Two sisters in the snow. The elder holds the younger by the hand, the younger holds a snowball.',
  'Досточтимые гости, кресло не занимать. Сестра в нём не сидит, но помнит, как стояло.':
    'Honoured guests, kindly leave that seat free. My sister never sits in it, but she remembers exactly how it stood.',
  'Мы рады гостям. Напомните, во сколько отходит ваш поезд?': 'We are glad of guests. Remind us, when does your train leave?',
  'Вы много ездите. Скажите, там, где дни идут подряд... люди не очень устают?':
    'You travel a good deal. Tell us, in the places where one day follows another... do people not get very tired?',
  'Который час? Нет, ещё рано. Мы постоим.': 'What time is it? No, it is early yet. We shall stand a while.',
  'Мы слышали колокол. У него, оказывается, красивый голос. Ступайте в гостиницу и возьмите второе одеяло.':
    'We heard the bell. We had forgotten what a lovely voice it has. Go to the hotel, and ask for a second blanket.',
  'На снимке мне шесть. Снежок предназначался фотографу, но сначала я с ним поздоровалась, и он успел уйти.':
    'I am six in that picture. The snowball was meant for the photographer, but I greeted him first, and he got away.',
  'Мне докладывают о каком-то слове на площади. Я уверена, что это недоразумение. Очень прошу вас: пусть это будет недоразумение.':
    'I am getting reports of some word in the square. I am sure it is a misunderstanding. I beg you, let it be a misunderstanding.',
  'В восемь я всё ещё прислушиваюсь к двери. Не утешайте, пожалуйста. Просто постойте, у вас хорошо выходит.':
    "At eight I still listen for the door. Please don't comfort me. Just stand there. You do it so well.",
  'Я села в кресло. Оно скрипит и колет в спину. Подозреваю, что сестра не всё объясняла долгом.':
    "I have sat in the seat. It creaks, and something sticks in one's back. I suspect that duty was not my sister's only reason.",
  'Учредила должность: человек, который раз в год спрашивает Скевдара, не пора ли ей смениться. Вегикс спрашивает ежедневно.':
    'I have created a post: somebody to ask the Skevdara once a year whether it is time she was relieved. Vegyx asks daily.',
  'Уважаемые прошения, дорогие сметы, бесценный отчёт о лужах... Обед. Составите компанию?':
    'Esteemed petitions, dear estimates, invaluable report on puddles... Lunch. Will you join me?',
  'Две сестры в снегу. Если приглядеться, старшая свободной рукой поправляет младшей воротник.':
    "Two sisters in the snow. Look closely, and the elder's free hand is straightening the younger's collar.",
  'Вас ищут по всему городу. А тут форт. Насчёт форта указаний не было.':
    "They're searching the whole city for you. But this is the fort. Nobody said anything about the fort.",
  'Страж набирает воздух, чтобы спросить, кто идёт.': 'The guard is drawing breath to ask who goes there.',
  '...идёт? Ох. Уже прошли? И давно?': "...goes there? Oh. You've been past? Long ago?",
  'Пароль теперь каждый день новый. Сегодняшний я забыл, так что проходите по-человечески.':
    "There's a new password every day now. I've forgotten today's, so just come in like a person.",
  'Сапожник ходит к ней каждый месяц. Не пойму, где можно так стоптать подмётки, если всё время стоишь.':
    "The cobbler comes to her every month. I can't see how anybody wears out soles like that by standing still.",
  'Скевдара нет. Ушла в восемь и не вернулась. Первый раз так.':
    "The Skevdara is out. She left at eight and hasn't come back. That has never happened.",
  'Страж держит дверь приоткрытой. Для той, что вернётся с прогулки.':
    'The guard is holding the door ajar, for somebody who will be back from her walk.',
  'Я ей тапочки у жаровни поставил. Если встретите, скажите, что нагрелись.':
    "I've put her slippers by the brazier. If you see her, tell her they're warm.",
  'Тапочки пусть постоят. Они никому не мешают.': "The slippers can stay where they are. They aren't in anybody's way.",
  'Вам не попадалась книга «Приключения в снежной стране»? Спрашиваю по службе.':
    'Have you come across a book called "Adventures in a Snowy Land"? I ask in an official capacity.',
  'Нет.': 'No.',
  'Параграф шесть: а зря.': 'Paragraph six: your loss.',
  'Приметы для плаката писала я. «Взгляд, полный нездешней тоски» вычеркнули. Параграф восемь: сначала я дуюсь, потом поднимаю тревогу.':
    'I wrote the description for your poster. They cut "a gaze full of otherworldly longing". Paragraph eight: first I sulk, then I raise the alarm.',
  'Перо Драхубрем ползёт по строке. «И тут, когда надежды не осталось, дверь отвори...»':
    'Drahubrem\'s pen is creeping along the line. "And then, when all hope was gone, the door ope..."',
  'Клавиши держит устав, он тяжёлый. А я забежала записать, пока помню, как скрипит иней.':
    "The book of regulations is holding the chord down, it's heavy enough. I only ran in to note how frost creaks before I forget.",
  'Одному автору теперь не поверят: всё, что он выдумал, слабее того, что было. Параграф двенадцать: так нечестно.':
    "A certain author is finished: everything she made up is tamer than what happened. Paragraph twelve: it isn't fair.",
  'Второй том начинается с того, что наступает четверг. Смело, знаю.':
    'Volume two opens with the arrival of a Thursday. Daring, I know.',
  'Стулья разные, не обращайте внимания. Был гарнитур, да как-то ночью весь вышел.':
    "Don't mind the chairs not matching. I had a set once, but I got through it in a night.",
  'Ваша комната средняя, кровать синяя. Что-то от окон тянет. Я вам пилу... то есть плед принесу.':
    "Yours is the middle room, with the blue bed. There's a draught from those windows. I'll fetch you a saw... a shawl, I mean.",
  'Страже я сказала, что вы съехали. А постель не убираю. Постоялец есть постоялец, хоть бы и вор.':
    "I told the guard you'd checked out. But I've left the bed made. A guest is a guest, thief or no thief.",
  'Хозяйка склонилась над стулом. Пила обёрнута полотенцем и прошла уже половину ножки.':
    'The landlady is bent over a chair. The saw is wrapped in a towel, and halfway through the leg.',
  'Принесли печку, и буфет опять уцелел. Второй раз ему везёт. Крупу я замочила. Так, ни для чего.':
    "They brought a stove, so the sideboard's been spared again. That's twice it's been lucky. I've put the oats to soak. No reason.",
  'Подала. Всем, за все годы. И знаете что? Жалоба! Комочки!':
    'I served it. To everybody, for all those years. And do you know what? A complaint! Lumps!',
  'Я её в рамку вставлю. Садитесь, вам тоже положено, за ту ночь.':
    "I'm having it framed. Sit down, you're owed some too, for that night.",
  'Каша на плите. Ешьте, пока сегодня.': "There's porridge on the stove. Eat it while it's today.",
  'Ехал в ту самую метель, уже и с лошадью попрощался. Вдруг огонёк в поле. По нему и понял, где город. Кто жёг, не знаю.':
    "I drove in through that great blizzard. I'd already said goodbye to the horse. Then, a little fire in the fields, and I knew where the city was. Never found out whose.",
  'Вы, говорят, завтра увезли? А у меня за постой заплачено как раз до него. Это что же, я теперь тут живу?':
    "They say you've made off with tomorrow. My room is paid up until then. Does that mean I live here?",
  'Возчик несёт к двери своё одеяло. Лошадь во дворе.':
    'The carter is carrying his blanket to the door. The horse is out in the yard.',
  'Лошадь в третьем номере. Хозяйка знает и смотрит в другую сторону.':
    'The horse is in room three. The landlady knows, and is looking the other way.',
  'Открыл чемодан, а там рубашка. Праздничная. На худого.': 'I opened the suitcase, and there was my best shirt. For a thin man.',
  'Так это она жгла? Девчонка из палатки? Я ей атлас отвёз. Положил за сто шагов и ушёл, как научили.':
    "So it was her fire? The lass in the tent? I've taken her an atlas. Left it a hundred paces off and walked away, like I was told.",
  'Я её никогда не видел. Думаю, она синяя и хрустит.': "I've never seen any. I think it's blue, and crunchy.",
  'Вы через окно ушли! А мне не разрешают.': "You went out through the window! I'm never allowed to.",
  'Ребёнок спит за столом, с ложкой в кулаке. На нём три чужих пальто.':
    "The child is asleep at the table, spoon in fist, under three other people's coats.",
  'Мне разрешили не спать! Совсем! А почему взрослые от этого не радуются?':
    "I'm allowed to stay up! All night! Why aren't the grown-ups pleased about it?",
  'Она серая. Я столько ждал, а она серая. Можно добавки?':
    "It's grey. I waited all that time and it's grey. Can I have some more?",
  'Стрелки не нашлись. Хозяйка приладила две ложки, и теперь всегда видно, сколько до еды.':
    'The hands never turned up. The landlady has fitted two spoons, so it is always clear how long it is until a meal.',
  'Один бутон у него, правда, держится. Он носит его на пост, а там некогда.':
    "He does have one bud that's hanging on. He takes it on duty with him, and there he has no time to fuss.",
  'Если войдёт стража, встаньте между кадками и поникните. Скажу, что вы от капитана.':
    "If the guard comes in, stand between the tubs and droop. I'll say you're the captain's.",
  'Цветочница обнимает ящик с живой рассадой. Ледяные розы за её спиной выросли до потолка.':
    'The florist has her arms round a tray of live seedlings. Behind her the ice roses have grown up to the ceiling.',
  'Девочка снизу спросила, зачем они, если их не едят. Я не нашлась. Дала понюхать. Она до сих пор там стоит.':
    "A girl from below asked what they were for, if you can't eat them. I had no answer, so I let her smell one. She hasn't moved since.",
  'Весь ледяной товар утёк под дверь. Я разорена, и у меня проклюнулся лук.':
    "All my ice stock has run out under the door. I'm ruined, and my onions have sprouted.",
  'Каждый вечер из форта берут один белый цветок. В восемь. Денег я не беру, она всё равно оставляет.':
    "Every evening somebody from the fort comes for one white flower. At eight. I won't take money, and she leaves it anyway.",
  'Раз, два, раз-два-три! Мастерская! Чиню всё, громко и с гарантией! Что сломалось?':
    "One, two, one-two-three! Workshop! I fix anything, loud and guaranteed! What's broken?",
  'Пока ничего': 'Nothing yet',
  'У вас, кажется, время': 'Your time, I think',
  'Ничего, походишь по городу, сломаешь. По глазам вижу талант!':
    "Never mind, take a walk round town and you'll break something. I can see you've got the gift!",
  'А, ты тоже слышишь! Город четырнадцать лет сидит на затакте. И-и-и... и никак не «раз»!':
    'So you hear it too! This city\'s been stuck on the upbeat for fourteen years. A-a-and... and never the "one"!',
  'Под тряпкой не смотри! Это брату, лейка с ограничителем. Три капли, и кусается!':
    "Don't look under the cloth! It's for my brother, a watering can with a limiter. Three drops and it bites!",
  'Колокол! Чистое соль! Кто это сделал? Руку пожму, а потом беги!':
    "That bell! A perfect G! Who did it? I'll shake their hand, and then they'd better run!",
  'Стража заходила, спрашивала про вас! Я ответила в микрофон! Больше не зайдёт!':
    "The guard came round asking about you! I answered through the microphone! They won't be back!",
  'Панель слева, у стены! Быстрее, у меня мизинец немеет!':
    "The panel's on the left, by the wall! Hurry, my little finger's going numb!",
  'Я за струнами, на минуту! Четыре порвала, пятая замёрзла! Идите, догоню!':
    "Just came in for strings! Snapped four, and the fifth froze! Go on, I'll catch you up!",
  'Весь город несёт будильники! Четырнадцать лет не звонили и теперь хотят всё сразу! Я записываю альбом!':
    "The whole town's bringing me alarm clocks! Fourteen years of not ringing and they want it all at once! I'm making an album!",
  'Брат принёс гитару. Деревянную, тихую. Сам строгал, не сказал за что. Я на ней ночью играю. Никому не говори.':
    "My brother brought me a guitar. A wooden one, a quiet one. Made it himself, wouldn't say what for. I play it at night. Don't tell anyone.",
  'Стену разрешили по субботам! Ты понимаешь? У нас бывают субботы!':
    "I'm allowed the wall on Saturdays! Do you get it? We have Saturdays!",
  'Смотритель примёрз рукавицей к маслёнке. Трос над ним смазан весь, до последней пяди.':
    "The attendant's mitten has frozen to his oil can. The cable above him is greased to the last inch.",
  'Вниз возить запретили, а смазывать не запрещали. Я каждую ночь спускал пустую кабину. Ну, почти пустую. С яблоками.':
    'They banned taking people down, but nobody banned maintenance. I sent the cabin down empty every night. Well, nearly empty. Apples.',
  'Четырнадцать лет берёг мотор от мороза. А он отсырел. От весны я его не берёг, откуда мне было знать.':
    "Fourteen years I kept the frost off that motor, and now it's damp. I never thought to keep the spring off it.",
  'Бригевро направо, поля налево. В моторе живёт огонь, не кормите его билетами.':
    "Brigevro to the right, the fields to the left. There's a flame living in the motor. Please don't feed it your tickets.",
  'Одна старушка снизу катается с утра. Не выходит ни там, ни тут. Говорит, ей нравится середина.':
    "One old lady from below has been riding since morning. She won't get off at either end. She says she likes the middle.",
  Возчик: 'Carter',
  'Чур, первая каша моя!': 'The first porridge is mine!',
})
