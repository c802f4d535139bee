// What phone.js needs on the Hermes command-line program, which has neither timers nor a network.

/** `texts` are the texts to wait for; `answers` are the services' answers to each request, in order. */
globalThis.prepareHermes = (texts, answers) => {
  // Of what the phone's newer engine has built in, a start uses only this.
  function at(index) {
    return this[index < 0 ? this.length + index : index];
  }
  for (const { prototype } of [Array, String]) Object.defineProperty(prototype, 'at', { value: at });

  // Timers run in order, but without their delays, as only the work is measured.
  const runSoon = setTimeout;
  const timers = [];
  let clock = 0;
  const later = (callback, delay) => {
    const timer = { callback, time: clock + (Number(delay) || 0) };
    const next = timers.findIndex(other => other.time > timer.time);
    timers.splice(next < 0 ? timers.length : next, 0, timer);
    return timer;
  };

  const errors = [];
  let isOver = false;
  const end = result => {
    if (!isOver) print(JSON.stringify(result));
    isOver = true;
  };
  const step = () => {
    const timer = timers.shift();
    if (!timer || timer.time > 10_000) end({ errors });
    if (isOver) return;
    clock = timer.time;
    runSoon(step);
    timer.callback();
  };
  runSoon(step);

  const start = Date.now();
  return {
    later,
    never: timer => {
      if (timer) timer.callback = () => {};
    },
    now: Date.now,
    ask: ({ key }, reply) => {
      const answer = answers[key]?.shift();
      if (answer) later(() => reply(answer));
    },
    log: text => errors.push(text),
    commit: screen => {
      if (texts.every(text => screen.texts.includes(text))) end({ ms: screen.at - start });
    },
  };
};
