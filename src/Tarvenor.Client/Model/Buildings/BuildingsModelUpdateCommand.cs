/*
 * Writes a building from the server into `BuildingsModel` or removes it by id. After a removal,
 * the selection is cleared only if it is on that building's slot.
 */
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Model.Buildings;

/// <summary>Stores or removes a building. A removed one is deselected.</summary>
public sealed class BuildingsModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.Building Building { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    protected override void Save() => BuildingsModel.Update(Building);

    protected override void Delete()
    {
        BuildingsModel.Remove(Building.buildingId);
        // The slot is taken from the message, because the model has just dropped the building.
        if (SelectionModel.BuildingSlotId == Building.slotId) SelectionModel.Deselect();
    }
}
