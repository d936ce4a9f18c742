/*
 * Follows the work on the selected building and closes its dialog once the slot is idle or
 * undefined. Content updates set the texts, the picture and the speed-up target, while OnFrame
 * moves the bar and the remaining time. Selecting another building points the same panel at that
 * slot. A click on speed-up only marks the slot here; the later level change signal uses that mark
 * to decide whether to step up the requirements stack.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Shows the running work on a building, with the buttons to speed it up and to cancel it.</summary>
public sealed class UiBuildingProgress : UiBuildingDialog
{
    /// <summary>
    /// Null until the first frame with a valid slot, so the first caption is written even if the
    /// remaining time is 0.
    /// </summary>
    uint? m_shownRest;
    /// <summary>
    /// The slot whose speed-up button was clicked last, or INVALID_SLOT_ID when no level change is
    /// awaited.
    /// </summary>
    int m_hurriedSlot = UiSelectionModel.INVALID_SLOT_ID;

    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiBuildingSelectedSignal BuildingSelected { get; set; }
    [Inject] public BuildingLevelChangedSignal BuildingLevelChangedSignal { get; set; }
    [Inject] public UiStepUpRequirementsStackSignal StepUpRequirementsStackSignal { get; set; }

    [Authored] public Text m_actionAndBuildingName, m_nextLevel;
    [Authored] public Image m_picture;
    [Authored] public BarPart m_progress;
    [Authored] public UiBuildingImprovementValues m_improvementValues;
    [Authored] public UiButton m_btCancel;
    [Authored] public UiSpeedUpButton m_btSpeedUp;

    /// <summary>
    /// Read afresh on each access, so OnBtCancel decides by the state at the click and not by the
    /// one drawn last.
    /// </summary>
    UiBuildingState State => Data.BuildingDataProvider.GetStatus(SlotId);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (BuildingType == UiBuildingType.Invalid || SlotId < 0) return;
        var state = State;
        // The work has ended or there was none, so the dialog closes before any text is written
        // for a state that has no action.
        if (state is UiBuildingState.Idle or UiBuildingState.Undefined)
        {
            DialogManager?.CloseCurrent(DialogType.Upgrading);
            return;
        }
        string name = UiTextTools.GetBuildingName(BuildingType);
        m_actionAndBuildingName.Value = ActionKey(state) is { } key
            ? UiTextTools.Fill("base.buildings.building_with_action", UiTextTools.Localize(key), name)
            : name;
        m_picture.Sprite = Art.Icon($"building/{BuildingType}");
        m_nextLevel.SceneObject.SetActive(state != UiBuildingState.Destructing);
        // ShowSelected passes the present level, so TargetLevel holds that level here and 1 must
        // be added. A building at level 4 that is being upgraded shows level 5. UiBuildingUpgrade
        // passes the next level instead, so its use of TargetLevel can't be copied here.
        m_nextLevel.Value = UiTextTools.Fill("base.label.level_x", TargetLevel + 1);
        m_improvementValues.SceneObject.SetActive(state != UiBuildingState.Destructing);
        // An upgrade shows the improvement over the present level. A new building has nothing to
        // compare with, so it shows the plain values of level 1.
        if (state == UiBuildingState.Upgrading) m_improvementValues.UpdateValues(TargetLevel, BuildingType);
        else if (state == UiBuildingState.Constructing) m_improvementValues.UpdatePresentValues(1, BuildingType);
        m_btSpeedUp.SetInventoryContext(UiInventoryContext.SpeedUpBuilding, SlotId);
        m_btSpeedUp.SetTargetTime(Data.BuildingProgressProvider.GetFinishedTime(SlotId));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btCancel.SetClickCallback(OnBtCancel);
        m_btSpeedUp.AddClickCallback(OnBtSpeedUp);
        // Paired with OnDestroyed and not with RemoveListeners, so a level change is still heard
        // after the other listeners have been removed.
        BuildingLevelChangedSignal.AddListener(OnBuildingLevelChanged);
        UpdateEventType(UiLogicEventType.BuildingData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        BuildingSelected.AddListener(OnBuildingSelected);
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.UpgradeBuilding;
        ShowSelected();
    }

    protected override void RemoveListeners()
    {
        BuildingSelected.RemoveListener(OnBuildingSelected);
        // Cleared only if it is still this panel's action, so that a choice made by another panel
        // in the meantime survives.
        if (ActionBar is { SelectedAction: UiActionButtonType.UpgradeBuilding } bar) bar.SelectedAction = UiActionButtonType.Invalid;
        base.RemoveListeners();
    }

    protected override void OnDestroyed()
    {
        BuildingLevelChangedSignal.RemoveListener(OnBuildingLevelChanged);
        base.OnDestroyed();
    }

    /// <summary>The panel stays open when the player selects another building that is being worked on.</summary>
    void OnBuildingSelected(int slot, BuildingPickMode pickMode) => ShowSelected();
    void ShowSelected() => SetBuildingType(SelectionModel.BuildingType, SelectionModel.BuildingLevel, SelectionModel.BuildingSlotId);

    /// <summary>Updates the bar every frame, so that it moves smoothly.</summary>
    protected override void OnFrame()
    {
        if (SlotId < 0) return;
        m_progress.Value = Data.BuildingProgressProvider.GetProgress(SlotId);
        uint rest = Data.BuildingProgressProvider.GetRemainingTime(SlotId);
        // The bar moves each frame, but the caption is formatted again only when the remaining
        // time has changed.
        if (rest != m_shownRest) m_progress.Caption!.Value = UiTextTools.FormatRemainingTime(rest, twoParts: true);
        m_shownRest = rest;
    }

    static string? ActionKey(UiBuildingState state) => state switch
    {
        UiBuildingState.Constructing => "base.buildings.CREATING",
        UiBuildingState.Upgrading => "base.buildings.UPGRADING",
        UiBuildingState.Destructing => "base.buildings.DESTROYING",
        _ => null,
    };

    bool OnBtSpeedUp(UiButton button)
    {
        m_hurriedSlot = SlotId;
        return true;
    }

    /// <summary>After a speed-up, returns to the building whose requirement this one was.</summary>
    void OnBuildingLevelChanged(int slotId)
    {
        if (slotId != m_hurriedSlot) return;
        // The mark is cleared before the selection is checked, so one click leads to one step up
        // at most. If slot 5 is hurried and the player has selected slot 8 when it finishes, the
        // mark is dropped and the stack stays as it is.
        m_hurriedSlot = UiSelectionModel.INVALID_SLOT_ID;
        if (slotId == SelectionModel.BuildingSlotId) StepUpRequirementsStackSignal.Dispatch();
    }

    /// <summary>Cancelling a demolition costs nothing, so it needs no confirmation.</summary>
    bool OnBtCancel(UiButton button)
    {
        if (State == UiBuildingState.Destructing) return Cancel();
        MessageBox?.ShowDialog("base.buildings.confirm_cancelbuildingproduction_headline",
            "base.buildings.confirm_cancelbuildingproduction_message", _ => Cancel(), null, negative: true);
        // The click counts as handled although nothing is cancelled yet; Cancel runs from the
        // message box callback.
        return true;
    }

    bool Cancel()
    {
        Orders.Cancel(SlotId, BuildingType);
        return true;
    }
}
