namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A vertical layout that can place its children in a given order, so that a pooled list need not reorder siblings while it scrolls.</summary>
public sealed class UiVerticalLayoutGroup : VerticalLayout
{
    List<RectTransform>? m_children;

    /// <summary>The list is stored, not copied. It applies for as long as it names exactly the active children; otherwise sibling order does.</summary>
    public void SetChildren(List<RectTransform> orderedChildList)
    {
        m_children = orderedChildList;
        MarkLayoutDirty();
    }

    protected override void CollectChildren()
    {
        base.CollectChildren();
        if (m_children?.Count != Children.Count) return;
        foreach (var child in m_children)
            if (!Children.Contains(child)) return;
        Children.Clear();
        Children.AddRange(m_children);
    }
}
