// The English of Greplek's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рабочее место Греплек': "Greplek's Workplace",
  'Лежанка Детайн': "Dethain's Basket",
  'Свинка притащила с помойки сухой фикус. Греплек дал активу неделю.':
    'The piggy dragged in a dead ficus. Greplek gave the asset one week.',
  'Телефон на стене': 'Wall Telephone',
  'Он обзвонил весь отдел и поставил годовую премию на то, что фикус умрёт.':
    'He rang the whole department and bet his yearly bonus that it would die.',
  'Конторские часы': 'Office Clock',
  'После шести он стал задерживаться. Говорит, что следит за падением.':
    'He began staying on after six. To keep an eye on the decline, he says.',
  'Диплом аналитика': "Analyst's Diploma",
  'За дипломом лучшего аналитика спрятана брошюра «Уход за фикусом».':
    'Behind his Best Analyst diploma hides a leaflet: Caring for Your Ficus.',
  'Растущий график': 'Rising Chart',
  'Этот график клиенты принимают за курс акций. Это число листьев.':
    'Clients take this chart for a share price. It is the number of leaves.',
  'Премию он проигрывает четвёртый год подряд. Недавно купил горшок побольше.':
    'He has lost his bonus four years running. He has just bought a bigger pot.',
})
