import { inject, Injectable } from '@angular/core';
import { LoadError, skipEmpty, VoxiloTileService } from '@care-core';
import { Store } from '@ngrx/store';
import { distinctUntilChanged, first, map, Observable, tap } from 'rxjs';
import { VoxiloModel } from './voxilo.model';
import { loadVoxilo, voxiloFeature, voxiloRemoved } from './voxilo.store';

/** The customer's voice mailboxes, loaded when the first screen asks for them. */
@Injectable({ providedIn: 'root' })
export class VoxiloStoreService {
  private readonly store = inject(Store);
  private readonly voxiloTileService = inject(VoxiloTileService);

  /** Gives each new list. After a failed first load it waits for `loadVoxilo`. */
  checkAndLoadVoxiloes(): Observable<VoxiloModel[]> {
    return this.store.select(voxiloFeature.selectVoxiloState).pipe(
      tap(({ data, errorLoadingVoxiloes, loadingVoxiloes }) => {
        if (!data && !errorLoadingVoxiloes && !loadingVoxiloes) this.loadVoxilo();
      }),
      map(({ data }) => data),
      distinctUntilChanged(),
      skipEmpty(),
    );
  }

  /** Gives null when the list is there and the mailbox is not in it: the customer may still link it. */
  getVoxiloByHash(hash: string): Observable<VoxiloModel | null> {
    const isWanted = ({ msisdn }: VoxiloModel) => msisdn.phoneNumberHash.toLowerCase() === hash.toLowerCase();
    return this.checkAndLoadVoxiloes().pipe(map((voxiloes) => voxiloes.find(isWanted) ?? null));
  }

  /** Gives the list once no load is under way. After a failed one it is the list from before. */
  waitForVoxiloes(): Observable<VoxiloModel[]> {
    return this.store.select(voxiloFeature.selectVoxiloState).pipe(
      first(({ loadingVoxiloes }) => !loadingVoxiloes),
      map(({ data }) => data ?? []),
    );
  }

  getVoxiloLoadingError(): Observable<LoadError | null> {
    return this.store.select(voxiloFeature.selectErrorLoadingVoxiloes);
  }

  loadVoxilo(): void {
    this.store.dispatch(loadVoxilo());
  }

  /** Call it when the back end has taken a mailbox out of the customer's account. */
  forgetVoxilo(msisdn: string): void {
    this.voxiloTileService.forgetVoxilo(msisdn);
    this.store.dispatch(voxiloRemoved({ msisdn }));
  }
}
