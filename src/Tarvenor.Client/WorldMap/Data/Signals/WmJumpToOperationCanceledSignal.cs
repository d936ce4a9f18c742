namespace Tarvenor.WorldMap.Data;

/// A jump to a map position was cancelled.
public sealed class WmJumpToOperationCanceledSignal : Signal;
