/*
 * Turns a subclass's GetMemberCount and GetMember into sorted rows and passes on the selection as
 * events. A new AllianceId marks the list dirty, and UpdateContent then refills it before the base
 * class updates. The rows call OnEntrySelected and OnSelectionCleared themselves.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>Base class for the short lists of an alliance's members and applicants.</summary>
public abstract class UiAllianceInfoMemberListBase : UiList
{
    int m_allianceId = -1;

    public event Action<IAlliancePlayerData>? m_onSelectionChanged;
    public event Action? m_onSelectionCleared;

    /// <summary>-1 if the list shows no alliance.</summary>
    public int AllianceId
    {
        get => m_allianceId;
        set
        {
            // An unchanged id does nothing, so setting it repeatedly neither clears nor refills a
            // list.
            if (value == m_allianceId) return;
            m_allianceId = value;
            OnAllianceIdChanged();
        }
    }

    public override void NotifyDirty(bool delayedUpdate = true)
    {
        // Drops the request while no alliance is set, as there is nothing to load rows from.
        if (m_allianceId != -1) base.NotifyDirty(delayedUpdate);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        FillMemberList();
        base.UpdateContent(updateType);
    }

    public void OnEntrySelected(IAlliancePlayerData player) => m_onSelectionChanged?.Invoke(player);
    public void OnSelectionCleared() => m_onSelectionCleared?.Invoke();

    protected virtual void OnAllianceIdChanged() => NotifyDirty();

    protected abstract int GetMemberCount();
    protected abstract IAlliancePlayerData GetMember(int index);

    /// <summary>Skips players who are not loaded yet.</summary>
    void FillMemberList()
    {
        // Filtered before sorting, so the order compares loaded players only. The query runs once,
        // in the loop below.
        var players = Enumerable.Range(0, GetMemberCount()).Select(GetMember).Where(player => player.Id != -1).Order(AlliancePlayerOrder.s_instance);
        BeginRefill();
        foreach (var player in players) ((UiAllianceInfoMemberEntry)AddEntry()).Initialize(player);
        EndRefill();
    }
}
