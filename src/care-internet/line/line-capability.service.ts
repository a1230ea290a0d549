/*
 * Asks the back end what the network can deliver at an address and turns the answer into the model
 * for the pages. The technology and speeds pass through unchanged, while the planned expansion is
 * renamed and checked for completeness on the way.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Language } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

/** What the network offers at an address. Speeds are in kbit/s. */
export interface AvailableCapabilityModel {
  technology?: string;
  maxDownSpeed?: number;
  maxUpSpeed?: number;
  minDownSpeed?: number;
  minUpSpeed?: number;
  /** Only where an expansion of the network is planned. */
  expansions?: Expansions;
}

export type Expansions = Record<Language, ExpansionModel>;

interface ExpansionModel {
  header?: string;
  description?: string;
  slogan?: string;
}

@Injectable({ providedIn: 'root' })
export class LineCapabilityService {
  private readonly http = inject(HttpClient);

  /** The address id is the `zorinId` of a bundle. */
  getAvailableCapability(addressId: string): Observable<AvailableCapabilityModel> {
    return this.http
      .get<CapabilityDto>(backEndAddress`/qox/rir/line-capability/v1/availableCapability?addressId=${addressId}`, {
        headers: { consumer: 'INTERNET_HUB' },
      })
      .pipe(map(mapToAvailableCapabilityModel));
  }
}

/**
 * The answer calls the expansion `extension`, and may leave it out, send null or lack some
 * languages.
 */
interface CapabilityDto extends Omit<AvailableCapabilityModel, 'expansions'> {
  extension?: Partial<Expansions> | null;
}

/**
 * Without an `extension`, `expansions` is undefined and no language is checked.
 */
function mapToAvailableCapabilityModel({ extension, ...capability }: CapabilityDto): AvailableCapabilityModel {
  return { ...capability, expansions: extension ? mapToExpansionsModel(extension) : undefined };
}

/**
 * All four languages or none: one that is missing throws inside `map`, which fails the whole
 * stream, speeds included.
 */
function mapToExpansionsModel({ de, en, fr, it }: Partial<Expansions>): Expansions {
  if (!de || !en || !fr || !it) throw new Error('The planned expansion lacks a language');
  return { de, en, fr, it };
}
