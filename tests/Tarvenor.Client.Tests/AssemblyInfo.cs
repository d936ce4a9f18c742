// There is one engine and one root context, so tests that use them take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
