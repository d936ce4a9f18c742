namespace Tarvenor.Model.Rallies;

/// Counts the rallies that the player sees as known to him.
public sealed class RallyDetailsIsShownCommand : Command
{
    [Inject] public List<long> RalliesId { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }

    public override void Execute() => RallyModel.UpdateSeenRallies(RalliesId);
}
