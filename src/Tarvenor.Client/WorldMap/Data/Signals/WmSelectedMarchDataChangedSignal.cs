namespace Tarvenor.WorldMap.Data;

/// The data of the selected march changed.
public sealed class WmSelectedMarchDataChangedSignal : Signal;
