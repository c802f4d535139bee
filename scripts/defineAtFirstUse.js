/**
 * Makes a phone define each module when it is first used. A start uses a quarter of them, and defining all at
 * once would take it 5 ms.
 *
 * In a bundle each module is a call, `__d(…)`, that defines it. This puts all these calls into one function:
 *
 *     __registerSegment(0,defineModule);function defineModule(id){switch(id){case 0:
 *     __d(…);
 *     break;case 1:
 *     __d(…);
 *     …}}
 *
 * Metro's runtime, which the bundle begins with, calls that function for each module that it lacks. It does so for
 * bundles that come in several parts ("segments"); here the whole bundle is part 0.
 */
module.exports = serialize => (entry, preModules, graph, options) => {
  // A browser loads the screens' files one by one, and development replaces single modules.
  if (options.dev || graph.transformOptions.platform === 'web')
    return serialize(entry, preModules, graph, options);

  // Modules are written in the order of their ids: the first opens the function, the last closes it.
  const ids = [...graph.dependencies.keys()].map(options.createModuleId);
  const first = Math.min(...ids);
  const last = Math.max(...ids);
  const opening = '__registerSegment(0,defineModule);function defineModule(id){switch(id){';

  const toCase = ([path, module]) => {
    const id = options.createModuleId(path);
    const output = module.output.map(({ type, data }) => ({
      type,
      data: {
        ...data,
        code: `${id === first ? opening : 'break;'}case ${id}:\n${data.code}${id === last ? '}}' : ''}`,
        // The module now begins a line later, and in a source map each line ends with a semicolon.
        lineCount: data.lineCount + 1,
        map: { ...data.map, mappings: `;${data.map.mappings}` },
      },
    }));
    return [path, { ...module, output }];
  };
  const dependencies = new Map([...graph.dependencies].map(toCase));
  return serialize(entry, preModules, { ...graph, dependencies }, options);
};
