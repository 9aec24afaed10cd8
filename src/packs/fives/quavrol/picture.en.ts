// The English of Quavrol's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Гроб у святилища': 'The Coffin at the Shrine',
  Лейка: 'Watering Can',
  'В днище гроба есть щель. Он всё собирается её заделать, да некогда.':
    "There is a crack in the coffin's floor. He keeps meaning to mend it.",
  'Мешочек семян': 'Bag of Seeds',
  'На каждом ухабе из щели выпадает семечко. Он списывает это в убытки.':
    'At every bump a seed drops through. He writes it off as a loss.',
  'Ласточкино гнездо': "Swallow's Nest",
  'Ласточки летают на юг по его следу: сверху видна белая полоса цветов.':
    'Swallows follow his trail south: from above it is a white line of flowers.',
  'Дорожный колокол': 'Wayside Bell',
  'По этой полосе вышли из степи три каравана. Они и сложили святилище.':
    'That line led three caravans out of the steppe. They built this shrine.',
  'Табличка без имени': 'Nameless Tablet',
  'Здесь благодарят Того, Кто Прошёл. Он прочёл и позавидовал человеку.':
    'Here they thank the One Who Passed. He read it, and envied the fellow.',
  'Стоптанные сапоги': 'Worn Boots',
  'Сам он уверен, что не оставил следа. Просто он ни разу не оглянулся.':
    'He is sure he has left no trace. He has simply never looked back.',
})
