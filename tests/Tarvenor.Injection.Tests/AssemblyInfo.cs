// The root context and the engine are static, so tests that use them must not run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
