/*
 * Adds up the children's wishes along the line and takes the largest across it, which becomes the
 * group's own wish on the way up. On the way down, the length that was actually assigned is
 * divided among the children. The base class collects the children in CalculateHorizontal, and the
 * other three passes reuse that list.
 */
namespace Tarvenor.Engine;

/// <summary>Arranges children in a line. Each gets its preferred length, or keeps its current one if it has none. Free space is distributed among flexible
/// children, and missing space is taken from children whose minimum is smaller than their preferred length.</summary>
public abstract class LineLayout : LayoutGroup
{
    readonly Axis _line;
    /// <summary>
    /// Only used within SetAlong, which needs the totals of all children before it can place the
    /// first one.
    /// </summary>
    readonly List<Wish> _wishes = [];

    private protected LineLayout(Axis line) => _line = line;

    [field: Authored] public float Spacing { get; set => Layouts.Change(this, ref field, value); }
    /// <summary>True to stretch children across the line; otherwise they keep their preferred size in this direction.</summary>
    [field: Authored] public bool FillsBreadth { get; set => Layouts.Change(this, ref field, value); } = true;
    /// <summary>True to distribute free space among all children, even if they are not flexible.</summary>
    [field: Authored] public bool FillsLength { get; set => Layouts.Change(this, ref field, value); }

    public override void CalculateHorizontal()
    {
        base.CalculateHorizontal();
        Calculate(Axis.Horizontal);
    }
    public override void CalculateVertical() => Calculate(Axis.Vertical);
    public override void SetHorizontal() => Set(Axis.Horizontal);
    public override void SetVertical() => Set(Axis.Vertical);

    void Calculate(Axis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        foreach (var child in Children)
        {
            var wish = WishOf(child, axis);
            if (axis == _line)
            {
                min += wish.Min;
                preferred += wish.Preferred;
                flexible += wish.Flexible;
            }
            else
            {
                min = Math.Max(min, wish.Min);
                preferred = Math.Max(preferred, wish.Preferred);
                flexible = Math.Max(flexible, wish.Flexible);
            }
        }
        // Gaps only count along the line, and Max keeps an empty group from subtracting one.
        float around = Padding.Sum(axis) + (axis == _line ? Spacing * Math.Max(0, Children.Count - 1) : 0);
        SetWish(axis, min + around, preferred + around, flexible);
    }

    void Set(Axis axis)
    {
        if (axis == _line) SetAlong(axis);
        else SetAcross(axis);
    }

    void SetAlong(Axis axis)
    {
        float room = OwnRect.Size.Along(axis) - Padding.Sum(axis) - Spacing * Math.Max(0, Children.Count - 1);
        float preferred = 0, flexible = 0, spare = 0;
        _wishes.Clear();
        foreach (var child in Children)
        {
            var wish = WishOf(child, axis);
            _wishes.Add(wish);
            preferred += wish.Preferred;
            flexible += wish.Flexible;
            spare += wish.Preferred - wish.Min;
        }
        // For preferred lengths of 100 and 100, minimums of 50 and 100 and a room of 170, 30 of
        // the 50 spare units are missing. The factor 0.6 shortens the first child to 70, and the
        // second keeps 100. At factor 1 all have their minimum, and anything beyond that
        // overflows.
        float over = Math.Max(0, room - preferred), missing = spare > 0 ? Math.Clamp((preferred - room) / spare, 0, 1) : 0;
        // Flexible children use up the free space, so there is nothing left to align.
        float at = Padding.Before(axis) + (flexible > 0 ? 0 : over * Free(axis));
        for (int i = 0; i < Children.Count; i++)
        {
            var wish = _wishes[i];
            // If 60 units are free, children with flexible shares of 1 and 2 get 20 and 40 of
            // them.
            float length = wish.Preferred - (wish.Preferred - wish.Min) * missing + (flexible > 0 ? over * wish.Flexible / flexible : 0);
            Children[i].PutAlong(axis, at, length);
            at += length + Spacing;
        }
    }

    void SetAcross(Axis axis)
    {
        float room = OwnRect.Size.Along(axis) - Padding.Sum(axis);
        foreach (var child in Children)
        {
            var wish = FillsBreadth ? default : Layouts.WishOf(child, axis);
            // The room limits the preferred size, but not below the minimum: a room of 50, a
            // preferred size of 120 and a minimum of 80 give 80. The difference of −30 then makes
            // a centred child overflow equally on both sides.
            float breadth = FillsBreadth || wish.Flexible > 0 ? room : Math.Min(wish.Preferred, Math.Max(room, wish.Min));
            child.PutAlong(axis, Padding.Before(axis) + (room - breadth) * Free(axis), breadth);
        }
    }

    Wish WishOf(RectTransform child, Axis axis)
    {
        var wish = Layouts.WishOf(child, axis);
        // Calculate uses the same wishes, so FillsLength also makes a group with children flexible
        // towards its own parent.
        return FillsLength && axis == _line ? wish with { Flexible = Math.Max(1, wish.Flexible) } : wish;
    }

    float Free(Axis axis) => axis == Axis.Horizontal ? ChildAlign.Left() : ChildAlign.Above();
}
