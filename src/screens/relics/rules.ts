// Domain runs, the salvage and crafting of relics, synthesis.
