namespace Tarvenor.Engine;

/// <summary>Clips everything below it to its rectangle, including hit tests.</summary>
public sealed class RectMask : Component
{
    /// <summary>The nearest clipping rectangle above.</summary>
    internal RectMask? Outside;

    /// <summary>The visible area in the space of the outermost canvas, rounded to whole pixels with what it clips.</summary>
    internal Rect Area
    {
        get
        {
            var rect = SceneObject.Rect!;
            var canvas = Canvas.Above(Transform)!;
            var own = rect.Rect;
            var placement = canvas.DrawnPlacement;
            Vector3 a = Vector3.Transform(canvas.Transform.ToLocal(rect.ToWorld(new(own.Min, 0))), placement);
            Vector3 b = Vector3.Transform(canvas.Transform.ToLocal(rect.ToWorld(new(own.Max, 0))), placement);
            var area = Rect.FromMinMax(new(Math.Min(a.X, b.X), Math.Min(a.Y, b.Y)), new(Math.Max(a.X, b.X), Math.Max(a.Y, b.Y)));
            return Outside.Exists() ? area.Common(Outside!.Area) : area;
        }
    }

    internal override void Attach() => Canvas.OrderChanged(Transform);
    internal override void Detach() => Canvas.OrderChanged(Transform);
}
