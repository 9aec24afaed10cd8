// The English of the cinema.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кинозал Экспресса': 'The Express Cinema',
  'Ролики и картины героев, которые путешествуют с вами': 'Reels and pictures of the heroes who travel with you',
  'Пока здесь пусто. Ролики героя появятся, когда он присоединится к вам.':
    "Nothing here yet. A hero's reels appear when the hero joins you.",
  Ролик: 'Reel',
  'Появление в Прыжке': 'Warp Entrance',
  'Картина эйдолонов': 'Eidolon Picture',
  'Открыто частей: {0} из {1}': 'Pieces unlocked: {0} of {1}',
  'Эйдолоны: {0} из {1}': 'Eidolons: {0} of {1}',
  'Просмотр не тратит ресурсы и не меняет сохранение.': "Watching costs nothing and doesn't change your save.",
  'Картина собрана настолько, сколько эйдолонов у героя сейчас.': 'The picture has as many pieces as the hero has Eidolons now.',
})
