using Tarvenor.Net;

namespace Tarvenor.Model.AllianceBuildings;

/// Stores or removes one building.
public sealed class AllianceBuildingsGetInfoCommand : Command
{
    [Inject] public Resp.AllianceBuildingInfo Info { get; set; }
    [Inject] public ServerActionType Action { get; set; }
    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }

    public override void Execute()
    {
        if (Action == ServerActionType.DELETE) AllianceBuildingsModel.Remove(Info.buildingId);
        else AllianceBuildingsModel.Update(Info, recycle: true);
    }
}
