// What an entry that is still closed waits for, and how it says so.
import { inLang, t } from '../../core/language.ts'

export const MET = 'после знакомства с Zadavorero'

export const closedYet = (label: string, why: string = MET): string =>
  t(`«${label}» доступно ${why}.`, `"${inLang(label)}" is available ${inLang(why)}.`)
