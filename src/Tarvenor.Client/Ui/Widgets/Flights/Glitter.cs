using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Widgets.Flights;

/// <summary>A trail of sparks behind a flying picture. Once the picture has arrived, the remaining sparks fade out.</summary>
public sealed class Glitter : Component
{
    static Material? s_material;
    Transform? _leader;

    static Glitter() => Statics.OnReset(() => s_material = null);

    ParticleSystem Sparks => Get<ParticleSystem>()!;

    /// <param name="layer">The layer in which the picture flies.</param>
    public static void Follow(SceneObject leader, Transform layer)
    {
        var trail = On(layer.SceneObject, perSecond: 70, new(18));
        trail.Transform.Position = leader.Transform.Position;
        trail.Add<Glitter>()._leader = leader.Transform;
        trail.Play();
    }

    /// <summary>Creates sparks around the pivot of an object. They do not play by themselves.</summary>
    /// <param name="extent">The half size of the area in which they start.</param>
    public static ParticleSystem On(
        SceneObject part, float perSecond, Vector2 extent) => new SceneObject("Glitter", part) { Layer = Layers.Ui }.Add<ParticleSystem>(s =>
    {
        (s.SharedMaterial, s.PlayOnWake) = (Material, false);
        s.Flat = true;
        s.RateOverTime = perSecond;
        s.Max = 60;
        s.Lifetime = new(0.35f, 0.8f);
        s.Speed = new(10, 70);
        s.Spread = 1;
        s.Size = new(14, 34);
        s.Spin = 180;
        s.Pull = new(0, -120, 0);
        s.Extent = new(extent, 0);
        s.StartColor = Theme.Gold400;
    });

    /// <summary>Creates a single burst of such sparks.</summary>
    public static ParticleSystem BurstOn(SceneObject part, Vector2 extent)
    {
        var sparks = On(part, perSecond: 0, extent);
        sparks.Burst = 40;
        sparks.Loop = false;
        sparks.MainDuration = 0.1f;
        return sparks;
    }

    static Material Material => s_material ??= new(Shader.Find("Ui/Particle")) { MainTexture = BuiltIn.Load<Texture>("particles/spark") };

    protected override void OnLateFrame()
    {
        if (_leader.Exists()) Transform.Position = _leader!.Position;
        else if (Sparks.IsAlive) Sparks.Stop();
        else Life.Destroy(SceneObject);
    }
}
