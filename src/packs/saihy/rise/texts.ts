// What Thutuvrak's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('rise', {
  ult: told(({ share, stat }) => [
    t(
      'Тутуврак протягивает микрофон в зал, и отряд обнаруживает, что знает слова.',
      'Thutuvrak holds the microphone out, and the party finds that it knows the words.',
    ),
    t(
      `Анализ всех врагов на 2 хода. Союзники на 2 хода получают +${stat('dmgP')} урона и +${stat('spdP')} скорости и каждый ход лечатся на ${share('hot')} макс. HP Тутуврак.`,
      `Analysis of all enemies for 2 turns. For 2 turns allies gain +${stat('dmgP')} DMG and +${stat('spdP')} SPD, and heal by ${share('hot')} of Thutuvrak's Max HP each turn.`,
    ),
    t(
      'Со следом A4 припев повышает и крит. урон, с эйдолоном I Анализ длится на 1 ход дольше.',
      'With trace A4 the chorus raises CRIT DMG too, and with Eidolon I Analysis lasts 1 turn longer.',
    ),
  ]),
})
