// The English of Bigroth's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Деревня Дромкалит': 'Dromkalit Village',
  'Магнитные буры': 'Magnetic Drills',
  'Кукол в деревне не было. Она укладывала спать буры, по росту.':
    'The village had no dolls. She put the drills to bed instead, by height.',
  Шестерёнки: 'Gears',
  'Заметила: если одна шестерёнка встанет, соседняя её подталкивает.':
    'She noticed that when one gear stops, its neighbour gives it a nudge.',
  'Сердце печи': 'Furnace Core',
  'В ту зиму печь остыла и все роботы встали. Ей было шесть.':
    'One winter the furnace went cold and the robots stopped. She was six.',
  'Архив робота': "The Robot's Archive",
  'Тресодрун ведёт журнал, и в нём нет четырёх дней. Он считает это сбоем часов.':
    "Four days are missing from Tresodrun's log. He blames a faulty clock.",
  'Модуль памяти': 'Memory Module',
  'Она носила уголь в кружке, а его память грела за пазухой.':
    'She carried coal in a mug, and kept his memory warm inside her coat.',
  Тресодрун: 'Tresodrun',
  'Он очнулся и спросил, не боялась ли она. «Ты боялся, но я была рядом».':
    'He woke and asked if she had been scared. "You were, but I was there."',
})
