// Domain runs, the salvage and crafting of relics, synthesis.
import './rules/stock.ts'
import './rules/recommendations.ts'
import './rules/sale.ts'
import './rules/relics.en.ts'
