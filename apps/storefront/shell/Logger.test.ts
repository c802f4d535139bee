import { Logger, LogLevel } from './Logger';

it('prints nothing unless asked, and never what an error carries along', () => {
  const print = jest.spyOn(console, 'error').mockImplementation();
  const failure = Object.assign(new Error('refused'), { config: { headers: { token: 'secret' } } });
  Logger.recordError(failure);
  expect(print).not.toHaveBeenCalled();

  Logger.setLogLevel(LogLevel.INFO);
  Logger.recordError(failure);
  Logger.error('Could not pay', failure);
  expect(print).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(print.mock.calls)).toContain('refused');
  expect(JSON.stringify(print.mock.calls)).not.toContain('secret');
});
