namespace Tarvenor.Engine;

/// Lets the pointer reach the graphics of the canvas beside it. A canvas without one does as the canvas around it, and outermost ones let it in.
public class Raycaster : Component
{
    /// The camera through which the pointer meets the canvas. None: the canvas lies on the screen.
    public virtual Camera? Camera => Canvas.Above(Transform)?.Outermost is { Mode: CanvasMode.World } canvas ? canvas.Camera ?? Camera.Main : null;

    /// Before the graphics of the canvas are asked.
    protected virtual void OnRaycast() { }

    internal static bool LetsIn(Canvas canvas)
    {
        for (Canvas? c = canvas; c != null; c = Canvas.Above(c.Transform.Parent))
        {
            if (c.Get<Raycaster>() is not { } raycaster) continue;
            if (!raycaster.IsActiveAndEnabled) return false;
            if (c == canvas) raycaster.Prepare(canvas);
            return true;
        }
        return true;
    }

    void Prepare(Canvas canvas)
    {
        OnRaycast();
        canvas.PointerCamera = Camera;
    }
}
