import { HttpUrlEncodingCodec } from '@angular/common/http';

/** Leaves query values as they are, for services that do not decode them; only what would end a value is escaped. */
export class CustomEncoder extends HttpUrlEncodingCodec {
  override encodeValue(value: string): string {
    return value.replace(/[&#]/g, encodeURIComponent);
  }
}
