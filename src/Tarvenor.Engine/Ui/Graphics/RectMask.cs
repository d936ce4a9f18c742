namespace Tarvenor.Engine;

/// <summary>Clips everything below it to its rectangle, including hit tests.</summary>
public sealed class RectMask : Component
{
    /// <summary>The nearest clipping rectangle above.</summary>
    internal RectMask? Outside;

    /// <summary>The visible area in the space of the outermost canvas.</summary>
    internal Rect Area
    {
        get
        {
            var rect = SceneObject.Rect!;
            var canvas = Canvas.Above(Transform)!.Outermost.Transform;
            var own = rect.Rect;
            Vector3 a = canvas.ToLocal(rect.ToWorld(new(own.Min, 0))), b = canvas.ToLocal(rect.ToWorld(new(own.Max, 0)));
            var area = Rect.FromMinMax(new(Math.Min(a.X, b.X), Math.Min(a.Y, b.Y)), new(Math.Max(a.X, b.X), Math.Max(a.Y, b.Y)));
            return Outside.Exists() ? area.Common(Outside!.Area) : area;
        }
    }

    internal override void Attach() => Canvas.OrderChanged(Transform);
    internal override void Detach() => Canvas.OrderChanged(Transform);
}
