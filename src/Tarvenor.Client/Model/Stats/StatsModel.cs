/*
 * Keeps the latest record of each statistic under the server's type string. Initialize replaces
 * the whole set and raises only the general signal, while Update also reports the old and the new
 * value.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Stats;

/// <summary>The player's statistics, by name.</summary>
public sealed class StatsModel : TvModel
{
    readonly ProtobufDictionary<string, Shr.PlayerStat> m_stats;

    public StatsModel() => m_stats = new(this, 4);

    [Inject] public StatsDataChangedSignal StatsDataChangedSignal { get; set; }
    [Inject] public StatUpdatedSignal StatUpdatedSignal { get; set; }

    /// <summary>The old value is 0 if there was none.</summary>
    public readonly record struct StatUpdateData(string m_statName, double m_oldStatValue, double m_newStatValue);

    public void Initialize(List<Shr.PlayerStat> playerStats)
    {
        m_stats.Clear();
        Records.Apply(this, playerStats, stat => m_stats[stat.type] = stat);
        StatsDataChangedSignal.Dispatch();
    }

    public void Update(Shr.PlayerStat stat)
    {
        // Read before the next line overwrites it. If 12 was stored and 15 arrives, the signal
        // carries 12 and 15.
        double old = GetStat(stat.type)?.value ?? 0;
        m_stats[stat.type] = stat;
        StatUpdatedSignal.Dispatch(new(stat.type, old, stat.value));
        StatsDataChangedSignal.Dispatch();
    }

    /// <summary>
    /// The enum member's name is the key, so renaming a member would break its lookup.
    /// </summary>
    public Shr.PlayerStat? GetStat(StatName statName) => GetStat(statName.ToString());
    public Shr.PlayerStat? GetStat(string statName) => m_stats.GetValueOrNull(statName);
}
