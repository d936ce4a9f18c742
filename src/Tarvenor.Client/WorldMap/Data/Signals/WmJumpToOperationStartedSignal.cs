namespace Tarvenor.WorldMap.Data;

/// A jump to a map position started.
public sealed class WmJumpToOperationStartedSignal : Signal;
