// The title's train is on show while the browser still reads the rest of the game: what this file imports comes first in the program.
import { fitCanvas, leftOf, makeStage, resScale, stageContext, toStage } from '../fit.ts'
import { playerOptions } from '../options.ts'
import { drawTitlePicture } from './picture.ts'

/** Keys pressed before the menu stands. */
const early: KeyboardEvent[] = []
const keep = (event: KeyboardEvent): void => void early.push(event)
addEventListener('keydown', keep)

export function earlyKeys(): readonly KeyboardEvent[] {
  removeEventListener('keydown', keep)
  return early
}

const root = document.getElementById('game')
if (!root) throw new Error('the page has no element "game"')
const canvas = makeStage(root)
const options = playerOptions()
fitCanvas(canvas, options, resScale(canvas, root, options))
const context = stageContext(canvas)
toStage(context, options)
drawTitlePicture(context, 0, leftOf(options))
context.resetTransform()
// The build ends the first script here.
performance.mark('first picture')

/** The page's element for the game, and the canvas with the picture. */
export const stage = { root, canvas }
