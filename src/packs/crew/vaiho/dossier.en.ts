// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доктор; чаще «атас, доктор»': 'The doctor; more often "look out, the doctor"',
  'Бригевро, клиника': 'Brigevro, the clinic',
  'Единственный врач Бригевро, первая ученица своего выпуска. Может собрать человека из того, что принесли. Очень старается никого не напугать и потому говорит «укольчик», «пилочка» и «ампутацийка».\nБольные от неё бегают, что она считает признаком выздоровления. По вечерам чинит игрушки и пишет домой, что всё замечательно.':
    'The only doctor in Brigevro, and top of her year. She can put a person together from whatever is brought in. She tries very hard not to frighten anyone, and so says "a teeny jab", "a wee saw" and "just a little amputation".\nHer patients run from her, which she takes for a sign of recovery. In the evenings she mends toys and writes home that everything is wonderful.',
  'Это больно?': 'Will it hurt?',
  'Ну что вы! Как комарик. Помните, в нижнем штреке жил такой комарик, его ещё втроём ловили?':
    'Goodness, no! Just like a little gnat. You remember the little gnat in the lower drift, the one it took three men to hold?',
  'Ногу спасла. На ней и убежал.': "Saved my leg. It's what I ran away on.",
  'Зачем вам такой большой шприц?': 'Why is your syringe so big?',
  'Чтобы доставать тех, кто уже в дверях.': 'To reach the ones who are already at the door.',
  'Великий Мрак не боится. Великий Мрак сидит на шкафу по другой причине.':
    'The Great Gloom is not scared. The Great Gloom is on top of the cupboard for a different reason.',
  'Словарик для больных': 'A Little Glossary for Patients',
  '~Пустячок: перелом.\n~Неприятность: два.\n~Потерпим: держите его.\n~Если доктор говорит без уменьшительных, делайте всё, что она скажет, и быстро.':
    '~A tiny bump: a fracture.\n~A little nuisance: two.\n~Let\'s be brave: hold him down.\n~If the doctor stops saying "little", do whatever she tells you, fast.',
  'Милая мамочка!\nУстроилась чудесно. Больные меня обожают: только выйду на улицу, все кричат друг другу моё имя и разбегаются по домам, наверное, прибраться к моему приходу. Вчера был первый пациентик, с вывихом. Я сказала, что сейчас мы эту ножку чик, и он выпрыгнул в окно, а приземлился так удачно, что всё вправилось. Представляешь, какая у меня лёгкая рука? Я даже не дотронулась! Купила для приёмной двенадцать стульчиков. Боюсь, не хватит.\nТвоя Вайхо':
    "Darling Mummy,\nI've settled in beautifully. The patients adore me: the moment I step outside they all call my name to each other and run indoors, I suppose to tidy up for my visit. Yesterday I had my first little case, a dislocation. I said we'd just give that leggy a snip-snap, and he jumped out of the window and landed so nicely that it all went back in. Haven't I a light touch? I never even laid a finger on him! I've bought twelve little chairs for the waiting room. I do hope it's enough.\nYour Vaiho",
  'Милая мамочка!\nОт больных отбоя нет. Сегодня принимала зайца без лапки, его подбросили на крыльцо. Пришила, поставила градусник, вернула на крыльцо. Назавтра там лежали кукла и паровозик, а за углом сопели. А в четверг приносят медведя с запиской: «У него болит вот тут, когда глотает, и он горячий, третий день, и ему пять лет». Я выписала медведю микстурку и очень подробно объяснила в сторону угла, как принимать. Медведь поправился. Бегает, я видела.\nТвоя Вайхо':
    'Darling Mummy,\nI\'m run off my feet. Today I saw a rabbit with a paw off, who had been left on the step. I sewed it on, took his temperature and put him back on the step. Next day there were a doll and a little engine, and some heavy breathing round the corner. And on Thursday I got a bear with a note: "It hurts him here when he swallows and he is hot, three days now, and he is five." I prescribed the bear a little mixture and explained the dose very clearly in the direction of the corner. The bear is better. I\'ve seen him running about.\nYour Vaiho',
  'Мама.\nБыл обвал. Девятнадцать человек. Я оперировала тридцать один час. Кончился наркоз, потом нитки, я распустила твою кофту. Никто не убегал. Все двенадцать стульев были заняты, и на полу лежали. Я ведь так этого хотела, полную приёмную. Я же вслух этого хотела, мама.\nВосемнадцать.\nУтром один открыл глаза, увидел меня и пополз к двери. Я села на пол и так обрадовалась. Пусть бегают. Пусть всегда бегают. Кофточку свяжу новую.\nТвоя Вайхо':
    "Mother.\nThere was a cave-in. Nineteen men. I operated for thirty-one hours. The ether ran out, then the thread, and I unpicked your cardigan. Nobody ran away. All twelve chairs were taken and there were more on the floor. It's what I always wanted, a full waiting room. I wished for it out loud, Mother.\nEighteen.\nIn the morning one of them opened his eyes, saw me and started crawling for the door. I sat down on the floor, I was so glad. Let them run. Let them always run. I'll knit a new little cardigan.\nYour Vaiho",
  'Милая мамочка!\nПроход открыли, и почта наконец забрала мои письма, все семьсот. Так что ты теперь знаешь, как меня тут любят. Я немножко приукрашивала. Я как раз села написать тебе правду, но пришёл твой ответ: «Доченька, я всё поняла с первого. Но вчера ко мне поднялись какие-то шахтёры, сто двадцать человек, показывали швы и кланялись. Просили тебе не говорить, а то ты их осмотришь». Мамочка, у кого из них был нехороший цвет лица? Вспомни, это важно.\nТвоя Вайхо':
    'Darling Mummy,\nThe passage is open, and the post has finally taken my letters, all seven hundred. So now you know how they love me here. I did embroider a tiny bit. I had just sat down to write you the truth when your answer came: "My dear, I understood from the first one. But yesterday some miners came up to see me, a hundred and twenty of them, and showed me their stitches and bowed. They asked me not to tell you, or you\'d examine them." Mummy, which of them was a bad colour? Do try to remember, it\'s important.\nYour Vaiho',
  'Здравствуйте, я Вайхо! Какие у вас жилочки хорошие. Куда же вы?':
    "Hello, I'm Vaiho! What lovely little veins you have. Where are you going?",
  'Следующий! Ой, да ты {сам пришёл|сама пришла}? Погоди, я дверку запру от радости.':
    "Next! Oh, you came by yourself? Wait, I'm so pleased I'll just lock the door.",
  'Не болей! Ну или совсем чуточку, и сразу ко мне.': 'Stay well! Or get just a teeny bit ill and come straight to me.',
  'Штопаю игрушки. Такие славные больные: лежат, улыбаются, глазки в отдельной коробочке.':
    'I darn toys. Such dear little patients: they lie still and smile, with their eyes in a separate box.',
  'Я улыбнулась человеку на улице, а он принёс справку, что здоров. Поддельную. С ошибочкой в слове «жив».':
    'I smiled at a man in the street and he brought me a certificate of health. Forged. With a little mistake in the word "alive".',
  'Я сама укольчиков боюсь до обморока. Поэтому и придумала все эти словечки. Для себя.':
    "Needles make me faint. That's why I made up all the little words. They're for me.",
  'Коечки, кипяточек, и на ходу никто не выйдет. Идеальная больничка!':
    "Little bunks, hot water, and nobody can get off while it's moving. The perfect wee hospital!",
  'Мойте ручки. Свои. Чужие приносите мне.': "Wash your little hands. Your own. Anybody else's, bring to me.",
  'Одиннадцать переломчиков, и все срослись сами, как попало! Я их во сне переламываю и складываю ровненько.':
    'Eleven little fractures, and every one knitted by itself, anyhow! In my dreams I break them again and set them all nice and straight.',
  'О Перетрайн': 'About Peretrain',
  'Привела робота и говорит: у него горлышко. Посмотрела обоих. Горлышко было у неё, а волновался он.':
    'She brought in her robot and said he had a poorly throat. I looked at them both. The throat was hers and the worry was his.',
  'О Бигрот': 'About Bigroth',
  'Сколько пациентиков!': 'So many little patients!',
  'Укольчик! Не оборачивайтесь.': "Teeny jab! Don't look round.",
  'Процедурки для всех!': 'Little treatments all round!',
  'Осмотрик на дому.': 'Just a wee house call.',
  'Ай! Синячок будет.': "Ow! That'll be a little bruise.",
  'Позовите... врача... ах да...': 'Call... a doctor... oh, yes...',
  'Перерывчик окончен!': "Little break's over!",
  'Куда же вы? А перевязочка?': 'Where are you all going? What about your little bandages?',
})
