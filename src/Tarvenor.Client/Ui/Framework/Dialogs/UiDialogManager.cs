/*
 * Opens, replaces and closes dialogs, and decides what the player sees after each close. Requests
 * end in OpenOrUpdateHistory, which rejects unknown dialogs, notes the page of the open one and
 * then either changes only the history or calls Open. Closing goes through CloseCurrentInternal,
 * which brings back a stacked dialog if there is one; otherwise LastDialogClosed resets the state,
 * and may open the panel of the selected building. The stack holds dialogs that return by
 * themselves when the one above closes, while the history is used only by GoBack. Building
 * changes, logouts and scene switches enter through listeners and use the same methods.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Model.Buildings;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Owns the loaders of all dialogs, the current dialog, the stack of dialogs below it, and the history of earlier ones.</summary>
public sealed class UiDialogManager : UiSelectedBuildingListener, IUiDialogManager
{
    /// <summary>
    /// Includes the current dialog if its loader asks for stacking. The last entry is the top one.
    /// </summary>
    readonly List<DialogInfo> m_dialogStack = [];
    readonly DialogHistory m_dialogHistory = new();
    /// <summary>
    /// An invalid info stands for "nothing is open".
    /// </summary>
    DialogInfo m_currentDialogInfo = DialogInfo.CreateInvalid();

    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChangedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public LogoutPlayerSignal LogoutSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public DialogOpenCompletedSignal DialogOpenCompletedSignal { get; set; }
    [Inject] public DialogCloseCompletedSignal DialogCloseCompletedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    /// <summary>Dialogs without a scene have no entry.</summary>
    [Authored] public Dictionary<DialogType, UiSceneLoader> m_dialogsByType = [];
    /// <summary>
    /// Its keys also tell BuildingDialogs.Choose which buildings have a screen of their own.
    /// </summary>
    [Authored] public Dictionary<UiBuildingType, UiSceneLoader> m_dialogsByBuildingType = [];

    public bool IsStackEmpty => m_dialogStack.Count == 0;
    public bool HasOpenDialogs => m_currentDialogInfo.IsValid;
    public bool HasOpenFullscreenDialog => m_currentDialogInfo.m_sceneLoader is { IsFullscreen: true };
    public bool Initialized { get; private set; }
    /// <summary>
    /// True only while GoBack restores the selection and reopens a dialog.
    /// </summary>
    public bool GoingBack { get; private set; }
    public bool CanGoBack => m_dialogHistory.CanGoBack;
    /// <summary>
    /// Rises with each opened dialog and each scene switch, so a caller that kept the old value can
    /// tell that something has happened since.
    /// </summary>
    public int Openings { get; private set; }

    public DialogType GetCurrentDialogType() => m_currentDialogInfo.m_dialogType;
    public IUiSceneLoader? GetCurrentDialog() => m_currentDialogInfo.m_sceneLoader;
    /// <summary>
    /// Compares loaders, so a building screen sharing this loader counts as well. Without the
    /// HasOpenDialogs test, a type with no loader would match when nothing is open, as null equals
    /// null.
    /// </summary>
    public bool IsCurrent(DialogType type) => HasOpenDialogs && m_currentDialogInfo.m_sceneLoader == m_dialogsByType.GetValueOrDefault(type);
    public UiBuildingType GetCurrentBuildingDialogType() => m_currentDialogInfo.m_buildingType;

    public bool OpenByType(DialogType type, bool closeOthers, bool overrideAddToHistory) => OpenWithParameters(type, null, closeOthers, overrideAddToHistory);

    /// <summary>
    /// False also if the dialog was already open and only the history changed, not just if it is
    /// missing.
    /// </summary>
    public bool OpenWithParameters(DialogType type, IDialogContext? screenParameters, bool closeOthers, bool overrideAddToHistory) =>
        OpenOrUpdateHistory(new(m_dialogsByType.GetValueOrDefault(type), type, UiBuildingType.Invalid, screenParameters), closeOthers, overrideAddToHistory);

    /// <summary>
    /// All building screens have DialogType.Building; only the building type tells them apart.
    /// </summary>
    public bool OpenByBuildingType(UiBuildingType buildingType, bool closeOthers, bool overrideAddToHistory) =>
        OpenOrUpdateHistory(new(m_dialogsByBuildingType.GetValueOrDefault(buildingType), DialogType.Building, buildingType, null),
            closeOthers, overrideAddToHistory);

    public bool OpenByBuildingState(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType) =>
        OpenForBuilding(GetDialogTypeFromBuildingState(slotId, action, changeType), slotId, overrideAddToHistory: false);

    /// <summary>
    /// False does not always mean that nothing was closed: it is also the answer when a stacked
    /// dialog came back.
    /// </summary>
    public bool CloseCurrent(DialogType type) => type == GetCurrentDialogType() && CloseCurrent();
    public bool CloseCurrent() => CloseCurrentInternal(skipLastDialogClosedEvent: false, immediate: false);
    /// <summary>
    /// The history is emptied here too, by LastDialogClosed, but the dialogs in it are not closed
    /// as CloseForGood does.
    /// </summary>
    public void CloseAll(bool immediate) => CloseAllInternal(becauseOtherWillBeOpened: false, clearHistory: false, immediate);

    /// <summary>
    /// If one of the screens is current, everything closes. Otherwise the open dialog stays and
    /// only the steps of these screens are forgotten, so that going back cannot reach them.
    /// </summary>
    public void Drop(DialogType[] screens, bool immediate)
    {
        if (screens.Contains(GetCurrentDialogType())) CloseAll(immediate);
        else m_dialogHistory.Remove(screens);
    }

    public void ClearHistory(bool keepLast)
    {
        m_dialogHistory.Clear(keepLast);
        // Takes the callback from the open dialog, which could otherwise keep it open or send the
        // player elsewhere.
        GetCurrentDialog()?.Dialog?.EnableBackButton(null, useBackImage: false);
    }

    public void RemoveDialogFromHistory(DialogType dialog) => m_dialogHistory.Remove(m_dialogsByType.GetValueOrDefault(dialog));
    public void RemoveCurrentFromHistoryEntry() => m_dialogHistory.RemoveLast();
    public void RemovePreviousFromHistoryEntry() => m_dialogHistory.RemovePrevious();

    /// <summary>A building screen that shares its scene with a dialog is reported as that dialog.</summary>
    public DialogType GetLastDialogType()
    {
        // Below this line at least two steps exist, so there is a previous one to compare.
        if (!CanGoBack) return DialogType.Invalid;
        foreach (var (type, loader) in m_dialogsByType)
            if (ReferenceEquals(loader, m_dialogHistory.Previous)) return type;
        // Building screens are in the other dictionary, so a loader not found above belongs to one
        // of them.
        return DialogType.Building;
    }

    public bool GoBack()
    {
        if (GetCurrentDialogType() == DialogType.CraftingBook) m_dialogHistory.CollapseLast();
        // Must be read before RemoveLast: with two steps it would be false afterwards, although
        // one is left to return to.
        bool canGoBack = CanGoBack;
        // With no step to return to, the dialog of a demolition leads to the building's
        // ProductionInfo instead of closing for good.
        if (!canGoBack && GetCurrentDialogType() == DialogType.Upgrading
            && Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId) == UiBuildingState.Destructing)
            return GoBackToWhatIsTornDown();
        // A close that leads to another dialog is immediate, a final one is animated. If a stacked
        // dialog came back, GoBack ends here and leaves the history alone.
        if (!CloseCurrentInternal(skipLastDialogClosedEvent: true, immediate: canGoBack)) return false;
        m_dialogHistory.RemoveLast();
        if (!canGoBack || m_dialogHistory.Last is not var (dialog, step))
        {
            LastDialogClosed(leadsToBuilding: true);
            return true;
        }
        GoingBack = true;
        // The selection comes first, because GoBackToBuildingOverlay reads the building slot from
        // it.
        step.Restore(SelectionModel, Data.StateModel);
        // The step returned to is now the last one in the history, hence the override; a second
        // copy would make the next GoBack return to the same dialog.
        if (!GoBackToBuildingOverlay(dialog.m_dialogType)) Open(dialog, closeOthers: true, overrideAddToHistory: true);
        GoingBack = false;
        return true;
    }

    public void OnWmDialogFadeInComplete() => DialogOpenCompletedSignal.Dispatch();
    public void OnWmDialogFadeOutComplete() => DialogCloseCompletedSignal.Dispatch();

    protected override void OnWake()
    {
        base.OnWake();
        Initialized = true;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Listens only while enabled, unlike the scene switch listener, which stays from the first
        // frame until destruction.
        LogoutSignal.AddListener(CloseForGood);
    }

    protected override void OnDisabled()
    {
        LogoutSignal.RemoveListener(CloseForGood);
        base.OnDisabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SwitchSceneSignal.AddListener(OnSwitchScene);
    }

    protected override void OnDestroyed()
    {
        SwitchSceneSignal.RemoveListener(OnSwitchScene);
        base.OnDestroyed();
    }

    protected override void OnPointOfInterestDeselected(PointOfInterestType type)
    {
        // Losing the selection closes only a dialog that belongs to a building; the parade ground
        // is exempt.
        if (type != PointOfInterestType.ParadeGround && SelectionScreens.OfBuilding.Contains(GetCurrentDialogType())) CloseCurrent();
    }

    /// <summary>
    /// An update opens something only if the current dialog no longer fits, for which FollowUp
    /// returns an action other than Invalid. A new building opens its dialog only over nothing or
    /// over another building dialog.
    /// </summary>
    protected override void OnSelectedBuildingChanged(int slotId, BuildingsModelChangeType changeType)
    {
        if (changeType == BuildingsModelChangeType.Removed)
        {
            // A dialog that has nothing to do with buildings stays open, and only the building
            // steps leave the history.
            Drop(SelectionScreens.OfBuilding, immediate: false);
            SelectionModel.Deselect();
        }
        else if (changeType == BuildingsModelChangeType.Added)
        {
            RemoveDialogFromHistory(DialogType.CreateBuilding);         // the place is no longer empty
            // What the player has opened since his order stays.
            if (!HasOpenDialogs || SelectionScreens.OfBuilding.Contains(GetCurrentDialogType()))
                OpenByBuildingState(slotId, UiActionButtonType.BuildingInfo, changeType);
        }
        else if (changeType == BuildingsModelChangeType.Updated
            && BuildingDialogs.FollowUp(slotId, GetCurrentDialogType()) is var action and not UiActionButtonType.Invalid)
            OpenByBuildingState(slotId, action, changeType);
    }

    void OnSwitchScene(string scene)
    {
        // Counts even if no dialog is open, so that code comparing Openings notices the switch.
        Openings++;
        CloseForGood();
    }

    /// <summary>
    /// The only close that also closes the dialogs in the history, at once and without animation.
    /// </summary>
    void CloseForGood() => CloseAllInternal(becauseOtherWillBeOpened: false, clearHistory: true, immediate: true);

    bool OpenOrUpdateHistory(DialogInfo info, bool closeOthers, bool overrideAddToHistory)
    {
        if (!info.IsValid)
        {
            Logger.Warning(this, $"There is no dialog {info.m_dialogType} {info.m_buildingType}");
            return false;
        }
        if (SelectionModel.IsInMoveMode) SelectionModel.Deselect();         // the player has gone on to something else
        // Has to run before OnlyUpdate, which compares the new info with the current one, context
        // included. Only then does a request for the page already shown count as the same dialog.
        FollowPage();
        // False here means that the dialog was already showing, so nothing is opened again.
        if (!overrideAddToHistory && info.m_sceneLoader!.AddDialogToHistory && m_dialogHistory.OnlyUpdate(info, m_currentDialogInfo)) return false;
        Open(info, closeOthers, overrideAddToHistory);
        return true;
    }

    /// <summary>Notes the page that the player has turned to since the open dialog was opened.</summary>
    void FollowPage()
    {
        // Dialogs that leave GetCurrentPage unset keep the context they were opened with.
        if (m_currentDialogInfo.m_sceneLoader?.Dialog?.GetCurrentPage is not { } getPage) return;
        var turned = m_currentDialogInfo with { m_screenContext = getPage() };
        // Needs the old info to recognise the step, so the current one is replaced only
        // afterwards.
        m_dialogHistory.UpdateLast(m_currentDialogInfo, turned);
        m_currentDialogInfo = turned;
    }

    /// <summary>A dialog replaces one of the same kind (full screen or window) immediately; between the two kinds both are animated.</summary>
    void Open(DialogInfo info, bool closeOthers, bool overrideAddToHistory)
    {
        var loader = info.m_sceneLoader!;
        ErrorTracking.Log($"Opening dialog: {loader.SceneName}");
        // Window to window or full screen to full screen is immediate; a window after a full
        // screen dialog is animated. This is worked out before closing, since a stacked dialog
        // that comes up on the way would change the current one.
        bool immediate = closeOthers && HasOpenDialogs && loader.IsFullscreen == HasOpenFullscreenDialog;
        if (closeOthers) CloseAllInternal(becauseOtherWillBeOpened: true, clearHistory: false, immediate);
        // Added after the others have closed, as CloseAllInternal empties the stack.
        if (loader.AddDialogToStack) m_dialogStack.Add(info);
        if (loader.AddDialogToHistory && !overrideAddToHistory) m_dialogHistory.Add(info);
        Openings++;
        info.Open(immediate);
        // Set only after the opening call, so code running inside it still sees the earlier dialog
        // as current.
        SetCurrentDialog(info);
        ErrorTracking.Log($"Opened dialog: {loader.SceneName}");
    }

    void SetCurrentDialog(DialogInfo info)
    {
        var previous = GetCurrentDialogType();
        m_currentDialogInfo = info;
        // Compares types only: going from one building screen to another sends no signal, as both
        // are DialogType.Building. The field is already set, so listeners read the new dialog.
        if (info.m_dialogType != previous) OpenedDialogChangedSignal.Dispatch(info.m_dialogType);
    }

    /// <summary>Returns false if nothing was open, or if a stacked dialog came back.</summary>
    bool CloseCurrentInternal(bool skipLastDialogClosedEvent, bool immediate)
    {
        if (m_currentDialogInfo.m_sceneLoader is not { } loader) return false;
        // Removes every entry with this loader; otherwise the closed dialog could be the top one
        // and come straight back.
        if (loader.AddDialogToStack) m_dialogStack.RemoveAll(waiting => waiting.m_sceneLoader == loader);
        ErrorTracking.Log($"Close dialog: {loader.SceneName}");
        Close(m_currentDialogInfo, immediate);
        // Example: with A and B stacked and B current, B is removed and closed, A opens again and
        // the result is false. A stays in the stack until it is closed itself.
        if (m_dialogStack is [.., var top])
        {
            top.Open(immediate: false);
            SetCurrentDialog(top);
            return false;
        }
        if (!skipLastDialogClosedEvent) LastDialogClosed(leadsToBuilding: true);
        return true;
    }

    void CloseAllInternal(bool becauseOtherWillBeOpened, bool clearHistory, bool immediate)
    {
        // The result does not matter: if a stacked dialog comes back here, the loop below closes
        // it too.
        CloseCurrentInternal(skipLastDialogClosedEvent: true, immediate);
        for (int i = m_dialogStack.Count - 1; i >= 0; i--) Close(m_dialogStack[i], immediate);
        m_dialogStack.Clear();
        if (clearHistory) m_dialogHistory.CloseAll(immediate);
        // Skipped when another dialog follows, because it would clear the history and the
        // selection that the next one needs.
        if (!becauseOtherWillBeOpened) LastDialogClosed(leadsToBuilding: false);
    }

    /// <summary>Overlays and questions that were opened above a dialog go with it.</summary>
    static void Close(DialogInfo info, bool immediate)
    {
        // What lies above goes first, while its dialog is still there.
        MessageBox?.CloseAbove(info.m_sceneLoader!);
        OverlayStack?.CloseAbove(info.m_sceneLoader!, immediate);
        info.Close(immediate);
    }

    /// <param name="leadsToBuilding">True if the player leaves one screen after the other: the panel of the selected building then comes last.</param>
    void LastDialogClosed(bool leadsToBuilding)
    {
        // Comes first, so that a building panel opened below finds no current dialog and starts
        // with an animation.
        SetCurrentDialog(DialogInfo.CreateInvalid());
        if (SelectionModel.Scenode == null) SelectionModel.BuildingSlotId = UiSelectionModel.INVALID_SLOT_ID;
        // Cleared before the building panel opens, so the panel begins a new history.
        m_dialogHistory.Clear(keepLast: false);
        // If the panel opens, the selection stays and AllDialogsClosedSignal is not sent, since a
        // dialog is showing again.
        if (leadsToBuilding && !ApplicationModel.OnMap && OpenBuildingInfoIfBuildingAllows()) return;
        SelectionModel.Deselect();          // Otherwise the camera would stay at the building, and the next click would only deselect it.
        AllDialogsClosedSignal.Dispatch();
    }

    DialogType GetDialogTypeFromBuildingState(int slotId, UiActionButtonType action, BuildingsModelChangeType changeType) =>
        BuildingDialogs.Choose(slotId, action, changeType, m_dialogsByBuildingType.ContainsKey);

    /// <summary>
    /// The building type is read from the slot at this moment, so a screen always matches what
    /// stands there now.
    /// </summary>
    bool OpenForBuilding(DialogType dialog, int slotId, bool overrideAddToHistory) => dialog switch
    {
        DialogType.Invalid => false,
        DialogType.Building => OpenByBuildingType(Data.BuildingDataProvider.GetType(slotId), closeOthers: true, overrideAddToHistory),
        _ => OpenByType(dialog, closeOthers: true, overrideAddToHistory),
    };

    /// <summary>Goes back to a building's dialog, or to the one that fits now if the building's state has changed.</summary>
    bool GoBackToBuildingOverlay(DialogType type)
    {
        int slot = SelectionModel.BuildingSlotId;
        var state = Data.BuildingDataProvider.GetStatus(slot);
        // An Upgrade dialog is reopened as stored while the building is idle; otherwise a new
        // choice is made. The range depends on the order in which DialogType declares its members.
        bool isGeneric = type == DialogType.Upgrade ? state != UiBuildingState.Idle : type is >= DialogType.CreateBuilding and <= DialogType.Info;
        if (!isGeneric) return false;
        var action = type == DialogType.Upgrade ? UiActionButtonType.UpgradeBuilding : UiActionButtonType.BuildingInfo;
        var dialog = GetDialogTypeFromBuildingState(slot, action, BuildingsModelChangeType.None);
        if (dialog == DialogType.Invalid) return false;
        // Choose is overruled during a demolition: the player returns to ProductionInfo, not to
        // the dialog showing the progress.
        OpenForBuilding(state == UiBuildingState.Destructing ? DialogType.ProductionInfo : dialog, slot, overrideAddToHistory: true);
        return true;
    }

    bool OpenBuildingInfoIfBuildingAllows()
    {
        int slot = SelectionModel.BuildingSlotId;
        var type = SelectionModel.BuildingType;
        // With no building selected, false lets LastDialogClosed go on to deselect and report that
        // all is closed.
        if (type == UiBuildingType.Invalid) return false;
        // The Pit opens its dialog whatever its status; other buildings depend on the Status flag
        // of their actions.
        if (type == UiBuildingType.Pit)
        {
            OpenByType(DialogType.PitInfo, closeOthers: true, overrideAddToHistory: false);
            return true;
        }
        var state = Data.BuildingDataProvider.GetStatus(slot);
        return BuildingActionsDefinition.GetActions(type, state).Status
            && OpenByBuildingState(slot, UiActionButtonType.BuildingInfo, BuildingsModelChangeType.None);
    }

    bool GoBackToWhatIsTornDown()
    {
        if (!CloseCurrentInternal(skipLastDialogClosedEvent: true, immediate: true)) return false;
        // Emptied before opening, so that ProductionInfo cannot lead back to the demolition
        // dialog.
        m_dialogHistory.Clear(keepLast: false);
        return OpenByType(DialogType.ProductionInfo, closeOthers: true, overrideAddToHistory: false);
    }
}
