import { HeaderGround } from '../HeaderGround';
import { Masthead } from './Masthead';

export const MastheadOnGround = () => (
  <HeaderGround>
    <Masthead />
  </HeaderGround>
);
