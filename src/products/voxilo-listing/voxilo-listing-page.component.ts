import { Component } from '@angular/core';
import { VoxiloListingTableComponent } from '@care-voice-mailbox';

@Component({
  selector: 'kiv-voxilo-listing',
  imports: [VoxiloListingTableComponent],
  template: '<care-voxilo-listing-table />',
})
export class VoxiloListingPageComponent {}
