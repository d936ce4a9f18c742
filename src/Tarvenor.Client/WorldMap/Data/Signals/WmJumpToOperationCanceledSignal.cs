namespace Tarvenor.WorldMap.Data;

/// <summary>A jump to a map position was cancelled.</summary>
public sealed class WmJumpToOperationCanceledSignal : Signal;
