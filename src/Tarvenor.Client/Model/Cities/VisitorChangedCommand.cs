namespace Tarvenor.Model.Cities;

/// Takes in the next visit.
public sealed class VisitorChangedCommand : Command
{
    [Inject] public Resp.Visitor Visitor { get; set; }
    [Inject] public VisitorModel VisitorModel { get; set; }

    public override void Execute() => VisitorModel.Update(Visitor);
}
