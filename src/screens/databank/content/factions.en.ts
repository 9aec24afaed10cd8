// The articles on factions.
import { addEnDict } from '../../../core/english/record.ts'

// Supplies English for the faction articles, with the Russian string as the key and one entry per
// title, paragraph, quotation or hint. The article factions_intro shows the split: its title and
// the two arguments of its page() call are three separate entries here. Importing the module is
// enough to register them. Keys repeat the Russian letter for letter, slips included:
// 'огранизация' stays misspelt in its key, and the English answers with "orgalisation". Numbers
// may differ where the joke counts words: 'Даю два слова' is followed by two Russian words, but
// "You get three words" by the three of "Others are worse."
addEnDict({
  'О фракциях': 'On Factions',
  'Где двое заняты одним делом, третий заводит список. Так появляются гвардии, общества и комиссии.':
    'Where two are busy with one thing, a third starts a list. That is how guards, societies and commissions come about.',
  'Здесь записаны те, кого мы встретили сами. Об остальных пока ходят слухи, а слухи лежат в другом разделе.':
    'These are the ones we have met ourselves. The rest are still rumours, and rumours are kept in another section.',
  'Команда поезда': "The Train's Crew",
  'Сама ни разу не доезжала.': "I've never made it there myself.",
  'Квайник, о конце линии': 'Quainyk, on the end of the line',
  'На вагонах написано Redezudi zezevira. Так зовётся и поезд, и все, кто в нём работает; для краткости поезд откликается на Rudazara.':
    'The cars say Redezudi zezevira. That is the name of the train and of all who work on it; for short, the train answers to Rudazara.',
  'Штатное расписание. Машинист: Квайник. Проводник: Хидрескан. Охрана и архив: Веклайт. Снимки: Дашас. Тяготение и добрые советы: Лаблун. Багаж: одно место.':
    'Establishment. Driver: Quainyk. Conductor: Hidreskan. Security and archive: Veklaith. Photographs: Dashas. Gravity and good advice: Lablun. Luggage: one piece.',
  'Обязанность у команды одна: приезжать. Всё остальное, включая спасение миров, делается на стоянках и в расписании не отражено.':
    'The crew has one duty, which is to arrive. Everything else, the saving of worlds included, is done during stops and does not appear in the timetable.',
  'Принимают сюда без заявления. Просто однажды на полке оказывается лишняя чашка.':
    'There is no form to fill in. One day there is simply an extra cup on the shelf.',
  'Поднимитесь в вагон.': 'Get on board.',
  'РАЗЫСКИВАЮТСЯ трое. Первая говорит тихо и в темпе, за собой оставляет нитки. Вторая жуёт жвачку и уже читала это объявление, причём до нас. Третьего свидетели описать не могут, зато подробно описывают меч.':
    'WANTED, three persons. The first speaks softly and in tempo, and leaves threads behind. The second chews gum and has already read this notice, before we did. Witnesses cannot describe the third, but describe the sword in detail.',
  'Появляются за час до беды и выносят из неё одну вещь. Не самую дорогую. Беду не устраивают, но и не предупреждают.':
    'They turn up an hour before a disaster and carry one thing out of it. Not the most valuable. They do not cause the disaster, nor do they mention it.',
  'Если вы их увидели, не пытайтесь задержать. Посмотрите на часы: у вас пятьдесят девять минут.':
    'If you see them, do not attempt an arrest. Look at your watch: you have fifty-nine minutes.',
  'Узнайте, за чем они пришли на станцию.': 'Find out what they came to the station for.',
  'Их называют армией, потому что они приходят строем. Но у них нет ни знамени, ни требований, ни командира, с которым можно поговорить. Есть аппетит.':
    'They are called an army because they come in ranks. But they have no flag, no demands and no commander to talk to. They have an appetite.',
  'Вома едят недоделанное. Сперва мелочь: черновики, вязание, обещания перезвонить. Потом стройки. Когда кончается и это, принимаются за тех, кто не договорил.':
    'The Voma eat the unfinished. Small things first: drafts, knitting, promises to call back. Then building sites. When those run out, they start on people in the middle of a word.',
  'Готовую вещь они не тронут, даже скверную. Известен посёлок, уцелевший благодаря поэту, который заканчивал по поэме в день. Жители до сих пор не уверены, что им повезло.':
    'They will not touch a finished thing, however bad. One village is known to have been saved by a poet who completed an epic every day. The villagers are still not sure they were lucky.',
  'Переживите тревогу на станции.': "Live through the station's alarm.",
  'Новому сотруднику. Поздравляем! Вы работаете в кладовке. Коллекция хозяйки перестала помещаться в доме, и вокруг неё построили всё остальное, включая вас.':
    "To the new employee. Congratulations! You work in a box room. The owner's collection outgrew her house, and everything else was built around it, yourself included.",
  'По всем вопросам обращайтесь к Фогор. Если вопрос кусается, к Перетрайн. К хозяйке обращаться можно, но это будет кукла.':
    'Take all questions to Fogor. If the question bites, to Peretrain. You may approach the owner, but it will be a doll.',
  'Экспонаты руками не трогать. Если экспонат трогает вас, запишите номер.':
    'Do not touch the exhibits. If an exhibit touches you, take its number.',
  'При эвакуации каждому разрешается взять одну последнюю коробку. Число последних коробок не ограничено.':
    'In an evacuation each person may take one last box. There is no limit to the number of last boxes.',
  'Найдите тех, кто остался на станции.': 'Find those who stayed on the station.',
  'Даю два слова. Остальные хуже.': 'You get three words. Others are worse.',
  'Кайскин, № 83': 'Kaiskyn, No. 83',
  'Общество изобретателей, восемьдесят с чем-то человек. Точнее сказать нельзя: один изобрёл способ быть дважды, другая отменила себя задним числом.':
    'A society of eighty-odd inventors. It is impossible to be more exact: one has invented a way of being twice, and another has cancelled herself retroactively.',
  'Устава нет, взносов нет. Общее собрание созывали один раз, и каждый прислал вместо себя устройство. Устройства прекрасно поладили и переписываются до сих пор.':
    'There are no rules and no dues. A general meeting was called once, and every member sent a device instead. The devices got on splendidly and still write.',
  'Подать заявку невозможно. Номер приходит по почте сам, обычно наутро после взрыва.':
    'One cannot apply. The number comes by post, usually the morning after the explosion.',
  'В одном городе между домами открываются каверны: вчера был проход во двор, сегодня проход неизвестно куда. В другом месте сложили бы легенды. Там завели учреждение.':
    'In a certain city caverns open between the houses: yesterday a way into the yard, today a way into who knows what. Anywhere else there would be legends. There they set up an office.',
  'Порядок закрытия каверны: заявление, осмотр, один удар мечом, акт в трёх экземплярах. Дольше всего занимает акт.':
    'Procedure for closing a cavern: application, inspection, one stroke of a sword, certificate in triplicate. The certificate takes longest.',
  'Если каверна выходит в чужой мир, сотрудникам полагаются суточные. Кто не может ждать очереди, идёт в агентство «Врофета» через дорогу: там то же самое за наличные и без акта.':
    'If the cavern comes out on another world, staff draw a travel allowance. Those who cannot wait their turn go to the Vrofetha agency across the road: the same thing, for cash, without the certificate.',
  'Загляните на дальний склад станции.': "Look into the station's far storeroom.",
  'Стража города Мабрески. Присягу приносят на стене, коротко, чтобы не застудить горло:':
    'The guard of the city of Mabreska. The oath is taken on the wall, and is short, to spare the throat:',
  '«Обещаю стоять. Обещаю, что за мной будет теплее, чем передо мной. Обещаю носить шапку».':
    '"I promise to stand. I promise that it shall be warmer behind me than in front. I promise to wear my hat."',
  'Третий пункт добавил капитан Трикешал, и только за него бывают взыскания. Первые два никто пока не нарушал.':
    'The third clause was added by Captain Trikeshal, and is the only one anybody is ever punished over. Nobody has yet broken the first two.',
  'Командует стражей Габеску. Её приказы длинны и учтивы, и опытный боец слушает только последнее слово.':
    'The guard is commanded by Gabesku. Her orders are long and courteous, and an old hand listens only to the last word.',
  'Постучитесь в ворота среди снегов.': 'Knock at a gate in the snow.',
  'Эту статью Великий Мрак диктует лично, потому что архивариус всё переврёт.':
    'The Great Gloom is dictating this entry personally, because the archivist would get it all wrong.',
  'Вуртаны есть самая ужасная огранизация под землёй. Нас несметно (семь). Знак наш крот. Кто вступил, тот клянётся на печенье и печенье сдаёт.':
    'The Vurtany are the most dreadful orgalisation under the ground. Our numbers are countless (seven). Our sign is the mole. Whoever joins swears on a biscuit and then hands the biscuit in.',
  'Законы такие. Маленьких не бросать. В шахту не ходить. Если кто-то плачет, то это пыль, и все обязаны подтвердить.':
    "The laws are these. Little ones don't get left. Nobody goes down the mine. If somebody is crying it's the dust, and everybody has to say so.",
  'Всё, конец. Нет, «всё, конец» не пиши. Зачем ты пишешь.':
    "That's it, the end. No, don't put \"that's it, the end\". Why are you putting it.",
  'Тайна. Посторонним и взрослым нельзя.': 'Secret. No strangers, no grown-ups.',
  'Заходите, садитесь, берите кирку.': 'Come in, sit down, help yourself to a pick.',
  'Сибе, командир': 'Sibe, commander',
  'Сопротивление города Бригевро. Знак: оранжевое пламя на рукаве. Цель: открыть проход наверх.':
    'The resistance of Brigevro. Badge: an orange flame on the sleeve. Aim: to open the way to the surface.',
  'Трудность в том, что сопротивляться некому. Сверху не присылают ни солдат, ни указов, ни ответов. Поэтому в ожидании восстания Калвосс чинит крепи, разнимает драки, считает лампы и следит, чтобы старикам хватало жетонов.':
    'The difficulty is that there is nobody to resist. No soldiers come from above, no decrees, no replies. So while waiting for the uprising Kalvoss mends pit props, breaks up fights, counts lamps and sees that the old folk have enough tokens.',
  'Кто-то заметил, что это называется «правительство». С ним неделю не разговаривали.':
    'Somebody remarked that the word for this is "government". Nobody spoke to him for a week.',
  'Спуститесь в большую шахту.': 'Go down the great mine.',
  'Люди, уходя из цехов, выключили свет, а про сменное задание забыли. Большинство машин выполняет его по сей день, и с этими лучше не встречаться.':
    'When the people left the works they put out the lights and forgot about the shift plan. Most of the machines are carrying it out to this day, and those are best avoided.',
  'Но некоторые план выполнили. Постояли. Сошлись в Дромкалите и стали делать то, что, по их наблюдениям, люди делают после работы: сидеть за столом, иметь дядюшек и спрашивать, не дует ли.':
    'But a few completed it. They stood about for a while. Then they gathered in Dromkalit and began doing what, by their observations, people do after work: sitting at a table, having uncles and asking whether anyone feels a draught.',
  'Родство считают по серийным номерам. Гостю подают масло с сахаром. Пить необязательно, похвалить надо.':
    'Kinship goes by serial number. A guest is served oil with sugar. You need not drink it, but you must say it is nice.',
  'Побывайте в гостях у машин.': 'Pay a call on some machines.',
  'Уважаемые пайщики! Минувший год выдался тяжёлым для многих миров, с чем вас и поздравляем.':
    'Dear shareholders, the past year has been a hard one for many worlds, on which we congratulate you.',
  'Компания по-прежнему вкладывает в бедствия. Мы покупаем берег перед наводнением, лодки во время и воспоминания после. Мы никого не принуждаем: человек в беде подписывает сам.':
    'The company continues to invest in disasters. We buy the shore before the flood, the boats during it and the memoirs afterwards. We put pressure on nobody: a person in trouble signs unaided.',
  'Из новых направлений отметим скупку неиспользованных дней. Из рисков: один поезд, который ездит по линии и чинит всё бесплатно.':
    'Among new ventures we note the purchase of unused days. Among risks: one train, which goes up and down the line mending things for nothing.',
  'Они появляются, когда всё уже позади.': 'They turn up when it is all over.',
  'Четыре комиссии': 'The Four Commissions',
  'Городом Гретакс Рупагар правят четыре комиссии. Как различить, кому жаловаться:':
    'Grethax Rupagar is governed by four commissions. How to tell where to complain:',
  'Если оно сломалось, это ремёсла. Если булькает, алхимия. Если пролетело на красный, полёты. Если давно должно было кончиться и не кончается, это Хужизу, и жаловаться надо шёпотом.':
    "If it has broken, Crafts. If it bubbles, Alchemy. If it went through a red light, Flights. If it should have ended long ago and won't, that is Huzhyzu, and you complain in a whisper.",
  'Комиссии учреждены как временные, до прибытия. На печатях так и вырезано. Печати меняли двести раз: стираются.':
    'The commissions were set up as temporary, pending arrival. It says so on their seals. The seals have been replaced two hundred times: they wear out.',
  'Дальше по линии, в небесном городе.': 'Further down the line, in a city in the sky.',
  'Дозор небесного города. Создан, чтобы первым сойти на берег и проверить, не топко ли. В снаряжение до сих пор входит шест.':
    'The patrol of the sky city. Raised to be first ashore and find out whether it is boggy. The kit still includes a pole.',
  'Пока берега нет, дозор снимает с крыш воздушных змеев и цитирует устав. Каждый новобранец мечтает походить на пятерых рыцарей Дрогвел и ведёт книжку добрых дел. В книжке сто строк. Кто заполнит, получает вторую книжку.':
    'In the absence of a shore the patrol gets kites off roofs and quotes its charter. Every recruit dreams of being like the five knights of Drogvel and keeps a book of good deeds. The book has a hundred lines. Whoever fills it is awarded a second book.',
})
