namespace Tarvenor.WorldMap.Data;

/// <summary>What a territory on the map belongs to.</summary>
public enum RegionType
{
    None = 0,
    ThroneWarsBattleground = 1,
    Alliance = 2,
}
