/** The files that the app keeps on the phone; here they live as long as the page. */
const files = new Map<string, Blob>();

const withoutScheme = (path: string) => path.replace(/^file:\/\//, '');

export const writeFile = (path: string, content: Blob): void => {
  files.set(withoutScheme(path), content);
};

export const readFile = (path: string): Blob | undefined => files.get(withoutScheme(path));

/** A folder goes with all that lies in it. Tells whether there was anything. */
export const deleteFile = (path: string): boolean => {
  const place = withoutScheme(path);
  const found = [...files.keys()].filter(file => file === place || file.startsWith(`${place}/`));
  found.forEach(file => files.delete(file));
  return found.length > 0;
};
