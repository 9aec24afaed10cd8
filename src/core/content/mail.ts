// Letters of the mailbox.
import { BRAND } from '../brand.ts'
import type { GiveRecord } from './rewards.ts'

export interface MailDef {
  id: string
  from: string
  title: string
  /** Flag that lets the letter come. */
  need?: string
  /** Claimed once. */
  give?: GiveRecord
  /** Paragraphs. */
  text: string[]
}

export const MAIL: MailDef[] = [
  {
    id: 'welcome',
    from: BRAND.team,
    title: 'С прибытием на борт',
    need: 'express_intro',
    give: { jade: 160, items: { exp1: 5 } },
    text: [
      'Здравствуйте, пассажир! Или багаж: проводник ещё уточняет.',
      'Спасибо, что не бросили станцию на середине. Мы старались, чтобы дальше бросать тоже не хотелось.',
      'К письму приложены нефрит и книги опыта. Нефрит меняют на Прыжки, книги читают героям вслух.',
    ],
  },
  {
    id: 'snow_kit',
    from: BRAND.team,
    title: 'Тёплые вещи',
    need: 'mabreska_intro',
    give: { credits: 5000, items: { soup: 3, medkit: 2 } },
    text: [
      'В Мабреска минус тридцать, и это к празднику.',
      'Мы собрали вам суп, аптечки и немного кредитов на шапку. Шапку Трикешал проверит лично.',
      'Если врагов много, посмотрите на значки над ними. Удар нужной стихией греет лучше супа.',
    ],
  },
  {
    id: 'lamp_oil',
    from: BRAND.team,
    title: 'Масло для лампы',
    need: 'underworld',
    give: { jade: 160, items: { aether1: 5 } },
    text: [
      'Внизу темно, поэтому пишем крупно.',
      'Световые конусы тоже растут: скормите им материалы из этого письма.',
      'И передайте привет Вайхо. Лучше издалека.',
    ],
  },
  {
    id: 'today',
    from: BRAND.team,
    title: 'Сегодня',
    need: 'ending',
    give: { jade: 500, items: { spass: 5 } },
    text: [
      'Праздник начался. Спасибо, что дошли до него вместе с городом.',
      'Гирлянды решили не снимать: привыкли. А календарь висит до сих пор, и листы с него отрывают по одному.',
      'К письму приложены нефрит и особые пропуски. Впереди ещё один рельс.',
    ],
  },
]
