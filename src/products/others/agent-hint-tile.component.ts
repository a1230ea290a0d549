import { Component } from '@angular/core';
import { TileComponent, TileContent } from '@care-ui';

/** Tells an agent of the call centre where a product may be that is missing here. */
@Component({
  selector: 'care-agent-hint-tile',
  imports: [TileComponent],
  template: `<care-tile [tile]="tile" isDisabled />`,
  styles: ':host { display: grid; }',
})
export class AgentHintTileComponent {
  protected readonly tile: TileContent = {
    title: 'PRODUCTLISTING.AGENT_HINT_TILE_DESCRIPTION',
    iconClass: 'icon-call-centre',
  };
}
