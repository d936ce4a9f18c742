namespace Tarvenor.Engine;

/// <summary>Scales the canvas on the same object to a fixed height in units. The width depends on the window.</summary>
public sealed class CanvasScaler : Component
{
    [field: Authored]
    public Vector2 ReferenceResolution
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Apply();
        }
    } = new(1920, Canvas.WorldHeight);

    protected override void OnAuthored() => Apply();
    internal override void Attach() => Apply();
    internal override void Detach() => Apply();

    void Apply() => Get<Canvas>()?.FitToScreen();
}
