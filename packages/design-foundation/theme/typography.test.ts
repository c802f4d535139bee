import { typography } from './typography';

describe('typography', () => {
  // The dining-out app checks a server's variants by these keys. Two names belong to that app alone, and must
  // not be here.
  it('holds every variant that servers and screens name', () => {
    expect(Object.keys(typography)).toHaveLength(117);
    expect(Object.keys(typography).filter(name => name.startsWith('V1.'))).toEqual([]);
  });

  it('names sizes and faces together', () => {
    expect(typography.body_B3_Reg).toEqual({
      fontFamily: 'Gilroy',
      fontWeight: 200,
      fontSize: '13px',
      lineHeight: '16px',
      letterSpacing: '-0.3px',
    });
    expect(typography['V2.heading1.neutral.black']).toMatchObject({ fontFamily: 'Gilroy', fontWeight: 800 });
  });
});
