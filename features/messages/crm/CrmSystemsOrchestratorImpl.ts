export interface CrmSystem {
  initialize(): Promise<void>;
}

/** Starts all CRM systems at once. One that fails doesn't stop the others. */
export class CrmSystemsOrchestratorImpl {
  private readonly crmSystems: CrmSystem[];

  constructor(crmSystems: readonly CrmSystem[] = []) {
    this.crmSystems = [...crmSystems];
  }

  async initialize(): Promise<void> {
    const outcomes = await Promise.allSettled(this.crmSystems.map((system) => system.initialize()));
    for (const { status } of outcomes) {
      if (status === 'rejected') {
        console.error('Failed to initialize CRM system: An error occurred during initialization.');
      }
    }
  }

  addCrmSystem(system: CrmSystem): void {
    this.crmSystems.push(system);
  }

  removeCrmSystem(system: CrmSystem): void {
    const index = this.crmSystems.indexOf(system);
    if (index >= 0) this.crmSystems.splice(index, 1);
  }

  getCrmSystems(): CrmSystem[] {
    return [...this.crmSystems];
  }
}
