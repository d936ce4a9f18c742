namespace Tarvenor.Engine;

/// <summary>The rendering state of a finished mesh.</summary>
public sealed class CanvasRenderer
{
    readonly Graphic _graphic;

    internal CanvasRenderer(Graphic graphic) => _graphic = graphic;

    /// <summary>Multiplied with the alpha of the colour and of the canvas groups. Changes do not rebuild the mesh.</summary>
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
