using System.Globalization;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud.Items;

/// Determines the building on which a speed-up is used, for the inventory and for the request.
static class ItemTargets
{
    /// The slot in `ItemTargetId`, else the selected slot, else the one whose work ends first; -1 for none.
    public static int GetBuildingSlot(IUiSelectionModel selection, IBuildingProgressProvider progress)
    {
        // for other items it contains a troop or chest id
        if (int.TryParse(selection.ItemTargetId, NumberStyles.None, CultureInfo.InvariantCulture, out int named) && progress.GetTaskEndTime(named) > 0)
            return named;
        if (selection.IsValidSlot) return selection.BuildingSlotId;
        return progress.GetEarliestFinishedBuildingSlot(out int first, out _) ? first : UiSelectionModel.INVALID_SLOT_ID;
    }
}
