/** The tab's button opens a sheet instead; whoever comes by the address finds nothing here. */
export default function NewScreen() {
  return null;
}
