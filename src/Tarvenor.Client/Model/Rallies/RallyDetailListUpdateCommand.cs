using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Model.Rallies;

/// <summary>Stores the details of several rallies, and of the alliances' buildings that they attack.</summary>
public sealed class RallyDetailListUpdateCommand : Command
{
    [Inject] public Resp.RallyDetailList RallyDetailList { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }

    public override void Execute()
    {
        RallyModel.UpdateDetails(RallyDetailList.rally);
        foreach (var detail in RallyDetailList.rally)
            if (detail.target?.allianceBuildingInfo is { } building) AllianceBuildingsModel.Update(building, recycle: false);
    }
}
