import { expect, onTestFinished, test, vi } from 'vitest'
import '../../load.ts'
import { DOCS } from '../../core/content/documents.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { sectionItems } from '../../screens/databank/model/sections.ts'
import { phoneRail, phoneTiles } from '../../screens/phone/menu/entries.ts'
import { confirmTitle } from '../../screens/phone/menu/leave.ts'
import { drawPhone, type PhoneFocus } from '../../screens/phone/menu/phone.ts'
import { profileSlots } from '../../screens/phone/profile/card.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { setGuest } from '../../world/scenes/party.ts'
import { newRosterEntry } from '../../world/state.ts'
import { richGame } from '../../world/test-rich-save.ts'
import { latestSlot } from '../saves/slot-records.ts'
import { slotNote } from '../saves/slots.ts'
import { useUi } from '../test-ui.ts'
import { docLines, openDoc } from './document.ts'

const it = useUi()
const { press, click } = it

const openMenu = (): PhoneFocus => {
  it.ui.newGame()
  it.ui.openMenu()
  return it.ui.top() as unknown as PhoneFocus
}

test('the tiles and the rail beside them form a ring', () => {
  const menu = openMenu()
  const after = (codes: string): (number | boolean)[] => {
    press(codes)
    return [menu.sel, menu.rail]
  }
  expect(after('ArrowRight ArrowUp')).toEqual([10, -1])
  expect(after('ArrowDown ArrowDown ArrowLeft')).toEqual([3, -1])
  expect(after('ArrowLeft ArrowUp')).toEqual([3, 8])
  expect(after('ArrowLeft')).toEqual([5, -1])
  expect(after('ArrowRight')).toEqual([5, 8])
  expect(after('ArrowRight')).toEqual([3, -1])
})

test('the keys go on from a row of the rail that was clicked', () => {
  const menu = openMenu()
  press('ArrowDown')
  click(612, 244)
  expect([menu.rail > 0, it.sounds.at(-1)]).toEqual([true, 'deny'])
  press('ArrowRight')
  expect([menu.sel, menu.rail]).toEqual([3, -1])
})

test('on the field a tap on "menu" opens the phone, and one on the little map the chart; a click does nothing', () => {
  const { ui } = it
  ui.newGame()
  Object.assign(ui.game!, { script: null, pending: null, scriptQueue: [] })
  it.click(570, 463)
  expect(ui.top()).toBeUndefined()
  const keys = document.createElement('div')
  keys.className = 'touch'
  document.body.append(keys)
  onTestFinished(() => keys.remove())
  // The hint's place depends on the names of the keys.
  for (let x = 546; x < 610 && !ui.top(); x += 8) it.click(x, 463)
  expect(ui.top()?.name).toBe('menu')
  ui.pop()
  it.click(60, 430)
  expect(ui.top()?.name).toBe('nav')
})

test('nobody falls upon a player who reads the phone', () => {
  const { ui } = it
  const game = richGame()
  ui.game = game
  game.loadMap('j_pregulast', null, { silent: true })
  ui.enterField()
  const foe = game.map.ents.find((ent) => ent.kind === 'enemy')!
  placePlayer(game, foe.x, foe.y - 1)
  const after = (seconds: number): string => {
    for (let left = seconds; left > 0; left -= 0.02) ui.update(0.02)
    return ui.mode
  }
  ui.openMenu()
  expect(after(4)).toBe('field')
  press('Escape')
  expect(after(4)).toBe('battle')
})

test('what is closed says when it opens', () => {
  openMenu()
  press('ArrowDown Enter')
  expect([it.toasts(), it.sounds.at(-1)]).toEqual([['«Прыжок» доступно после знакомства с Zadavorero.'], 'deny'])
  const { state } = it.ui.game!
  state.flags.express_intro = true
  expect(phoneTiles(it.ui).find(({ icon }) => icon === 'warp')!.why).not.toContain('Zadavorero')
  Object.assign(it.ui.game!.map.def, { safe: false })
  it.ui.game!.map.ents = []
  expect(phoneRail(it.ui)[5]).toMatchObject({ disabled: true, why: 'у якоря пространства или в городе' })
})

test('a phone on show does not react', () => {
  openMenu()
  it.ui.render()
  const before = it.ui.hits.length
  drawPhone(it.ui, it.ui.ctx, { sel: 0, rail: -1, railSel: 0 }, { preview: true })
  expect(it.ui.hits).toHaveLength(before)
})

test('the title keeps the game that could not be stored until the player insists', () => {
  openMenu()
  const { game } = it.ui
  // The first scene would begin anew, with nothing lost.
  game!.script = null
  game!.state.credits++
  confirmTitle(it.ui)
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError')
  })
  press('Enter')
  expect([it.ui.game, it.ui.top()?.sel, it.sounds.at(-1)]).toEqual([game, 1, 'deny'])
  press('ArrowLeft Enter')
  expect([it.ui.game, it.ui.mode, it.ui.screens]).toEqual([undefined, 'title', []])
})

test('leaving with the mouse stores the game', () => {
  openMenu()
  confirmTitle(it.ui)
  click(200, 250)
  expect([it.ui.mode, latestSlot(), slotNote('auto')]).toEqual(['title', 'auto', expect.stringContaining('ур. ')])
})

test('heroes stand in one order everywhere', () => {
  it.ui.newGame()
  const { state } = it.ui.game!
  const [a, b, c, d] = Object.keys(CHARS).filter((id) => !id.startsWith('grobrax'))
  state.roster = Object.fromEntries([d, c, b, a, 'grobrax'].map((id) => [id, newRosterEntry()]))
  state.party = ['grobrax', d]
  state.roster[c].fav = true
  expect(it.ui.rosterKeys()).toEqual(['grobrax', d, c, a, b])
})

test('who still sleeps is seen nowhere, and joins nobody', () => {
  it.ui.newGame()
  expect(it.ui.rosterKeys()).toEqual(['flyhusi'])
  expect(profileSlots(it.ui.game!).show).toEqual(['flyhusi', null, null])
  expect(sectionItems(it.ui.game!, 'chars').flatMap(({ id, got }) => (got ? id : []))).toEqual(['flyhusi'])
  setGuest(it.ui.game!, [])
  expect(it.ui.rosterKeys()).toEqual(['grobrax'])
})

test('a document scrolls to its end, then closes and answers', () => {
  it.ui.newGame()
  DOCS.t_long = { title: '', text: ['^a ^', ' ', '>a ^', ...Array(37).fill('b')].join('\n') }
  const close = vi.fn()
  openDoc(it.ui, 't_long', close)
  expect(docLines(it.ui, DOCS.t_long.text, 400, 12).slice(0, 3)).toEqual([
    { t: 'a ^', align: 'center' },
    { t: '', align: 'left' },
    { t: 'a ^', align: 'right' },
  ])
  expect(it.ui.game!.state.flags.doc_t_long).toBe(true)
  press('Enter Enter')
  expect(close).not.toHaveBeenCalled()
  press('Enter')
  expect([close.mock.calls.length, it.ui.screens]).toEqual([1, []])
  delete DOCS.t_long
})
test('a new game asks before it takes the place of the only save', () => {
  openMenu()
  confirmTitle(it.ui)
  press('Enter')
  press('Enter Enter')
  expect([it.ui.mode, it.ui.screens]).toEqual(['title', []])
  press('Enter ArrowUp Enter')
  expect(it.ui.mode).toBe('field')
})
