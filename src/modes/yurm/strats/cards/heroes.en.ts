// The English of the cards about heroes.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers the English for the hero cards when the module is loaded, with one entry for a card's
// name and another for its text. The Russian string is the key and has to equal the card's own
// wording to the letter, stars and percent signs included. Costs, star counts, bench places and
// coins appear only as words and digits inside the sentences, so they have to be brought into line
// by hand whenever a rule changes. Heroes of unknown gender are "they" throughout, which keeps a
// text right for whichever hero is drawn.
addEnDict({
  'Минута славы': 'Minute of Fame',
  'В каждом бою случайный герой стоимости 1 дерётся так, будто у него 3★. Потом он ещё долго раздаёт автографы.':
    'In every battle a random hero of cost 1 fights as if they had 3★. They go on signing autographs long after.',
  'Зеркало в гримёрке': 'Dressing-Room Mirror',
  'Сразу две копии героя, который стоит на поле первым. Кто из троих отражение, решайте сами.':
    'Two copies of the hero who stands first on the field, at once. Which of the three is the reflection is up to you.',
  'Курсы повышения': 'Further Training',
  'Каждого героя с 1★ в зоне подготовки сразу сменяет случайный, на 1 дороже. Прежние прислали открытку.':
    'Every 1★ hero on the bench is replaced at once by a random one who costs 1 more. The old ones send a postcard.',
  'День открытых дверей': 'Open Day',
  'Каждый новый уровень приводит случайного героя, каких продаёт магазин этого уровня.':
    'Every new level brings a random hero of the kind that the shop sells at that level.',
  'Кадровое агентство': 'Staffing Agency',
  'Сразу контракт: выберите одного героя из трёх. В каждом новом измерении приходит ещё один, на героев подороже.':
    'A contract at once: choose one hero of three. Every new plane brings another, for heroes who cost more.',
  'Плюс один': 'Plus One',
  'Герой, взятый из снабжения, приводит ещё одного из предложенных, с его предметом. Если взять стратегию не в первом измерении, то ещё с базовым предметом и 4 монетами.':
    'A hero taken from a supply brings along another of those on offer, with their item. If the strategy was taken after the first plane, also with a basic item and 4 coins.',
  'Со своим инструментом': 'Bring Your Own Tools',
  'Сразу случайный герой стоимости 4 и продвинутый предмет, который ему идёт.':
    'A random hero of cost 4 at once, and an advanced item that suits them.',
  'Старший по званию': 'Superior Officer',
  'Сразу случайный герой стоимости 3, уже с 2★, и 8 монет, которые он выиграл по дороге.':
    'A random hero of cost 3 at once, already with 2★, and the 8 coins that they won on the way.',
  'Сдаём комнату': 'Room to Let',
  'В зоне подготовки остаётся 6 мест, зато каждый новый узел приносит 4 монеты. Жильцы храпят в такт.':
    'The bench is left with 6 places, but every new node brings 4 coins. The lodgers snore in time.',
  'Сарафанное радио': 'Word of Mouth',
  'Каждый новый узел приводит случайного героя, каких продаёт магазин вашего уровня. Слухи о вас преувеличены.':
    'Every new node brings a random hero of the kind that the shop sells at your level. Rumours of you are exaggerated.',
  'Всё и сразу': 'Everything at Once',
  'Снабжение предлагает на двух героев меньше. Зато кто взял одного, тот забирает всех, с предметами.':
    'Supplies offer two heroes fewer. But take one, and you take them all, items included.',
  'Легенда без очереди': 'Legend Jumps the Queue',
  'Сразу случайный герой стоимости 5, уже с 2★. Очередь встала и аплодирует.':
    'A random hero of cost 5 at once, already with 2★. The queue rises and applauds.',
  'Звёздный час': 'Finest Hour',
  'Первый на поле герой, который стоит не больше 3, сразу получает ещё одну звезду. Если расти некому, вы получаете 30 монет.':
    'The first hero on the field who costs 3 or less gains a star at once. If nobody can grow, you get 30 coins.',
})
