using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Base class for lists whose entries are pooled clones of a template. It tracks the selected entry.</summary>
public abstract partial class UiListBase : UiServerDrivenView
{
    /// <summary>The template. It is a child of the list and serves as its first entry.</summary>
    [Authored] public UiListEntry m_entry;
    /// <summary>Prebuilt entries that are used instead of clones of the template.</summary>
    [Authored] public UiListEntry[] m_entries = [];
    [Authored] public AlternatingBackgroundStart m_alternatingBackgroundStart;
    [Authored] public int m_numColumns = 1;

    protected readonly List<UiListEntry> m_activeEntryObjects = [], m_inactiveEntryObjects = [];
    int m_selectedEntry = -1;

    public virtual int GetVisibleEntryCount() => m_activeEntryObjects.Count;
    public virtual int GetEntryCount() => 0;

    /// <summary>−1 for none.</summary>
    public int GetSelectedIndex() => m_selectedEntry;
    public virtual UiListEntry? GetSelectedEntry() => ActiveEntryAt(m_selectedEntry);

    /// <summary>Starts a refill: call this, then add and fill an entry for each row, then call `EndRefill`.</summary>
    public abstract void BeginRefill();
    public abstract void EndRefill();
    public abstract void RemoveAllEntries(bool setInactive);
    public void Clear() => RemoveAllEntries(setInactive: true);

    /// <summary>Returns false if the entry was selected already, or may not be selected.</summary>
    public virtual bool OnClick(UiListEntry entry, int index) => index != m_selectedEntry && SetSelectedEntry(index, notify: true);

    /// <summary>Returns false if the list refused the change. An index outside of the list clears the selection.</summary>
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

    /// <summary>Clears the selection without calling the selection hooks.</summary>
    public virtual void DeselectAllEntries()
    {
        m_selectedEntry = -1;
        for (int i = m_activeEntryObjects.Count - 1; i >= 0; i--) m_activeEntryObjects[i].Selected = false;
    }

    protected virtual void SetEntrySelected(int index, bool selected) { }

    /// <summary>Overrides may refuse the change, or redirect it to another index.</summary>
    protected virtual bool OnBeforeSelectionChange(int old, ref int index) => true;
    /// <param name="index">The requested index, even if it is outside of the list.</param>
    protected virtual void OnAfterSelectionChange(int old, int index) { }

    /// <summary>Keeps the same entry selected after an earlier one was inserted or removed.</summary>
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
