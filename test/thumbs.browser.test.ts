// By thumb, on a phone: nothing is too low to be hit where the picture leaves room.
import { expect, onTestFinished, test, vi } from 'vitest'
import { commands, page } from 'vitest/browser'
import '../src/load.ts'
import battles from '../src/battle/screen/battle.look.ts'
import type { Scene } from '../src/look.ts'
import levelUp from '../src/screens/growth/hero/level-up.look.ts'
import messenger from '../src/screens/phone/messenger/messenger.look.ts'
import { aimed, liesOn, THUMB } from '../src/shell/aim.ts'
import { HGT } from '../src/shell/constants.ts'
import shell from '../src/shell/shell.look.ts'
import { useUi } from '../src/shell/test-ui.ts'
import { startTouchOverlay } from '../src/shell/touch/overlay.ts'

const it = useUi()

/** Plays the keys and the seconds of a scene. */
async function show({ show, play = '' }: Scene): Promise<void> {
  await show(it.ui)
  for (const word of play.split(' ').filter(Boolean)) {
    const [code, times = 1] = word.split('*')
    if (Number(word)) for (let t = 0; t < Number(word); t += 0.05) it.ui.update(0.05)
    else for (let i = 0; i < Number(times); i++) it.press(code)
  }
}

/** Hints stand close together at the foot of the picture; the keys beside it do the same. */
const FOOT = 430

test.each<[name: string, scene: Scene, least: number]>([
  ['speed, auto and pause of a battle', battles.battle, THUMB],
  ['the pause of a battle', battles['battle-pause'], 25],
  ['answers', shell['choice-lift'], THUMB],
  ['replies', messenger.messenger, THUMB],
  ['the − and + of books', levelUp['level-up'], THUMB],
  // Fourteen rows fill the picture.
  ['settings', shell.settings, 20],
])('a thumb hits %s', async (_name, scene, least) => {
  const { ui } = it
  const style = document.createElement('style')
  const [, pageStyle] = (await commands.readFile('index.html')).split(/<\/?style>/)
  style.textContent = (await commands.readFile('public/touch.css')) + pageStyle
  ui.root.id = 'game'
  document.body.append(style, ui.root)
  vi.stubGlobal('zlkui', ui)
  onTestFinished(() => {
    document.body.replaceChildren()
    vi.unstubAllGlobals()
  })
  await page.viewport(844, 390)
  ui.options.aspect = '16:9'
  startTouchOverlay()
  dispatchEvent(new Event('touchstart'))
  ui.applyRes()
  await show(scene)
  ui.render()
  const scale = ui.canvas.getBoundingClientRect().height / HGT
  const small: string[] = []
  for (const [i, zone] of ui.hits.entries()) {
    // What others lie on is hit between them.
    if (scale * zone.h >= THUMB || zone.y > FOOT || ui.hits.slice(i + 1).some((other) => liesOn(other, zone))) continue
    const x = zone.x + zone.w / 2
    let high = 0
    for (let y = 0; y < HGT * scale; y++) if (aimed(ui.hits, { x, y: (y + 0.5) / scale }, scale).zone === zone) high++
    if (high < least - 1) small.push(`${[zone.x, zone.y, zone.w, zone.h].map(Math.round)}: ${high}`)
  }
  expect(small).toEqual([])
})
