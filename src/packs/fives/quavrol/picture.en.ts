// The English of Quavrol's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the title and the six pairs of picture.ts letter for letter, in the same order.
// Reword a Russian text there and its key must follow, or the entry no longer matches. The texts
// form one chain: the crack drops seeds, the seeds grow into the trail, the trail saves the
// caravans and they build the shrine, so a new wording has to keep those links.
addEnDict({
  'Гроб у святилища': 'The Coffin at the Shrine',
  'Чёрный гроб': 'The Black Coffin',
  'В днище гроба есть щель. Он всё собирается её заделать, да некогда.':
    "There is a crack in the coffin's floor. He keeps meaning to mend it.",
  'Белые цветы': 'White Flowers',
  'На каждом ухабе из щели выпадает семечко. Он списывает это в убытки.':
    'At every bump a seed drops through. He writes it off as a loss.',
  'Цветочный след': 'The Trail of Flowers',
  'Ласточки летают на юг по его следу: сверху видна белая полоса цветов.':
    'Swallows follow his trail south: from above it is a white line of flowers.',
  'Каменное святилище': 'The Stone Shrine',
  'По этой полосе вышли из степи три каравана. Они и сложили святилище.':
    'That line led three caravans out of the steppe. They built this shrine.',
  'Цветок на фронтоне': 'The Flower on the Gable',
  'Здесь благодарят Того, Кто Прошёл. Он прочёл и позавидовал человеку.':
    'Here they thank the One Who Passed. He read it, and envied the fellow.',
  'Золотой цветок': 'The Golden Flower',
  'Сам он уверен, что не оставил следа. Просто он ни разу не оглянулся.':
    'He is sure he has left no trace. He has simply never looked back.',
})
