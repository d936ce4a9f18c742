namespace Tarvenor.WorldMap.Data;

/// <summary>A dialog finished closing.</summary>
public sealed class DialogCloseCompletedSignal : Signal;
