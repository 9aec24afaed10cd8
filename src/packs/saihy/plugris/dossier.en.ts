// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доставка; в домоуправлении «стихийное бедствие»': 'Delivery; to the landlord\'s insurers, "act of God"',
  'Закусочная «Племайм» и стол находок': 'The Plemaim diner and the lost-and-found desk',
  'Сайхи, между первым и девятым этажом': 'Saihy, between the ground floor and the ninth',
  'Носит мясное из закусочной «Племайм» на девятые этажи. Руки всегда заняты, поэтому стучит ногой; ногу с годами стали узнавать по почерку. Ни один обед у неё не остыл.\nВсё на свете меряет порциями. Хочет быть сильной раз и навсегда, без перерыва на обед. Самые важные разговоры в жизни провела с дверями.':
    'She carries meat dishes from the Plemaim diner to ninth floors. Her hands are always full, so she knocks with her foot, and joiners have come to know her work. No dinner of hers has ever gone cold.\nShe measures everything in portions. She wants to be the strong one for good, with no lunch break. The most important conversations of her life have been with doors.',
  'Вы не пробовали звонить?': 'Have you tried ringing the bell?',
  'Пробовала! Высоко, но я достаю. Только звонков потом не напасёшься.':
    "Sure! It's high, but I can get my leg up there. You just go through so many bells.",
  'У нас в гостинице для неё отдельная дверь. Из бумаги. Меняем по утрам, пф-ф... простите.':
    'We keep a special door for her at the inn. Paper. We change it every morning, pff... excuse me.',
  'Чего вы боитесь?': 'What are you afraid of?',
  'Ничего! Ну, грозы, на один укус. И мотыльков, детскую порцию. Это всё гарнир, его можно не считать!':
    "Nothing! Well, thunder, just a bite. And moths, a kid's portion. That's all side dishes, they don't count!",
  'ТРЕТЬИ ШОРТЫ ЗА МЕСЯЦ! ...Простите. Я вставил ластовицу, маши на здоровье.':
    "THIRD PAIR OF SHORTS THIS MONTH! ...Sorry. I've put in a gusset, kick all you like.",
  '~Полпорции: контрольная, насморк.\n~Порция: драка.\n~Двойная: извиниться.\n~Кастрюля: Трегегли не берёт трубку.':
    '~Half portion: exams, a cold.\n~Full portion: a fight.\n~Double: saying sorry.\n~The whole pot: Tregegli not picking up the phone.',
  'Доставка! Гуляш, двойной! Открывайте, я по девятым этажам не для красоты бегаю! Эй! Вы же всегда открываете, я и ногу занести не успеваю.\nДедушка? У вас там вода льётся.\nТак. Мне хозяин сказал: ещё одна дверь, и уволит. Мне полпорции терпения осталось до премии. Я считаю до трёх. Раз.\n...Здрасьте. Лежите, не двигайтесь, это просто скользко было. Врача я крикну, меня слышно. Дверь? Да она так и лежала. Что значит «третий раз заказываю, чтобы хоть кто-то пришёл»? Ешьте. Завтра приду без гуляша. Нет, с гуляшом, что я, зверь.':
    "Delivery! Goulash, double! Open up, I don't run up nine floors for my health! Hey! You always open up, I never even get my foot back.\nMister? You've got a tap running in there.\nRight. Boss says one more door and I'm fired. I'm half a portion of patience off my bonus. I'm counting to three. One.\n...Hi. Lie still, it was just slippery. I'll yell for a doctor, I carry. The door? It was lying there when I came. What do you mean, you only order so somebody'll come? Eat. Tomorrow I'll come without the goulash. No, with it, I'm not a monster.",
  'Эй, в кладовке. Я знаю, что ты там, ты моим голосом сопишь. Зоумен, да? Выходи, мне за тебя расписаться надо.\nЧего? Повтори.\nНеправда. Я её защищаю, потому что она подруга. Ничего мне не нравится, когда она плачет! Не нравится, что она без меня банку открыть не может! Не...\nОна вчера сама открыла. А я весь вечер злилась и думала, это от голода.\nНу и гадость же ты. Целая кастрюля гадости. Нет, выбивать не буду. Я тут сяду. Там ручка с твоей стороны, и котлета у меня одна. Пополам.':
    "Hey. You in the stockroom. I know you're there, you're sniffing in my voice. Zoumen, right? Come out, I've got to sign for you.\nWhat? Say that again.\nThat's a lie. I look after her because she's my friend. I do not like it when she cries! I do not like it that she can't open a jar without me! I don't...\nShe opened one herself yesterday. And I was in a temper all evening and thought I was hungry.\nYou're disgusting, you know that? A whole potful. No, I'm not kicking it in. I'm going to sit right here. The handle's on your side, and I've only got the one meatball. Halves.",
  'Трегегли, это я. Не открывай, я так. Я видела чемодан.\nЯ тебе собрала в дорогу. Тут на три дня, если по-твоему есть, и на обед, если по-моему. Крышку я не затягивала. То есть затянула. Ты справишься.\nЯ хотела сказать, что ты там пропадёшь. Всю лестницу репетировала. Так вот: не пропадёшь. Ты шесть лет пьяных купцов одним полотенцем строишь. Тебе никто не нужен, и это... очень вкусно. То есть хорошо. Это лук, тут в судке лук.\nДверь бумажная, между прочим. Я её пальцем могу. Видишь, стою? Запомни меня такой.':
    "Tregegli, it's me. Don't open, I'm fine here. I saw the suitcase.\nI've packed you something. It's three days' worth the way you eat, or lunch the way I do. I left the lid loose. No, I didn't. You'll manage.\nI was going to tell you you'd never cope out there. Practised all the way up. Well, you will. Six years you've kept drunk salesmen in line with one towel. You don't need anybody, and that's... really tasty. Good, I mean. It's onions, there's onions in this.\nThis door's paper, by the way. I could do it with a finger. See me just standing here? Remember me like this.",
  'Никого нет дома! Ничего не заказывала! У меня не температура, я просто горячее блюдо. Уходите, я завтра встану и всё всем принесу.\nКто там шепчется? Трегегли, я тебя слышу. Не надо на меня смотреть, я лежачая. Во мне силы на чайную ложку. Вы же со мной дружите, потому что я... ну а зачем ещё-то?\nЧто это было? Ты что, ногой? Не носком, глупая, пяткой! И не в середину, у замка бей! Бедро доверни! Ещё!\nОх. С петель.\nЭто бульон? Без мяса? Кто ж так... Дай сюда. Добавка есть?':
    "Nobody's home! I didn't order anything! It's not a fever, I'm just served hot. Go away, I'll be up tomorrow and I'll bring everybody everything.\nWho's that whispering? Tregegli, I can hear you. I don't want looking at, I'm horizontal. I've got about a teaspoon of strength. You lot are only friends with me because I'm... well, why else would you be?\nWhat was that? Was that your foot? Not the toe, dummy, the heel! And not the middle, go for the lock! Turn your hip in! Again!\nWhoa. Right off the hinges.\nIs that broth? With no meat in? Who makes... Give it here. Is there seconds?",
  'Плугрис, доставка! Это что, вся порция? Я про тебя. Садись, будем исправлять.':
    "Plugris, delivery! Call that a portion? I mean you. Sit down, we'll fix it.",
  'Привет! Обед был? А второй?': 'Hi! Had lunch? What about the other lunch?',
  'Побежала, стынет! Дверь потом прислонишь!': "Gotta run, it's getting cold! Just lean the door back up!",
  'Смотрю кино про драки и ем. На хорошем фильме уходит три шашлыка.':
    "Watching fight movies and eating. A good one's a three-kebab picture.",
  'Котлета из гороха. Она же мне в глаза смотрела!': 'Meatballs made of beans. It looked me right in the eye!',
  'Я перед каждой дверью секунду трушу. Потому и бью с разбега.':
    "I get scared for a second at every door. That's why I take a run-up.",
  'Весь дом на боку, и ни одной лестницы! Только двери вбок едут, я не сразу поняла. Извините.':
    'A whole building on its side and no stairs! Only the doors slide. Took me a few to work that out. Sorry.',
  'Большую беду режь на куски и ешь по одному. С хлебом.': 'Big trouble? Cut it up and eat it a piece at a time. With bread.',
  'На вид суфле, а внутри кость. Я об неё сколько раз зубы ломала. Люблю!':
    "Looks like a soufflé, but there's a bone in it. I've chipped a few teeth. Love her!",
  'О Трегегли': 'About Tregegli',
  'Один гарнир, а шума как от банкета. Но убери его, и тарелка пустая.':
    'All garnish, and loud as a banquet. But take him off and the plate looks empty.',
  'Кто заказывал?': 'Who ordered this?',
  'Отбивную? Сейчас сделаем!': 'Tenderised? Coming right up!',
  'Тройная, с пылу, с ноги!': 'Triple helping, hot off the boot!',
  'Тук-тук!': 'Knock knock!',
  'Недосолено!': 'Needs salt!',
  'Не... донесла...': 'Spilled... it...',
  'Я за добавкой!': 'Back for seconds!',
  'Тарелки чистые. Теперь поесть бы!': "Clean plates all round. Now let's eat!",
})
