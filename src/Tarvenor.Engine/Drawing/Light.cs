namespace Tarvenor.Engine;

/// Light along the object's forward direction, or around its place. A camera is lit by the nearest light of each kind among those on layers
/// that it sees: so each stage may bring its own sun.
public sealed class Light : Component
{
    static readonly List<Light> s_on = [];

    [field: Authored] public LightKind Kind { get; set; }
    [field: Authored] public Color Color { get; set; } = Color.White;
    [field: Authored] public float Intensity { get; set; } = 1;
    [field: Authored] public bool CastShadows { get; set; } = true;
    [field: Authored] public bool SoftShadows { get; set; }
    /// 0..1: how much of the light a shadow takes.
    [field: Authored] public float ShadowStrength { get; set; } = 1;
    /// How far a point light reaches.
    [field: Authored] public float Range { get; set; } = 10;

    internal static Light? Nearest(LightKind kind, Vector3 eye, int layers)
    {
        Light? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var light in s_on)
        {
            float distance = Vector3.DistanceSquared(light.Transform.Position, eye);
            if (light.Kind != kind || (Layers.Bit(light.SceneObject.Layer) & layers) == 0 || distance >= least) continue;
            (nearest, least) = (light, distance);
        }
        return nearest;
    }

    internal override void Attach() => s_on.Add(this);
    internal override void Detach() => s_on.Remove(this);
}
