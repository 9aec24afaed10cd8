// What Klidryfax's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { traceRatio } from '../../../core/trace-levels.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

/** What the signature adds to the damage that its foe takes, by the level of the skill. */
const signature = (): number[] =>
  Array.from({ length: 12 }, (_, i) => TUNING.klidryfaxMark + 0.2 * (traceRatio('skill', i + 1) - 1))

describeKit('klidryfax', {
  skill: told(({ share, curve }) => [
    t(
      'Клидрифакс зачитывает права дважды, второй раз громче и с огнём прикрытия.',
      'Klidryfax reads the rights twice, the second time louder and with covering fire.',
    ),
    t(
      `Наносит цели квантовый урон в ${share('dmg')} атаки. Враг получает Сигнатуру и Оковы на 2 своих хода, а гиноиды стреляют сразу.`,
      `Deals Quantum DMG of ${share('dmg')} of ATK to the target. The enemy gets the Signature, and Shackles for 2 of its turns, and the gynoids fire at once.`,
    ),
    t(
      `Под Сигнатурой враг получает на ${curve(signature())} больше урона, со следом A2 ещё больше. С эйдолоном VI Оковы держатся на 1 ход дольше.`,
      `The enemy with the Signature takes ${curve(signature())} more DMG, and still more with trace A2. With Eidolon VI the Shackles last 1 turn longer.`,
    ),
  ]),
})
