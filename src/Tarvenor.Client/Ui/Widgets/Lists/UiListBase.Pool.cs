using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>The pool of entries.</summary>
public abstract partial class UiListBase
{
    /// <summary>Adopts the entries that were cloned together with the list, and adds them to `foundEntries`.</summary>
    public void FindEntriesAfterListCloned<T>(List<T>? foundEntries) where T : UiListEntry
    {
        m_activeEntryObjects.Clear();
        m_inactiveEntryObjects.Clear();
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.Child(i).Get<T>() is not { } entry) continue;
            foundEntries?.Add(entry);
            entry.List = this;
            (entry.SceneObject.ActiveSelf ? m_activeEntryObjects : m_inactiveEntryObjects).Add(entry);
        }
    }

    /// <param name="index">−1 leaves the entry's position and index unchanged.</param>
    protected UiListEntry AddEntryObject(int index)
    {
        var entry = TakeFromPool() ?? MakeEntry();
        if (index != -1)
        {
            entry.Index = index;
            entry.Transform.SiblingIndex = index;
        }
        SetActive(entry, activate: true);
        m_activeEntryObjects.Add(entry);
        return entry;
    }

    /// <param name="insertAtBeginning">If true, the entry is the next one to be reused.</param>
    protected void RemoveEntryObject(UiListEntry entry, bool insertAtBeginning, bool setInactive)
    {
        int at = m_activeEntryObjects.LastIndexOf(entry);
        if (at < 0) return;
        m_activeEntryObjects.RemoveAt(at);
        m_inactiveEntryObjects.Insert(insertAtBeginning ? 0 : m_inactiveEntryObjects.Count, entry);
        if (setInactive) SetActive(entry, activate: false);
    }

    protected static void SetActive(UiListEntry entry, bool activate)
    {
        if (entry.SceneObject.ActiveSelf != activate) entry.SceneObject.SetActive(activate);
    }

    protected UiListEntry AddEntryToList(UiListEntry entry)
    {
        var own = ValidateParent(entry, clone: true);
        own.List = this;
        SetActive(own, activate: false);
        m_inactiveEntryObjects.Add(own);
        return own;
    }

    /// <summary>Makes the entry, or a clone of it, a child of the list.</summary>
    protected UiListEntry ValidateParent(UiListEntry entry, bool clone)
    {
        if (entry.Transform.Parent == Transform) return entry;
        if (clone) return Life.Clone(entry, Transform);
        entry.Transform.SetParent(Transform, keepWorld: false);
        return entry;
    }

    UiListEntry? TakeFromPool()
    {
        if (m_inactiveEntryObjects.Count == 0) return null;
        var entry = m_inactiveEntryObjects[0];
        m_inactiveEntryObjects.RemoveAt(0);
        return entry;
    }

    UiListEntry MakeEntry()
    {
        var entry = UiBehaviour.CloneScenode(m_entry);
        entry.List = this;
        return ValidateParent(entry, clone: false);
    }
}
