export { TermsPage as default } from '@/shell/terms/TermsPage';
