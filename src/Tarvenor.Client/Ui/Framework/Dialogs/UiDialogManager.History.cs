/*
 * Records each opened dialog with the selection of that moment, so that GoBack can close the
 * current dialog, drop its step, restore the earlier selection and reopen the earlier dialog. The
 * newest step normally belongs to the open dialog, which is why going back needs two. Reopening
 * overrides the adding of a step, because the one returned to is still in the list.
 */
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Dialogs;

/// The dialog history. Each step stores a dialog and the selection at that time.
public sealed partial class UiDialogManager
{
    const int MAX_HISTORY_SIZE = 10;

    /// The newest step is the last one.
    readonly List<(DialogInfo Dialog, HistoryEntry Step)> m_dialogHistory = [];

    public bool GoingBack { get; private set; }
    public bool CanGoBack => m_dialogHistory.Count > 1;

    /// <summary>
    /// With keepLast, four steps lose the oldest three. Math.Max covers the empty list, where the
    /// count would be -1.
    /// </summary>
    public void ClearHistory(bool keepLast)
    {
        m_dialogHistory.RemoveRange(0, Math.Max(0, m_dialogHistory.Count - (keepLast ? 1 : 0)));
        // Without its callback the dialog can no longer veto or redirect the back button.
        GetCurrentDialog()?.Dialog?.EnableBackButton(null, useBackImage: false);
    }

    /// <summary>
    /// Compares loaders, not types, so steps of a building screen with the same loader go too.
    /// </summary>
    public void RemoveDialogFromHistory(DialogType dialog) =>
        m_dialogHistory.RemoveAll(step => step.Step.m_dialog == (IUiSceneLoader?)m_dialogsByType.GetValueOrDefault(dialog));

    public void RemoveCurrentFromHistoryEntry()
    {
        if (m_dialogHistory.Count > 0) m_dialogHistory.RemoveAt(m_dialogHistory.Count - 1);
    }

    /// <summary>
    /// Makes GoBack skip one dialog: A, B, C becomes A, C.
    /// </summary>
    public void RemovePreviousFromHistoryEntry()
    {
        if (m_dialogHistory.Count > 1) m_dialogHistory.RemoveAt(m_dialogHistory.Count - 2);
    }

    /// A building screen that shares its scene with a dialog is reported as that dialog.
    public DialogType GetLastDialogType()
    {
        if (!CanGoBack) return DialogType.Invalid;
        foreach (var (type, loader) in m_dialogsByType)
            if (ReferenceEquals(loader, m_dialogHistory[^2].Step.m_dialog)) return type;
        return DialogType.Building;
    }

    public bool GoBack()
    {
        CollapseCraftingBooks();
        // Read before the step is removed: with two steps, CanGoBack would be false afterwards
        // although one is left to return to.
        bool canGoBack = CanGoBack;
        if (!canGoBack && GetCurrentDialogType() == DialogType.Upgrading
            && Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId) == UiBuildingState.Destructing)
            return GoBackToWhatIsTornDown();
        // The close is animated only if no earlier dialog follows. False means that nothing was
        // open or that a stacked dialog came back; the history then stays as it is.
        if (!CloseCurrentInternal(skipLastDialogClosedEvent: true, immediate: canGoBack)) return false;
        RemoveCurrentFromHistoryEntry();
        if (!canGoBack || m_dialogHistory is not [.., var (dialog, step)])
        {
            LastDialogClosed(m_currentDialogInfo);
            return true;
        }
        GoingBack = true;
        // Must come first, since GoBackToBuildingOverlay reads the slot from the selection model.
        Restore(step);
        if (!GoBackToBuildingOverlay(dialog.m_dialogType)) Open(dialog, closeOthers: true, overrideAddToHistory: true);
        GoingBack = false;
        return true;
    }

    /// If the dialog is already open with the same context, only adds a history step, so that going back restores the previous selection.
    bool OnlyUpdateHistory(DialogInfo info, bool overrideAddToHistory)
    {
        if (overrideAddToHistory || !info.m_sceneLoader!.AddDialogToHistory) return false;
        var step = Step(info);
        // Looks for an equal step below the newest. With A, B, C, opening A again removes the old
        // A and returns false, so the caller opens it and the order becomes B, C, A.
        for (int i = 0; i < m_dialogHistory.Count - 1; i++)
        {
            if (m_dialogHistory[i] != (info, step)) continue;
            m_dialogHistory.RemoveAt(i);
            return false;
        }
        if (info != m_currentDialogInfo) return false;
        m_dialogHistory.Add((info, step));
        return true;
    }

    void Remember(DialogInfo info)
    {
        // At ten steps the oldest is dropped to make room for the new one.
        if (m_dialogHistory.Count >= MAX_HISTORY_SIZE) m_dialogHistory.RemoveAt(0);
        m_dialogHistory.Add((info, Step(info)));
    }

    static HistoryEntry Step(DialogInfo info) => HistoryEntry.Now(info.m_sceneLoader!, SelectionModel, Data.StateModel);

    void ForgetHistory(bool immediate)
    {
        for (int i = m_dialogHistory.Count - 1; i >= 0; i--) m_dialogHistory[i].Dialog.Close(immediate);
        m_dialogHistory.Clear();
    }

    /// <summary>
    /// Consecutive crafting book steps shrink to one, so Info, CraftingBook, CraftingBook goes back
    /// to Info at once.
    /// </summary>
    void CollapseCraftingBooks()
    {
        while (CanGoBack && GetCurrentDialogType() == DialogType.CraftingBook
            && m_dialogHistory[^2].Dialog.m_dialogType == m_dialogHistory[^1].Dialog.m_dialogType)
            m_dialogHistory.RemoveAt(m_dialogHistory.Count - 1);
    }

    /// <summary>
    /// The history is emptied first, so that ProductionInfo has nothing to lead back to.
    /// </summary>
    bool GoBackToWhatIsTornDown()
    {
        if (!CloseCurrentInternal(skipLastDialogClosedEvent: true, immediate: true)) return false;
        m_dialogHistory.Clear();
        return OpenByType(DialogType.ProductionInfo, closeOthers: true, overrideAddToHistory: false);
    }

    void Restore(HistoryEntry step)
    {
        // Picks the slot again only if the step had one and it differs from the present one.
        if (step.m_selectedBuildingSlot != UiSelectionModel.INVALID_SLOT_ID && step.m_selectedBuildingSlot != SelectionModel.BuildingSlotId)
            SelectionModel.NotifyScenodePicked(Overlay3DModel.GetSlot(step.m_selectedBuildingSlot), BuildingPickMode.DoNothing);
        SelectionModel.SelectedPlayerId = step.m_selectedPlayerProfileId;
        SelectionModel.SelectedPlayerProfileNickName = step.m_selectedPlayerProfileNickname;
        SelectionModel.UpdateSelectedCoordinates(step.m_selectedWmPosition, step.m_selectedEntityType);
        Data.StateModel.InventoryContext = step.m_inventoryContext;
        // The march id is restored only for a step that had a march selected.
        if (step.m_selectedEntityType == WmEntityType.March) SelectionModel.SetSelectedMarchId(step.m_selectedMarchId);
    }
}
