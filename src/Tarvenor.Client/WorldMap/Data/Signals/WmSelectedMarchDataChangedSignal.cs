namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the selected march changed.</summary>
public sealed class WmSelectedMarchDataChangedSignal : Signal;
