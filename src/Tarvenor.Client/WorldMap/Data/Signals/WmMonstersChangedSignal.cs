namespace Tarvenor.WorldMap.Data;

/// <summary>The set of monsters changed.</summary>
public sealed class WmMonstersChangedSignal : Signal;
