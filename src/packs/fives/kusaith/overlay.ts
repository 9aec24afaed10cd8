// How long Kusaith's offering lasts, and how many heals are left in it.
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import { MINT, notice } from '../stage.ts'
import { PROVISION } from '../titles.ts'

// Shows the state of the offering in three places: a notice by the commands, a short tag and an
// entry in the list of states. All three read the same two flags, prov for the turns left and
// provN for the heals left, and prov alone decides whether anything is shown. Nothing here changes
// the flags.
onScreen('kusaith', {
  passing: ['Заседание продлено'],
  commands(ui, _c, { flags: { prov, provN: left = 0 } }, x, y) {
    // Built before prov is tested, so the default of 0 gives plural a number even when there is no
    // offering. Both languages are given here, as Russian needs three forms: 1 лечение, 2 лечения,
    // 5 лечений.
    const text = t(
      `Жертвенность жизни: ${left} ${plural(left, 'лечение', 'лечения', 'лечений')}`,
      `Life's Offering, heals left: ${left}`,
    )
    if (prov) notice(ui, text, x, y, MINT)
  },
  // With prov 2 and provN 6 this reads «Жертв. 2 · 6». The pattern in row.en.ts repeats the
  // wording and the dot, so they have to change together. Without an offering the list holds a
  // falsy value in place of the tag.
  firstTags: ({ flags: { prov, provN = 0 } }) => [prov && `Жертв. ${prov} · ${provN}`],
  // The sentence has its own pattern in row.en.ts with the number of heals left open. An unset
  // provN is shown as 0.
  states: ({ flags: { prov, provN } }) => [
    prov && {
      name: PROVISION,
      turns: prov,
      text: `Лечит союзников в начале хода и после абсолютной техники. Осталось лечений: ${provN ?? 0}.`,
    },
  ],
})
