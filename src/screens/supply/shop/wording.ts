// The shop's words for currencies, goods, waits and purchases.
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import type { SupplyGood, SupplyResult } from './shelves.ts'

export const TABS = [
  { id: 'starlight', label: 'Неугасаемый звёздный свет' },
  { id: 'embers', label: 'Неугасаемый пепел' },
] as const

/** As they stand after "Не хватает". */
export const CUR_NAME = {
  starlight: 'неугасаемого звёздного света',
  embers: 'неугасаемого пепла',
  jade: 'звёздного нефрита',
} as const

export const titleOf = ({ name, per }: SupplyGood): string => (per > 1 ? `${name} ×${fmt(per)}` : name)

export function shortWait(ms: number): string {
  const minutes = Math.max(0, Math.ceil(ms / 60_000))
  return minutes >= 60 ? t('1 ч.', '1 h') : t(`${minutes} мин.`, `${minutes} min`)
}

/** Minutes and seconds: 59:01, and 60:00 for a whole hour. */
export function countdown(ms: number): string {
  const seconds = Math.max(0, Math.ceil(ms / 1000))
  return [Math.floor(seconds / 60), seconds % 60].map((n) => String(n).padStart(2, '0')).join(':')
}

/** The refusal at a limit. A wait that ends in a full stop also ends the sentence. */
export function limitRefusal(wait: string): string {
  const rest = wait.replace(/\.$/, '')
  return t(`Лимит исчерпан. Обновление через ${rest}.`, `Limit reached. Restocks in ${rest}.`)
}

export function supplyDone({ x: { kind, name, per }, n, sup = 1, res, glow }: SupplyResult): string {
  const amount = fmt(n * per)
  if (kind === 'item') return `${inLang('Получено')}: ${inLang(name)} ×${amount}.`
  if (kind === 'credits') return t(`Получено: ${amount} кредитов.`, `Received: ${amount} credits.`)
  if (kind === 'cone') {
    const more = sup > 1 ? t(`, наложение S${sup}`, `, Superimposition S${sup}`) : ''
    return t(`Получен световой конус «${name}»${more}.`, `Received the Light Cone "${name}"${more}.`)
  }
  if (res === 'new') return t(`${name} присоединяется к экипажу!`, `${name} joins the crew!`)
  const back = glow ? t(`, +${glow} звёздного света`, `, +${glow} Starlight`) : ''
  return t(`${name}: эйдолон +1${back}.`, `${name}: Eidolon +1${back}.`)
}
