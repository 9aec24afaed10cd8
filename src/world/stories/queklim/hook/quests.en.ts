// The English of quests.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Each key is a whole Russian text, so a change of wording or punctuation in quests.ts has to be
// repeated here. Two keys open with the same sentence about the secret muster and differ only in
// what follows, which is why neither can stand in for the other. Progress counts are not part of
// these strings: the entry for questioning the suspects has none, though the test expects (2/4) in
// the step's text. Some details have to agree with other places, such as the torn label with the
// crates' wording, and the three bidders with the three buyer flags in index.ts.
addEnDict({
  'Детектор бригадира': "The Foreman's Detector",
  'У Тофекс есть срочный доклад: пропал прибор, пострадал шахтёр, а Великий Мрак ушла наводить порядок.':
    'Tofex has an urgent report: an instrument is missing, a miner is hurt, and the Great Gloom has gone to restore order.',
  'Выслушать доклад Тофекс': "Hear Tofex's report",
  'У Тофекс есть срочный доклад. Впервые он не назвал цену, и это тревожит.':
    'Tofex has an urgent report. For the first time he has not named a price, which is worrying.',
  'Найти Тодрем в Гламбруке': 'Find Todrem in Glambruk',
  'Тодрем одна ушла арестовывать приют бродяг в восточной штольне. Весь.':
    "Todrem has gone alone to arrest the vagrants' shelter in the east drift. All of it.",
  'Спросить Вайхо, как там Блосакай': 'Ask Vaiho how Blosakai is',
  'Следствие забыло расспросить потерпевшего. Он лежит в клинике с шишкой.':
    'The inquiry forgot to question the victim. He is in the clinic with a bump on his head.',
  'Подойти к Тодрем у клиники': 'Go to Todrem outside the clinic',
  'Под окном клиники кто-то сопит. Над подоконником видна жёлтая каска.':
    'Somebody is breathing hard under the clinic window. A yellow helmet shows above the sill.',
  'Встретиться с Тодрем в Гламбруке': 'Meet Todrem in Glambruk',
  'Детектор нужно вернуть до восьми. Тодрем ждёт у костра и обещала пока никого не арестовывать.':
    'The detector has to be back by eight. Todrem is waiting by the fire and has promised not to arrest anyone yet.',
  'Допросить подозреваемых': 'Question the suspects',
  'Утром в приюте оставались повар, портной, помощник и торговец. Один из них лжёт.':
    'The cook, the tailor, the helper and the merchant were in the shelter that morning. One of them is lying.',
  'Осмотреть палатку Блосакай': "Search Blosakai's tent",
  'Повар носил кому-то похлёбку к палатке Блосакай. Кому, он не скажет даже под отвёрткой.':
    "The cook left broth for somebody at Blosakai's tent. He won't say who, even at screwdriver point.",
  'Найти ящик по обрывку ярлыка': 'Find the crate that matches the label',
  'На обрывке написано: «...рх. Не кан...». За палаткой стоят три ящика.':
    'The scrap reads "...side up. Do not d...". There are three crates behind the tent.',
  'Догнать вора на восточном краю приюта': 'Catch the thief at the east edge of the shelter',
  'Вор невысок и бегает быстро. Спрятаться ему трудно: он пищит.':
    'The thief is short and quick. He will have trouble hiding: he beeps.',
  'Показать детектор Новран': 'Show the detector to Novran',
  'Рудный детектор молчит у рудной жилы и пищит на мальчика. Нужен знаток.':
    'The ore detector is silent at a vein of ore and beeps at a boy. An expert is needed.',
  'Вернуться в клинику к Блосакай': 'Go back to Blosakai in the clinic',
  'Прибор ищет людей. Скоро восемь, и теперь понятно, кого слушает Блосакай.':
    'The instrument looks for people. It is nearly eight, and now it is plain who Blosakai listens for.',
  'Клад на всех': 'Treasure for Everyone',
  'Великий Мрак объявила тайный сбор. О нём уже знает весь Бригевро.':
    'The Great Gloom has called a secret muster. All Brigevro knows about it already.',
  'Узнать, что задумала Тодрем': 'Find out what Todrem is up to',
  'Великий Мрак объявила тайный сбор. Явка с лопатой.': 'The Great Gloom has called a secret muster. Shovels will be worn.',
  'Встретиться с Тодрем в Кемрите': 'Meet Todrem in Kemrith',
  'Тодрем нужен клад, которого хватит на всех Вуртанов. Карта ведёт в оттаявший Кемрит.':
    'Todrem needs a treasure big enough for all the Vurtany. Her map leads to Kemrith, now thawed.',
  'Выкопать клад для Тофекс': 'Dig up a treasure for Tofex',
  'Тофекс выследил экспедицию. Молчать он согласен за клад у бывшей горной конторы.':
    'Tofex has tracked the expedition down. His silence costs one treasure, by the old mine office.',
  'Помочь Тодрем откопать её клад': 'Help Todrem dig up her own treasure',
  'Самый большой крест на карте стоит на южной улице. Из земли там торчит труба.':
    'The biggest cross on the map is in the south street. A pipe sticks out of the ground there.',
  'Найти второй клад в приюте': 'Find the second treasure in the orphanage',
  'В кабине бура нашёлся ключ от приютского подпола. Дети говорят, что там скребутся.':
    "The drill's cab held the key to the orphanage cellar. The children say something scratches down there.",
  'Найти тайники с помощью Квиплес': 'Find the caches with Quyples',
  'Квиплес чует на улицах Кемрита два клада. Чем ближе, тем чаще он пищит.':
    'Quyples senses two treasures in the streets of Kemrith. The nearer they are, the faster he beeps.',
  'Попросить Вайхо починить медведя': 'Ask Vaiho to mend the bear',
  'У медведя нет уха, у писем нет почтальона. И то и другое поправимо.':
    'The bear has lost an ear and the letters have no postman. Both can be put right.',
  'Найти Тодрем возле клиники': 'Find Todrem near the clinic',
  'Операция прошла успешно. Родственница больного ходит под окнами и делает вид, что гуляет.':
    'The operation was a success. The next of kin is pacing under the windows, pretending to be out for a walk.',
  'Лот с ухом': 'The Lot with an Ear',
  'В Гламбруке будут торги. В том же объявлении зачем-то сказано, что у Тодрем день рождения.':
    "There is to be an auction in Glambruk. For some reason the same notice mentions that it is Todrem's birthday.",
  'Расспросить распорядителя о торгах': 'Ask the auctioneer about the auction',
  'В Гламбруке будут торги. Распорядитель раздаёт листовки возле Кулачного ринга.':
    'There is to be an auction in Glambruk. The auctioneer is handing out leaflets by the Fist Ring.',
  'Рассказать Тодрем о торгах': 'Tell Todrem about the auction',
  'Вуртаны хотят подарить Тодрем зонд. Без её подписи нельзя потратить ни крошки, а про подарок ей знать нельзя.':
    'The Vurtany want to give Todrem the probe. Not a crumb can be spent unless she signs, and she must not know it is a present.',
  'Забрать медведя у Вайхо': 'Fetch the bear from Vaiho',
  'Тодрем велела продать Теквор. Прощаться она не пойдёт.': 'Todrem has ordered Tekvor sold. She will not come to say goodbye.',
  'Выставить медведя на торги': 'Put the bear up for auction',
  'Торги идут в Гламбруке, на помосте из ящиков. Лоты принимает распорядитель.':
    'The auction is held in Glambruk, on a stage of crates. The auctioneer takes in the lots.',
  'Найти покупателей на медведя': 'Find buyers for the bear',
  'Чтобы цена росла, нужны хотя бы трое желающих. Медведя придётся расхваливать.':
    'It takes at least three bidders to drive a price up. The bear will have to be talked up.',
  'Вернуться к распорядителю и дождаться торгов': 'Go back to the auctioneer and wait for the bidding',
  'Покупатели расселись. Теквор идёт шестым, зонд седьмым.':
    'The buyers have taken their seats. Tekvor is lot six and the probe lot seven.',
  'Узнать, почему остановили торги': 'Find out why the bidding has stopped',
  'Медведь продан, а седьмой лот не выносят. Помощник распорядителя бледен.':
    "The bear is sold, but lot seven has not been brought out. The auctioneer's assistant has gone pale.",
  'Расспросить шахтёра о странном покупателе': 'Ask the miner about the odd buyer',
  'Зонд украли. Один шахтёр просидел на лавке все торги и смотрел не на помост.':
    'The probe has been stolen. One miner sat through the whole auction and never looked at the stage.',
  'Найти хромого покупателя в Бригевро': 'Find the limping buyer in Brigevro',
  'Покупатель пришёл здоровым, а ушёл с негнущейся ногой. Его видели у реки, на восточном краю города.':
    'The buyer came in sound and left with a stiff leg. He was seen by the river, at the east end of town.',
  'Вернуть зонд на торги': 'Bring the probe back to the auction',
  'Зонд найден, но всё ещё не куплен. В первом ряду ждёт Расайфлель, которую никто не перебивал.':
    'The probe is found, but still not bought. In the front row waits Rasaiflel, who has never been outbid.',
  'Попросить Вайхо завернуть подарок': 'Ask Vaiho to wrap the present',
  'Зонд куплен. Лучше всех в Бригевро заворачивает Вайхо.':
    'The probe is bought. Nobody in Brigevro wraps things better than Vaiho.',
  'Попросить совета у Вайхо': 'Ask Vaiho for advice',
  'Зонд достался Расайфлель. Медведя нет, подарка нет, а праздник сегодня.':
    'The probe went to Rasaiflel. No bear, no present, and the party is today.',
  'Найти Тодрем и начать праздник': 'Find Todrem and start the party',
  'Гости попрятались вокруг штаба. Именинница думает, что все забыли, и очень на это надеется.':
    'The guests are hiding round headquarters. The birthday girl thinks everyone has forgotten, and very much hopes so.',
})
