namespace Tarvenor.Engine;

/// <summary>Arranges children side by side, each in its preferred size, and begins a new line where the next one does not fit.</summary>
public class FlowLayout : LayoutGroup
{
    [field: Authored] public float Spacing { get; set => Layouts.Change(this, ref field, value); }

    public override void CalculateVertical()
    {
        float height = Place(null);
        SetWish(Axis.Vertical, height, height, -1);
    }

    public override void SetHorizontal() => Place(Axis.Horizontal);
    public override void SetVertical() => Place(Axis.Vertical);

    /// <summary>Returns the height that all lines take.</summary>
    /// <param name="axis">The axis along which the children are placed; null only measures.</param>
    float Place(Axis? axis)
    {
        float end = OwnRect.Size.X - Padding.Right, x = Padding.Left, top = Padding.Top, bottom = top;
        foreach (var child in Children)
        {
            Vector2 size = new(Layouts.Preferred(child, Axis.Horizontal), Layouts.Preferred(child, Axis.Vertical));
            if (x > Padding.Left && x + size.X > end) (x, top) = (Padding.Left, bottom + Spacing);
            if (axis is { } along) child.PutAlong(along, along == Axis.Horizontal ? x : top, size.Along(along));
            x += size.X + Spacing;
            bottom = Math.Max(bottom, top + size.Y);
        }
        return bottom + Padding.Bottom;
    }
}
