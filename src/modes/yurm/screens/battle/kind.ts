// A fight of the auto-chess on the battle screen: all that it does in another way than any other.
import { bustCanvas } from '../../../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { floatAt } from '../../../../battle/screen/apply-event.ts'
import { keepAuto } from '../../../../battle/screen/auto.ts'
import { battleScreen } from '../../../../battle/screen/kinds.ts'
import { turnCell } from '../../../../battle/screen/placement.ts'
import { yurmAccept, yurmReplay } from '../../run/choices.ts'
import { yurmOwnHero } from '../../run/stats.ts'
import { openYurmBoard } from '../board/doors.ts'
import { yurmMusic } from '../kit/doors.ts'
import { K } from '../kit/palette.ts'
import { yurmStars } from '../kit/widgets.ts'
import { STRIP_PORTRAIT, yurmSummonIcon, yurmSummonPos } from './beside.ts'
import { yurmHud } from './hud.ts'
import { drawYurmResult, isLost } from './result.ts'
import { inYurm } from './shown.ts'

/** A lucky hit's number is among the newest texts. */
const NEWEST = 3

battleScreen('yurm', {
  // Its fights go on by themselves unless the player said no.
  auto: {
    get: ({ yurmAuto = true }) => yurmAuto,
    set(ui, on) {
      ui.yurmAuto = on
    },
  },
  heroOf: (game, { yurmU, charId }) => yurmU && yurmOwnHero(game, yurmU.id, charId),
  resultAsks: true,
  begin(ui, bt) {
    const fight = inYurm(ui)!
    // What stars and bonds have made of everybody is there from the first look on. Only blows are told.
    for (const u of [...fight.allies, ...fight.enemies]) {
      const struck = bt.queue.some((e) => e.t === 'dmg' && e.u === u)
      u.dHp = struck ? u.maxHp : u.hp
      u.dTough = struck ? u.maxTough : u.tough
      u.dShield = u.shield
    }
    for (const { kitId } of fight.yurmInfo.off) {
      const look = lookOf(kitId, ui.game)
      for (const size of [STRIP_PORTRAIT, turnCell(ui, 0).size, turnCell(ui, 1).size]) {
        bt.chores.now.push(() => bustCanvas(look, size))
      }
    }
  },

  battleKey: null,
  updateBattle: (previous) =>
    function (dt) {
      previous.call(this, dt)
      const near = this.bt?.yurmNear
      if (!near) return
      near.t -= dt
      if (near.t <= 0) this.bt!.yurmNear = undefined
    },
  applyEvent: (previous) =>
    function (e) {
      previous.call(this, e)
      const { bt } = this
      if (!bt || e.t !== 'dmg' || !e.lucky) return
      const text = `${e.crit ? '!' : ''}${e.v}`
      const float = bt.floats.slice(-NEWEST).findLast((shown) => shown.text === text)
      if (float) Object.assign(float, { text: `◆${text}`, col: K.gold })
      else floatAt(this, e.u, '◆', K.gold, 14)
    },

  drawBattle: (previous) =>
    function (c) {
      previous.call(this, c)
      const { bt } = this
      const fight = inYurm(this)
      if (bt && fight && bt.intro <= 0 && (!bt.ult || bt.ult.fading)) yurmHud(this, c, fight)
    },
  enemyHud: (previous) =>
    function (c, u, at) {
      previous.call(this, c, u, at)
      if (u.yurmStar < 2) return
      // Over the name of a foe that is aimed at, and over what the picked action would do.
      const above = (this.bt?.target === u ? 13 : 0) + (this.bt?.pv?.rows.has(u) ? 15 : 0)
      yurmStars(this, at.x, at.y - at.s - 33 - above, u.yurmStar, 4, 'center')
    },
  bossHud: (previous) =>
    function (c, u) {
      previous.call(this, c, u)
      if (u.yurmStar > 1) yurmStars(this, 460, this.wide() ? 38 : 14, u.yurmStar, 4, 'center')
    },
  standingOf: (previous) =>
    function (u) {
      return u.yurmU ? { text: `${u.yurmU.star}★`, col: K.gold } : previous.call(this, u)
    },
  unitPos: (previous) =>
    function (u) {
      return yurmSummonPos(this, u) ?? previous.call(this, u)
    },
  turnIcon: (previous) =>
    function (c, u, x, y, size) {
      // He looks like the spirit of a general.
      if (u.yurmBond === 'lord') previous.call(this, c, { ...u, id: 'lord', yurmBond: '' }, x, y, size)
      else if (!yurmSummonIcon(this, c, u, x, y, size)) previous.call(this, c, u, x, y, size)
    },

  drawResult: () =>
    function (c) {
      const out = this.bt?.result
      if (out) drawYurmResult(this, c, out)
    },
  closeResult: (previous) =>
    function () {
      const out = this.bt?.result
      previous.call(this)
      if (out?.yurm && !isLost(out.yurm)) this.yurmAfterBattle({ yurm: out.yurm })
    },
  // The run itself waits for the answer.
  loseOptions: () => () => ['Переиграть бой', 'Принять результат'].map((label) => ({ label, run() {} })),
  loseChoice: () =>
    function (index) {
      const { bt, game } = this
      if (!bt?.result || !game) return
      keepAuto(this)
      bt.result = null
      bt.loseSel = 0
      this.mode = 'field'
      this.lastBattle = undefined
      yurmMusic(this)
      if (index === 0) {
        yurmReplay(game)
        this.sfx('confirm')
        openYurmBoard(this)
        return
      }
      const out = yurmAccept(game)
      if (out) this.yurmAfterBattle({ yurm: out })
    },
})
