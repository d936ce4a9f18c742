namespace Tarvenor.WorldMap.Data;

/// The chosen march changed.
public sealed class WmSelectedMarchDataChangedSignal : Signal;
