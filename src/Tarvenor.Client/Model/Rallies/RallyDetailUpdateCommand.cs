using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Model.Rallies;

/// <summary>Stores the details of a rally, and of the alliance's building that it attacks.</summary>
public sealed class RallyDetailUpdateCommand : Command
{
    [Inject] public Resp.RallyDetail RallyDetail { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public AllianceBuildingsModel AllianceBuildingsModel { get; set; }

    public override void Execute()
    {
        RallyModel.UpdateDetails([RallyDetail]);
        if (RallyDetail.target?.allianceBuildingInfo is { } building) AllianceBuildingsModel.Update(building, recycle: false);
    }
}
