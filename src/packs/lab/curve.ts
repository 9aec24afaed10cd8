// How the ultimates of both test heroes grow, from level 1 on.
export const ULT_CURVE = [1, 1.1, 1.2, 1.3, 1.4, 1.5, 1.625, 1.75, 1.875, 2, 2.1, 2.2]
