// The question whether to begin the squad exchange before the story gets there.
import { t } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'
import { exchangeStartEarly } from '../../world/regions/baitre/event.ts'
import { MIVVEL } from '../../world/regions/baitre/tables.ts'
import { newsPage, pushNews } from '../phone/news.ts'
import { drawExchange } from './header.ts'

const paragraphs = (): string[] => [
  'История «Обмен отрядами» откроется сейчас, без главы «Квеклим-VI». Она не раскрывает сюжет Квеклима-VI.',
  t(
    `В Гревраре герои ниже ${MIVVEL.FLOOR} уровня сражаются как ${MIVVEL.FLOOR}-й уровень. Опыт начисляется по настоящему уровню.`,
    `On Grevrar, heroes below level ${MIVVEL.FLOOR} fight as if they were level ${MIVVEL.FLOOR}. They gain EXP by their real level.`,
  ),
  'Главу «Квеклим-VI» можно продолжить в любой момент.',
]

const drawEarly = newsPage({ title: 'Ранний доступ', picture: drawExchange, paragraphs, open: 'Открыть', later: 'Не сейчас' })

export function openEarlyExchange(ui: UI): void {
  pushNews(ui, 'exchange early', drawEarly, () => {
    if (!ui.game || !exchangeStartEarly(ui.game)) return
    ui.sfx('levelup')
    ui.toast('Хидрескан прислал сообщение.')
  })
}
