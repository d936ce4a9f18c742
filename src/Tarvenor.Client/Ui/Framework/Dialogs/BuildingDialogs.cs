/*
 * Maps the state of a building to a dialog. Choose looks at the status first, and only an idle,
 * upgrading or locked building gets as far as the choice by action and type. FollowUp works the
 * other way round, from the open dialog and the new status to an action of the kind that Choose
 * takes.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Chooses the dialog that fits the state of a building.</summary>
static class BuildingDialogs
{
    /// <param name="hasScreen">Tells whether buildings of a type have a dialog of their own.</param>
    public static DialogType Choose(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType, Func<UiBuildingType, bool> hasScreen)
    {
        var buildings = UiView.Data.BuildingDataProvider;
        switch (buildings.GetStatus(slotId))
        {
            // Must stand before the next case, which also matches Upgrading. Without an Updated
            // change, an upgrading building is treated like an idle one, so its usual dialog can
            // be opened during the work.
            case UiBuildingState.Upgrading when changeType == BuildingsModelChangeType.Updated: return DialogType.Upgrading;
            case UiBuildingState.Idle or UiBuildingState.Upgrading or UiBuildingState.Locked: break;
            case UiBuildingState.Constructing or UiBuildingState.Destructing: return DialogType.Upgrading;
            // Any other state offers construction, but just for a visit while a valid slot is
            // selected.
            default: return action == UiActionButtonType.VisitBuilding && UiView.SelectionModel.IsValidSlot ? DialogType.CreateBuilding : DialogType.Invalid;
        }
        var type = buildings.GetType(slotId);
        // A visit ends here: a type without a screen of its own gives Invalid and does not fall
        // back to the info dialog.
        if (action == UiActionButtonType.VisitBuilding) return hasScreen(type) ? DialogType.Building : DialogType.Invalid;
        // Reached by the other actions. A locked Obelisk or Pit fails its condition and ends at
        // Info.
        return type switch
        {
            UiBuildingType.BrickMaker or UiBuildingType.Residence or UiBuildingType.Farm or UiBuildingType.Storehouse or UiBuildingType.Treasury =>
                DialogType.ProductionInfo,
            UiBuildingType.Obelisk when !buildings.IsLocked(type) => DialogType.Building,
            UiBuildingType.Pit when !buildings.IsLocked(type) => DialogType.PitInfo,
            _ => DialogType.Info,
        };
    }

    /// <summary>The action whose dialog replaces the open one after the building has changed; `Invalid` if the open dialog still fits.</summary>
    public static UiActionButtonType FollowUp(int slotId, DialogType current) => (UiView.Data.BuildingDataProvider.GetStatus(slotId), current) switch
    {
        (UiBuildingState.Constructing or UiBuildingState.Upgrading, DialogType.Upgrade) => UiActionButtonType.BuildingInfo,
        (UiBuildingState.Constructing or UiBuildingState.Upgrading, _) => UiActionButtonType.Invalid,
        (UiBuildingState.Destructing, DialogType.ProductionInfo or DialogType.Info) => UiActionButtonType.UpgradeBuilding,
        (UiBuildingState.Destructing, _) => UiActionButtonType.Invalid,
        (_, DialogType.Upgrading) => UiActionButtonType.BuildingInfo,
        _ => UiActionButtonType.Invalid,
    };
}
