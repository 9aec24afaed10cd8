// The English of quests.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Восьмой зритель': 'Viewer Number Eight',
  'У Плагил семь зрителей, и все семеро её знают. Ей нужен хотя бы один незнакомый.':
    'Plagyl has seven viewers, and all seven know her. She needs at least one who does not.',
  'Посмотреть выступление Плагил': "Watch Plagyl's act",
  'Найти ведро на ярмарке': 'Find the bucket at the fair',
  'Ведро воды принесло двух новых зрителей и ушло на ярмарку в руках Квадик.':
    "A bucket of water brought two new viewers and left for the fair in Quadyk's arms.",
  'Прийти на представление': 'Come to the show',
  'Огонь и ведро впервые выступают вместе. Площадь уже полная.':
    'Fire and bucket are performing together for the first time. The square is full already.',
  'Последняя карточка': 'The Last Card',
  'Каталогу архива не хватает одной карточки. Архивариусу не хватает, чтобы её не было.':
    'The catalogue needs one more card. The archivist needs it not to have one.',
  'Сыграть с Греглайр в Куварн': 'Play a hand of Kuvarn with Greglair',
  'Осмотреть последний ящик каталога': 'Look into the last drawer of the catalogue',
  'Карточку нельзя писать и нельзя не написать. Веклайт уже точит карандаш.':
    "The card mustn't be written and mustn't be missing. Veklaith is already sharpening his pencil.",
})
