// What is seen of the pack "saihy".
