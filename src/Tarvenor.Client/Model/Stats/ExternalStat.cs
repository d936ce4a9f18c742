namespace Tarvenor.Model.Stats;

/// <summary>Values that a profile lists among the statistics, although the server keeps them elsewhere.</summary>
public enum ExternalStat
{
    None = 0,
    PalaceLevel = 1,
}
