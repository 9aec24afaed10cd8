// Whether the player watches something that is nobody else's business, such as a remembered scene.
import type { UI } from '../../shell/ui.ts'

/** Neither their own game is on the stage, nor a friend's. */
export const watching = ({ game }: UI): boolean => !!game?.passing && !game.guest
