// The English of Drahubrem's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Штаб разведки': 'Intelligence HQ',
  Документы: 'Documents',
  'Ей поручили вести списки пропавших за стеной. Графа «итог» пустовала.':
    'She was given the lists of those lost beyond the wall. "Outcome" was blank.',
  'Папки с делами': 'Case Folders',
  'Пустых граф она не выносит. В каждой папке появился лишний лист.':
    'She cannot bear a blank. Every folder has gained an extra page.',
  'Карта Мабрески': 'Map of Mabreska',
  'По этим листам все дошли. За краем карты у них посёлок, баня и коза.':
    'On those pages they all made it. Off the map they have a village and a goat.',
  'Окно в метель': 'Window on the Blizzard',
  'В метель она глядит в окно и волнуется, загнали ли козу.':
    'In a blizzard she looks out and worries whether they have got the goat in.',
  'Фото у монумента': 'Photo at the monument',
  'Одна вдова прочла и прислала снимок: «Передайте ему, вот кто про вас пишет».':
    'A widow read hers and took this photo: "Show him who writes about you all."',
  Шестерня: 'Gear',
  'Весной дозор нашёл за краем карты мельничное колесо. И козий след.':
    "In spring a patrol found a mill gear beyond the map's edge. And goat tracks.",
})
