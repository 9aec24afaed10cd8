// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian text is the key, so it has to repeat the source down to the marks inside it. In the
// longer entries \n breaks the text into lines and a leading ~ marks a line. Both languages carry
// the same number of each: the Laws have four ~ lines, and each chronicle page closes with one
// from Tofex. Misspelt words answer misspelt Russian, such as "sikology" for «психолохия» and
// "stratergy" for «стратехия», so correcting the spelling would lose the joke. «Втрое меньше»
// becomes "down by two thirds", since one third is left.
addEnDict({
  'Великий Мрак, Гроза Штреков, Повелительница Всего До Забора':
    'The Great Gloom, Terror of the Drifts, Ruler of Everything as Far as the Fence',
  'Бригевро, Вуртаны': 'Brigevro, the Vurtany',
  'Атаманша детской шайки Вуртаны. Короновалась сама, каской. Говорит о себе в третьем лице и не отступает ни перед чем, включая длинные слова.\nВзрослых считает недоросшими. Повсюду копает: ищет клад, такой большой, чтобы хватило на всю шайку. Летопись своих подвигов диктует бригадиру Тофекс, потому что великим писать некогда, особенно букву «щ».':
    "Chief of the children's gang, the Vurtany. She crowned herself, with a miner's hat. She speaks of herself in the third person and backs down from nothing, long words included.\nShe regards grown-ups as under age. She digs everywhere, looking for a treasure big enough for the whole gang. The chronicle of her deeds is dictated to her foreman Tofex, since the great have no time for writing, especially joined-up.",
  'Сколько тебе лет?': 'How old are you?',
  'Великий Мрак была всегда! А в марте будет всегда с половиной.':
    "The Great Gloom has been for ever! And in March she'll be for ever and a half.",
  'Одиннадцать. Эти сведения можно купить у меня ещё раз.': 'Eleven. This information can be bought from me again.',
  'Почему именно Мрак?': 'Why the Gloom?',
  'Потому что малышня боялась мрака. А теперь мрак — это я, и я им разрешаю спать. Это называется психолохия.':
    "Because the little ones were scared of the gloom. And now the Gloom is me, and I give them permission to sleep. It's called sikology.",
  'Ночных криков в приюте стало втрое меньше. Выписала бы её всем.':
    "Night terrors at the orphanage are down by two thirds. I'd prescribe her to everybody.",
  'Законы Вуртанов': 'Laws of the Vurtany',
  '~Первый. Великий Мрак права.\n~Второй. Печенье ломает один, а выбирает другой.\n~Третий. Кто ревёт, того не видели.\n~Четвёртый. Домой приходят все.':
    "~One. The Great Gloom is right.\n~Two. One breaks the biscuit, the other picks.\n~Three. If somebody's crying, nobody saw.\n~Four. Everybody comes home.",
  'Пиши: «Летопись». Красивее пиши! В древние времена, позапрошлой зимой, народ прозябал без руководства. И явилась Великий Мрак, и увидела каску, и надела. И настала тьма, потому что каска была велика. И Великий Мрак пошла сквозь тьму, и не дрогнула, и сшибла лоток с печеньем, и народ наелся и пошёл за ней. Это называется иногурация. Про то, что я потом месяц мыла лоток, не пиши.\n~Не пишу. Тофекс.':
    'Write: "Chronicle". Do it fancier! In ancient times, the winter before last, the people langwished without leadership. And lo, the Great Gloom came, and saw a hat, and put it on. And there was darkness, because the hat was too big. And the Great Gloom strode through the darkness and feared not, and knocked over a biscuit stall, and the people ate and followed her. This is called a norgeration. Don\'t put that I had to scrub the stall for a month.\n~I am not putting it. Tofex.',
  'Пиши: «Великая война с Заборными». Враг был коварен и на год старше. Великий Мрак объявила ему ультиматуму и вышла биться один на один. Смотрит, а у ихнего главного ботинки проволокой примотаны и пальцы синие. С таким воевать никакой славы. Пришлось сначала добыть ему валенки. Потом накормить, а то шатается. Потом ихних мелких тоже. К вечеру враг кончился, остались одни Вуртаны. Это называется стратехия. Что хлюпаешь?\n~Ничего. Валенки до сих пор хорошие. Тофекс.':
    'Write: "The Great War with the Fence Lot". The foe was cunning and a year older. The Great Gloom gave him an ultimato and went out to single combat. And she looks, and their chief\'s boots are tied on with wire and his toes are blue. There\'s no glory in fighting that. So first she had to get him some felt boots. Then feed him, because he wobbled. Then their little ones too. By evening the foe had run out and there were only Vurtany. This is called stratergy. What are you sniffing for?\n~Nothing. They are still good boots. Tofex.',
  'Пиши: «Как Великий Мрак нашла клад». Копали мы за прачечной, и лопата звякнула. Банка! А в ней жетоны на тепло, тридцать штук, богачество! Уже решили: купим всем по санкам и одного слона. А на дне бумажка: «Себе на гроб. Тётка Ульма». Великий Мрак думала целую минуту. Потом велела зарыть обратно. И доложить наших три. Но на бумажке приписала: «Не хватает, живите ещё». Это называется бухалтерия.\n~Тётка Ульма жива. Очень сердится. Тофекс.':
    'Write: "How the Great Gloom Found Treasure". We were digging behind the wash-house and the shovel went clink. A jar! With heat tokens in, thirty of them, untold wealth! We\'d already decided: a sledge each and one elephant. And at the bottom there\'s a note: "For my coffin. Aunt Ulma." The Great Gloom thought for a whole minute. Then she ordered it buried again. With three of ours put in. But she wrote on the note: "Not enough, keep living." This is called acountansy.\n~Aunt Ulma is alive. She is very cross. Tofex.',
  'Это не пиши. В шахту берут с двенадцати. Я всех посчитала, на стенке, мелом. Тебе осталось два года, Рыжему меньше. Папке тоже было двенадцать, а каска потом пришла одна. Она не потому велика, что на вырост. Вот я и копаю. Если клад будет большой, никто не пойдёт. А если не успею, я тебя в бочку спрячу. Я уже выбрала бочку. Чего ты скрипишь? Я же сказала, не пиши!\n~Это самое главное, поэтому написал. Этот лист не продаётся. Тофекс.':
    "Don't write this. They take you down the mine at twelve. I've worked everybody out, on the wall, in chalk. You've got two years and Ginger's got less. My dad was twelve too, and then one day the hat came home by itself. It's not too big because it's for growing into. So that's why I dig. If the treasure's big enough, nobody has to go. And if I'm not in time I'll hide you in a barrel. I've picked the barrel. What's that scratching? I said don't write it!\n~This is the most important one so I wrote it. This page is not for sale. Tofex.",
  'Трепещи! Перед тобой Великий Мрак! Ниже смотри. Вот, теперь трепещи.':
    'Tremble! Before you stands the Great Gloom! Lower. There. Now tremble.',
  'Рядовой Гробракс! Доложить обстановку и что в карманах!': "Private Grobrax! Report the situation and what's in your pockets!",
  'Великий Мрак удаляется по государственным делам. И вовсе не потому, что позвали ужинать.':
    "The Great Gloom withdraws on affairs of state. And not because she's been called in for supper.",
  'Археолохия! Это когда копаешь, а ругать тебя нельзя.':
    "Arky-ology! That's when you dig and they're not allowed to tell you off.",
  'Зуб шатается. Как теперь объявлять катаклизьму, если получается со свистом?':
    "My tooth's loose. How do you declare a cattaclism when it comes out whistling?",
  'Великий Мрак спит со светом. Чтобы свет не боялся.': "The Great Gloom sleeps with the light on. So the light won't be scared.",
  'Великий Мрак конфисковывает этот поезд! Ладно, только гудок. Ладно, один разик дёрнуть.':
    'The Great Gloom confistigates this train! All right, just the whistle. All right, just one pull.',
  'Если страшно, найди кого помельче и защищай. Сразу некогда.':
    "If you're scared, find somebody smaller and protect them. Then you're too busy.",
  'Мой заместитель по роботам. Говорит тихо, зато когда она «за», стенка падает.':
    'My deputy for robots. She talks quiet, but when she votes yes a wall falls down.',
  'О Бигрот': 'About Bigroth',
  'Большой, а капусту не ест. Великий Мрак взяла над ним шефство.':
    "He's that big and he won't eat his vegtibles. The Great Gloom has taken him in hand.",
  'О Блокловар': 'About Bloklovar',
  'Вуртаны, в атаковку!': 'Vurtany, attackify!',
  'Лопатой по авторитету!': 'A shovel to your dignitty!',
  'Объявляется катаклизьма!': 'I hereby declare a cattaclism!',
  'Подкоп!': 'Tunnel time!',
  'Нечестно! Я в домике!': "No fair! I'm on base!",
  'Великий Мрак... не ревёт...': "The Great Gloom... isn't crying...",
  'Это был манёвер!': 'That was a manoover!',
  'Безоговорочная капитуляция! Ух ты, выговорила.': 'Unconditional surrender! Ooh, I said it right.',
})
