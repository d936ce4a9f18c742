namespace Tarvenor.Engine;

/// <summary>Lets the pointer reach the graphics of the canvas on the same object, or blocks it while disabled. Canvases without a raycaster use that of the
/// canvas around them, and accept the pointer if there is none.</summary>
public class Raycaster : Component
{
    /// <summary>The camera for hit tests; null for screen canvases.</summary>
    public virtual Camera? Camera => Canvas.Above(Transform)?.Outermost is { Mode: CanvasMode.World } canvas ? canvas.Camera ?? Camera.Main : null;

    /// <summary>Called before the canvas's graphics are tested.</summary>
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
