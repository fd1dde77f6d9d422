export const FORM_LINK_TYPE_EXTERNAL = 'FORM_LINK_EXTERNAL';
export const FORM_LINK_TYPE_INTERNAL = 'FORM_LINK_INTERNAL';

/** Help for a form field: a page outside the app, or a text of its own. */
export type FormLink = {
  readonly linkType: string;
  readonly externalLink?: string;
  readonly internalLinkTitle?: string;
  readonly internalLinkBody?: string;
};
