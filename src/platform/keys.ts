// Nothing to do: on phones the system handles the keys.
export {}
