namespace Tarvenor.Model.Cities;

/// Stores the next visit.
public sealed class VisitorChangedCommand : Command
{
    [Inject] public Resp.Visitor Visitor { get; set; }
    [Inject] public VisitorModel VisitorModel { get; set; }

    public override void Execute() => VisitorModel.Update(Visitor);
}
