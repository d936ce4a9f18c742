namespace Tarvenor.WorldMap.Data;

/// The set of monsters changed.
public sealed class WmMonstersChangedSignal : Signal;
