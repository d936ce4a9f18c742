namespace Tarvenor.Engine;

/// <summary>Base class for layouts that place their children in four passes.</summary>
public abstract class LayoutGroup : Component, ILayoutElement, ILayoutController
{
    Wish _width = new(-1, -1, -1), _height = new(-1, -1, -1);

    [field: Authored] public Padding Padding { get; set => Layouts.Change(this, ref field, value); }
    /// <summary>The alignment of the children in the free space.</summary>
    [field: Authored] public Align ChildAlign { get; set => Layouts.Change(this, ref field, value); }

    /// <summary>The children that take part in the layout, collected in the first pass.</summary>
    protected List<RectTransform> Children { get; set; } = [];

    public virtual float MinWidth => _width.Min;
    public virtual float PreferredWidth => _width.Preferred;
    public virtual float FlexibleWidth => _width.Flexible;
    public virtual float MinHeight => _height.Min;
    public virtual float PreferredHeight => _height.Preferred;
    public virtual float FlexibleHeight => _height.Flexible;
    public virtual int Priority => 0;

    public virtual void CalculateHorizontal() => CollectChildren();
    public abstract void CalculateVertical();
    public abstract void SetHorizontal();
    public abstract void SetVertical();

    protected RectTransform OwnRect => SceneObject.Rect ?? throw new InvalidOperationException($"the layout on \"{Name}\" has no rectangle");

    /// <summary>Fills `Children` in layout order.</summary>
    protected virtual void CollectChildren()
    {
        Children.Clear();
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i) is RectTransform { SceneObject.ActiveInHierarchy: true } child && !IsIgnored(child.SceneObject)) Children.Add(child);
    }

    /// <summary>A negative padding can exceed the children.
    /// The sum must not become negative, because that means "no wish" and keeps the current size.</summary>
    protected void SetWish(Axis axis, float min, float preferred, float flexible)
    {
        var wish = new Wish(Math.Max(0, min), Math.Max(0, preferred), flexible);
        if (axis == Axis.Horizontal) _width = wish;
        else _height = wish;
    }

    protected void MarkLayoutDirty()
    {
        if (IsActiveAndEnabled) Layouts.MarkDirty(OwnRect);
    }

    /// <summary>A layout may be needed while its scene is being switched on, before the child's components are:
    /// `IsActiveAndEnabled` would be too late.</summary>
    static bool IsIgnored(SceneObject o)
    {
        for (int i = 0; i < o.Count; i++)
            if (o.Components[i] is LayoutElement { Ignore: true, Enabled: true }) return true;
        return false;
    }
}
