// How far a lost fight had come, in percent.
import { TUN } from '../../tables/tuning.ts'

/** What falls short of the least that counts never looks as if it had reached it. */
export const progressPct = (progress: number): number => (progress < TUN.minProgress ? Math.floor : Math.round)(100 * progress)
