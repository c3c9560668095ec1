export { ExplorePage as default } from '@/discovery/explore/ExplorePage';
