namespace Tarvenor.WorldMap.Data;

/// <summary>A jump to a map position started.</summary>
public sealed class WmJumpToOperationStartedSignal : Signal;
