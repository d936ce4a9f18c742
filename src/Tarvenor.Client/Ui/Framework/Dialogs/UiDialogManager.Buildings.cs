/*
 * Turns a building slot's status, its type and the pressed action into a dialog type, and opens
 * that dialog. Model changes enter through OnSelectedBuildingChanged, explicit requests through
 * OpenByBuildingState. Both let GetDialogTypeFromBuildingState choose and OpenForBuilding open.
 * Going back takes the same path through GoBackToBuildingOverlay, which chooses anew because the
 * status may have changed since the step was stored.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Framework.Dialogs;

/// Chooses the dialog for a building, and follows changes of the selected building.
public sealed partial class UiDialogManager
{
    public bool OpenByBuildingState(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType) =>
        OpenForBuilding(GetDialogTypeFromBuildingState(slotId, action, changeType), slotId, overrideAddToHistory: false);

    /// <summary>
    /// An update opens a dialog only if the present one has become wrong. Example: an upgrade
    /// ordered in the Upgrade dialog sets the status to Upgrading, FollowUp answers BuildingInfo,
    /// and with Updated the choice is DialogType.Upgrading. When the status is Idle again, the same
    /// route leads a Farm to ProductionInfo.
    /// </summary>
    protected override void OnSelectedBuildingChanged(int slotId, BuildingsModelChangeType changeType)
    {
        if (changeType == BuildingsModelChangeType.Removed)
        {
            CloseAllInternal(becauseOtherWillBeOpened: false, clearHistory: false, immediate: false);
            SelectionModel.NotifyScenodePicked(null, BuildingPickMode.DoNothing);       // A removed building cannot stay selected.
        }
        else if (changeType == BuildingsModelChangeType.Added) OpenByBuildingState(slotId, UiActionButtonType.BuildingInfo, changeType);
        else if (changeType == BuildingsModelChangeType.Updated && FollowUp(slotId) is var action and not UiActionButtonType.Invalid)
            OpenByBuildingState(slotId, action, changeType);
    }

    /// `Invalid` if the open dialog still fits.
    UiActionButtonType FollowUp(int slotId) => (Data.BuildingDataProvider.GetStatus(slotId), GetCurrentDialogType()) switch
    {
        (UiBuildingState.Constructing or UiBuildingState.Upgrading, DialogType.Upgrade) => UiActionButtonType.BuildingInfo,
        (UiBuildingState.Constructing or UiBuildingState.Upgrading, _) => UiActionButtonType.Invalid,
        (UiBuildingState.Destructing, DialogType.ProductionInfo or DialogType.Info) => UiActionButtonType.UpgradeBuilding,
        (UiBuildingState.Destructing, _) => UiActionButtonType.Invalid,
        (_, DialogType.Upgrading) => UiActionButtonType.BuildingInfo,
        _ => UiActionButtonType.Invalid,
    };

    /// <summary>
    /// The change type matters only for a building that is upgrading. A Farm in that state gets the
    /// Upgrading dialog after an update, but ProductionInfo when BuildingInfo is requested with
    /// None.
    /// </summary>
    DialogType GetDialogTypeFromBuildingState(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType)
    {
        var state = Data.BuildingDataProvider.GetStatus(slotId);
        switch (state)
        {
            // This guarded case must precede the next one, which takes Upgrading for the other
            // change types.
            case UiBuildingState.Upgrading when changeType == BuildingsModelChangeType.Updated: return DialogType.Upgrading;
            case UiBuildingState.Idle or UiBuildingState.Upgrading or UiBuildingState.Locked: break;
            case UiBuildingState.Constructing or UiBuildingState.Destructing: return DialogType.Upgrading;
            // Any other status can only lead to CreateBuilding, and only for a visit while a valid
            // slot is selected.
            default: return action == UiActionButtonType.VisitBuilding && SelectionModel.IsValidSlot ? DialogType.CreateBuilding : DialogType.Invalid;
        }
        var type = Data.BuildingDataProvider.GetType(slotId);
        // A visit needs a screen registered for this building type. Checking here keeps
        // OpenForBuilding from asking for one that has no loader.
        if (action == UiActionButtonType.VisitBuilding) return m_dialogsByBuildingType.ContainsKey(type) ? DialogType.Building : DialogType.Invalid;
        // A locked Obelisk or Pit fails its guard and falls through to the plain Info dialog.
        return type switch
        {
            UiBuildingType.BrickMaker or UiBuildingType.Residence or UiBuildingType.Farm or UiBuildingType.Storehouse or UiBuildingType.Treasury =>
                DialogType.ProductionInfo,
            UiBuildingType.Obelisk when !Data.BuildingDataProvider.IsLocked(type) => DialogType.Building,
            UiBuildingType.Pit when !Data.BuildingDataProvider.IsLocked(type) => DialogType.PitInfo,
            _ => DialogType.Info,
        };
    }

    /// <summary>
    /// Building screens are found by building type, all other dialogs by dialog type.
    /// </summary>
    bool OpenForBuilding(DialogType dialog, int slotId, bool overrideAddToHistory) => dialog switch
    {
        DialogType.Invalid => false,
        DialogType.Building => OpenByBuildingType(Data.BuildingDataProvider.GetType(slotId), closeOthers: true, overrideAddToHistory),
        _ => OpenByType(dialog, closeOthers: true, overrideAddToHistory),
    };

    /// Goes back to a building's dialog, or to the one that fits now if the building's state has changed.
    bool GoBackToBuildingOverlay(DialogType type)
    {
        // GoBack restores the stored selection before it calls this, so the slot is that of the
        // step being returned to.
        int slot = SelectionModel.BuildingSlotId;
        var state = Data.BuildingDataProvider.GetStatus(slot);
        // An Upgrade dialog is still right while the building is idle, so false lets GoBack reopen
        // it as stored. The range test depends on the declared order of the DialogType members.
        bool isGeneric = type == DialogType.Upgrade ? state != UiBuildingState.Idle : type is >= DialogType.CreateBuilding and <= DialogType.Info;
        if (!isGeneric) return false;
        var action = type == DialogType.Upgrade ? UiActionButtonType.UpgradeBuilding : UiActionButtonType.BuildingInfo;
        var dialog = GetDialogTypeFromBuildingState(slot, action, BuildingsModelChangeType.None);
        if (dialog == DialogType.Invalid) return false;
        // For a building being torn down the choice would be Upgrading, so ProductionInfo replaces
        // it. The step is still in the history and must not be added again.
        OpenForBuilding(state == UiBuildingState.Destructing ? DialogType.ProductionInfo : dialog, slot, overrideAddToHistory: true);
        return true;
    }

    /// <summary>
    /// True means that a dialog has taken over. The Pit skips the status check; other buildings
    /// need an action set whose Status flag is on.
    /// </summary>
    bool OpenBuildingInfoIfBuildingAllows()
    {
        int slot = SelectionModel.BuildingSlotId;
        var type = SelectionModel.BuildingType;
        if (type == UiBuildingType.Pit)
        {
            OpenByType(DialogType.PitInfo, closeOthers: true, overrideAddToHistory: false);
            return true;
        }
        var state = Data.BuildingDataProvider.GetStatus(slot);
        return BuildingActionsDefinition.GetActions(type, state).Status
            && OpenByBuildingState(slot, UiActionButtonType.BuildingInfo, BuildingsModelChangeType.None);
    }
}
