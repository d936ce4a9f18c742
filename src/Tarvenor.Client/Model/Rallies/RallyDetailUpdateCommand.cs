namespace Tarvenor.Model.Rallies;

/// Stores the details of a rally.
public sealed class RallyDetailUpdateCommand : Command
{
    [Inject] public Resp.RallyDetail RallyDetail { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }

    // STAND-IN(alliances): the model of the alliances' buildings does not learn of the building that the rally attacks.
    public override void Execute() => RallyModel.UpdateDetails([RallyDetail]);
}
