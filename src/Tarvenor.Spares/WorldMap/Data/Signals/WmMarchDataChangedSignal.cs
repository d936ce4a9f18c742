namespace Tarvenor.WorldMap.Data;

/// The data of a march changed.
public sealed class WmMarchDataChangedSignal : Signal;
