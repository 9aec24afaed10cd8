// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рагепло. Просто Рагепло, умоляю': 'Rageplo. Just Rageplo, I beg you',
  'Гильдия Байтре; оружейный дом Тессим-Орвель': 'The Baitre guild; the armourers Tessim-Orvel',
  'Замок над кузницей, Греврар': 'A castle over a forge, Grevrar',
  'Наследница дома, который триста лет куёт лучшие латы в стране. По обычаю каждый образец испытывает на себе кто-нибудь из семьи. Обычно тянут жребий; с тех пор как подросла Рагепло, его не тянут.\nМечом не попала ещё ни в кого, зато в неё попадают все. Помнит каждую вмятину и охотно проводит по ним экскурсии.':
    'Heiress to a house that has forged the finest plate in the land for three hundred years. By custom every new pattern is tested with one of the family inside. They used to draw lots; since Rageplo grew up there has been no need.\nHer sword has yet to hit anyone, but everyone hits her. She remembers each dent and is delighted to give tours.',
  'Вам не больно?': "Doesn't it hurt?",
  'Ещё как! И заметьте, строго равномерно по всей кирасе! Это дедушкино ребро жёсткости!':
    "Enormously! And quite evenly across the whole breastplate, you'll notice! That's Grandpapa's stiffening rib!",
  'Она послала людоеду открытку с благодарностью! Мне за лечение ни разу!':
    "She sent an ogre a thank-you card! I've never had one, and I do the healing!",
  'Как ваше полное имя?': 'What is your full name?',
  'Простите, забрало упало. Заело. Какая досада. Давайте следующий вопрос, я отсюда отвечу.':
    "I do beg your pardon, my visor has dropped. It's stuck. What a bore. Do go on to the next question, I'll answer from in here.",
  'Многоуважаемая Рагеплонда Тессим-Орвель просидела в шлеме весь приём. Чай подавали через щель.':
    'The most esteemed Rageplonda Tessim-Orvel spent the entire reception in her helmet. Tea was served through the slit.',
  'Памятка противнику': 'A Note to Opponents',
  '~Бейте по одному, я не успеваю записывать.\n~Укажите вес и породу дубины.\n~Левый бок изучен слабо.\n~Те трое позади меня к испытаниям не допущены. Совсем. Я не шучу.':
    "~One at a time, please, or I can't get it all down.\n~Kindly state the weight and timber of your club.\n~The left side is under-researched.\n~The three behind me are not part of the trial. At all. I mean it.",
  'Прошу, начнём осмотр! Вот эта, крошечная, на налокотнике, моя первая. Мне шесть лет, в доме бал, а я спряталась от танцев в детский доспех на лестнице. И поехала. Двадцать шесть ступеней, ваза, посол! Лежу внизу и жду, что сейчас скажут про осанку. А отец опускается на колени, во фраке, с лупой, и спрашивает: «Где именно стукнуло? Как отдалось?» Мы проговорили до утра. До того дня он, кажется, полагал, что я занавеска. Можете потрогать!':
    'Do step this way! This tiny one on the elbow is my first. I was six, there was a ball on, and I had hidden from the dancing in a child\'s suit of armour on the stairs. And off it went. Twenty-six steps, a vase, an ambassador! I lay at the bottom waiting to be told about deportment. And Papa got down on his knees, in his tailcoat, with a magnifying glass, and asked, "Where exactly did it strike? How did it carry?" We talked till dawn. Until then I believe he had taken me for a curtain. You may touch!',
  'Теперь наплечник. Видите, сердечком? Это сватовство! Барон Люцен, прекрасная партия. По этикету я назначила ему поединок, полагая, что тем всё и кончится. Я махала мечом два часа и срубила беседку. А он всё не бил, он говорил, что не может поднять руку на даму. Я рыдала! Тогда он с досады швырнул букет, а в букете была ваза. Какой угол, какая кучность! Замуж я не пошла, но он приезжает по вторникам и швыряет. Женат, трое детей, все меткие.':
    "Now, the pauldron. Heart-shaped, do you see? That was a proposal! Baron Lutzen, an excellent match. I challenged him to single combat, as one does, supposing that would be the end of it. I swung away for two hours and felled a summerhouse. And he would not strike; he said he could never raise his hand to a lady. I sobbed! So he flung down his bouquet in vexation, and it still had the vase on. The angle! The grouping! I didn't marry him, but he comes on Tuesdays and flings. He has a wife now and three children, all good shots.",
  'А здесь, на груди, под бантом, ничего нет. Гладко, верно? Это место я не даю задевать, и напрасно. Образец девятнадцать, облегчённый. Я испытывала его весной, торопилась на пикник и одну пластину не проверила. Написала «превосходно». Их купила застава у брода, двадцать штук.\nОн выжил. Он теперь пишет левой и очень вежливо со мной здоровается.\nВсе думают, что я бросаюсь под удар от восторга. Это правда, я полюбила. Но сперва я просто больше ничего не пропускала. Пройдёмте к спине.':
    'And here on the chest, under the bow, there\'s nothing. Quite smooth, isn\'t it? It is the one place I left untried. Pattern nineteen, lightweight. I tested it one spring when I was late for a picnic, and I skipped a plate. I wrote "excellent". The guard post at the ford bought twenty.\nHe lived. He writes with his left hand now, and always greets me very civilly.\nEveryone thinks I throw myself in the way out of sheer delight. And so I do; I came to love it. But at first I was merely never going to skip anything again. Shall we move on to the back?',
  'Спина у рыцаря должна быть чистой, так что это не для каталога. Мост, великан, таран. Я упёрлась и чувствую: еду. Сапоги пашут, сзади обрыв. И вдруг перестала ехать. Решила, что камень.\nВечером снимаю кирасу, а на спине шесть ямок. Мелких, никуда не годных. Две от ладоней побольше, две в кольцах и две совсем маленькие. Они же умеют только убегать, рыдать и падать! Как надо было давить, чтобы промять нашу сталь?\nЯ всем говорю, что ещё ищу идеальную вмятину. Неловко же так рано закончить.':
    "A knight's back ought to be unmarked, so this is not in the catalogue. A bridge, a giant, a battering ram. I dug in, and felt myself sliding. Boots ploughing, a sheer drop behind. And all at once I stopped. I supposed it was a rock.\nThat evening I took off my cuirass and found six hollows in the back. Shallow ones, no use at all. Two largish palms, two with rings on and two very small. And all they know how to do is run, howl and fall over! How hard must they have pushed, to dent our steel?\nI tell everyone I am still looking for the perfect dent. It would be so awkward to have finished this early.",
  'Рагепло, рыцарь! Какая у вас славная бита. Не откажите в любезности, вот сюда.':
    'Rageplo, knight! What a splendid bat you have. Would you be so kind? Just here.',
  'Чудесный день! На меня уже упала полка!': 'What a heavenly day! A shelf has fallen on me already!',
  'Если по дороге вам встретится что-нибудь тяжёлое, дайте ему мой адрес.':
    'Should you meet anything heavy on the way, do give it my address.',
  'Гуляю под градом. И вышиваю, но в иголку я тоже не попадаю.':
    'Walking in hailstorms. And embroidery, but I miss the needle as well.',
  'Предупредительные выстрелы. Столько надежд, и всё в воздух!': "Warning shots. One gets one's hopes up so!",
  'Я, может быть, и могла бы попасть. Но он же без лат, ему будет больно совершенно без пользы.':
    "I dare say I could hit them. But they've no armour on. It would hurt, and nothing would be learned.",
  'Мне не разрешили постоять на рельсах. Я написала прошение с чертежом.':
    "They won't let me stand on the track. I have submitted a petition, with diagrams.",
  'Вмятину не прячьте. Она значит, что дальше не прошло.': 'Never hide a dent. It shows where the blow stopped.',
  'Этот апперкот! Я сняла с него гипсовый слепок и поставила на камин.':
    "That uppercut! I had a plaster cast made, and it's on my mantelpiece.",
  'Он заслонил меня щитом. Меня! Без спроса! Я три дня не знала, как жить.':
    'He shielded me. Me! Without asking! For three days I hardly knew where to put myself.',
  'Господа, я вся к вашим услугам!': 'Gentlemen, I am entirely at your disposal!',
  'Все ко мне! Хватит на каждого!': "Over here, everyone! There's plenty to go round!",
  'Триста лет гарантии!': 'Guaranteed for three hundred years!',
  'Ау! Я совершенно беззащитна!': "Yoo-hoo! I'm utterly defenceless!",
  'О, благодарю! Какая глубина!': 'Oh, thank you! Such depth!',
  'Запишите... предел прочности...': 'Make a note... breaking strain...',
  'Опыт необходимо повторить!': 'The experiment must be repeated!',
  'Как, уже? А левый бок?': 'What, already? What about my left side?',
})
