// The engine is static and has one main thread, so tests that use it must not run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
