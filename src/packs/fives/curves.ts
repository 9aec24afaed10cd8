// How the numbers of the pack's heroes grow with their levels.

/** How numbers grow from level 1 on: those of healing, and those that start at a half. */
export const GENTLE = [0.6667, 0.7083, 0.75, 0.7917, 0.8333, 0.8667, 0.9, 0.9333, 0.9667, 1, 1.0333, 1.0667]
export const STEEP = [0.5, 0.55, 0.6, 0.65, 0.7, 0.75, 0.8125, 0.875, 0.9375, 1, 1.05, 1.1]

/** A number, as it is written for level 10, at each level. */
export const along = (curve: readonly number[], value: number): number[] => curve.map((share) => share * value)
