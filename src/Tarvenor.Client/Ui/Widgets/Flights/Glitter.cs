using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Widgets.Flights;

/// Sparks that a flying thing leaves behind. They live out their time when it has arrived.
public sealed class Glitter : Component
{
    static Material? s_material;
    Transform? _leader;

    static Glitter() => Statics.OnReset(() => s_material = null);

    ParticleSystem Sparks => Get<ParticleSystem>()!;

    /// <param name="layer">In which both fly.</param>
    public static void Follow(SceneObject leader, Transform layer)
    {
        var o = new SceneObject("Glitter", layer.SceneObject) { Layer = Layers.Ui };
        o.Transform.Position = leader.Transform.Position;
        o.Add<ParticleSystem>(s =>
        {
            s.SharedMaterial = Material;
            (s.Flat, s.RateOverTime, s.Max, s.Lifetime, s.Speed, s.Spread) = (true, 70, 60, new(0.35f, 0.8f), new(10, 70), 1);
            (s.Size, s.Spin, s.Pull, s.Extent, s.StartColor) = (new(14, 34), 180, new(0, -120, 0), new(18, 18, 0), Theme.Gold400);
        });
        o.Add<Glitter>()._leader = leader.Transform;
    }

    static Material Material => s_material ??= new(Shader.Find("Ui/Particle")) { MainTexture = BuiltIn.Load<Texture>("particles/spark") };

    protected override void OnLateFrame()
    {
        if (_leader.Exists()) Transform.Position = _leader!.Position;
        else if (Sparks.IsAlive) Sparks.Stop();
        else Life.Destroy(SceneObject);
    }
}
