// The English of Greplek's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Синий экран': 'The Blue Screen',
  'Рабочее место Греплек': "Greplek's Workplace",
  'Пол у стола': 'The Floor by the Desk',
  'Свинка притащила с помойки сухой фикус. Греплек дал активу неделю.':
    'The piggy dragged in a dead ficus. Greplek gave the asset one week.',
  'Соседние башни': 'The Towers Next Door',
  'Он обзвонил весь отдел и поставил годовую премию на то, что фикус умрёт.':
    'He rang the whole department and bet his yearly bonus that it would die.',
  'Закат над городом': 'Sunset over the City',
  'После шести он стал задерживаться. Говорит, что следит за падением.':
    'He began staying on after six. To keep an eye on the decline, he says.',
  'Ящик стола': 'The Desk Drawer',
  'Под дипломом лучшего аналитика здесь спрятана брошюра «Уход за фикусом».':
    'Under his Best Analyst diploma hides a leaflet: Caring for Your Ficus.',
  'Растущий график': 'Rising Chart',
  'Этот график клиенты принимают за курс акций. Это число листьев.':
    'Clients take this chart for a share price. It is the number of leaves.',
  'Премию он проигрывает четвёртый год подряд. Недавно купил горшок побольше.':
    'He has lost his bonus four years running. He has just bought a bigger pot.',
})
