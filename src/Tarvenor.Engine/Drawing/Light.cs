using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// Light along the object's forward direction, or around its place. A camera is lit by the nearest light of each kind among those on layers
/// that it sees: so each stage may bring its own sun.
public sealed class Light : Component
{
    static readonly List<Light> s_on = [];

    [Authored] LightKind _kind;
    [Authored] Color _color = Color.White;
    [Authored] float _intensity = 1, _shadowStrength = 1, _range = 10;
    [Authored] bool _softShadows;

    static Light() => Statics.OnReset(s_on.Clear);

    public LightKind Kind { get => _kind; set => _kind = value; }
    public Color Color { get => _color; set => _color = value; }
    public float Intensity { get => _intensity; set => _intensity = value; }
    public bool SoftShadows { get => _softShadows; set => _softShadows = value; }
    /// 0..1: how much of the light a shadow takes.
    public float ShadowStrength { get => _shadowStrength; set => _shadowStrength = value; }
    /// How far a point light reaches.
    public float Range { get => _range; set => _range = value; }

    internal static Light? Nearest(LightKind kind, Vector3 eye, int layers)
    {
        Light? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var light in s_on)
        {
            float distance = Vector3.DistanceSquared(light.Transform.Position, eye);
            if (light._kind != kind || (Layers.Bit(light.SceneObject.Layer) & layers) == 0 || distance >= least) continue;
            (nearest, least) = (light, distance);
        }
        return nearest;
    }

    internal override void Attach() => s_on.Add(this);
    internal override void Detach() => s_on.Remove(this);
}
