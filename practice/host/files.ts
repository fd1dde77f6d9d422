/** The files that the app keeps on the phone; here they live as long as the page. */
const files = new Map<string, Blob>();

const withoutScheme = (path: string) => path.replace(/^file:\/\//, '');

export const writeFile = (path: string, content: Blob): void => {
  files.set(withoutScheme(path), content);
};

export const readFile = (path: string): Blob | undefined => files.get(withoutScheme(path));

export const deleteFile = (path: string): boolean => files.delete(withoutScheme(path));
