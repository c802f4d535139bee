/**
 * Makes the serializer put a phone's modules in one function, which Metro's runtime calls when it lacks a module.
 * A start uses a quarter of them; defining all at once would take it 5 ms.
 */
module.exports = serialize => (entry, preModules, graph, options) => {
  if (options.dev || graph.transformOptions.platform === 'web')
    return serialize(entry, preModules, graph, options);

  const ids = [...graph.dependencies.keys()].map(options.createModuleId);
  const first = Math.min(...ids);
  const last = Math.max(...ids);
  const begin = '__registerSegment(0,defineModule);function defineModule(id){switch(id){';

  const toCase = ([path, module]) => {
    const id = options.createModuleId(path);
    const output = module.output.map(({ type, data }) => ({
      type,
      data: {
        ...data,
        code: `${id === first ? begin : 'break;'}case ${id}:\n${data.code}${id === last ? '}}' : ''}`,
        // Its source map begins a line later, too.
        lineCount: data.lineCount + 1,
        map: { ...data.map, mappings: `;${data.map.mappings}` },
      },
    }));
    return [path, { ...module, output }];
  };
  const dependencies = new Map([...graph.dependencies].map(toCase));
  return serialize(entry, preModules, { ...graph, dependencies }, options);
};
