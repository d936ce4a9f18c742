/*
 * Sets the width and height of its object's rectangle from the wish that Layouts returns for it,
 * separately for each axis.
 */
namespace Tarvenor.Engine;

/// <summary>Resizes its rectangle to the preferred size of its own text, image or layout.</summary>
public class SizeFitter : Component, ILayoutFitter
{
    [field: Authored] public SizeFit Horizontal { get; set => Layouts.Change(this, ref field, value); } = SizeFit.Preferred;
    [field: Authored] public SizeFit Vertical { get; set => Layouts.Change(this, ref field, value); } = SizeFit.Preferred;

    public virtual void SetHorizontal() => Fit(Axis.Horizontal, Horizontal);
    public virtual void SetVertical() => Fit(Axis.Vertical, Vertical);

    void Fit(Axis axis, SizeFit fit)
    {
        // An object without a rectangle is left alone, like the axis of a Free fit, and no wish is
        // requested.
        if (fit == SizeFit.Free || SceneObject.Rect is not { } rect) return;
        var wish = Layouts.WishOf(rect, axis);
        rect.SetSize(rect.Size.WithAlong(axis, fit == SizeFit.Min ? wish.Min : wish.Preferred));
    }
}
