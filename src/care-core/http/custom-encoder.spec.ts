import { HttpParams } from '@angular/common/http';
import { CustomEncoder } from './custom-encoder';

describe('CustomEncoder', () => {
  it('leaves values as they are, but inside their parameter', () => {
    const params = new HttpParams({
      encoder: new CustomEncoder(),
      fromObject: { status: 'Open, In Progress', cursor: 'a&vcn=1#b' },
    });
    expect(params.toString()).toBe('status=Open, In Progress&cursor=a%26vcn=1%23b');
  });
});
