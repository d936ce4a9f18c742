namespace Tarvenor.WorldMap.Data;

/// <summary>A dialog finished opening.</summary>
public sealed class DialogOpenCompletedSignal : Signal;
