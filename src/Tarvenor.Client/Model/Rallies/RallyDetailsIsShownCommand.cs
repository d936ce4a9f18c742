namespace Tarvenor.Model.Rallies;

/// <summary>Counts the rallies that the player sees as known to him.</summary>
public sealed class RallyDetailsIsShownCommand : Command
{
    [Inject] public List<long> RalliesId { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }

    public override void Execute() => RallyModel.UpdateSeenRallies(RalliesId);
}
