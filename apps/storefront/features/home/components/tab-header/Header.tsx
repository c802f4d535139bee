import { MainHeader } from '../../MainHeader';
import { HeaderGround } from '../HeaderGround';

export const Header = () => (
  <HeaderGround>
    <MainHeader />
  </HeaderGround>
);
