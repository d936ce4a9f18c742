/*
 * Passes the visit on to VisitorModel.Update, which first remembers the chest type of the visit
 * before.
 */
namespace Tarvenor.Model.Cities;

/// <summary>Stores the next visit.</summary>
public sealed class VisitorChangedCommand : Command
{
    [Inject] public Resp.Visitor Visitor { get; set; }
    [Inject] public VisitorModel VisitorModel { get; set; }

    public override void Execute() => VisitorModel.Update(Visitor);
}
