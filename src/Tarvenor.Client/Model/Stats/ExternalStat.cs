namespace Tarvenor.Model.Stats;

/// What a profile shows among the statistics, though it is none.
public enum ExternalStat
{
    None = 0,
    PalaceLevel = 1,
}
