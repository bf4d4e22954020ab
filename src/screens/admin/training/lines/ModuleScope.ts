/** The module whose lines are being managed, and the program in whose tab that happens. */
export interface ModuleScope {
  /** As the module's record has it, dotted or not. */
  module: string;
  /** Missing in the tab of the modules that have none. */
  program?: string;
  /** The modules of that tab. */
  modules: { value: string; text?: string }[];
}
