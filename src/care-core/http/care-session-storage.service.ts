import { Injectable } from '@angular/core';

export enum SessionStorageKey {
  SELECTED_COMPANY_VCN = 'selectedCompanyVcn',
  SELECTED_MOCK_VCN = 'selectedMockVcn',
}

@Injectable({ providedIn: 'root' })
export class CareSessionStorageService {
  setValue(key: SessionStorageKey, value: string): void {
    sessionStorage.setItem(key, value);
  }

  getStringValue(key: SessionStorageKey): string | null {
    return sessionStorage.getItem(key);
  }

  removeKey(key: SessionStorageKey): void {
    sessionStorage.removeItem(key);
  }
}
