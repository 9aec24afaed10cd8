// The English of Rageplo's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Капустная страда': 'The Cabbage Harvest',
  'Первое попадание': 'The First Hit',
  'Однажды она всё-таки попала мечом, в кочан. Он сам налетел.':
    'Once she did hit something with her sword: a cabbage. It flew into it.',
  'Подбитый кочан': 'The Wounded Cabbage',
  'Кочан посмотрел на неё. Она унесла его с поля на руках и перевязала.':
    'The cabbage looked at her. She carried it off the field and bandaged it.',
  'Досмотр у ворот': 'Search at the Gate',
  'В город пронесла в шлеме. Страже сказала, что это запасная голова.':
    'She brought it to town in her helmet, and told the guard it was a spare head.',
  'Родовое знамя': 'The Family Banner',
  'Он зимовал в оружейной, под знаменем дома. Отец звал его «юноша».':
    'It wintered in the armoury, under the banner. Her father called it “young man”.',
  'Кулон богини': "The Goddess's Pendant",
  'Весной она помолилась и открыла окно. Он сделал над домом два круга.':
    'In spring she said a prayer and opened the window. It circled the house twice.',
  'Красные заколки': 'Red Hair Clips',
  'Каждую осень один кочан тихо тычется ей в заколку. Этого она не записывает.':
    'Each autumn one cabbage softly bumps her hair clip. That blow goes unrecorded.',
})
