// The heroes of the pack "saihy": their rows and their rules in battle.
