namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A list with one object for each entry, in order. Screens refill it: begin, add and fill each entry, end.</summary>
public class UiList : UiListBase
{
    /// <summary>Inserts separators between the entries.</summary>
    [Authored] public UiLayoutGroupSeparators? m_separatorHandler;

    public override int GetEntryCount() => m_activeEntryObjects.Count;

    /// <summary>Returns null for an index outside of the list.</summary>
    public UiListEntry? GetEntry(int index) => ActiveEntryAt(index);

    public virtual UiListEntry AddEntry(int index) => AddEntryObject(index);
    public virtual UiListEntry AddEntry() => AddEntryObject(GetEntryCount());

    /// <summary>An index past the end inserts before the last entry.</summary>
    public virtual UiListEntry? InsertEntry(int index)
    {
        if (index < 0) return null;
        int at = Math.Max(0, Math.Min(index, GetEntryCount() - 1));
        var entry = AddEntryObject(-1);
        m_activeEntryObjects.RemoveAt(m_activeEntryObjects.Count - 1);
        m_activeEntryObjects.Insert(at, entry);
        entry.Transform.SiblingIndex = at;
        if (GetSelectedIndex() >= at) ShiftSelection(1);
        NumberEntries(at);
        return entry;
    }

    /// <param name="reversed">If true, the entry is the next one to be reused.</param>
    public virtual void RemoveEntry(UiListEntry entry, bool reversed, bool setInactive)
    {
        int index = entry.Index;
        if (index != -1 && index == GetSelectedIndex() && !SetSelectedEntry(-1, notify: true)) SetSelectedEntry(-1, notify: false);
        int before = m_activeEntryObjects.Count;
        RemoveEntryObject(entry, reversed, setInactive);
        if (index == -1 || m_activeEntryObjects.Count == before) return;
        if (index < GetSelectedIndex()) ShiftSelection(-1);
        NumberEntries(index);
    }

    public override void BeginRefill()
    {
        m_separatorHandler?.RemoveSeparators();
        RemoveAllEntries(setInactive: false);
    }

    public override void EndRefill()
    {
        foreach (var entry in m_inactiveEntryObjects) SetActive(entry, activate: false);
        m_separatorHandler?.ApplySeparators();
    }

    /// <summary>Removes from last to first, so that each object gets its old index again when the list is refilled.</summary>
    public override void RemoveAllEntries(bool setInactive)
    {
        while (m_activeEntryObjects.Count > 0) RemoveEntry(m_activeEntryObjects[^1], reversed: true, setInactive);
    }

    protected override void SetEntrySelected(int index, bool selected) => m_activeEntryObjects[index].Selected = selected;

    void NumberEntries(int from)
    {
        for (int i = from; i < m_activeEntryObjects.Count; i++) m_activeEntryObjects[i].Index = i;
    }
}
