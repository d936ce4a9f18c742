/*
 * Keeps one row for each march and one of them chosen. A refresh collects the ids, adjusts the
 * number of rows, binds rows to ids by position and then settles the choice: the march another
 * screen asked for, else the same march as before, else the old position. Chosen is raised at the
 * end, when ChosenEntry is up to date.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Marches that come to the player, then his own. One of them is always chosen.</summary>
public sealed class UiMarchList : UiList
{
    /// <summary>
    /// Holds the joined result that GetMarchIds returns, so that result lasts only until the next
    /// call. The second buffer is passed to the providers by ref and therefore cannot be readonly.
    /// </summary>
    readonly List<long> m_marchIdBuffer = [];
    List<long> m_marchIdBuffer2 = [];

    [Authored] public UiScrollToListObject m_scroller;

    /// <summary>Another march is chosen, or the same row shows another one.</summary>
    public event Action? Chosen;

    public UiMarchEntry? ChosenEntry => GetSelectedEntry() as UiMarchEntry;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var ids = GetMarchIds();
        // Index and march must be read before the rows are refilled or given other ids, or the old
        // choice would be lost.
        int oldIndex = GetSelectedIndex();
        long oldMarch = ChosenEntry?.MarchId ?? 0;
        if (ids.Count != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < ids.Count; i++) AddEntry();
            EndRefill();
        }
        for (int i = 0; i < ids.Count; i++)
            ((UiMarchEntry)GetEntry(i)!).Initialize(ids[i]);
        // If march 7 moves from index 2 to 1, it stays chosen. If it ended and two rows are left,
        // index 2 is clamped to 1. With no rows, ChooseAwaited is not called, so the request waits
        // for a later refresh.
        if (ids.Count > 0 && !ChooseAwaited())
            Choose(FindMarch(oldMarch) is >= 0 and var index ? index : Math.Clamp(oldIndex, 0, ids.Count - 1), scrolls: false);
        Chosen?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ExtendedMarchData | UiLogicEventType.IncomingReportsData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        if (DialogManager?.GoingBack != true) DeselectAllEntries();         // begins with the first one
    }

    protected override void OnAfterSelectionChange(int old, int index) => Chosen?.Invoke();

    List<long> GetMarchIds()
    {
        m_marchIdBuffer.Clear();
        Data.IncomingReportsDataProvider.GetAllIncomingReportIds(ref m_marchIdBuffer2);
        // Each group is sorted on its own before it is appended, so incoming marches stay ahead of
        // the player's own whatever their priorities.
        MarchOrder.Sort(m_marchIdBuffer2, id => MarchOrder.GetSortPrioForIncomingMarches(Data.IncomingReportsDataProvider.GetWmMarchType(id)));
        m_marchIdBuffer.AddRange(m_marchIdBuffer2);
        Data.AffairMarchDataProvider.GetMarchIdsOfPlayer(Data.PlayerDataProvider.GetId(), ref m_marchIdBuffer2);
        MarchOrder.Sort(m_marchIdBuffer2, id => MarchOrder.GetSortPrioForMyMarches(Data.ExtendedMarchDataProvider.GetWmMarchType(id)));
        m_marchIdBuffer.AddRange(m_marchIdBuffer2);
        return m_marchIdBuffer;
    }

    /// <summary>Another screen may have asked for a march, and for its details.</summary>
    bool ChooseAwaited()
    {
        long awaited = SelectionModel.MarchesMarchId;
        bool showsDetails = !SelectionModel.MarchesPreventDetailsOverlay;
        (SelectionModel.MarchesMarchId, SelectionModel.MarchesPreventDetailsOverlay) = (0, false);
        // The request has been cleared by now, so it works only once, even if its march is not in
        // the list.
        if (awaited < 1 || FindMarch(awaited) is var index && index < 0) return false;
        Choose(index, scrolls: true);
        if (!showsDetails) return true;
        // UiMarchDetailsOverlay reads the selected march when it adds its listeners, so the id
        // must be set before the push.
        SelectionModel.SetSelectedMarchId(awaited);
        OverlayStack?.Push(OverlayType.AffairsMarches, null);
        return true;
    }

    int FindMarch(long marchId) => marchId < 1 ? -1 : m_activeEntryObjects.FindIndex(entry => ((UiMarchEntry)entry).MarchId == marchId);

    void Choose(int index, bool scrolls)
    {
        // No notification is needed, as UpdateContent raises Chosen itself after the choice.
        SetSelectedEntry(index, notify: false);
        if (scrolls) m_scroller.ScrollTo(GetEntry(index)!.SceneObject.Rect!);
    }
}
