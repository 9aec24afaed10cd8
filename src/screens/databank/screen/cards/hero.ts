// A hero's card: the dossier, the stories, the voice and the abilities. Only what the story has yet to tell is closed.
import { RARITY } from '../../../../art/icons/rarity.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { fitLetters } from '../../../../shell/widgets/text.ts'
import type { Game } from '../../../../world/game.ts'
import { INFO, type InfoNeed } from '../../../roster/dossiers/info.ts'
import { infoLock } from '../../../roster/dossiers/locks.ts'
import { SkillsInfo } from '../../../roster/skills/model/nodes.ts'
import { rosterKeyOf, type SecItem } from '../../model/sections.ts'
import type { BankScreen } from '../bank-screen.ts'
import { type Body, TONE } from '../panels.ts'
import { type Card, drawPages, pageKey } from './card.ts'

const PAGES = ['Досье', 'Истории', 'Озвучка', 'Навыки']
const NODES = ['basic', 'skill', 'ult', 'talent', 'tech']

/** A text of a dossier, with its headings and quotations. */
function prose(body: Body, game: Game, text: string, col: string = TONE.text): void {
  for (const part of game.fill(text).split('\n')) {
    if (part[0] === '#') body.add(part.slice(1).trim(), { col, bold: true })
    else if (part[0] === '~') body.add(part.slice(1).trim(), { col: TONE.dimmer, indent: 12 })
    else body.add(part, { col })
  }
}

/** The archive asks neither for the hero's level nor for the crew. */
const waits = (game: Game, key: string, need?: InfoNeed): string | undefined => infoLock(game, key, { flag: need?.flag })

/** Under its heading stands the piece, or what it takes to open it. */
function piece(body: Body, game: Game, key: string, heading: string, { text, need }: { text: string; need?: InfoNeed }): void {
  const lock = waits(game, key, need)
  body.heading(heading)
  if (lock) body.add(lock, { col: TONE.grey })
  else prose(body, game, text)
  body.gap()
}

function dossier(body: Body, game: Game, key: string, page: number): void {
  const { about, story, voice, battle } = INFO[key]
  if (page === 0) {
    prose(body, game, about)
    if (story[0] && !waits(game, key, story[0].need)) prose(body.gap(), game, story[0].text, TONE.dimmer)
  } else if (page === 1) {
    for (const [i, part] of story.entries()) piece(body, game, key, `История персонажа ${i + 1}`, part)
  } else {
    for (const line of [...voice, ...battle]) {
      if ('t' in line) piece(body, game, key, t(`«${game.fill(line.t)}»`, `"${game.fill(line.t)}"`), line)
    }
  }
}

function abilities(body: Body, game: Game | undefined, id: string): void {
  for (const node of NODES) {
    const { cat, forms = [] } = SkillsInfo.buildNode(game, rosterKeyOf(id), id, node) ?? {}
    for (const { badge, title, tag, short, full } of forms) {
      const [first] = full.split('\n\n')
      body.heading(`${badge || inLang(cat?.badge ?? '')}: ${title} [${tag}]`).add(short)
      if (first !== short) body.add(first, { col: TONE.greyBlue })
      body.gap()
    }
  }
}

function openHero({ ui }: BankScreen, { id }: SecItem): void {
  ui.sfx('select')
  ui.openChars(rosterKeyOf(id))
}

export const heroCard: Card = {
  body: { top: 104, h: 270, pitch: 14 },

  draw(s, c, { x, y, w, h }, item) {
    const { ui } = s
    const { id, label, got } = item
    const { path, elem, rarity } = CHARS[id]
    const standing = ` · ${inLang(got ? 'В отряде' : 'Запись архива')}`
    const faction = inLang(INFO[rosterKeyOf(id)]?.faction ?? 'Redezudi zezevira')
    ui.portraitCard(c, lookOf(id, s.game), x, y + 12, 58, { elem, border: RARITY[rarity] })
    ui.text(label, x + 68, y + 14, { size: 13, bold: true, col: TONE.light })
    ui.text(`${inLang(PATHS[path].name)} · ${inLang(ELEMENTS[elem].name)}`, x + 68, y + 35, { size: 10, col: TONE.gold })
    fitLetters(ui.measure(faction + standing, 9) <= w - 68, () => {
      const shown = ui.clip(faction, w - 68 - ui.measure(standing, 9), 9)
      ui.text(shown + standing, x + 68, y + 53, { size: 9, col: got ? C.ok : TONE.greyBlue })
    })
    drawPages(s, PAGES, x, y + 76, w)
    if (got) ui.button(x, y + h - 30, w, 22, 'Открыть экран персонажа', () => openHero(s, item), { size: 10, active: true })
  },

  write(body, { game, subTab }, { id }) {
    const key = rosterKeyOf(id)
    if (subTab === PAGES.length - 1) abilities(body, game, id)
    else if (game && INFO[key]) dossier(body, game, key, subTab)
  },

  key(s, item, key) {
    if (key === 'ok' && item.got) openHero(s, item)
    else pageKey(s, key, PAGES.length)
  },
}
