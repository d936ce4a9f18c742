namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the selected monster changed.</summary>
public sealed class WmSelectedMonsterDataChangedSignal : Signal;
