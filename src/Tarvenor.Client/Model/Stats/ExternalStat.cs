namespace Tarvenor.Model.Stats;

/// Values that a profile lists among the statistics, although the server keeps them elsewhere.
public enum ExternalStat
{
    None = 0,
    PalaceLevel = 1,
}
