/*
 * Plays a Lottie drawing with a WebAssembly player, whose address is set as the module loads and
 * so before a drawing is rendered.
 */
import { DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import player from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { Asset } from 'expo-asset';

setWasmUrl(Asset.fromModule(player).uri); // else it comes from somebody else's server

/**
 * The default export is needed: React's lazy takes the component from there.
 */
export default function WebPlayer({ source }: { source: object }) {
  return (
    <DotLottieReact
      data={JSON.stringify(source)}
      layout={{ fit: 'cover', align: [0.5, 0.5] }}
      autoplay
      loop
    />
  );
}
