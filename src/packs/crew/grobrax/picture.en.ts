// The English of the picture of the player's hero.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Перрон станции «Кайскин»': 'Kaiskyn Station Platform',
  Урна: 'The Bin',
  'В ту ночь в ней лежал билет. Целый, ничей, в один конец.': "That night there was a ticket in it. Unused, nobody's, one way.",
  Бита: 'The Bat',
  'Ею стучали во все двери станции: кто потерял? Никто не терял.':
    'It knocked on every door of the station: who lost this? Nobody had.',
  'Огонёк Бамоса': 'The Spark of Bamos',
  'Он шептал: оставь себе. Но чужое носят, а не берут.':
    'It whispered: keep it. But a porter carries things, and never takes them.',
  'Ледяная планета': 'The Icy Planet',
  'Там хозяин тоже не нашёлся. Опрошены все, включая двух снеговиков.':
    'No owner there either. Everyone was asked, two snowmen included.',
  'Огненное копьё': 'The Fiery Lance',
  'При его свете {он разглядел|она разглядела} на билете приписку: «Нашедшему».':
    'By its light {he|she} made out a note on the ticket: "For the finder".',
  'Поезд у перрона': 'The Waiting Train',
  'Почерк был проводника. {Он промолчал|Она промолчала} и {вымыл|вымыла} весь тамбур.':
    "It was the conductor's hand. {He|She} said nothing and scrubbed the corridor.",
})
