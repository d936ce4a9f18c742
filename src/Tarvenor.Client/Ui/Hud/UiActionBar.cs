/*
 * Runs the row of buttons at the foot of the screen and turns an action, whether it comes by
 * signal or from a picked building, into a dialog, a scene switch or a change of mode. Rows change
 * through Show, which parks the wanted row in m_nextButtonActions and lets ShowNextButtons swap it
 * in, after a fade-out if the present row is open. A screen's tabs replace the default row through
 * UpdateButtons, and the default row returns when the scene switches or all dialogs close.
 * Building actions take their target from SelectionModel, so the selection must be set before
 * ExecuteAction is called.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Hud;

/// <summary>The row of buttons at the bottom of the screen. It executes their actions, and opens the default dialog of a building that was clicked.</summary>
public sealed class UiActionBar : UiSelectedBuildingListener
{
    /// <summary>
    /// Must stay above the two rows that spread it: static fields are initialised in textual order,
    /// so further down it would still be null when they are built.
    /// </summary>
    static readonly UiActionButtonType[] s_common =
        [UiActionButtonType.Inventory, UiActionButtonType.Affairs, UiActionButtonType.Alliances, UiActionButtonType.Mails, UiActionButtonType.MoreOptions];
    static readonly UiActionButtonType[] s_defaultActionsCity = [UiActionButtonType.Map, .. s_common];
    static readonly UiActionButtonType[] s_defaultActionsWorldmap = [UiActionButtonType.City, .. s_common];

    /// <summary>
    /// Null until PostConstruct creates it, so GetActionButtons, both GetButton overloads and the
    /// setter of SelectedAction fail before that.
    /// </summary>
    ActionButtonList m_actionButtons = null!;
    /// <summary>The row that replaces the present one when that has faded out; null for none.</summary>
    (IReadOnlyList<UiActionButtonType> Types, bool IsTabs)? m_nextButtonActions;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelectedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiStartBuildingTaskSignal StartBuildingTaskSignal { get; set; }

    /// <summary>The template of all buttons, and the first of them.</summary>
    [Authored] public UiActionButton m_actionButton;
    [Authored] public ActionBand m_band;
    [Authored] public UiOpenCloseAnimator m_animator;
    /// <summary>
    /// The wait in Show between starting to close the row and swapping its buttons. If it is
    /// shorter than the closing animation, the player sees the buttons change.
    /// </summary>
    [Authored] public float m_fadeOutTime;
    /// <summary>Seconds before the list of new buildings opens, while the camera flies to the slot.</summary>
    [Authored] public float m_createBuildingDelay = 0.3f;

    /// <summary>
    /// The value lives in SelectionModel, not here. Set it through this property, because writing
    /// to the model alone leaves the button sprites in their old state.
    /// </summary>
    public UiActionButtonType SelectedAction
    {
        get => SelectionModel.SelectedActionButton;
        set
        {
            SelectionModel.SelectedActionButton = value;
            foreach (var button in GetActionButtons()) button.UpdateSpriteByState();
        }
    }

    internal static bool IsSelectedBuildingAtWork => Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId)
        is UiBuildingState.Constructing or UiBuildingState.Upgrading or UiBuildingState.Destructing;

    public IReadOnlyList<UiActionButton> GetActionButtons() => m_actionButtons.GetActionButtons();
    public UiActionButton? GetButton(UiActionButtonType type) => m_actionButtons.GetButton(type);
    /// <summary>
    /// Gives null for an index that is negative or past the end, instead of throwing.
    /// </summary>
    public UiActionButton? GetButton(int index) => GetActionButtons().ElementAtOrDefault(index);

    /// <summary>
    /// Also the listener for switched scenes and closed dialogs. It may be called repeatedly, since
    /// Show ignores a row that is already there or on its way.
    /// </summary>
    public void SetDefaultButtons() => Show(ApplicationModel.OnMap ? s_defaultActionsWorldmap : s_defaultActionsCity, isTabs: false);

    /// <summary>Shows the tabs of the open screen. The caller must not change the list afterwards.</summary>
    public void UpdateButtons(IReadOnlyList<UiActionButtonType> types) => Show(types, isTabs: true);

    /// <summary>Executes the action of a button. Dialogs listen to the same signal and handle their own actions.</summary>
    public void ExecuteAction(UiActionButtonType type)
    {
        // An action that arrives during a scene change is dropped, not kept for later.
        if (ApplicationModel.InSceneTransition) return;
        switch (type)
        {
            case UiActionButtonType.BuildingInfo or UiActionButtonType.VisitBuilding:
                Visit(type);
                break;
            // Passed on as a visit: the state of the selected slot, not the action, then tells the
            // dialog manager what to open.
            case UiActionButtonType.CreateBuilding:
                Visit(UiActionButtonType.VisitBuilding);
                break;
            // Without a valid slot the guard fails and the action goes on to the default case, as
            // it does for DestroyBuilding below.
            case UiActionButtonType.UpgradeBuilding when SelectionModel.IsValidSlot:
                (IsSelectedBuildingAtWork ? DialogType.Upgrading : DialogType.Upgrade).OpenDialog(closeOthers: true);
                break;
            case UiActionButtonType.DestroyBuilding when SelectionModel.IsValidSlot:
                ExecuteActionDestroyBuilding();
                break;
            case UiActionButtonType.MoveBuilding:
                ToggleMoveMode();
                break;
            case UiActionButtonType.ParadeGround:
                ActionScreens.OpenParadeGround();
                break;
            case UiActionButtonType.Map:
                SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
                break;
            case UiActionButtonType.City:
                SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
                break;
            default:
                ActionScreens.Open(type);
                break;
        }
    }

    /// <summary>The tab with unread messages, reports first; else the one that has any. Null keeps the present tab.</summary>
    internal static UiMailType? GetMailScreen(int unreadReports, int unreadMails, int reports, int mails) =>
        unreadReports > 0 ? UiMailType.FarmingReport
        : unreadMails > 0 ? UiMailType.Mail
        : mails == 0 ? UiMailType.FarmingReport
        : reports == 0 ? UiMailType.Mail
        : null;

    public static bool CanVisitBuilding(int slotId) => GetActions(slotId).Enter;

    /// <summary>
    /// The comparison is strict: level 9 of 10 gives true, level 10 of 10 gives false.
    /// </summary>
    internal static bool HasHigherLevel(int slotId) => Data.BuildingDataProvider.GetLevel(slotId) < Data.BuildingDataProvider.GetMaxLevel(slotId);

    /// <summary>Fills `result` with the actions that the building on the slot offers in its present state.</summary>
    public static void ExtractBuildingActions(List<UiActionButtonType> result, int slotId)
    {
        var offers = GetActions(slotId);
        // The caller's list is reused, so old entries must go first. The order of the additions
        // below is the order of the actions in the list.
        result.Clear();
        if (offers.Status) result.Add(UiActionButtonType.BuildingInfo);
        if (offers.Enter) result.Add(UiActionButtonType.VisitBuilding);
        if (offers.Upgrade && HasHigherLevel(slotId)) result.Add(UiActionButtonType.UpgradeBuilding);
        if (offers.Destroy) result.Add(UiActionButtonType.DestroyBuilding);
        if (offers.Move) result.Add(UiActionButtonType.MoveBuilding);
        // A building type without a definition, or without custom actions, adds nothing here. The
        // others add those actions that are set for the building's present state.
        foreach (var custom in BuildingActionsDefinition.GetActionListWrapper(Data.BuildingDataProvider.GetType(slotId))?.CustomActions ?? [])
            if (custom.IsSet(offers.BuildingState)) result.Add(custom.ActionButton);
    }

    public override void PostConstruct()
    {
        // Comes before the listeners, because a signal can lead to Show, which needs the list.
        m_actionButtons = new(m_actionButton);
        SceneSwitchedSignal.AddListener(SetDefaultButtons);
        AllDialogsClosedSignal.AddListener(SetDefaultButtons);
        ExecuteActionSignal.AddListener(ExecuteAction);
        PointOfInterestSelectedSignal.AddListener(OnPointOfInterestSelected);
        base.PostConstruct();
    }

    protected override void PreDestruct()
    {
        // Mirrors PostConstruct. A listener added there must be removed here, or the signal goes
        // on calling a destroyed bar.
        SceneSwitchedSignal.RemoveListener(SetDefaultButtons);
        AllDialogsClosedSignal.RemoveListener(SetDefaultButtons);
        ExecuteActionSignal.RemoveListener(ExecuteAction);
        PointOfInterestSelectedSignal.RemoveListener(OnPointOfInterestSelected);
        base.PreDestruct();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The object can be enabled before PostConstruct has created the button list and injection
        // is complete; Show would then fail.
        if (!PostConstructCompleted) return;
        SetDefaultButtons();
        m_animator.Open();
    }

    /// <summary>Shows a waiting row at once, because coroutines end with the object.
    /// The selection listeners stay, so a hidden bar still reacts to clicks on buildings.</summary>
    protected override void OnDisabled()
    {
        // With the state no longer Open, a Show on the hidden bar swaps its row directly instead
        // of starting a delayed call.
        m_animator.State = UiOpenCloseAnimator.DialogState.Closed;
        ShowNextButtons();
    }

    protected override void OnBuildingSelected(int slot, BuildingPickMode pickMode)
    {
        if (pickMode == BuildingPickMode.DoNothing) return;
        // A slot without a building has no actions to look up, so it takes the delayed visit. For
        // a built slot, a requested visit that the building does not allow does nothing.
        if (Data.BuildingDataProvider.GetType(slot) == UiBuildingType.Invalid) VisitLater();
        else if (pickMode == BuildingPickMode.VisitBuilding && CanVisitBuilding(slot)) ExecuteAction(UiActionButtonType.VisitBuilding);
        else if (pickMode == BuildingPickMode.OpenDefaultDialog) ExecuteAction(GetDefaultAction(slot));
    }

    void Show(IReadOnlyList<UiActionButtonType> types, bool isTabs)
    {
        // Compares with the waiting row if there is one, else with the visible row. Example: A is
        // visible and B waits; a call for A must go on and replace B, though A is still on screen,
        // or B would appear after the fade.
        if (m_nextButtonActions?.Types.SequenceEqual(types) ?? m_actionButtons.IsSame(types)) return;
        m_nextButtonActions = (types, isTabs);
        // A row that is not open needs no fade-out, so it is swapped at once.
        if (m_animator.State != UiOpenCloseAnimator.DialogState.Open)
        {
            ShowNextButtons();
            return;
        }
        m_animator.Close();
        DelayedCall(m_fadeOutTime, ShowNextButtons);
    }

    void ShowNextButtons()
    {
        // A delayed call can come after its row was already shown, by OnDisabled or by a later
        // Show; then nothing is left to do.
        if (m_nextButtonActions is not var (types, isTabs)) return;
        m_nextButtonActions = null;
        m_actionButtons.SetButtons(types);
        m_band.Fit(GetActionButtons(), isTabs);
        // On a hidden bar only the buttons change; OnEnabled opens the row later.
        if (IsActiveAndEnabled) m_animator.Open();
    }

    static BuildingAction GetActions(int slot) =>
        BuildingActionsDefinition.GetActions(Data.BuildingDataProvider.GetType(slot), Data.BuildingDataProvider.GetStatus(slot));

    /// <summary>
    /// A default dialog not listed here gives Invalid, which ExecuteAction hands to its default
    /// case.
    /// </summary>
    static UiActionButtonType GetDefaultAction(int slot) => GetActions(slot).DefaultDialog switch
    {
        DefaultDialog.Status => UiActionButtonType.BuildingInfo,
        DefaultDialog.Upgrade => UiActionButtonType.UpgradeBuilding,
        DefaultDialog.Enter => UiActionButtonType.VisitBuilding,
        _ => UiActionButtonType.Invalid,
    };

    void OnPointOfInterestSelected()
    {
        if (SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround) VisitLater();
    }

    /// <summary>Drops the visit if the player has selected something else or opened a screen during the delay.</summary>
    void VisitLater()
    {
        // Taken now and compared after the delay; a difference in either means that the player has
        // moved on.
        var (picked, openings) = (SelectionModel.Scenode, DialogManager?.Openings);
        if (SceneObject.ActiveInHierarchy) DelayedCall(m_createBuildingDelay, VisitPicked);
        else VisitPicked();

        void VisitPicked()
        {
            if (SelectionModel.Scenode == picked && DialogManager?.Openings == openings) ExecuteAction(UiActionButtonType.VisitBuilding);
        }
    }

    static void Visit(UiActionButtonType type)
    {
        // The parade ground is a point of interest, not a building slot, so it is tested first and
        // wins over a selected slot. With neither, nothing opens.
        if (SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround) DialogType.ParadeGround.OpenDialog(closeOthers: true);
        else if (SelectionModel.IsValidSlot) DialogManager?.OpenByBuildingState(SelectionModel.BuildingSlotId, type, BuildingsModelChangeType.None);
    }

    /// <summary>Moving begins without a selection, so that the building's panel closes and all slots can be seen.</summary>
    static void ToggleMoveMode()
    {
        // Read before Deselect, so that the decision does not depend on what deselecting does to
        // the mode.
        bool begins = !SelectionModel.IsInMoveMode;
        SelectionModel.Deselect();
        if (begins) SelectionModel.SetSelectionMode(UiSelectionMode.Move);
    }

    void ExecuteActionDestroyBuilding()
    {
        // Destruction takes a place in the building queue. With a maximum of 2, one busy building
        // lets it go on, while two lead to the message and back to the info action.
        if (Data.BuildingDataProvider.GetNonIdleCount() >= Data.BuildingProgressProvider.GetMaximumQueueCount())
        {
            MessageBox?.ShowInfo("base.errors.headline", "base.buildings.toomanytasksactive", _ => Select(UiActionButtonType.BuildingInfo));
            return;
        }
        // Marks the destroy button while the question is open. The first callback starts the task,
        // the second returns the mark to the info action.
        SelectedAction = UiActionButtonType.DestroyBuilding;
        MessageBox?.ShowDestroySelectedBuilding(_ => Destroy(), _ => Select(UiActionButtonType.BuildingInfo));
    }

    bool Destroy()
    {
        // Sent before the selected action is cleared, with type, slot and level read from the
        // selection at this moment.
        StartBuildingTaskSignal.Dispatch(UiActionButtonType.DestroyBuilding, SelectionModel.BuildingType,
            SelectionModel.BuildingSlotId, SelectionModel.BuildingLevel);
        return Select(UiActionButtonType.Invalid);
    }

    /// <summary>
    /// Returns a value only so that the message box callbacks can end with it.
    /// </summary>
    bool Select(UiActionButtonType type)
    {
        SelectedAction = type;
        return true;
    }
}
