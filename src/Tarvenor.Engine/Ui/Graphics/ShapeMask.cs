namespace Tarvenor.Engine;

/// <summary>Clips everything below it to the shape of the graphic on the same object, including hit tests.</summary>
public sealed class ShapeMask : Component
{
    /// <summary>True if the shape itself is drawn.</summary>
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
