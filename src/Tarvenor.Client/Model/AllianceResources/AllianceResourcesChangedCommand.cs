/*
 * Passes the received stocks to the model. The list must be complete, because the model drops all
 * earlier amounts first.
 */
namespace Tarvenor.Model.AllianceResources;

/// <summary>Replaces all stocks of the alliance.</summary>
public sealed class AllianceResourcesChangedCommand : Command
{
    [Inject] public AllianceResourcesModel Model { get; set; }
    [Inject] public Resp.AllianceResourceList AllianceResourceList { get; set; }

    public override void Execute() => Model.Initialize(AllianceResourceList.resources);
}
