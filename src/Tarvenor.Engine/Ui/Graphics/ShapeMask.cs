namespace Tarvenor.Engine;

/// Clips everything below it to the shape of the graphic beside it, for the eye and for the pointer.
public sealed class ShapeMask : Component
{
    /// Whether the shape is seen itself.
    [field: Authored]
    public bool ShowShape
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (IsActiveAndEnabled) Canvas.OrderChanged(Transform);
        }
    } = true;

    internal override void Attach() => Canvas.OrderChanged(Transform);
    internal override void Detach() => Canvas.OrderChanged(Transform);
}
