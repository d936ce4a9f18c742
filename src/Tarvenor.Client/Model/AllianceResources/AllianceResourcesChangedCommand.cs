namespace Tarvenor.Model.AllianceResources;

/// Replaces all stocks of the alliance.
public sealed class AllianceResourcesChangedCommand : Command
{
    [Inject] public AllianceResourcesModel Model { get; set; }
    [Inject] public Resp.AllianceResourceList AllianceResourceList { get; set; }

    public override void Execute() => Model.Initialize(AllianceResourceList.resources);
}
