// The six portraits of the gallery. Each plays Kaiskyn's recording; the pair has something to say first.
import type { ScriptStep } from '../../script.ts'

const RECORDING = 'Кайскин (запись)'

const portrait = (first: string, second: string, flyhusi: string, skofyblak: string): ScriptStep[] => [
  { if: 'flyhusi_go&!chaos', jump: 'k' },
  '#rec',
  `kaiskyn=${RECORDING}|${first}`,
  `kaiskyn=${RECORDING}|${second}`,
  { end: true },
  '#k',
  `flyhusi|${flyhusi}`,
  `skofyblak|${skofyblak}`,
  { jump: 'rec' },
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
    'Здесь оставили зонтик. Смелый.',
    'Версия один и две дырки.',
  ),
  vo_p_gredas: portrait(
    'Два слова. Странный тип.',
    'Доказал, что его нет. Взносы платит вовремя.',
    'Смотрит так, будто уже ушёл.',
    'Удалил себя и оставил копию.',
  ),
  vo_p_shaglys: portrait(
    'Дарю четыре слова. Часы у меня. Опаздываю.',
    'Его часы отстают из вежливости. Пропускают остальных.',
    'Часы на портрете идут ленто. Одобряю.',
    'Это не ленто, это задержка сети.',
  ),
  vo_p_plodrix: portrait(
    'Построил город в банке. Город подал жалобу.',
    'Одно слово. Обоснованно.',
    'В банке под портретом шумят. Репетируют?',
    'Судятся.',
  ),
  vo_p_logas: portrait(
    'Чинит всё. Особенно целое.',
    'Три слова. Не пускать. Никогда.',
    'Рама держится на одном гвозде.',
    'Он её чинил.',
  ),
} satisfies Record<string, ScriptStep[]>
