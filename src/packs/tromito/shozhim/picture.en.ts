// The English of Shozhim's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Скамейка на площади': 'Bench on the Square',
  'Кошелёк-лягушка': 'The Frog Purse',
  'В лягушке лежат деньги на билет домой. Хватает уже второй год.':
    'The frog holds the money for a ticket home. It has been enough for a year now.',
  'Любимая скамейка': 'Her Favourite Bench',
  'Перерыв она проводит на одной и той же скамейке, спиной к фестивалю.':
    'She spends every break on the same bench, with her back to the convention.',
  'Каменный сосед': 'The Stone Neighbour',
  'Рядом сидит каменный человек. Он один ни разу не просил его спасти.':
    'A stone man sits beside her. He alone has never asked her to save him.',
  'Пустой постамент': 'The Empty Pedestal',
  'Ему она рассказывает, кем станет осенью. Каждый день выходит кто-то новый.':
    'She tells him what she will be in the autumn. Every day it is somebody new.',
  'Телефон на скамейке': 'The Phone on the Bench',
  'Маме она пишет, что раздаёт листовки. Мама отвечает: «Надень шапку».':
    'She writes to her mother that she hands out flyers. The reply: “Wear a hat.”',
  'Розовая шапка': 'The Pink Hat',
  'Мама смотрит все новости. Шапка пришла почтой: розовая, с прорезью под бант.':
    'Mum never misses the news. The hat came by post: pink, with a slit for the bow.',
})
