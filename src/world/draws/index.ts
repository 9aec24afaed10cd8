// Draws: banners, dice, results and the log.
import './banners.ts'
import './log.ts'
import './warp.ts'
