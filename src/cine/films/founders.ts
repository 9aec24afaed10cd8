// The museum's three recordings in amber, heard to their ends.
import { CINES } from '../shots.ts'
import { inAmber, net, paper } from './camp.ts'
import { face } from './direction.ts'
import * as shot from './founders-shots.ts'

const GLINT = [[0.05, 'glint']] as const

Object.assign(CINES, {
  c_founders1: {
    shots: [
      { d: 3.4, draw: inAmber(shot.address), sub: [[0.2, 'townsman=Брондил|Мы пришли на эту землю, чтобы...']], sfx: GLINT },
      {
        d: 5,
        draw: inAmber(
          face(
            'camp',
            'townsman',
            {
              size: 144,
              side: 'r',
              dim: 0.1,
              holds: (S) => net(S, 0, 0, { rot: -0.1, s: 2, flip: true }),
            },
            {
              moods: [
                [0, { mood: 'blank' }],
                [2.6, { mood: 'smile' }],
              ],
              speaks: [0, 2.4],
            },
          ),
        ),
        sub: [[0, 'townsman=Брондил|...спросить дорогу. Это ведь не Приморская?']],
      },
      {
        d: 3.4,
        draw: inAmber(shot.wrongStation),
        sub: [[0.2, 'townswoman=Фескине|Ты сказал: выходим, я узнаю эти места.']],
        sfx: GLINT,
      },
      {
        d: 5,
        draw: inAmber(
          face(
            'camp',
            'guard',
            { size: 144, side: 'l', dim: 0.1, holds: (S) => paper(S, 0, 0, { rot: 0.1 }) },
            {
              moods: [
                [0, { mood: 'serious' }],
                [2.8, { mood: 'blank' }],
              ],
              speaks: [0, 2.6],
            },
          ),
        ),
        sub: [[0, 'guard=Драумор|Поезд ушёл. Следующий, пишут, когда построят станцию.']],
      },
    ],
  },
  c_founders2: {
    shots: [
      { d: 3.4, draw: inAmber(shot.question), sub: [[0.2, 'clerk=Квистел|Кто за то, что мы...']], sfx: GLINT },
      {
        d: 5,
        draw: inAmber(
          face(
            'camp',
            'clerk',
            { size: 144, side: 'r', dim: 0.1, holds: (S) => paper(S, 0, 0, { rot: -0.1 }) },
            {
              moods: [
                [0, { mood: 'serious', ...shot.COATED }],
                [2.4, { mood: 'gentle', blush: true, ...shot.COATED }],
              ],
              speaks: [0, 2.2],
            },
          ),
        ),
        sub: [[0, 'clerk=Квистел|...понятия не имеем, что делать?']],
      },
      { d: 3.4, draw: inAmber(shot.vote), sub: [[0.2, 'clerk=Квистел|Единогласно.']], sfx: GLINT },
      {
        d: 5,
        draw: inAmber(
          face(
            'camp',
            'townswoman',
            { size: 144, side: 'l', dim: 0.1 },
            {
              moods: [
                [0, { mood: 'gentle', closed: true }],
                [0.8, { mood: 'smile' }],
              ],
              speaks: [0, 2.6],
            },
          ),
        ),
        sub: [[0, 'townswoman=Фескине|Ох, как полегчало. Я думала, я одна.']],
      },
    ],
  },
  c_founders3: {
    shots: [
      { d: 3.4, draw: inAmber(shot.message), sub: [[0.2, 'townswoman=Фескине|Передайте потомкам, что завтра...']], sfx: GLINT },
      {
        d: 5,
        draw: inAmber(
          face(
            'camp',
            'townswoman',
            { size: 150, side: 'r', dim: 0.1 },
            {
              moods: [
                [0, { closed: true, mouth: 'open' }],
                [0.9, { mood: 'smile' }],
              ],
              speaks: [1, 3.4],
              still: true,
            },
          ),
        ),
        sub: [[0.2, 'townswoman=Фескине|...будет видно. А сейчас подвиньтесь к огню.']],
      },
      { d: 3.4, draw: inAmber(shot.firstMorning), sub: [[0.2, 'miner=Первый истопник|Вставайте, дачники. Солнце.']], sfx: GLINT },
      {
        d: 5,
        draw: inAmber(
          face(
            'camp',
            'townsman',
            { bgo: { sun: true }, size: 144, side: 'r', dim: 0, under: shot.theOthers },
            { moods: [[0, { mood: 'smile' }]], speaks: [0, 3] },
          ),
        ),
        sub: [[0, 'townsman=Брондил|Все живы? Все шестеро? Это надо отпраздновать.']],
      },
    ],
  },
} satisfies typeof CINES)
