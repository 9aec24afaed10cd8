// How near a five-star is, told as the weather on a tear-off calendar, and the guarantee, told by a pair of glasses.
import type { Context } from '../../art/canvas.ts'
import { ell, line, rect } from '../../art/shapes.ts'
import { inLang, t } from '../../core/language.ts'
import { plural } from '../../core/plural.ts'
import { percent } from '../../core/trace-texts.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { Odds } from '../screen/terms.ts'
import { fog, INK } from './colours.ts'

/**
 * One value for each weather entry; `weatherIcon` draws a sun for 'sun' and the same cloud for the
 * other three, with additions for rain and fog.
 */
type Sky = 'sun' | 'cloud' | 'rain' | 'fog'

/** Each holds while more draws than its threshold are left. */
const WEATHER: readonly (readonly [threshold: number, label: () => string, icon: Sky])[] = [
  [30, () => t('Ясно', 'Clear'), 'sun'],
  [15, () => t('Облачно', 'Cloudy'), 'cloud'],
  [6, () => t('Дождь', 'Rain'), 'rain'],
  [0, () => inLang('Туман'), 'fog'],
]
/**
 * The search takes the first row whose threshold is below `left`, so the rows must stay in falling
 * order. With 31 left it gives the sun, but 30 already gives the cloud, because 30 < 30 fails and
 * 15 < 30 holds. At 0 no row matches, and the fallback gives the last one, the fog.
 */
export const weatherOf = (left: number) => WEATHER.find(([threshold]) => threshold < left) ?? WEATHER[WEATHER.length - 1]

const SUN = '#ffcc40'
const DROP = '#6ab0ff'
const SHEET = { paper: '#f2ece0', band: '#c8243a', ring: '#8a8478', near: '#b88a10' }

/**
 * The sun returns early; the other kinds share three overlapping puffs.
 */
function weatherIcon(c: Context, kind: Sky, x: number, y: number, time: number): void {
  if (kind === 'sun') {
    ell(c, SUN, x, y, 6, 6)
    for (let i = 0; i < 8; i++) {
      // Eight rays stand 45 degrees apart, and the added time turns them all together.
      const angle = (i * Math.PI) / 4 + 0.4 * time
      rect(c, SUN, x + 9 * Math.cos(angle) - 1, y + 9 * Math.sin(angle) - 1, 2, 2)
    }
    return
  }
  for (const [dx, dy, r] of [
    [-4, 1, 5],
    [3, -1, 6],
    [8, 2, 4],
  ])
    ell(c, kind === 'fog' ? '#d8c870' : '#c8d0e0', x + dx, y + dy, r, r)
  // The remainder keeps each drop within 6 pixels of fall, and 5 * i staggers them: at time 0 the
  // four start at 0, 5, 4 and 3.
  if (kind === 'rain') for (let i = 0; i < 4; i++) rect(c, DROP, x - 6 + 4 * i, y + 7 + ((30 * time + 5 * i) % 6), 1, 3)
  if (kind === 'fog') for (let i = 0; i < 3; i++) rect(c, fog(0.8), x - 9 + 3 * (i % 2), y + 7 + 3 * i, 20, 1.5)
}

function glasses(c: Context, x: number, y: number, on: boolean, time: number): void {
  const rim = on ? '#f0c020' : '#5a5a6a'
  const lens = on ? `rgba(255, 220, 90, ${(0.25 + 0.1 * Math.sin(3 * time)).toFixed(2)})` : 'rgba(40, 40, 60, 0.6)'
  line(c, rim, 2, x - 2, y - 1, x + 2, y - 1)
  for (const left of [x - 16, x + 2]) {
    rect(c, lens, left, y - 5, 14, 10)
    // `strokeRect` takes no colour of its own but uses the stroke style the context holds at that
    // moment, so the calls before it matter.
    c.strokeRect(left, y - 5, 14, 10)
  }
}

export function drawCalendar(ui: UI, c: Context, x: number, y: number, w: number, { left5, left4 }: Odds): void {
  const [, label, icon] = weatherOf(left5)
  rect(c, SHEET.paper, x, y, w, 100)
  rect(c, SHEET.band, x, y, w, 18)
  // The number of rings follows the width: 118 gives floor(104 / 19) = 5 and 156 gives 7, so the
  // last ring stays on the sheet.
  for (let i = 0; i < Math.floor((w - 14) / 19); i++) rect(c, SHEET.ring, x + 10 + 19 * i, y - 3, 3, 6)
  const print = { align: 'center', shadow: false } as const
  ui.text('ПРОГНОЗ · САЙХИ', x + w / 2, y + 5, { ...print, size: 9, bold: true, col: '#fff' })
  ui.text(String(left5), x + 0.34 * w, y + 26, {
    ...print,
    size: 34,
    bold: true,
    serif: true,
    col: icon === 'fog' ? SHEET.near : INK,
  })
  weatherIcon(c, icon, x + w - 26, y + 42, ui.t)
  // The English text holds only the noun, since the number stands above it in large print.
  const days = t(`${plural(left5, 'день', 'дня', 'дней')} до тумана`, `${left5 === 1 ? 'day' : 'days'} until the fog`)
  ui.text(days, x + w / 2, y + 68, { ...print, size: 10, col: '#4a4250' })
  ui.text(`${label()}${t(' · до 4★: ', ' · to 4★: ')}${left4}`, x + w / 2, y + 84, { ...print, size: 9, col: '#6a6270' })
}

/** Under the calendar that begins at (x, y). The backing grows with a long name, so that the rule is never cut. */
export function drawGuarantee(ui: UI, c: Context, x: number, y: number, w: number, { sure, five }: Odds, name: string): void {
  const text = sure
    ? t(`Очки надеты: следующий 5★ точно ${name}`, `Glasses on: the next 5★ is surely ${name}`)
    : t(`5★: ${percent(five)} на ${name}. Промах наденет очки.`, `5★: ${percent(five)} for ${name}. A miss puts the glasses on.`)
  // Width, size and boldness must match those given to `paragraph` below, or the count would
  // differ from the lines drawn. Four lines make a backing of 12 + 44 = 56, while three would make
  // 45 and get the minimum of 48.
  const lines = ui.wrap(text, w - 50, 9, sure).length
  rect(c, 'rgba(4, 6, 26, 0.62)', x - 4, y + 104, w + 8, Math.max(48, 12 + 11 * lines))
  glasses(c, x + 26, y + 124, sure, ui.t)
  paragraph(ui, text, x + 50, y + 110, w - 50, 99, { size: 9, step: 11, bold: sure, col: sure ? C.gold : C.sub })
}
