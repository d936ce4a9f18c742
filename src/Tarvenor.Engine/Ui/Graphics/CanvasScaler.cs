namespace Tarvenor.Engine;

/// Makes the canvas beside it always as many units high as the reference is. The width follows the window.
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
