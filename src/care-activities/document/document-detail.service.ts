/*
 * Fetches the detail of a document and maps it to a model whose `type` tells which kind of detail
 * it is.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';
import { ActivityDetailType } from '../detail/activity-detail-type';
import { ActivityDocument, buildDocumentModel, WireDocument } from './activity-document';

export interface DocumentDetailModel {
  type: 'document-detail' | 'message-detail';
  documentMetaData: ActivityDocument;
}

@Injectable({ providedIn: 'root' })
export class DocumentDetailService {
  private readonly http = inject(HttpClient);

  /**
   * Each subscription sends its own request. An answer without `documentMetaData` throws in `map`
   * and reaches the subscriber as an error.
   */
  loadDocumentActivityDetail(url: string): Observable<DocumentDetailModel> {
    return this.http.get<{ documentMetaData: WireDocument }>(url).pipe(
      map(({ documentMetaData }) => ({
        type: ActivityDetailType.DOCUMENT_DETAIL,
        documentMetaData: buildDocumentModel(documentMetaData),
      })),
    );
  }
}
