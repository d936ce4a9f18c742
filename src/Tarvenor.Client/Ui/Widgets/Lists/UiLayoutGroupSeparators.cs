/*
 * Puts separators before all active children of a layout but the first, and keeps unused ones in a
 * pool. Separators in use are children of the layout and take up sibling indexes, so `UiList`
 * removes them before a refill and applies them again after it.
 */
namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Inserts a copy of its template, usually a line, between the children of a layout.</summary>
public sealed class UiLayoutGroupSeparators : Component
{
    const int USUAL_COUNT = 10;

    [Authored] public Transform m_separatorTemplate;
    [Authored] public LayoutGroup m_layoutGroup;

    readonly List<Transform> m_separatorPool = new(USUAL_COUNT), m_separatorsActive = new(USUAL_COUNT);

    public void ApplySeparators()
    {
        RemoveSeparators();
        var children = m_layoutGroup.Transform;
        int first = 0;
        while (first < children.ChildCount && !children.Child(first).SceneObject.ActiveSelf) first++;
        // Runs backwards so that an insertion does not move the children still to be visited: A B
        // C becomes A B | C, then A | B | C.
        for (int i = children.ChildCount - 1; i > first; i--)
            if (children.Child(i).SceneObject.ActiveSelf) Request().SiblingIndex = i;
    }

    public void RemoveSeparators()
    {
        // The template serves as a separator, too. It is pooled here if it has a parent, and
        // skipped below so that it does not enter the pool twice.
        if (m_separatorTemplate.Parent != null) Recycle(m_separatorTemplate);
        foreach (var separator in m_separatorsActive)
            if (separator != m_separatorTemplate) Recycle(separator);
        m_separatorsActive.Clear();
    }

    public Transform Request()
    {
        Transform separator;
        if (m_separatorPool.Count > 0)
        {
            separator = m_separatorPool[^1];
            m_separatorPool.RemoveAt(m_separatorPool.Count - 1);
        }
        else
        {
            separator = Life.Clone(m_separatorTemplate.SceneObject).Transform;
        }
        separator.SetParent(m_layoutGroup.Transform, keepWorld: false);
        separator.SceneObject.SetActive(true);
        m_separatorsActive.Add(separator);
        return separator;
    }

    /// <summary>
    /// Leaves `m_separatorsActive` unchanged, because `RemoveSeparators` calls this while it loops
    /// over that list.
    /// </summary>
    public void Recycle(Transform separator)
    {
        separator.SceneObject.SetActive(false);
        separator.SetParent(null, keepWorld: false);
        m_separatorPool.Add(separator);
    }

    /// <summary>Pooled separators are not children of the list, so they are destroyed explicitly.</summary>
    protected override void OnDestroyed()
    {
        foreach (var separator in m_separatorPool) Life.Destroy(separator.OrNone()?.SceneObject);
    }
}
