import { useEffect, useState } from 'react';
import { type Network, readNetwork, setNetwork } from '../services';

export function useNetwork(): [Network, (network: Network) => void] {
  const [network, setShown] = useState<Network>('normal');

  useEffect(() => {
    readNetwork().then(setShown, () => {});
  }, []);

  return [
    network,
    chosen => {
      setShown(chosen);
      setNetwork(chosen);
    },
  ];
}
