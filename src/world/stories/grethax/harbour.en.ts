// The English of harbour.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доброе дело номер один! Встречаю приезжих. Стойте, не уходите, вы ещё не встречены до конца!':
    "Good deed number one! I welcome arrivals. Stay where you are, I haven't finished welcoming you!",
  'Номер два почти готов. Не хватает только беды. Вам случайно не плохо?':
    "Number two is nearly ready. All I lack is a disaster. You aren't feeling ill, by any chance?",
  'Спасение груза засчитано! В книге дел теперь тесно. Я взяла книгу потолще.':
    "Saving freight counts! My book of deeds is getting crowded. I've bought a thicker one.",
  'Пять рыцарей Дрогвел начинали с котёнка. У меня был ящик. Он тоже шипел.':
    'The five knights of Drogvel started with a kitten. I had a crate. It hissed as well.',
  'Написала родителям, что у нас теперь берег. Они спросили, тёплая ли у меня шапка.':
    'I wrote to my parents that we have a shore now. They asked whether my hat is warm enough.',
  'Зрителей семь! Помаши им. Нет, огнём не маши, огнём машу я.':
    'Seven viewers! Wave to them. No, not with the fire. Fire is my job.',
  'Глотаю пламя, выдыхаю бабочку.': 'I swallow a flame and breathe out a butterfly.',
  'Получилась курица.': 'That was a chicken.',
  'Зрителей всё ещё семь! Курицу они простили.': 'Still seven viewers! They have forgiven the chicken.',
  'Восьмой, мы тебя ждём и не гасим.': 'Number eight, we are waiting for you with the fire on.',
  'Эфир с настоящего берега! Зрителей четыре тысячи, и все вышли из дома посмотреть на ведро.':
    'Live from a real shore! Four thousand viewers, and all of them got up and came outside to see the bucket.',
  'Зрителей четыре тысячи! Пришли на ведро, а я у него на разогреве.':
    "Four thousand viewers! They've come for the bucket. I'm its warm-up act.",
  'Ящик был квадратный. Донёс до склада, а он уже куст. Кому теперь платить, грузчику или садовнику?':
    'The crate was square. By the time I got it to the store it was a bush. Who gets paid now, the porter or the gardener?',
  'Верх от низа отличаю так: у верха листья.': 'I know the top from the bottom like this: the top has leaves.',
  'Первый раз в жизни несу груз на берег. Шёл, шёл, а он не кончается. Хороший берег.':
    "First time in my life I've carried freight ashore. I walked and walked and it wouldn't end. Good shore.",
  'Вчера насчитала двенадцать ящиков, сегодня шестнадцать. Никто не привозил. Они сами.':
    'Twelve crates yesterday, sixteen today. Nobody brought any. They did it themselves.',
  'Запишу вас в ведомость. Вес? Ну, на глаз. Хрупкое, не кантовать.':
    "I'll put you on the list. Weight? By eye, then. Fragile, this side up.",
  'Груз вас слушается! Стоит смирно и почти не цветёт.': 'The freight minds you! It stands still and hardly flowers at all.',
  'Устав Блокилос, статья первая. Вход на ярмарку по ведомости. Ведомость растёт вместе с грузом.':
    'Blokilos charter, article one. Entry to the fair by the list. The list grows along with the freight.',
  'Статья вторая. Стражу не угощать. Статья третья. Если угостили, доесть.':
    "Article two. Don't feed the guard. Article three. If fed, finish it.",
  'Вы в ведомости. Между уксусом и зонтами. Проходите.': 'You are on the list. Between vinegar and umbrellas. Go through.',
  'Статья новая. На берег выходить с правой ноги. Которая правая, в приложении.':
    'A new article. Step ashore with the right foot. Which one that is stands in the appendix.',
  'Бери шесть. Пять съешь, один посмотришь. На что смотреть? Вот и посмотришь.':
    "Take six. Eat five, look at one. Look at it for what? That's what you'll find out.",
  'С капустой, с грибами и с тем, что вчера проросло на складе. Последние сами просятся.':
    'Cabbage, mushroom, and whatever sprouted in the store yesterday. Those last ones volunteer.',
  'Из контейнера лезут побеги. На бирке написано: «Мебель дачная». Мебель решила вернуться в лес.':
    'Shoots are climbing out of the container. The label says "Garden furniture". It has decided to go back to the woods.',
  'Один побег вырос ровно на ладонь, пока на него смотрели. Теперь делает вид, что так и было.':
    'One shoot grew by a hand while being looked at. Now it pretends it was always like that.',
  'Побеги подвязаны красными нитками. Рядом лейка и график полива.':
    'The shoots have been tied up with red thread. Beside them stand a watering can and a rota.',
  'Хранение считаем по дням. Дни считаем по ящикам. Ящики никто не считает, они спят.':
    "Storage is charged by the day. The days are counted by crates. Nobody counts the crates, they're asleep.",
  'Один ящик храпит. Я составил акт. Акт подписали обе стороны, вторая изнутри.':
    'One crate snores. I drew up a report. Both parties signed it, the second one from inside.',
  'Тот ящик больше не храпит. Зато прислал счёт: за звуки природы, посуточно. Плачу. Спалось хорошо.':
    "That crate has stopped snoring. It has sent me a bill instead: sounds of nature, per day. I'm paying. I slept well.",
  'Ящик без получателя. Сбоку наклейка: «Верх. Не кантовать». Знакомый почерк у таких наклеек.':
    'A crate with no addressee. On its side: "This side up". Those labels all seem to know each other.',
  'Внутри кто-то ворочается и говорит во сне: «Половина от двойной цены».':
    'Somebody turns over inside and says in her sleep: "Half of double the price".',
  'Ящик пуст. На дне счёт за хранение, выписанный самому ящику.':
    'The crate is empty. On its floor lies a bill for storage, made out to the crate.',
  'Сойдёмся на середине. Середина вот здесь, ближе ко мне. Или как скажете. Мне, в общем, всё равно.':
    "Let's meet in the middle. The middle is here, closer to me. Or wherever you like. I don't mind, really.",
  'Сколько стоит веер?': 'How much is the fan?',
  'Сколько дадите.': 'Whatever you give.',
  'Вы брокер?': 'You are a broker?',
  'Так написано на прилавке.': 'So it says on the counter.',
  'Цены как листья, дорогой гость. Подождём, сами опадут.':
    'Prices are like leaves, dear guest. Wait, and they come down by themselves.',
  'Пока я спала, кто-то отдавал товар за первую цену! Сойдёмся на середине моего горя. Середина платная.':
    'While I slept, somebody let goods go at the first price! Let us meet in the middle of my grief. The middle costs extra.',
  'Веер бери. Это не подарок, это задаток. За что, договоримся.':
    "Take the fan. It's not a present, it's a deposit. For what, we'll settle later.",
  'К полудню долг вдвое меньше, к ночи втрое больше. Сейчас без пяти полдень. Бегом!':
    'By noon a debt is halved, by night it is trebled. It is five to twelve. Run!',
  'Четвёртый день торгуюсь за чайник. Сегодня она взяла и согласилась. Я теперь не знаю, куда себя деть.':
    "Four days I've haggled for a kettle. Today she simply agreed. I don't know what to do with myself.",
  'Чайник хороший. А радости нет.': "It's a good kettle. There is no joy in it.",
  'Она снова назвала меня грабителем! Чуть не прослезился. Беру второй чайник.':
    "She called me a robber again! I nearly cried. I'm taking a second kettle.",
  'Ветряк вертится, пока корабль идёт. Дед говорил: остановится, выходи. Вот, вертится.':
    "The windmill turns while the ship sails. When it stops, get off, my grandfather said. Well, it's turning.",
  'Для детей до ста лет. Старше только под присмотром внуков.':
    'For children up to a hundred. Older ones only if their grandchildren watch.',
  'Остановился. Я весь день на него дула. Потом поняла и вышла.':
    'It stopped. I blew on it all day. Then I understood, and got off.',
  'Песок с тридцать девятого берега! Берег отклонили, песок остался. Щепотка кредит.':
    'Sand from the thirty-ninth shore! The shore was refused, the sand stayed. A credit a pinch.',
  'Почему отклонили? Ветрено. Сороковой был тихий, его отклонили за скуку.':
    'Why refused? Windy. The fortieth was quiet. They refused it for being dull.',
  'Песка теперь бесплатно полная гавань. Перехожу на воспоминания о качке.':
    "Now there's a harbour full of sand for nothing. I'm moving into memories of the swell.",
  'Эту лапшу тянут от носа до кормы. Кусай посередине, там вкуснее.':
    "This noodle is pulled from bow to stern. Bite it in the middle, that's the best part.",
  'Горячего с собой заверну. Не нюхай, просто неси.': "I'll wrap you something hot to go. Don't sniff it, just carry it.",
  'Та, с огнём, ест в долг. Долг уже длиннее лапши.':
    'The girl with the fire eats on credit. The credit is longer than the noodle by now.',
  'Генерал думает над ходом. Уже вторую неделю. Просьба не дышать в сторону доски.':
    "The general is considering a move. For the second week. Kindly don't breathe towards the board.",
  'Вас велено пускать. Оружие можно оставить при себе, камни трогать нельзя.':
    'You are to be let in. You may keep your weapons. You may not touch the stones.',
  'Лейтенант покупает мечи в обеденный перерыв. Обеденный перерыв у него с утра.':
    'The lieutenant buys swords in his lunch break. His lunch break starts in the morning.',
  'На дереве висят записки с желаниями. Почти на всех одно слово: «Скоро?»':
    'Wishes hang on the tree. Nearly all of them are one word: "Soon?"',
  'Одна записка висит с первого года плавания. «Вернусь к ужину». Подпись повара.':
    'One of them dates from the first year of the voyage. "Back for supper." Signed by the cook.',
  'Записки сняли и отнесли на берег. На ветке осталась одна, свежая: «Приехали».': `The notes were taken down and carried ashore. One is left on the branch, a fresh one: "We're here".`,
  'Ящик с пожарным ведром. На ведре клеймо Блокилос и приписка от руки: «Моё. Квадик».':
    'A box with a fire bucket. It bears the stamp of Blokilos, and by hand: "Mine. Quadyk."',
  'В ведре плавает семечко. Оно тоже тренируется.': 'A seed floats in the bucket. It is in training, too.',
  'Первый чай от жажды, второй от разговора. Третий наливают, когда гость больше не спешит. Тебе второй.':
    'The first tea is for thirst, the second for talking. The third is for guests who have stopped hurrying. You get the second.',
  'И миску риса. Вслух не отказывайся, горка от этого растёт.':
    "And a bowl of rice. Don't refuse out loud, it makes the heap grow.",
  'Под полом канал. Если чашка едет, это не чай крепкий, это корабль поворачивает.':
    "There is a canal under the floor. If your cup slides, the tea isn't strong. The ship is turning.",
  'Чашки не едут! Всю ночь не спала, ждала. Садись. Наливаю третий.':
    "The cups don't slide! I lay awake all night waiting for it. Sit down. I'm pouring the third.",
  'Товар нежный. Не открывайте, пока он сам не попросит. Всего доброго, я уже ушёл.':
    "Delicate goods. Don't open it until it asks you to. Good day, I have already left.",
  'Что в гробу?': 'What is in the coffin?',
  'Заказ. Семьсот лет ищу, чей. Не ваш? Жаль. Вам бы подошёл по росту.':
    "An order. I've been looking for its owner for seven hundred years. Not yours? Pity. It is your size.",
  'Лицензии нет. Увидите женщину с кистью в волосах, вы меня не...':
    'I have no licence. If you meet a woman with a brush in her hair, you never...',
  'Камень поставлен. Теперь подождём, пока враг об него споткнётся. Вы, надеюсь, не враг? Обойдите камень.':
    'The stone is placed. Now we wait for the enemy to trip over it. You are no enemy, I hope? Then walk round.',
  'Войну я отложил на четверг. Четверг я тоже отложил.':
    'I have put the war off until Thursday. I have put off Thursday as well.',
  'Машина выдала вам половину ответа. Это щедро. Мне она в прошлый раз вернула вопрос с исправлениями.':
    'The machine gave you half an answer. That is generous. Last time it returned my question with corrections.',
  'Партия кончилась. Я смотрю на пустую доску и совершенно не знаю, чья очередь. Чудесно.':
    'The game is over. I look at the empty board and have no idea whose turn it is. Wonderful.',
  'Сыграем? Я обещаю думать не дольше сезона.': 'Shall we play? I promise not to think for longer than a season.',
  'Вы уже спросили, и я уже ответила. Вам понравилось. Проходите, не толпитесь в собственном прошлом.':
    "You have already asked, and I have already answered. You liked it. Move along, don't crowd your own past.",
  'Вы уже споткнулись. Порог был завтра.': 'You have already tripped. The doorstep was tomorrow.',
  'Генерал проиграл мне в прошлом году партию, которую мы начнём весной. Не говорите ему.':
    "Last year the general lost a game to me that we shall begin in spring. Don't tell him.",
  'Счёты вы уже взяли. Спасибо, что не стали спорить.': 'You have already taken the abacus. Thank you for not arguing.',
  'На сюрприз у меня отведён день. Я пришла заранее, чтобы его не пропустить.':
    'I have set a day aside for a surprise. I came early so as not to miss it.',
  'Берега не было в расчётах. Никакого. Я три раза пересчитала и три раза обрадовалась.':
    'There was no shore in my sums. None. I checked three times and was delighted three times.',
  'Это последний меч. Честно. Этот тоже последний. А тот просто лежал рядом, я не мог разлучить.':
    "This is my last sword. Honestly. So is this one. And that one was lying beside it, I couldn't part them.",
  'На столе конверт «На еду». Внутри были деньги на еду. Теперь там очень красивые ножны.': `There's an envelope marked "For food". It had food money in it. Now it has a very handsome scabbard.`,
  'Жираган зовёт обедать. Говорит, мечи в супе не считаются.':
    "Zhiragan has called me to lunch. She says swords don't count as soup.",
  'На берегу рыбак продаёт гарпун. Гарпун не меч! Правило не нарушено!':
    "There's a fisherman ashore with a harpoon for sale. A harpoon is no sword! The rule holds!",
  'Малая доска, для малых войн. Чёрные окружены. Белые тоже. Обе стороны пьют чай.':
    'The small board, for small wars. Black is surrounded. So is white. Both sides are having tea.',
  'Под доской лежит записка: «Ход секретный. Забыл какой».': 'Under the board lies a note: "Secret move. Forgot which."',
})
