namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A vertical list for many rows of equal height. It keeps one record per row, but only as many row objects as fit the view plus one;
/// two spacers stand in for the rows above and below. `ListParts.PooledList` builds one.</summary>
public class UiPooledList : UiListBase
{
    [Authored] public LayoutElement m_upperSpacer, m_lowerSpacer;
    /// <summary>Its preferred height is the row height; the template's layout element if null.</summary>
    [Authored] public LayoutElement? m_optionalReferenceLayoutElement;
    /// <summary>Its height is the visible height; the list's parent if null.</summary>
    [Authored] public RectTransform? m_optionalParentRect;
    /// <summary>Its anchored position is the scroll offset; the list itself if null.</summary>
    [Authored] public RectTransform? m_optionalScrollableRect;

    readonly List<UiListEntryData> m_records = [];
    readonly Dictionary<int, UiListEntry> m_indexToObjectMap = [];
    readonly List<UiListEntry> m_tempList = [];
    readonly List<RectTransform> m_orderedChildList = [];
    UiVerticalLayoutGroup? m_verticalLayout;
    /// <summary>The distance from one row to the next, including the layout's spacing.</summary>
    float m_entryHeight;
    float m_height;
    bool m_dirty;

    /// <summary>Raised with the selected record, or with null if nothing is selected.</summary>
    public event Action<UiListEntryData?>? OnSelectionChanged;

    /// <summary>The index that the first row object shows; −1 before the first update.</summary>
    public int EntryOffset { get; private set; } = -1;
    public int NumVisibleObjectsRequired { get; private set; }

    int BoundCount => Math.Min(NumVisibleObjectsRequired, m_records.Count);

    public override int GetEntryCount() => m_records.Count;
    public UiListEntryData? GetEntry(int index) => index >= 0 && index < m_records.Count ? m_records[index] : null;

    /// <summary>Null while the selected row is scrolled out of view.</summary>
    public override UiListEntry? GetSelectedEntry() => m_indexToObjectMap.GetValueOrDefault(GetSelectedIndex());

    public void AddEntry(UiListEntryData data)
    {
        m_records.Add(data);
        SetDirty();
    }

    /// <summary>Binds the visible rows again at the next update.</summary>
    public void SetDirty() => m_dirty = true;

    /// <summary>Refreshes the row if it is visible.</summary>
    public void SetEntryDirty(int index, bool delayedUpdate) => m_indexToObjectMap.GetValueOrDefault(index)?.NotifyDirty(delayedUpdate);

    public override void BeginRefill() => RemoveAllEntries(setInactive: false);
    public override void EndRefill() { }

    public override void RemoveAllEntries(bool setInactive)
    {
        foreach (var entry in m_indexToObjectMap.Values)
        {
            entry.Index = -1;           // Makes the next binding count as a change, even to the same index.
            if (setInactive) SetActive(entry, activate: false);
        }
        m_records.Clear();
        SetDirty();
    }

    /// <summary>Binds the row objects to the indices in view. It runs each frame; call it to update the rows immediately.</summary>
    public void UpdateLayout()
    {
        if (m_entryHeight <= 0) return;
        UpdateObjectCount();
        int hidden = m_records.Count - BoundCount;
        int offset = Math.Clamp((int)(m_optionalScrollableRect!.AnchoredPosition.Y / m_entryHeight), 0, hidden);
        m_upperSpacer.PreferredHeight = m_entryHeight * offset;
        m_lowerSpacer.PreferredHeight = m_entryHeight * (hidden - offset);
        UpdateEntryObjects(offset);
    }

    protected virtual void OnVisibleRangeChanged(int offset, int count) { }
    protected virtual void OnVisibleObjectCountChanged(int count) { }

    protected override void SetEntrySelected(int index, bool selected)
    {
        if (m_indexToObjectMap.TryGetValue(index, out var entry)) entry.Selected = selected;
    }

    protected override void OnAfterSelectionChange(int old, int index) => OnSelectionChanged?.Invoke(GetEntry(index));

    protected override void OnWake()
    {
        base.OnWake();
        m_optionalScrollableRect ??= SceneObject.Rect;
        m_optionalParentRect ??= (RectTransform?)Transform.Parent;
        m_verticalLayout = Get<UiVerticalLayoutGroup>();
        float rowHeight = (m_optionalReferenceLayoutElement ?? m_entry.Get<LayoutElement>())?.PreferredHeight ?? 0;
        if (rowHeight > 0) m_entryHeight = rowHeight + (Get<VerticalLayout>()?.Spacing ?? 0);
        else EngineLog.Write(LogLevel.Warning, this, "The rows of the pooled list \"{0}\" have no height, so it shows none.", Name);
    }

    /// <summary>Late, so that the rows follow this frame's scrolling.</summary>
    protected override void OnLateFrame() => UpdateLayout();

    void UpdateObjectCount()
    {
        if (MathF.Abs(m_height - m_optionalParentRect!.Rect.Height) < 1) return;
        Layouts.CompleteNow();          // Before its first layout the view has its parent's height, and surplus rows would never be destroyed.
        m_height = m_optionalParentRect.Rect.Height;
        int required = (int)MathF.Ceiling(Math.Max(0, m_height) / m_entryHeight) + 1;
        if (required == NumVisibleObjectsRequired) return;
        NumVisibleObjectsRequired = required;
        OnVisibleObjectCountChanged(required);
        SetDirty();
    }

    void UpdateEntryObjects(int offset)
    {
        if (offset == EntryOffset && !m_dirty) return;
        EntryOffset = offset;
        m_dirty = false;
        int end = offset + BoundCount;
        FreeRowsOutside(offset, end);
        for (int index = offset; index < end; index++) Bind(index);
        foreach (var entry in m_tempList)
        {
            entry.Index = -1;
            RemoveEntryObject(entry, insertAtBeginning: false, setInactive: true);
        }
        m_tempList.Clear();
        OrderRows(offset, end);
        OnVisibleRangeChanged(offset, NumVisibleObjectsRequired);
    }

    /// <summary>Rows that stay in view keep their object, so scrolling by one row binds only one.</summary>
    void FreeRowsOutside(int offset, int end)
    {
        foreach (var (index, entry) in m_indexToObjectMap)
        {
            if (index >= offset && index < end) continue;
            m_indexToObjectMap.Remove(index);
            m_tempList.Add(entry);
        }
    }

    void Bind(int index)
    {
        if (!m_indexToObjectMap.TryGetValue(index, out var entry)) m_indexToObjectMap[index] = entry = TakeFreeRow();
        SetActive(entry, activate: true);
        entry.Index = index;
        entry.Selected = index == GetSelectedIndex();
    }

    UiListEntry TakeFreeRow()
    {
        if (m_tempList.Count == 0) return AddEntryObject(-1);
        var entry = m_tempList[^1];
        m_tempList.RemoveAt(m_tempList.Count - 1);
        return entry;
    }

    void OrderRows(int offset, int end)
    {
        m_orderedChildList.Clear();
        m_orderedChildList.Add(m_upperSpacer.SceneObject.Rect!);
        for (int index = offset; index < end; index++) m_orderedChildList.Add(m_indexToObjectMap[index].SceneObject.Rect!);
        m_orderedChildList.Add(m_lowerSpacer.SceneObject.Rect!);
        if (m_verticalLayout != null)
        {
            m_verticalLayout.SetChildren(m_orderedChildList);
            return;
        }
        for (int i = 0; i < m_orderedChildList.Count; i++)
            if (m_orderedChildList[i].SiblingIndex != i) m_orderedChildList[i].SiblingIndex = i;
    }
}
