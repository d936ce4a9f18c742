// The engine and the root context are static, so tests that use them must not run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
