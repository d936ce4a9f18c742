using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Lists;

/// A list whose entries are copies of a template and are used again instead of being destroyed. It knows which one is selected.
public abstract partial class UiListBase : UiServerDrivenView
{
    /// The template. It stands below the list and is its first entry.
    [Authored] public UiListEntry m_entry;
    /// Entries that are there from the start, in place of the template's copies.
    [Authored] public UiListEntry[] m_entries = [];
    [Authored] public AlternatingBackgroundStart m_alternatingBackgroundStart;
    [Authored] public int m_numColumns = 1;

    protected readonly List<UiListEntry> m_activeEntryObjects = [], m_inactiveEntryObjects = [];
    int m_selectedEntry = -1;

    public virtual int GetVisibleEntryCount() => m_activeEntryObjects.Count;
    public virtual int GetEntryCount() => 0;

    /// −1 for none.
    public int GetSelectedIndex() => m_selectedEntry;
    public virtual UiListEntry? GetSelectedEntry() => ActiveEntryAt(m_selectedEntry);

    /// Begin, add an entry for each row and fill it, end.
    public abstract void BeginRefill();
    public abstract void EndRefill();
    public abstract void RemoveAllEntries(bool setInactive);
    public void Clear() => RemoveAllEntries(setInactive: true);

    /// False when it was selected already, or may not be.
    public virtual bool OnClick(UiListEntry entry, int index) => index != m_selectedEntry && SetSelectedEntry(index, notify: true);

    /// False if the list refused. An index outside of the list selects nothing.
    public bool SetSelectedEntry(int index, bool notify)
    {
        int old = m_selectedEntry;
        if (notify && !OnBeforeSelectionChange(old, ref index)) return false;
        if (m_selectedEntry != -1) SetEntrySelected(m_selectedEntry, selected: false);
        bool exists = index >= 0 && index < GetEntryCount();
        m_selectedEntry = exists ? index : -1;
        if (exists) SetEntrySelected(index, selected: true);
        if (notify) OnAfterSelectionChange(old, index);
        return true;
    }

    /// Without asking or telling anybody.
    public virtual void DeselectAllEntries()
    {
        m_selectedEntry = -1;
        for (int i = m_activeEntryObjects.Count - 1; i >= 0; i--) m_activeEntryObjects[i].Selected = false;
    }

    protected virtual void SetEntrySelected(int index, bool selected) { }

    /// Heirs may refuse, or select another one.
    protected virtual bool OnBeforeSelectionChange(int old, ref int index) => true;
    /// <param name="index">As it was asked for, even outside of the list.</param>
    protected virtual void OnAfterSelectionChange(int old, int index) { }

    /// An entry before the selected one came or went: the same entry stays selected.
    protected void ShiftSelection(int by) => m_selectedEntry += by;

    protected UiListEntry? ActiveEntryAt(int index) => index >= 0 && index < m_activeEntryObjects.Count ? m_activeEntryObjects[index] : null;

    protected override void OnWake()
    {
        for (int i = 0; i < m_entries.Length; i++) m_entries[i] = AddEntryToList(m_entries[i]);
        if (m_entries.Length == 0) AddEntryToList(m_entry);
        base.OnWake();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowGradients();
    }

    protected override void OnDisabled()
    {
        ReleaseGradients();
        base.OnDisabled();
    }
}
