namespace Tarvenor.Engine;

/// <summary>A directional light along the object's forward axis, or a point light at its position. A camera uses the nearest light of each kind
/// on the layers that it renders, so each stage can have its own sun.</summary>
public sealed class Light : Component
{
    static readonly List<Light> s_on = [];

    [field: Authored] public LightKind Kind { get; set; }
    [field: Authored] public Color Color { get; set; } = Color.White;
    [field: Authored] public float Intensity { get; set; } = 1;
    [field: Authored] public bool CastShadows { get; set; } = true;
    [field: Authored] public bool SoftShadows { get; set; }
    /// <summary>The fraction of the light that a shadow removes, from 0 to 1.</summary>
    [field: Authored] public float ShadowStrength { get; set; } = 1;
    /// <summary>The range of a point light.</summary>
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
