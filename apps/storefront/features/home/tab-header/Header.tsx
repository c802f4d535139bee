import { HeaderGround } from '../HeaderGround';
import { MainHeader } from './MainHeader';

export const Header = () => (
  <HeaderGround>
    <MainHeader />
  </HeaderGround>
);
