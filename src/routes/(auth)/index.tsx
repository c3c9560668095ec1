import { Typography } from '@/design/Typography';
export default function Login() {
  return <Typography variant="display">Hello</Typography>;
}
