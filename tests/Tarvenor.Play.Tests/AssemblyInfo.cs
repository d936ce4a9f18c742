// The engine has one main thread and one world, so tests that step it take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
