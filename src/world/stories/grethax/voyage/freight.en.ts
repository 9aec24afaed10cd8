// The English of freight.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Ящики в гавани пускают побеги и хватают людей за ноги. Квадик спасает всех подряд, после боя путь к ярмарке открыт.':
    'Crates in the harbour put out shoots and grab people by the legs. Quadyk rescues everyone in sight, and after the fight the way to the fair is open.',
  'Причал скрипит. Ящики на нём скрипят иначе: из щелей лезут зелёные пальцы.':
    'The quay creaks. The crates on it creak differently: green fingers are coming out of the cracks.',
  'Стойте смирно! Вас спасают! Доброе дело номер два!': "Hold still! You're being rescued! Good deed number two!",
  'Зелёная петля отпускает ногу. Сапог она пока оставляет себе.': 'A green noose lets go of your leg. It keeps the boot for now.',
  'А сапог считать? Это одно дело или два? Засчитайте, пожалуйста, я веду книгу!':
    "Does the boot count? Is that one deed or two? Please decide, I'm keeping a book!",
  'Два. Сапог отдельно': 'Two. The boot is extra',
  'Сначала сапог': 'The boot first',
  'Три! У меня сразу три! Маме напишу сегодня, папе завтра, чтобы растянуть!':
    "Three! I've got three at once! I'll write to Mother today and to Father tomorrow, to make it last!",
  'Честно. Дело не засчитано, пока вы в одном сапоге. Так и в уставе, наверное.':
    "That's fair. It doesn't count while you've got one boot on. It probably says so in the charter, too.",
  'Ближний ящик чихает и раскрывается.': 'The nearest crate sneezes and comes open.',
  'Его сгрузили вчера, а сегодня он уже в бутонах. Это от мачты. Она живая и плохо спит, а остальные доски слышат.':
    "They unloaded it yesterday, and today it's in bud. It's the mast. The mast is alive and sleeps badly, and all the other planks can hear.",
  'Ворота ярмарки за складами. Мостов нет, надо двигать контейнеры. Я шла туда три дня! Но я всех спасала.':
    'The gate to the fair is behind the stores. There are no bridges, you have to move the containers. It took me three days! But then I rescued everybody.',
  'Контейнеры ходят по грузовым линиям. Подойдите к пульту, включите его и подвиньте свой: над пропастью он станет мостом. Пульт есть на каждом берегу, поэтому застрять нельзя.':
    "Containers run along cargo lanes. Step up to a console, switch it on and move yours: over a gap it becomes a bridge. There is a console on either side, so you can't get stuck.",
  'Стоять. Предъявить груз. Груза нет? Предъявить отсутствие груза.':
    'Halt. Show your freight. No freight? Show your absence of freight.',
  'Это спасённые! Номера два, три и ещё сапог!': "They're the rescued! Numbers two, three and a boot!",
  'Устав, страница первая: «Спасённых пропускать вне очереди». Очереди нет. Проходите перед ней.':
    'Charter, page one: "The rescued shall not queue." There is no queue. Kindly go ahead of it.',
  'Груз прорастает: полцены': 'Sprouting Freight: Half Price',
  'Тайпло сдаёт экипажу кровати за половину двойной цены. Торговаться она почему-то не стала.':
    "Taiplo lets the crew have beds at half of double the price. For some reason she didn't haggle.",
  'Четыре кровати с видом на паруса. Цена двойная. Для вас половина.':
    'Four beds, view of the sails. The price is double. For you, half.',
  'Половина двойной... Это же просто цена?': "Half of double... Isn't that just the price?",
  'Это середина. Сойдёмся на ней.': "That's the middle. Let's meet there.",
  Дорого: 'Too dear',
  Сойдёмся: 'Agreed',
  'Хорошо. Назовите свою.': 'Very well. Name your own.',
  'Два покупателя у прилавка роняют свои веера. Здесь так не делают.':
    "Two customers at the counter drop their fans. That isn't done here.",
  'Быстро вы. Я бы подождала. Мне никогда не к спеху.': "That was quick. I would have waited. I'm never in a hurry.",
  'Странно. Про неё говорят, что она и с эхом торгуется.': 'Odd. They say she haggles with echoes.',
  'Кровати мягкие. Ночью под ними что-то тихо растёт, но к утру передумывает.':
    'The beds are soft. At night something grows quietly underneath, but by morning it thinks better of it.',
  'К генералу? Генерал принимает тех, кто умеет ждать. Проверка. Подождите.':
    'To see the general? The general receives those who can wait. This is the test. Wait.',
  'Проходит минута. Солдат смотрит на неё с уважением.': 'A minute goes by. The soldier regards it with respect.',
  'Достаточно. Обычно уходят на двадцатой секунде. Ставка за моей спиной, чай уже льют.':
    'That will do. Most people leave at the twentieth second. The Headquarters are right behind me, and the tea is being poured.',
  'Генерал Клехогит отложил арест Флихуси на месяц и одалживает его экипажу. Взамен он спрашивает о мальчике с рогами.':
    "General Klehogyth has put off Flyhusi's arrest for a month and lends it to the crew. In return he asks about a boy with horns.",
  'Садитесь. Ваш ход.': 'Sit down. Your move.',
  'На доске камни прошлого века. Вокруг них аккуратно вытирают пыль.':
    'The stones on the board are from last century. Somebody carefully dusts round them.',
  'Поставить камень': 'Place a stone',
  'Убрать руки за спину': 'Put your hands behind your back',
  'Камень сам доезжает до середины, и остальные девяносто ходов становятся не нужны.':
    'The stone slides to the middle by itself, and the other ninety moves are no longer needed.',
  'Сто лет я откладывал эту партию, а вы закончили её рукавом. Прекрасно. Реванш отложим.':
    'For a hundred years I have put this game off, and you ended it with a sleeve. Splendid. Let us put off the return match.',
  'Если я трону, она кончится.': "If I touch it, it'll be over.",
  'Редкое воспитание. Тогда партия продолжается, и чай вместе с ней.':
    'Rare manners. Then the game goes on, and the tea with it.',
  'На борту дама, которая водит людей на нитях. Я подписал её арест и отложил на месяц. Могу одолжить его вам.':
    'There is a lady aboard who leads people by threads. I signed her arrest and put it off for a month. I could lend it to you.',
  'Он придвигает бумагу с печатью: «Флихуси. Задержать, когда будет удобно».':
    'He slides a sealed paper across: "Flyhusi. To be detained when convenient."',
  'Взамен один вопрос. Не встречался ли вам в дороге мальчик? С рогами. Молчаливый.':
    'In return, one question. Did you meet a boy on your way? With horns. A quiet one.',
  'С рогами? Нет! У нас таких один... то есть ни одного! У нас вообще все без рогов, мы проверяли!':
    "With horns? No! We've only got one... I mean, none! Nobody on our train has horns, we've checked!",
  'Благодарю. Если не встретите, передайте: его здесь ждут. Сначала отругают, потом накормят. Порядок не обсуждается.':
    "Thank you. If you don't meet him, tell him he is expected. First he will be scolded, then he will be fed. The order is not negotiable.",
  'Дама сидит в Зале предсказаний. Она сама попросила камеру с хорошей акустикой.':
    'The lady is being held in the Hall of Divination. She asked for a cell with good acoustics.',
})
