// The squad of Baitre at home, when everybody is back where they belong.
import type { ScriptStep } from '../../script.ts'
import { talk } from '../talk.ts'

/**
 * Gives each of the four squad members a script of two lines for when the exchange is over. The
 * script name is written twice, as the property and as the first argument of talk, and the two
 * agree in all four entries; a renamed or copied entry needs both changed. Each line names its own
 * speaker before the bar, and the text after it is the key used in home.en.ts. The scripts join
 * the game when index.ts passes this object to addScripts, together with the other parts of the
 * story.
 */
export const home = {
  ax_home_pugrigre: talk('ax_home_pugrigre', {
    '': [
      'pugrigre|Наш диван хуже вашего. Зато на нём всегда кто-нибудь плачет. Привыкаешь, как к дождю.',
      'pugrigre|Заслуженный отдых, день первый. Уже дважды спас город. Чисто случайно, я шёл за хлебом.',
    ],
  }),
  ax_home_zibek: talk('ax_home_zibek', {
    '': [
      'zibek|Я сократила список долгов вдвое! Пишу мельче!',
      'zibek|Озеро до сих пор чистое! Туда ходят толпами! Никто не платит, но как они ходят!',
    ],
  }),
  ax_home_grorax: talk('ax_home_grorax', {
    '': [
      'grorax|Машина проснулась, будить больше некого. Прогноз на завтра: тоска, к полудню новый холм.',
      'grorax|Пугригре поставил мне восемьдесят девять. Два балла за то, что скучал. Их я повешу на стену.',
    ],
  }),
  ax_home_rageplo: talk('ax_home_rageplo', {
    '': [
      'rageplo|Пшик сегодня проглотил мой сапог. Вместе со мной пока не поднимает, но как старается!',
      'rageplo|Вмятина от той машины на месте. По вечерам я ставлю в неё чашку.',
    ],
  }),
} satisfies Record<string, ScriptStep[]>
