// Cards about bonds, and about the dog who counts for them.
import type { Game } from '../../../../world/game.ts'
import { yurmItem } from '../../items/inventory.ts'
import { EMBLEM_IDS, ITEMS } from '../../items/table.ts'
import { pick } from '../../random.ts'
import { earn } from '../../run/purse.ts'
import { yurmSpecialSold } from '../../special/actions.ts'
import { yurmBest, yurmSpecial } from '../../special/state.ts'
import { BONDS } from '../../tables/bonds.ts'
import type { YurmRun } from '../../types.ts'
import { ANY, EARLY, gifts, giveHero, isVictory, pays } from '../blocks.ts'
import type { StratCards } from '../types.ts'

/** Emblems that the dog keeps for good. */
const DOG_SHOW = 3

/** A mentor whom the run doesn't have yet, or any. */
function giveMentor(game: Game, run: YurmRun): void {
  // Narrows the members in two steps, first to those still in the pool, then to those the run
  // lacks, and falls back to the first list when the second is empty. Both Mentor cards rely on
  // this to give someone even when every available member is already there.
  const { members } = BONDS.mentor
  // A member whose count in the pool is 0 drops out here and can't come back through the fallback
  // below.
  const left = members.filter((id) => run.pool[id] > 0)
  const fresh = left.filter((id) => !yurmBest(run, id))
  const ids = fresh.length ? fresh : left
  // With the pool empty of mentors nobody is given, and pick() is not called on an empty list.
  if (ids.length) giveHero(game, run, pick(run, ids))
}

/**
 * Raises the permanent allowance first, then adds up to three emblems to what the dog wears, and
 * only then lets yurmSpecialSold settle what fits. Settling before the emblems are pushed would
 * miss them.
 */
function dressDog(game: Game, run: YurmRun): void {
  const pet = yurmSpecial(run)
  // Takes the larger number instead of adding: a missing value becomes 3, and 3 stays 3 if this
  // runs again.
  pet.laiduthPerm = Math.max(DOG_SHOW, pet.laiduthPerm ?? 0)
  for (let n = 0; n < DOG_SHOW; n++) {
    // Worked out anew in each pass, so an emblem pushed a moment ago counts as worn and the same
    // bond is not drawn twice.
    const worn = pet.laiduth.map(({ id }) => ITEMS[id].bond)
    const left = EMBLEM_IDS.filter((id) => !worn.includes(ITEMS[id].bond))
    // The spread makes a new object for the dog with the perm mark on it. If the dog already wears
    // an emblem of every bond, the pass adds nothing, and fewer than three may come in all.
    if (left.length) pet.laiduth.push({ ...yurmItem(run, pick(run, left)), perm: true })
  }
  // What no longer fits goes back into the inventory.
  yurmSpecialSold(game, run)
  // Paid in full however many emblems were found.
  earn(run, 8)
}

/**
 * A card's hooks hold its rules: take runs when the card is chosen, plane at the start of a new
 * plane. A card with only a name and a text, like bondPower, has no rule in this table. patchwork
 * gets its name and its payment from pays(): a victory with 3 entries in fight.tiers brings 3
 * coins, one with 7 brings 5, and a fight without tiers brings none.
 */
export const bonds = {
  bookmark: {
    q: 's',
    pl: ANY,
    name: 'Страница с закладкой',
    text: 'Сразу кодекс эмблем: выберите одну из трёх. Закладкой служил чей-то бутерброд.',
    take: (game, run) => gifts(game, run, 'codex'),
  },
  kaiskynShow: {
    q: 's',
    pl: EARLY,
    name: 'Кукольный театр',
    text: 'Сразу Кайскин с 2★. Пока действует связь общества «Зомат», каждая ваша Кайскин с 3★ добавляет обществу звезду, хоть бы и из зала.',
    // The last argument is the star count. The extra star for the society is not granted by this
    // hook.
    take: (game, run) => void giveHero(game, run, 'kaiskyn', 2),
  },
  patchwork: {
    q: 'g',
    pl: ANY,
    ...pays('Лоскутное знамя', ({ out, fight }) => (isVictory(out) ? Math.min(5, Object.keys(fight.tiers ?? {}).length) : 0)),
    text: 'Победа над соперником приносит монету за каждую связь, которая действовала в бою, но не больше 5. Шили всем отрядом.',
  },
  bondPower: {
    q: 'g',
    pl: ANY,
    name: 'Мы знакомы',
    text: 'За каждую действующую связь отряд наносит на 5% больше урона и получает на 3% меньше. «Наставник» не в счёт, он всех знает по работе.',
  },
  laiduthCameo: {
    q: 'g',
    pl: EARLY,
    name: 'Гастроли Лайдут',
    text: 'Четыре узла Лайдут после каждой победы над соперником без грани гибели надевает случайный продвинутый предмет. Уходя, отдаёт вам всё. Пока в бою Перетрайн, он остаётся.',
    // Starts the visit with no gear and an end counted from the current step: taken at step 7, it
    // runs until 11. The assignment replaces a cameo that was already there.
    take(_game, run) {
      yurmSpecial(run).cameo = { gear: [], until: run.step + 4 }
    },
  },
  dogShow: {
    q: 'p',
    pl: ANY,
    name: 'Собачья выставка',
    text: 'Лайдут навсегда получает три случайные эмблемы, и связи считают его своим. Приз зрительских симпатий, 8 монет, забираете вы.',
    take: dressDog,
  },
  mentorship: {
    q: 'p',
    pl: ANY,
    name: 'Мастер и ученик',
    text: 'Открывает связь «Наставник» и сразу приводит двух её членов. Кто из них мастер, они выясняют.',
    take(game, run) {
      // Two separate calls, because each looks at the pool and the roster afresh. Once the first
      // mentor has joined, the second call prefers a different one.
      giveMentor(game, run)
      giveMentor(game, run)
    },
  },
  heirs: {
    q: 'p',
    pl: ANY,
    name: 'Наследники без завещания',
    text: 'Открывает связь «Наставник». Сейчас и в начале каждого нового измерения приходит её член и 10 монет наследства.',
    // The coins don't depend on the hero: if no mentor is left in the pool, the 10 still arrive.
    take(game, run) {
      giveMentor(game, run)
      earn(run, 10)
    },
    // Repeats the gift of take, so someone who takes the card and then enters two new planes has
    // had it three times, 30 coins in all.
    plane(game, run) {
      giveMentor(game, run)
      earn(run, 10)
    },
  },
} satisfies StratCards
