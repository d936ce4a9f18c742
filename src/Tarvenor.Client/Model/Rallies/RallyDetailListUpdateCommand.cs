namespace Tarvenor.Model.Rallies;

/// Stores the details of several rallies.
public sealed class RallyDetailListUpdateCommand : Command
{
    [Inject] public Resp.RallyDetailList RallyDetailList { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }

    // STAND-IN(alliances): the model of the alliances' buildings does not learn of the buildings that rallies attack.
    public override void Execute() => RallyModel.UpdateDetails(RallyDetailList.rally);
}
