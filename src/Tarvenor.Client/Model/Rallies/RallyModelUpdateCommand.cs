/*
 * Applies a rally from the server to RallyModel: saving stores the whole object, deleting needs
 * only its id.
 */
namespace Tarvenor.Model.Rallies;

/// <summary>Stores or removes a rally.</summary>
public sealed class RallyModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.RallyInfo Rally { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }

    protected override void Save() => RallyModel.Update(Rally);
    protected override void Delete() => RallyModel.Remove(Rally.id);
}
