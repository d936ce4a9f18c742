namespace Tarvenor.WorldMap.Data;

/// <summary>The data of a march changed.</summary>
public sealed class WmMarchDataChangedSignal : Signal;
