namespace Tarvenor.Engine;

/// Light that falls along the object's forward direction, or from its place in all directions.
public sealed class Light : Component
{
    [Authored] LightKind _kind;
    [Authored] Color _color = Color.White;
    [Authored] float _intensity = 1, _shadowStrength = 1;
    [Authored] bool _softShadows;

    public LightKind Kind { get => _kind; set => _kind = value; }
    public Color Color { get => _color; set => _color = value; }
    public float Intensity { get => _intensity; set => _intensity = value; }
    public bool SoftShadows { get => _softShadows; set => _softShadows = value; }
    /// 0 casts none.
    public float ShadowStrength { get => _shadowStrength; set => _shadowStrength = value; }
}
