using Tarvenor.Frame;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud;

/// What the buttons do. Dialogs listen to the same signal and do what is theirs.
public sealed partial class UiActionBar
{
    static readonly Dictionary<UiActionButtonType, DialogType> s_dialogs = new()
    {
        [UiActionButtonType.Inventory] = DialogType.Inventory,
        [UiActionButtonType.Mails] = DialogType.Mail,
        [UiActionButtonType.Affairs] = DialogType.Affairs,
        [UiActionButtonType.Alliances] = DialogType.Alliances,
        [UiActionButtonType.Settings] = DialogType.Options,
        [UiActionButtonType.ModifierOverview] = DialogType.Modifiers,
        [UiActionButtonType.Leaderboards] = DialogType.Leaderboards,
        [UiActionButtonType.MoreOptions] = DialogType.MoreOptions,
        [UiActionButtonType.ParadeGround] = DialogType.ParadeGround,
        [UiActionButtonType.CraftingBook] = DialogType.CraftingBook,
    };

    static readonly Dictionary<UiActionButtonType, string> s_scenes = new()
    {
        [UiActionButtonType.Map] = GameConfig.SCENE_WORLDMAP,
        [UiActionButtonType.City] = GameConfig.SCENE_ORBIT,
    };

    public void ExecuteAction(UiActionButtonType type)
    {
        if (ApplicationModel.InSceneTransition) return;
        MessageBox?.Close();
        if (s_scenes.TryGetValue(type, out string? scene)) SwitchSceneSignal.Dispatch(scene);
        else if (s_dialogs.TryGetValue(type, out var dialog)) OpenDialog(dialog);
        else if (type == UiActionButtonType.MoveBuilding) ToggleMoveMode();
        else if (SelectionModel.IsValidSlot) ExecuteBuildingAction(type);
    }

    static bool CanExecute(UiActionButtonType type) =>
        s_scenes.TryGetValue(type, out string? scene) ? Scenes.Names.Contains(scene) : !s_dialogs.TryGetValue(type, out var dialog) || DialogManager?.Exists(dialog) == true;

    void ExecuteBuildingAction(UiActionButtonType type)
    {
        switch (type)
        {
            case UiActionButtonType.BuildingInfo or UiActionButtonType.VisitBuilding:
                DialogManager?.OpenByBuildingState(SelectionModel.BuildingSlotId, type, BuildingsModelChangeType.None);
                break;
            case UiActionButtonType.CreateBuilding:
                ExecuteBuildingAction(UiActionButtonType.VisitBuilding);
                break;
            case UiActionButtonType.UpgradeBuilding:
                bool isAtWork = Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId) is UiBuildingState.Constructing or UiBuildingState.Upgrading or UiBuildingState.Destructing;
                OpenDialog(isAtWork ? DialogType.Upgrading : DialogType.Upgrade);
                break;
            case UiActionButtonType.DestroyBuilding:
                AskToDestroy();
                break;
        }
    }

    /// The panel of the chosen building goes, so that the player sees all places.
    static void ToggleMoveMode()
    {
        bool begins = !SelectionModel.IsInMoveMode;
        if (begins) SelectionModel.NotifyScenodePicked(null, BuildingPickMode.DoNothing);
        SelectionModel.SetSelectionMode(begins ? UiSelectionMode.Move : UiSelectionMode.Default);
    }

    void AskToDestroy()
    {
        if (Data.BuildingDataProvider.GetNonIdleCount() >= Data.BuildingProgressProvider.GetMaximumQueueCount())
        {
            MessageBox?.ShowInfo("base.errors.headline", "base.buildings.toomanytasksactive", _ => Select(UiActionButtonType.BuildingInfo));
            return;
        }
        SelectedAction = UiActionButtonType.DestroyBuilding;
        MessageBox?.ShowDestroySelectedBuilding(_ => Destroy(), _ => Select(UiActionButtonType.BuildingInfo));
    }

    bool Destroy()
    {
        StartBuildingTaskSignal.Dispatch(UiActionButtonType.DestroyBuilding, SelectionModel.BuildingType, SelectionModel.BuildingSlotId, SelectionModel.BuildingLevel);
        return Select(UiActionButtonType.Invalid);
    }

    bool Select(UiActionButtonType type)
    {
        SelectedAction = type;
        return true;
    }

    static void OpenDialog(DialogType dialog) => DialogManager?.OpenByType(dialog, closeOthers: true, overrideAddToHistory: false);
}
