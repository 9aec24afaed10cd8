// The English of worlds.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Звёздный зал, каюты и хранилище. Эвакуацию здесь объявили, а отменить забыли.':
    'The star hall, the cabins and the vault. An evacuation was called here; nobody remembered to call it off.',
  'Склад станции. Всё подписано, кроме того, что едят Вома.':
    "The station's store. Everything is labelled, except what the Voma are eating.",
  'Сюда ставят то, что некуда поставить. За ящиками иногда открывается ещё одна стена.':
    'For things that fit nowhere else. Behind the crates, another wall sometimes opens.',
  'Отсюда видно всю станцию. Фогор извиняется перед каждым прибором по очереди.':
    'The whole station can be seen from here. Fogor apologises to each instrument in turn.',
  'Платформа без номера и мост, который помнит шаги.': 'A platform without a number, and a bridge that remembers steps.',
  'Куклы на полках, кукла за столом. Хозяйка где-то рядом, и ей скучно.':
    'Dolls on the shelves, a doll at the desk. Their owner is somewhere near, and bored.',
  'Рельс кончается здесь, у таблички «ЗАВТРА». Дальше следы, сугробы и городская стена.':
    'The rail ends here, at a sign that says "TOMORROW". After it come tracks, snowdrifts and the city wall.',
  'Город за снежной стеной. Гирлянды развешаны к празднику, под ними гирлянды постарше.':
    'A city behind a wall of snow. Garlands hang for the feast, and older garlands under them.',
  'Зал с одним пустым креслом и фотографией двух сестёр.': 'A hall with one empty seat and a photograph of two sisters.',
  'Три комнаты и часы без стрелок. Завтрак обещан на завтра.':
    'Three rooms and a clock without hands. Breakfast is promised for tomorrow.',
  'Ледяные цветы не вянут. Живые ждут Трикешал и боятся его заботы.':
    'The ice flowers never wilt. The live ones wait for Trikeshal and dread his care.',
  'Записи основателей в янтаре, гордый директор и один посетитель.':
    "The founders' recordings in amber, a proud director and one visitor.",
  'Здесь чинят всё и в любой час. Громко.': 'Everything is mended here, at any hour. Loudly.',
  'Канатная дорога над городом. В тумане кажется, что она идёт прямо в небо.':
    'The cable car above the city. In fog it seems to run straight into the sky.',
  'Квартал, из которого все ушли, а вывески остались гореть.': 'A quarter that everybody left; only the signs stayed on.',
  'В яме лежит белый великан, который когда-то построил город.': 'In the pit lies the white giant that once built the city.',
  'Город под городом. Тепло здесь выдают по жетонам, сплетни бесплатно.':
    'The city under the city. Heat is handed out for tokens, gossip is free.',
  'Свободных коек много: пациенты быстро бегают.': 'There are plenty of free beds: the patients run fast.',
  'Восемь раундов, гонг из сковороды и доска для ставок.': 'Eight rounds, a frying pan for a bell, and a board for bets.',
  'С крыши видно сталактиты. В хорошую погоду видно их же.':
    'From the roof one can see the stalactites. In good weather, the same ones.',
  'Большая шахта. Каждый вечер в восемь гаснет самая нижняя галерея.':
    'The great mine. Every evening at eight, the lowest gallery goes dark.',
  'Приют бродяг в восточной штольне. У каждого своя яма и своя история.':
    "The vagrants' shelter in the east drift. Everyone has a hole and a story of their own.",
  'Брошенный фабричный город. Снег идёт сквозь потолок.': 'An abandoned factory town. It snows through the ceiling.',
  'Игровая комната, телевизор и гирлянда, которую кто-то меняет.':
    'A playroom, a television and a string of lights that somebody keeps changing.',
  'Крыши под самым пробоем. Отсюда слышно ветер наверху.': 'Roofs right under the breach. The wind above can be heard from here.',
  'Деревня роботов. Гостей угощают маслом и сахаром.': 'A village of robots. Guests are served oil and sugar.',
  'Печь и дверь наверх. На двери записка: «До завтра».':
    'A furnace, and a door to the surface. The note on it says "Until tomorrow".',
  'Электростанция, где мэр варит решения, а повар слишком хорош.':
    'A power station where the mayor welds decisions and the cook is too good.',
  'Передовой пост за стеной. Гарнизон здесь делят поровну люди и мороз.':
    'The front post beyond the wall. People and frost share the garrison equally.',
  'Лёд хранит пять тысяч вечеров. Если наклониться, видно один из них.':
    'The ice keeps five thousand evenings. Bend down and you see one of them.',
  'Перевал, за которым нет следов. Кто-то оставил здесь тёплый чайник.':
    'A pass with no tracks beyond it. Somebody has left a warm kettle.',
  'Пять наклонённых камней и старый сигнальный огонь.': 'Five leaning stones and an old signal fire.',
  'Гавань в облаках. Груз пускает побеги раньше, чем его разгружают.':
    'A harbour in the clouds. The freight puts out shoots before it is unloaded.',
  'Здесь торгуются обо всём, а сходятся на середине.': 'They haggle here over everything, and meet in the middle.',
  'Зал генерала и доска, на которой партия длится дольше войны.':
    "The general's hall, and a board on which the game has outlasted the war.",
  'Очередь за будущим. Ответы выдают вчерашним числом.': "A queue for the future. Answers are issued with yesterday's date.",
  'Кольца вращаются, пока вопрос ещё не задан.': 'The rings turn while the question has yet to be asked.',
  'Столы для Куварн и архив, где архивариуса не бывает.': 'Tables for Kuvarn, and an archive where the archivist never is.',
  'Пахнет бумагой и лапшой. Под чехлом кто-то рассказывает.':
    'It smells of paper and noodles. Somebody tells stories under a cover.',
  'Кузница, которая топится соком мачты. Мачта против.': 'A forge that burns the sap of the mast. The mast objects.',
  'Темно. Инструменты помнят дорогу сами.': 'It is dark. The tools remember the way by themselves.',
  'На стапеле лодка, которую никто не закончил. Зато обкатали.':
    'On the slip stands a skiff that nobody finished. It has been flown in all the same.',
  'Карты сорока берегов. На каждой резолюция: «Отказать».': 'Charts of forty shores. On each, the ruling: "Refused".',
  'Тигли остыли, пациенты нет.': 'The crucibles have cooled down. The patients have not.',
  'Туман такой густой, что у него есть запах и, кажется, мнение.':
    'The fog is so thick that it has a smell and, it seems, an opinion.',
  'Травы, каменный алтарь и врач, которую нельзя поднимать на руки.':
    'Herbs, a stone altar, and a doctor who must never be lifted up.',
  'Море, которое корабль возит с собой на случай берега.': 'A sea that the ship carries along in case of a shore.',
  'Мачта пустила корни. В самой глубине бьётся золотое сердце.':
    'The mast has taken root. In the very depth beats a golden heart.',
  'Касса, симулятор, гостевая книга и кофе, который надо пережить.':
    'A ticket machine, a simulator, a guest book, and coffee that has to be survived.',
  'Две запертые двери, архив Веклайт и раскладной диван для багажа.':
    "Two locked doors, Veklaith's archive and a sofa bed for luggage.",
  'Бар, автоматы и винтовая лестница наверх.': 'A bar, arcade machines and a spiral staircase up.',
  'У багажа есть полка, у пассажира комната. Это комната.': 'Luggage has a shelf, a passenger has a room. This is a room.',
  'Пять терминалов и ни одной инструкции.': 'Five terminals and not one manual.',
  Тумрабет: 'Tumrabet',
  'Главный пульт': 'Main Console',
  'Зона снабжения': 'Supply Zone',
  'Станция «Кайскин»': 'Kaiskyn Station',
  'Мабреска и окраины': 'Mabreska and Outskirts',
  'Гретакс Рупагар': 'Grethax Rupagar',
  'Переправа и Комиссии': 'Crossing and Commissions',
  Кемокс: 'Kemox',
  'Большая ярмарка': 'The Great Fair',
  Ставка: 'Headquarters',
  'Зал предсказаний': 'Hall of Divination',
  'Машина ответов': 'Answer Engine',
  'Нефритовый ряд': 'Jade Row',
  'Книжный переулок': 'Book Alley',
  'Комиссия по ремёслам': 'Crafts Commission',
  'Нижний цех': 'Lower Works',
  'Верфь Комиссии по полётам': 'Flight Commission Shipyard',
  Обсерватория: 'Observatory',
  'Комиссия по алхимии': 'Alchemy Commission',
  'Сад вечернего тумана': 'Garden of Evening Mist',
  'Аптечная терраса': 'Apothecary Terrace',
  'Дно гавани': 'Harbour Bed',
  'Корни Трокзела': 'Roots of Trokzel',
  'Трава, пруд и кваканье с акцентом. Поезд стоит в клевере.':
    'Grass, a pond, and croaking with an accent. The train is standing in the clover.',
  'Красные крыши, фонтан и горожане, которых спасают слишком часто.':
    'Red roofs, a fountain, and townsfolk who get saved too often.',
  'Доска заданий, суп и страховка, которая входит в похороны.':
    'A board of jobs, soup, and insurance that is included in the funeral.',
  'Зелья от всего и зелья от зелий.': 'Potions against everything, and potions against potions.',
  'Лошадь съехала из-за соседей. Соседи остались.': 'The horse moved out because of the neighbours. The neighbours stayed.',
  'Холм, который стал ниже на одно заклинание в день.': 'A hill that gets lower by one spell a day.',
  'Вода мутная и чем-то недовольна. Аллигаторы прилагаются.':
    'The water is murky and displeased about something. Alligators included.',
  'Гоблины здесь гуляют толпой, чтобы не потеряться.': 'The goblins walk here in a crowd, so as not to get lost.',
  'Брошенная мастерская игрушек. Игрушки не в курсе.': 'An abandoned toy workshop. Nobody has told the toys.',
  'Капуста по левую руку, капуста по правую, прямо долги.': 'Cabbages on the left, cabbages on the right, debts straight ahead.',
  'Диван, камин, ванна и кот, который здесь главный.': 'A sofa, a fireplace, a bathtub, and the cat who is in charge.',
  'Южные ворота. Стражник снаружи, ключ внутри.': 'The south gate. The guard is outside, the key inside.',
})
