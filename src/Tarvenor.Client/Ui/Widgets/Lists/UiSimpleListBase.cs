namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A short list without selection or scrolling: one clone of the template for each item. Clones that are left over are hidden and used again.
/// Subclasses say how an item fills its entry.</summary>
public abstract class UiSimpleListBase<TEntry, TItem> : Component where TEntry : Component
{
    readonly List<TEntry> m_entries = [];

    /// <summary>It is never shown itself.</summary>
    [Authored] public TEntry m_entryTemplate;
    /// <summary>Holds the entries; the template's parent if null.</summary>
    [Authored] public Transform? m_optionalEntryParent;

    /// <summary>The number of entries made so far, hidden ones included.</summary>
    public int GetEntryCount() => m_entries.Count;
    public TEntry GetEntry(int index) => m_entries[index];

    public void SetContent(IReadOnlyList<TItem> items)
    {
        PrepareTemplate();
        m_entries.EnsureCapacity(items.Count);
        for (int i = 0; i < items.Count; i++)
        {
            if (i == m_entries.Count) m_entries.Add(Life.Clone(m_entryTemplate, m_optionalEntryParent));
            SetValues(m_entries[i], items[i]);
            m_entries[i].SceneObject.SetActive(true);
        }
        for (int i = items.Count; i < m_entries.Count; i++) m_entries[i].SceneObject.SetActive(false);
    }

    protected abstract void SetValues(TEntry entry, TItem item);

    protected override void OnFirstFrame() => PrepareTemplate();

    void PrepareTemplate()
    {
        m_optionalEntryParent ??= m_entryTemplate.Transform.Parent;
        m_entryTemplate.SceneObject.SetActive(false);
    }
}
