namespace Tarvenor.Model.Stats;

/// Stores a statistic.
public sealed class StatReceivedCommand : Command
{
    [Inject] public Shr.PlayerStat Stat { get; set; }
    [Inject] public StatsModel StatsModel { get; set; }

    public override void Execute() => StatsModel.Update(Stat);
}
