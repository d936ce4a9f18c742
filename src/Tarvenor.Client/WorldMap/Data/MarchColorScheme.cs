namespace Tarvenor.WorldMap.Data;

/// <summary>Whose march a line on the map is, and whether it means harm.</summary>
public enum MarchColorScheme
{
    Own = 0,
    Allied = 1,
    Aggressive = 2,
    Neutral = 3,
    Count = 4,
}
