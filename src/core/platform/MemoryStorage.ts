/** A storage that lasts as long as the page. */
export class MemoryStorage implements Storage {
  #items = new Map<string, string>();

  get length() {
    return this.#items.size;
  }
  key(index: number) {
    // A Map keeps insertion order, so an index holds until that key or an earlier one is removed.
    return [...this.#items.keys()][index] ?? null;
  }
  getItem(key: string) {
    // Only a missing key gives null; a stored empty string comes back as it is.
    return this.#items.get(key) ?? null;
  }
  setItem(key: string, value: string) {
    this.#items.set(key, value);
  }
  removeItem(key: string) {
    this.#items.delete(key);
  }
  clear() {
    this.#items.clear();
  }
}
