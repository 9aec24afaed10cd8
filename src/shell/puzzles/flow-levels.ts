// The boards of the magnetic flow puzzle. Cells are named by column and row; odd columns stand half a cell lower. Sides
// count clockwise from the top, 0 to 5.

export type FlowPlace = readonly [column: number, row: number]
export type FlowNode = readonly [column: number, row: number, side: number]

export interface FlowPuzzle {
  title: string
  place: string
  cols: number
  rows: number
  /** The first module and the side from which the power comes. */
  src: FlowNode
  /** The last module of each circuit and the side on which the circuit stands. */
  dst: readonly FlowNode[]
  /** A way for the current, from the first module to a last one. Others may be found. */
  paths: readonly (readonly FlowPlace[])[]
  /** Modules that don't turn. */
  fixed?: readonly FlowPlace[]
  /** Scatters the other modules and the first turns. */
  seed: number
}

const title = 'Соединитель магнитных потоков'

// biome-ignore format: a way reads better on one line
export const FLOW_PUZZLES: Readonly<Record<string, FlowPuzzle>> = {
  mf_workshop: {
    title, place: 'Мастерская «Рувралор»', cols: 3, rows: 3, src: [0, 1, 5], dst: [[2, 1, 1]], seed: 3,
    paths: [[[0, 1], [1, 1], [2, 1]]],
  },
  mf_vordulin: {
    title, place: 'Вордулин', cols: 5, rows: 4, src: [0, 2, 4], dst: [[4, 0, 1]], fixed: [[2, 1]], seed: 11,
    paths: [[[0, 2], [1, 2], [2, 2], [2, 1], [3, 1], [4, 1], [4, 0]]],
  },
  mf_mine: {
    title, place: 'Кестрода, центральный зал', cols: 4, rows: 4, src: [0, 0, 5], dst: [[3, 3, 2]], fixed: [[1, 1]], seed: 23,
    paths: [[[0, 0], [1, 0], [1, 1], [2, 1], [2, 2], [3, 2], [3, 3]]],
  },
  mf_rivet1: {
    title, place: 'Кемрит, Заброшенный рынок', cols: 4, rows: 3, src: [0, 2, 5], dst: [[3, 0, 2]], seed: 29,
    paths: [[[0, 2], [1, 2], [1, 1], [2, 1], [2, 0], [3, 0]]],
  },
  mf_rivet2: {
    title, place: 'Кемрит, торговая улица', cols: 5, rows: 4, src: [0, 0, 5], dst: [[4, 3, 2]], fixed: [[2, 1]], seed: 31,
    paths: [[[0, 0], [1, 0], [1, 1], [2, 1], [3, 1], [3, 2], [4, 2], [4, 3]]],
  },
  mf_pazuren: {
    title, place: 'Пазурен, Станция преобразования энергии', cols: 5, rows: 4, src: [0, 3, 5], dst: [[4, 0, 2]], fixed: [[2, 2]], seed: 37,
    paths: [[[0, 3], [1, 3], [1, 2], [2, 2], [2, 1], [3, 1], [3, 0], [4, 0]]],
  },
  mf_pazuren2: {
    title, place: 'Пазурен, восточная пещера', cols: 4, rows: 4, src: [0, 1, 5], dst: [[3, 2, 2]], seed: 41,
    paths: [[[0, 1], [1, 1], [1, 2], [2, 2], [3, 2]]],
  },
  mf_livekta1: {
    title, place: 'Ливекта, восточная платформа моста', cols: 5, rows: 3, src: [0, 0, 5], dst: [[4, 2, 2]], fixed: [[2, 1]], seed: 43,
    paths: [[[0, 0], [1, 0], [1, 1], [2, 1], [3, 1], [3, 2], [4, 2]]],
  },
  mf_livekta2: {
    title, place: 'Ливекта, западный переулок', cols: 5, rows: 4, src: [0, 2, 5], dst: [[4, 1, 2]], fixed: [[1, 1], [3, 0]], seed: 47,
    paths: [[[0, 2], [1, 2], [1, 1], [2, 1], [2, 0], [3, 0], [4, 0], [4, 1]]],
  },
  mf_trombalis1: {
    title, place: 'Тромбалис, восточный крюк', cols: 5, rows: 4, src: [0, 1, 5], dst: [[4, 3, 2]], fixed: [[2, 2]], seed: 53,
    paths: [[[0, 1], [1, 1], [1, 2], [2, 2], [2, 3], [3, 3], [4, 3]]],
  },
  mf_trombalis2: {
    title, place: 'Тромбалис, южная развилка', cols: 6, rows: 4, src: [0, 3, 5], dst: [[5, 0, 2]], fixed: [[2, 1], [4, 1]], seed: 59,
    paths: [[[0, 3], [1, 3], [1, 2], [2, 2], [2, 1], [3, 1], [4, 1], [4, 0], [5, 0]]],
  },
  mf_leisure: {
    title, place: 'Вордулин, Площадь отдыха', cols: 4, rows: 3, src: [0, 1, 5], dst: [[3, 1, 2]], seed: 17,
    paths: [[[0, 1], [1, 1], [2, 1], [3, 1]]],
  },
}
