// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys must match the Russian texts to the letter, with ё, punctuation and line breaks, so an
// edit to the Russian has to be repeated here. Each value keeps the \n count of its key and any
// leading # or ~. Some entries echo one another and should be reworded together: "Passable" at the
// second flute's chair returns in the line about the wheels, her "other words" are spoken at the
// podium, and the quaver she is late by identifies the postwoman. Weights are converted as well:
// 120 kg at 6.35 kg to the stone is 18.9, hence "nineteen stone".
addEnDict({
  'Маэстро; «та, что не опустила руку»': 'Maestro; "she who never lowered her hand"',
  'Городской театр Шаскана': 'The Municipal Theatre of Shaskan',
  'Шаскан, дирижёрский пульт': 'Shaskan, the podium',
  'Дирижёр. За один такт до конца симфонии её оркестр встал и ушёл. Концерт она законченным не считает, поэтому всё, что происходит в мире с тех пор, есть шум в зале.\nКаждый вечер обходит шестьдесят стульев и на каждом немного сидит, чтобы не остыл. Из музыкантов осталась певица Вебре, которой по партитуре вступать в самом конце.':
    'A conductor. One bar before the end of a symphony, her orchestra stood up and left. She does not consider the concert over, so everything that has happened in the world since is a disturbance in the audience.\nEvery evening she goes round the sixty chairs and sits a while on each, so that none gets cold. Of her musicians there remains the singer Vebre, who according to the score comes in at the very end.',
  'Когда закончится концерт?': 'When does the concert end?',
  'Когда я опущу руку! Кто спросил? Пятый ряд? Пятый ряд торопится в гардероб?':
    'When I lower my hand! Who said that? Row five? Is row five in a hurry for its coat?',
  'Жил-был один зритель, и хотел он выйти. Я на его месте сплю. Удобное.':
    "Once there was a man in the audience who wanted to leave. I sleep in his seat. It's comfy.",
  'Почему у Вебре три лица?': 'Why does Vebre have three faces?',
  'Она заменяет хор. Вы бы видели, сколько их было бы, если бы она заменяла медь.':
    "She is standing in for the chorus. You should see how many she'd have if she did the brass.",
  'Ля. Ля. Ля-бемоль, с уважением.': 'A. A. A flat, respectfully.',
  'Правила для публики': 'Rules for the Audience',
  '~Кашлять в тональности.\n~Конфету разворачивать дома.\n~Между частями не хлопать.\n~Не уходить.\n~Пожалуйста.':
    '~Cough in key.\n~Unwrap your sweet at home.\n~No applause between movements.\n~Do not leave.\n~Please.',
  '#Стул литавриста\nНе трогайте, он тёплый! Здесь сидел Бомм, сто двадцать кило, один удар за всю симфонию. Он вязал. Четыреста тактов паузы, и я слышала каждую петлю! Я швыряла в него палочкой, партитурой, однажды гобоем. Он ловил и вязал дальше.\nКогда все ушли, я нашла на стуле рукав. Один, белый, на шнуровке. На правую руку: она у меня мёрзнет, потому что всегда поднята. Я никому этого не говорила. Вязка отвратительная. Балкон, что вы там разглядываете?':
    "#The timpanist's chair\nDon't touch it, it's warm! Here sat Bomm, nineteen stone, one stroke in the entire symphony. He knitted. Four hundred bars' rest, and I heard every stitch! I threw my baton at him, the score, on one occasion an oboe. He caught them and went on knitting.\nWhen they had all gone I found a sleeve on his chair. Just the one, white, with lacing. For the right arm, which gets cold from always being up. I had never told a soul. The workmanship is disgraceful. Balcony, what are you staring at?",
  '#Стул второй флейты\nДевочка, семнадцать лет, вечно опаздывала на восьмую. Я остановила репетицию и заставила её играть одну, при всех, тридцать раз. На тридцать первый вышло так, что у меня волосы побелели, вот эта прядь. Ничего прекраснее я не слышала. И я сказала: «Сносно».\nВот её ноты. Видите, над тем местом, карандашом? «Сносно!!!» И дата, и рамочка из цветов. Она это обводила. Год.\nУ меня же были другие слова. Я их берегла до премьеры.':
    '#The second flute\'s chair\nA girl of seventeen, forever a quaver late. I stopped the rehearsal and made her play it alone, in front of everyone, thirty times. The thirty-first was such that my hair turned white; this lock, here. I have never heard anything lovelier. And I said, "Passable."\nThis is her part. You see, over that passage, in pencil? "Passable!!!" With the date, and a border of flowers. She went over it again and again. For a year.\nAnd I had other words. I was saving them for the first night.',
  '#Стул первой скрипки\nОн встал первым. Тридцать лет по левую руку от меня! Перед концертом я сказала ему, только ему, что врач прав, что слух уходит и что после этого аккорда я положу палочку навсегда. Он поправил бабочку и пошёл шептаться с альтами.\nИ вот предпоследний такт, я поднимаю руку, а они встают. Шестьдесят человек. На цыпочках.\nНа стуле он оставил канифоль и записку. Я её не читала. Я с предателями не переписываюсь. Партер, не сметь сморкаться!':
    "#The leader's chair\nHe was the first to stand. Thirty years at my left hand! Before the concert I told him, and only him, that the doctor was right, that my hearing was going, and that after that chord I would lay down my baton for ever. He straightened his tie and went off to whisper with the violas.\nAnd so: the last bar but one, I raise my hand, and they get up. Sixty people. On tiptoe.\nHe left his rosin on the chair, and a note. I have not read it. I do not correspond with traitors. Stalls, don't you dare blow your nose!",
  '#Пульт дирижёра\nЗаписку прочёл этот, из партера. Вслух, спросонья, приняв за сказку. «Маэстро, пока мы его не сыграли, вы дирижёр. Мы будем неподалёку. Надоест — дайте ауфтакт».\nКакая наглость. Какая... Булочник напротив, значит. То-то он месит на три четверти. И почтальонша с её восьмой!\nЯ вышла на крыльцо и вдохнула. И вся улица вдохнула. Из каждого окна торчало по смычку.\nЯ сказала: «Грязно. Завтра в десять репетиция». И ещё сказала флейте те слова.':
    '#The podium\nThe note was read by that creature in the stalls. Aloud, half asleep, mistaking it for a fairy tale. "Maestro, as long as we haven\'t played it, you are a conductor. We shan\'t be far. When you\'ve had enough, give us an upbeat."\nThe impudence. The sheer... So, the baker across the road. I thought he kneaded in three-four. And the postwoman, with her quaver!\nI went out on the steps and drew a breath. And the whole street drew a breath. There was a bow sticking out of every window.\nI said, "Ragged. Rehearsal tomorrow at ten." And I said those other words to the flute.',
  'Опоздавшие садятся с краю! Фитри. Программку не мять.':
    'Latecomers will sit on the aisle! Fytry. Do not crumple the programme.',
  'А, первый ряд. Вы сегодня дышите почти ритмично.': 'Ah, the front row. You are breathing almost in time today.',
  'Это антракт. Слышите? Антракт! Вы вернётесь.': 'This is an interval. Do you hear? An interval! You will be back.',
  'Дирижирую дождём. Вступает вяло, зато не уходит, пока не доиграет.':
    'I conduct the rain. Its entries are limp, but it never leaves before the end.',
  'Фантики. Человек думает, что если медленно, то тише. Это просто дольше!':
    'Sweet wrappers. People think slower is quieter. It is merely longer!',
  'Я делаю замечания, чтобы они обернулись. По губам мне легче.':
    "I scold them so that they'll face me. It's easier when I can see their lips.",
  'Колёса держат темп лучше, чем кто-либо из моих знакомых. Передайте им: сносно.':
    'The wheels keep better time than anyone I know. Tell them from me: passable.',
  'Хвалите сразу. До премьеры все разбегутся.': "Give praise at once. By the first night they'll all have gone.",
  'Храпит в ре миноре. Единственный зритель, который ни разу не ушёл.':
    'He snores in D minor. The only listener who has never walked out.',
  'О Литукс': 'About Lithux',
  'Чудовищно! Варварство! Какое у неё было си во втором куплете...':
    'Monstrous! Barbaric! But that B of hers in the second verse...',
  'Тишина в зале!': 'Silence in the house!',
  'С шестой цифры, и не фальшивить!': 'From figure six, and in tune!',
  'Вебре, ваш выход. Весь зал — встать!': 'Vebre, your entrance. The house will rise!',
  'Третий звонок.': 'Final bell.',
  'Кто это бросил? Галёрка?!': 'Who threw that? The gallery?!',
  'Ещё... один такт...': 'One... more bar...',
  'Это была пауза. Она написана!': "That was a rest. It's in the score!",
  'Не хлопать. Это ещё не конец.': "No clapping. It isn't over.",
})
