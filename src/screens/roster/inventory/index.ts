// The inventory, the uses of its items, and the pickers that equip a hero from it.
import './use-flow.ts'
import './inventory.en.ts'
