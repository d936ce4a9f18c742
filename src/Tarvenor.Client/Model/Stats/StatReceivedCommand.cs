/*
 * Hands the statistic that came with the signal to StatsModel.Update, which stores it and
 * notifies.
 */
namespace Tarvenor.Model.Stats;

/// <summary>Stores a statistic.</summary>
public sealed class StatReceivedCommand : Command
{
    [Inject] public Shr.PlayerStat Stat { get; set; }
    [Inject] public StatsModel StatsModel { get; set; }

    public override void Execute() => StatsModel.Update(Stat);
}
