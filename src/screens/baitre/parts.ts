// What the papers of the squad exchange have in common.
import type { TextStyle } from '../../shell/widgets/text.ts'

/** Letters on paper. */
export const ink = (size: number, col: string, style?: TextStyle): TextStyle => ({ size, col, shadow: false, ...style })
