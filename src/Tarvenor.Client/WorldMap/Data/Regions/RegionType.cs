namespace Tarvenor.WorldMap.Data;

/// What a territory on the map belongs to.
public enum RegionType
{
    None = 0,
    ThroneWarsBattleground = 1,
    Alliance = 2,
}
