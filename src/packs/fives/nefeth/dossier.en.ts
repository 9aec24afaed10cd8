// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Records the English for Nefeth's dossier, keyed by the whole Russian string. A key has to match
// its source to the letter, with punctuation, quotation marks and `\n`, so an edit to the Russian
// needs the same edit here. The values repeat the layout signs of the keys: `#` opens a chapter
// whose title ends at the first `\n`, and `~` opens each of the five lines of the vow. The call
// names no hero, so nothing in it ties a short phrase such as 'Окажите мне честь!' to Nefeth
// alone. Quotes vary with the text: double ones spare the apostrophes, and 'pond\'s' is escaped
// because its text contains double quotes.
addEnDict({
  'Нефет, Рыцарь Плетистый, Морозостойкий': 'Nefeth, Knight Rambling and Hardy',
  'Старший садовник': 'The Head Gardener',
  '«Сад Красоты» (собственность Гадригру)': 'The Garden of Beauty (property of Gadrigru)',
  '«Сад Красоты», сторожка, именуемая замком': 'The Garden of Beauty, a shed known as the Castle',
  'Старший садовник «Сада Красоты». В юности нашёл на своём фартуке ярлык от розы со словом «Рыцарь», принял его за назначение и с тех пор ни разу не дал повода усомниться.\nПеред каждым ударом просит позволения, после каждого кланяется. Сад давно купила компания Гадригру. Сказать ему об этом посылали уже многих, и все вернулись с цветами.':
    'Head gardener of the Garden of Beauty. In his youth he found a rose label reading "Knight" caught on his apron, took it for an appointment, and has never since given cause to doubt it.\nHe begs leave before every blow and bows after it. The garden was bought long ago by Gadrigru. Many have been sent to tell him so, and all have come back with flowers.',
  'Кто посвятил вас в рыцари?': 'Who knighted you?',
  'Провидение, сударь, при посредстве бечёвки. Но позвольте: как дивно свет лёг на ваше недоумение!':
    'Providence, good sir, by means of a piece of twine. But stay: how wondrously the light falls upon your bewilderment!',
  'Настоящий!!! Написала маме и папе. Он сказал, что у меня благородное ведро.':
    'A real one!!! Have written to Mother and Father. He said I had a noble bucket.',
  'Бывает ли что-нибудь некрасивое?': 'Is anything not beautiful?',
  'Бывает то, на что я ещё недостаточно долго смотрел. Слизень занял у меня четыре года. Но какие рожки!':
    'There are things at which I have not yet looked long enough. The slug took me four years. But oh, those little horns!',
  'Просил позволения меня ударить. Меня! Просил! Пришлось присесть.':
    'He asked my leave to hit me. Asked! Me! I had to sit down.',
  'Обет, он же оборот ярлыка': 'His Vow, Being the Back of the Label',
  '~Держится прямо, опоры не требует.\n~Стоек к невзгодам и мучнистой росе.\n~Не затеняет соседей.\n~Шипы умеренные.\n~После обрезки цветёт обильнее.':
    '~Upright habit, needs no support.\n~Resists hardship and mildew.\n~Does not overshadow its neighbours.\n~Moderately thorny.\n~Flowers the more freely for being cut back.',
  '#Глава первая, в коей рыцарь выходит против несметного войска\nВ лето великой суши подступила к стенам тля, числом до миллиона. Рыцарь выехал навстречу на тачке и, по обычаю, испросил позволения сразиться у каждой в отдельности.\nНа исходе третьего дня, дойдя до второго куста, он охрип. Подмастерья молили его взять отраву, но он отвечал, что не бьёт тех, кому не представлен.\nИ столь долго стоял он недвижно и учтиво, что божьи коровки со всей округи сочли его деревом и поселились в доспехе. К субботе они съели неприятеля.\nРыцарь носил по тле траур. Коровки служат у него поныне.':
    '#Chapter the First, Wherein the Knight Rides Against a Countless Host\nIn the summer of the great drought there came up to the walls the greenfly, to the number of a million. The knight rode forth in his barrow and, as custom required, begged leave to do battle of each one severally.\nAt the close of the third day, having reached the second bush, he lost his voice. His lads implored him to use poison, but he answered that he smote none to whom he had not been introduced.\nAnd so long did he stand there, still and courteous, that the ladybirds of all that country took him for a tree and settled in his armour. By Saturday they had eaten the enemy.\nThe knight wore mourning for the greenfly. The ladybirds are in his service yet.',
  '#Глава седьмая, о драконе, приходившем по ночам\nПовадился некто ломать лучшие розы. Рыцарь залёг в компосте и в полночь увидел чудовище: было оно в кепке и лет одиннадцати.\n«Дозволь узнать, о дракон, какой деве несёшь ты добычу?»\nДракон утёр нос и сказал, что продаёт у вокзала, а девы никакой нет, есть бабка и трое младших.\nТогда рыцарь разгневался страшно. «Кто же так ломает! Режь наискось, над почкой, и ставь в воду, тебе дадут втрое!» И бился с ним до зари, показывая как.\nНыне дракон заведует оранжереей. Рыцарь числит эту победу труднейшей, ибо ножницы были одни.':
    '#Chapter the Seventh, of the Dragon That Came by Night\nNow something took to breaking off the finest roses. The knight lay in wait in the compost, and at midnight beheld the monster, which wore a cap and was about eleven.\n"Vouchsafe, O dragon, to what maiden dost thou bear this spoil?"\nThe dragon wiped its nose and said it sold them at the station, and there was no maiden, there was a gran and three little ones.\nThen was the knight exceeding wroth. "Is that how one picks a rose? Cut aslant, above the bud, and stand them in water, and thou shalt get treble!" And he strove with it till dawn, demonstrating.\nThe dragon now runs the glasshouse. The knight counts this his hardest victory, there being but one pair of shears.',
  '#Глава двенадцатая, в коей является вестник и не может вымолвить вести\nПришёл к воротам человек в сером, с папкою, и сказал, что имеет сообщить нечто о саде. Рыцарь же, видя, что гость бледен, не дал ему говорить натощак.\nПосле обеда гость открыл папку, но тут зацвёл жасмин. После жасмина надобно было подержать лестницу. К закату гость сидел без башмаков на краю пруда и рассказывал, что хотел когда-то играть на трубе.\n«Какова же ваша весть?» — спросил рыцарь. Тот поглядел кругом и молвил: «Поливайте».\nТаких вестников было девять. Все с тем же словом. Рыцарь дивится, сколь заботлив этот неведомый государь.':
    '#Chapter the Twelfth, Wherein a Herald Comes and Cannot Say His Errand\nThere came to the gate a man in grey, bearing a folder, who said he had something to impart concerning the garden. But the knight, seeing him pale, would not suffer him to speak fasting.\nAfter dinner the guest opened his folder, but just then the jasmine came out. After the jasmine there was a ladder to be held. By sundown he sat shoeless at the pond\'s edge, telling how he had once wished to play the trumpet.\n"And what are your tidings?" asked the knight. The man looked all about him, and said, "Keep watering."\nNine such heralds have there been, all with the same word. The knight marvels at the solicitude of their unknown king.',
  '#Глава последняя, писанная рыцарем от себя\nЯ умею читать, любезный друг. На том ярлыке стояла ещё и цена за саженец.\nМне было пятнадцать, меня звали Эй-ты, и в то утро я собирался украсть выручку и сбежать. Уже и руку протянул. Тут оно и прицепилось к фартуку. Я прочёл, и оборот прочёл, и подумал: ведь это всего лишь куст, и то о нём такое пишут. Неужели я не смогу хотя бы как куст?\nЯ решил попробовать до обеда.\nНикто меня не посвящал, и всякое утро я могу перестать. Оттого и прошу у всех позволения. Пока ещё никто не отказал.':
    "#Chapter the Last, Set Down by the Knight Himself\nI can read, gentle friend. The label also gave the price per plant.\nI was fifteen, my name was Hey-You, and that morning I meant to rob the till and run. I had my hand out. That was when the thing caught on my apron. I read it, and I read the back, and I thought: this is only a shrub, and see what they write of it. Could I not do as well as a shrub?\nI resolved to try until lunch.\nNobody knighted me, and any morning I might stop. That is why I ask everyone's leave. So far no one has refused.",
  'На вас тоже ярлык! «Верх»! О, какое высокое призвание. Примите розу, собрат.':
    'You too bear a label! "This Side Up"! Oh, what a lofty calling. Accept a rose, comrade.',
  'Дозволено ли мне обрадоваться? Благодарю. Я вне себя!': 'Have I your leave to rejoice? I thank you. I am beside myself!',
  'Ступайте, и да будет почва под вами рыхла и плодородна!': 'Go, and may the ground beneath you be ever well drained!',
  'Пою серенады кабачкам. Розам поёт всякий, а каково кабачку?':
    'I serenade the marrows. Anyone will sing to a rose, but who thinks of the marrow?',
  'Слово «сорняк». Это цветок, которого не представили ко двору.':
    'The word "weed". It is a flower that has not been presented at court.',
  'Я вывел новый сорт и назвал вашим именем. Неприхотлив, молчалив, тянется к урнам.':
    'I have bred a new variety and given it your name. Undemanding, quiet, inclines toward bins.',
  'Я поклонился локомотиву, и он выпустил пар. Старая школа!': 'I bowed to the locomotive and it let off steam. The old school!',
  'Если кто-то колюч, поглядите, что он бережёт. Обыкновенно там бутон.':
    'When someone is prickly, look to what they are guarding. It is commonly a bud.',
  'О Греплек': 'About Greplek',
  'Этот господин всякий раз хочет мне что-то сказать и не может. Полагаю, он влюблён в одну из моих роз.':
    'That gentleman is forever about to tell me something, and cannot. I believe he is in love with one of my roses.',
  'Доблестный капитан губит герань избытком любви. Я прописал ему отворачиваться.':
    'The gallant captain is killing his geranium with too much love. I have prescribed looking away.',
  'Окажите мне честь!': 'Do me the honour!',
  'Никто не уйдёт без лепестка!': 'None shall go without a petal!',
  'Позвольте преподнести вам всё сразу!': 'Permit me to present you with the lot!',
  'Моё почтение. Берегите головы.': 'My respects. Mind your heads.',
  'Прелестный выпад!': 'An exquisite thrust!',
  'Позвольте... осыпаться...': 'Give me leave... to drop my petals...',
  'Обрезка пошла на пользу!': 'All the better for pruning!',
  'Вы пали восхитительно. Мой поклон!': 'You fell ravishingly. I bow!',
})
