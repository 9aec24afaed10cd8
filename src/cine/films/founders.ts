// The museum's three recordings in amber, heard to their ends.
import { CINES } from '../shots.ts'
import { archive } from './whole-shots.ts'

Object.assign(CINES, {
  c_founders1: {
    shots: [
      archive(
        ['townsman=Брондил|Мы пришли на эту землю, чтобы...', 'townsman=Брондил|...спросить дорогу. Это ведь не Приморская?'],
        [['townsman', 160]],
      ),
      archive(
        [
          'townswoman=Фескине|Ты сказал: выходим, я узнаю эти места.',
          'guard=Драумор|Поезд ушёл. Следующий, пишут, когда построят станцию.',
        ],
        [
          ['townswoman', 90],
          ['townsman', 160, true],
          ['guard', 235, true],
        ],
      ),
    ],
  },
  c_founders2: {
    shots: [
      archive(['clerk=Квистел|Кто за то, что мы...', 'clerk=Квистел|...понятия не имеем, что делать?'], [['clerk', 160]]),
      archive(
        ['clerk=Квистел|Единогласно.', 'townswoman=Фескине|Ох, как полегчало. Я думала, я одна.'],
        [
          ['townsman', 50],
          ['townswoman', 105],
          ['clerk', 160],
          ['guard', 215, true],
          ['mu_setter', 270, true],
        ],
      ),
    ],
  },
  c_founders3: {
    shots: [
      archive(
        [
          'townswoman=Фескине|Передайте потомкам, что завтра...',
          'townswoman=Фескине|...будет видно. А сейчас подвиньтесь к огню.',
        ],
        [['townswoman', 160]],
      ),
      archive(
        ['miner=Первый истопник|Вставайте, дачники. Солнце.', 'townsman=Брондил|Все живы? Все шестеро? Это надо отпраздновать.'],
        [
          ['miner', 90],
          ['townsman', 180, true],
          ['townswoman', 240, true],
        ],
      ),
    ],
  },
})
