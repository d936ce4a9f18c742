using System.Globalization;
using Tarvenor.Core;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud.Items;

/// <summary>Determines the building or the troop on which a speed-up is used, for the inventory and for the request.</summary>
static class ItemTargets
{
    /// <summary>The slot in `ItemTargetId`, else the selected slot, else the one whose work ends first; -1 for none.</summary>
    public static int GetBuildingSlot(IUiSelectionModel selection, IBuildingProgressProvider progress)
    {
        // for other items it contains a troop or chest id
        if (int.TryParse(selection.ItemTargetId, NumberStyles.None, CultureInfo.InvariantCulture, out int named) && progress.GetTaskEndTime(named) > 0)
            return named;
        if (selection.IsValidSlot) return selection.BuildingSlotId;
        return progress.GetEarliestFinishedBuildingSlot(out int first, out _) ? first : UiSelectionModel.INVALID_SLOT_ID;
    }

    /// <summary>The troop in `ItemTargetId`, else the one that the selected building trains, else any that is in training.</summary>
    public static UiTroopId GetTroop(IUiSelectionModel selection, ITroopProgressProvider progress)
    {
        if (EnumValuesCache.Instance.Contains<UiTroopId>(selection.ItemTargetId)) return Enum.Parse<UiTroopId>(selection.ItemTargetId);
        var (troop, fortification) = (progress.GetProducedTroopType(), progress.GetProducedFortificationType());
        return selection.BuildingType switch
        {
            UiBuildingType.Barracks => troop,
            UiBuildingType.Stronghold => fortification,
            _ => troop != UiTroopId.INVALID ? troop : fortification,
        };
    }
}
