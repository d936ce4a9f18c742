/*
 * Looks up the player's statistics by name in the stats model, as whole numbers; one that is
 * missing there counts as 0.
 */
using Tarvenor.Model.Stats;

namespace Tarvenor.Ui.Data.Players;

/// <summary>Reads the player's statistics.</summary>
public sealed class StatsDataProvider : IStatsDataProvider
{
    [Inject] public StatsModel StatsModel { get; set; }

    public int GetHighestMonsterLevelKilled() => Count(StatName.HIGHEST_MONSTER_LEVEL_KILLED);
    public int GetAllianceJoinedAmount() => Count(StatName.ALLIANCES_JOINED);

    int Count(StatName name) => (int)(StatsModel.GetStat(name)?.value ?? 0);
}
