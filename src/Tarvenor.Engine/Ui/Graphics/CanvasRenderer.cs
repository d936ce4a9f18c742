namespace Tarvenor.Engine;

/// How a finished mesh is shown.
public sealed class CanvasRenderer
{
    readonly Graphic _graphic;

    internal CanvasRenderer(Graphic graphic) => _graphic = graphic;

    /// A factor beside those of the colour and of the groups above. It never builds the mesh anew.
    public float Alpha
    {
        get;
        set
        {
            value = Maths.Clamp01(value);
            if (field == value) return;
            field = value;
            _graphic.AlphaChanged();
        }
    } = 1;
}
