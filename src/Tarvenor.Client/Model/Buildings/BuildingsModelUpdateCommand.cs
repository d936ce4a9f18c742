using Tarvenor.Net;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Model.Buildings;

/// Stores what the server says about a building. One that is gone cannot stay chosen.
public sealed class BuildingsModelUpdateCommand : Command
{
    [Inject] public Resp.Building Building { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        if (ActionType != ServerActionType.DELETE)
        {
            BuildingsModel.Update(Building);
            return;
        }
        BuildingsModel.Remove(Building.buildingId);
        if (SelectionModel.BuildingSlotId == Building.slotId) SelectionModel.NotifyScenodePicked(null, BuildingPickMode.OpenDefaultDialog);
    }
}
