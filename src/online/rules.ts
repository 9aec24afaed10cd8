// Profile cards, gifts and the guest game of a visit.
