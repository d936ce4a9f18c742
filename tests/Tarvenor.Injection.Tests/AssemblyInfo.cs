// There is one root context and one engine, so tests that use them take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
