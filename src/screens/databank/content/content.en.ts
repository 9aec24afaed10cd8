// Articles, lore and the cards of the shelf.
import { addEnDict } from '../../../core/english/record.ts'

// Supplies English for the databank's articles and shelf cards by handing `addEnDict` one table,
// with the Russian text as key and the English as value. The call stands at the top level and the
// module exports nothing, so the entries are added when the module is first loaded, and it has to
// be imported for that to happen. A key must repeat its source letter for letter, including «ё»,
// dashes and the full stop. For example, «Об эонах» and the two paragraphs after it match the
// title and body in `aeons.ts`, while «Со стен станции» matches the `vo_walls` title in
// `books.ts`. Edit both sides together.
addEnDict({
  'Об эонах': 'On Aeons',
  'Эон — тот, кто взялся за одно дело и не бросил. Совсем. Со временем от него остаётся только это дело, а позади ложится Путь.':
    'An Aeon is someone who took up one thing and never put it down. Ever. In time only the thing is left of them, and a Path lies behind.',
  'Идти по Пути может кто угодно. Разрешения не спрашивают: эон всё равно не обернётся.':
    'Anyone may walk a Path. Nobody asks leave: the Aeon would not turn round anyway.',
  'О фракциях': 'On Factions',
  'Где двое заняты одним делом, третий заводит список. Так появляются гвардии, общества и комиссии.':
    'Where two are busy with one thing, a third starts a list. That is how guards, societies and commissions come about.',
  'Здесь записаны те, кого мы встретили сами. Об остальных пока ходят слухи, а слухи лежат в другом разделе.':
    'These are the ones we have met ourselves. The rest are still rumours, and rumours are kept in another section.',
  'О терминах': 'On Terms',
  'В каждом мире есть слова, которые никто не объясняет: все и так знают. Этот раздел — для тех, кто только что приехал.':
    'Every world has words that nobody explains, because everybody knows them. This section is for those who have only just arrived.',
  'Рельсы между мирами. Они держатся, пока по ним ходят поезда.': 'The rails between worlds. They last while trains use them.',
  'Мир, куда поезда ходить перестали, относит в сторону, и он застревает посреди того, чем был занят.':
    'A world that the trains stop coming to drifts off, and gets stuck in the middle of whatever it was doing.',
  'Об этом расскажут в поезде.': 'You will hear of this on the train.',
  'Со стен станции': "Off the Station's Walls",
  'Всё, что повесили на время эвакуации и с тех пор не сняли.':
    'Everything that was put up for the length of the evacuation and has not come down since.',
  'поищите на стенах станции': "look on the station's walls",
  'Ходит по брошенным штольням и подбирает то, что другие не донесли. Лопату носит не для того, чтобы копать.':
    'Walks the abandoned drifts and picks up what others never got home. The shovel is not for digging.',
})
