// The six portraits of the gallery. Each plays Kaiskyn's recording, and the pair has something to say to it.
import type { ScriptStep } from '../../script.ts'

const RECORDING = 'Кайскин (запись)'

const portrait = (first: string, second: string, flyhusi: string, skofyblak: string): ScriptStep[] => [
  `kaiskyn=${RECORDING}|${first}`,
  `kaiskyn=${RECORDING}|${second}`,
  { if: 'flyhusi_go&!chaos', jump: 'pair' },
  { end: true },
  '#pair',
  `flyhusi|${flyhusi}`,
  `skofyblak|${skofyblak}`,
]

export const portraits = {
  vo_p_kaiskyn: portrait(
    'Даю три слова. Это я. Дальше.',
    'Остальное в буклете. Буклет раскуплен. Мной.',
    'Портрет смотрит на дверь.',
    'Под рамкой камера. Помашем.',
  ),
  vo_p_dryblaife: portrait(
    'Даю пять слов. Придумал зонтик от метеоров. Жив.',
    'Зонтик тоже. Стоит в углу.',
    'Смелый зонтик.',
    'Версия один и две дырки.',
  ),
  vo_p_gredas: portrait(
    'Два слова. Странный тип.',
    'Доказал, что его нет. Взносы платит вовремя.',
    'Вот кто умеет уходить.',
    'Удалил себя и оставил копию.',
  ),
  vo_p_shaglys: portrait(
    'Дарю четыре слова. Часы у меня. Опаздываю.',
    'Его часы отстают из вежливости. Пропускают остальных.',
    'Ленто. Одобряю.',
    'Это не вежливость, это задержка сети.',
  ),
  vo_p_plodrix: portrait(
    'Построил город в банке. Город подал жалобу.',
    'Одно слово. Обоснованно.',
    'Они там репетируют?',
    'Они там судятся.',
  ),
  vo_p_logas: portrait(
    'Чинит всё. Особенно целое.',
    'Три слова. Не пускать. Никогда.',
    'Родственная душа нашему грузу.',
    'Нет. Этот ломал вручную.',
  ),
} satisfies Record<string, ScriptStep[]>
