using Tarvenor.Model.Marches;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Stores the marches to a building. Those that are missing in the list have left it.</summary>
public sealed class AllianceBuildingsGetMarchesCommand : Command
{
    [Inject] public Resp.AllianceBuildingMarches Marches { get; set; }
    [Inject] public ExtendedMarchModel ExtendedMarchModel { get; set; }

    public override void Execute()
    {
        ExtendedMarchModel.RemoveTargetMarchesById(Marches.buildingId);
        ExtendedMarchModel.Update(Marches.marches);
    }
}
