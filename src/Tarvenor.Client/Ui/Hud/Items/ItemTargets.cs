using System.Globalization;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud.Items;

/// Finds out on what the player wants to use an item. Screen and request ask here, so they never mean different things.
static class ItemTargets
{
    /// The named slot, else the chosen one, else the one that is ready first; -1 if nobody works.
    public static int GetBuildingSlot(IUiSelectionModel selection, IBuildingProgressProvider progress)
    {
        // others leave names of troops or chests there
        if (int.TryParse(selection.ItemTargetId, NumberStyles.None, CultureInfo.InvariantCulture, out int named) && progress.GetTaskEndTime(named) > 0)
            return named;
        if (selection.IsValidSlot) return selection.BuildingSlotId;
        return progress.GetEarliestFinishedBuildingSlot(out int first, out _) ? first : UiSelectionModel.INVALID_SLOT_ID;
    }
}
