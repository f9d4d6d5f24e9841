/**
 * What the operator of the app sets, in one place. An empty setting hides whatever depends on it,
 * so an unfinished configuration never shows an invented name or a dead link.
 */
export const config: AppConfig = {
  operator: {
    name: '',
    displayName: '',
    project: 'Brevanto NT',
    email: '',
    country: '',
    mediaAuthority: '',
    mediaAuthorityUrl: '',
    secondContactUrl: '',
    addressLines: [],
    hostingProvider: '',
    supervisoryAuthority: '',
  },
  publisher: { keyId: '', publicKey: '' },
  updateChannel: { enabled: false, manifestUrl: '', packId: 'ebrin-john' },
  backgroundCards: false,
  productSiteAddress: '',
  feedbackAddress: '',
  outsideLinks: {
    manuscriptCollation: '',
    septuagintPages: '',
    enochManuscript: '',
    letterOfBarnabas: '',
    letterOfClement: '',
    councils: '',
  },
};

export interface AppConfig {
  operator: OperatorInfo;
  /** Signs text packs; `publicKey` is an Ed25519 key of 32 bytes in base64url without padding. */
  publisher: { keyId: string; publicKey: string };
  /** Where the app may look for a newer text pack, once it is enabled and the reader agrees. */
  updateChannel: { enabled: boolean; manifestUrl: string; packId: string };
  /** Whether readers find background cards (H1) among the study material. */
  backgroundCards: boolean;
  /** Base address of the public website, with a final slash. */
  productSiteAddress: string;
  /** Mail address for feedback. */
  feedbackAddress: string;
  outsideLinks: {
    /** Start of the page address of a verse in an online collation of manuscripts. */
    manuscriptCollation: string;
    /** Start of the page addresses of an online Septuagint. */
    septuagintPages: string;
    /** Pages on the age and origin of the early writings in the library. */
    enochManuscript: string;
    letterOfBarnabas: string;
    letterOfClement: string;
    councils: string;
  };
}

/** Who is responsible for the app; the legal texts are made from it. */
interface OperatorInfo {
  /** The person responsible for the content. */
  name: string;
  /** Provider and operator as shown. */
  displayName: string;
  project: string;
  email: string;
  country: string;
  mediaAuthority: string;
  mediaAuthorityUrl: string;
  secondContactUrl: string;
  /** The postal address, one text a line. */
  addressLines: string[];
  /** Name and postal address of the website's hosting provider. */
  hostingProvider: string;
  /** Region, name and addresses of the data-protection authority. */
  supervisoryAuthority: string;
}
