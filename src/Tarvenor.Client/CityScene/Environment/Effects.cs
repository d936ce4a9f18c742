/*
 * Creates particle effects as extension methods of a scene object. Each public method passes a
 * name, a local position, a material and a callback with its settings to Particles, which creates
 * a child object, adds the system and returns it. Endless effects set a rate and a lifetime range,
 * while the bursts turn looping off and set a particle count instead. Smoke, fumes and fire also
 * go through Burning, so that they do not start out empty.
 */
using Tarvenor.Core.Behaviours;

namespace Tarvenor.CityScene.Environment;

/// <summary>Smoke, fire and sparks for 3D scenes. Each method adds one particle system below the object.</summary>
static class Effects
{
    /// <summary>The sorting order of glowing particles. They are drawn after all smoke, so that each material needs one draw call.</summary>
    const int Glowing = 1;

    /// <summary>The smoke of a chimney.</summary>
    public static ParticleSystem Smoke(this SceneObject thing, Vector3 at, float size = 1) => thing.Particles("Smoke", at, WorldMaterials.Smoke, s =>
    {
        s.RateOverTime = 2.4f;
        // At 2.4 per second and at most 4.4 seconds of life, about 11 particles exist at once, so
        // a cap of 12 does not cut the stream. Raise it along with rate or lifetime.
        s.Max = 12;
        s.Lifetime = new(3.2f, 4.4f);
        // The size argument scales speed and particle size alike, but not rate or lifetime, so a
        // larger plume needs no more particles.
        s.Speed = new(2.6f * size, 3.4f * size);
        s.Spread = 0.1f;
        s.Size = new(3 * size, 4.2f * size);
        s.SizeOverLife = s_swells;
        s.Spin = 30;
        s.Pull = new(0.35f, 0, 0.1f);
        (s.StartColor, s.EndColor) = (Color.Hex("#8A8490").Faded(0.9f), Color.Hex("#F0ECE8").Faded(0.7f));
    }).Burning();

    /// <summary>The dark smoke of a burning roof.</summary>
    public static ParticleSystem Fumes(this SceneObject thing, Vector3 at, float size = 1) => thing.Particles("Fumes", at, WorldMaterials.Smoke, s =>
    {
        s.RateOverTime = 2.5f;
        s.Max = 14;
        s.Lifetime = new(3.5f, 5);
        s.Speed = new(4 * size, 5.5f * size);
        s.Spread = 0.15f;
        s.Size = new(5 * size, 7.5f * size);
        s.SizeOverLife = s_swells;
        s.Spin = 25;
        s.Pull = new(0.6f, 0, 0.2f);
        // Not multiplied by size: a large effect gets larger particles from the same small area.
        s.Extent = new(1.5f, 0, 1.5f);
        (s.StartColor, s.EndColor) = (Color.Hex("#3A2E34").Faded(0.85f), Color.Hex("#7C6C70").Faded(0.6f));
    }).Burning();

    public static ParticleSystem Fire(this SceneObject thing, Vector3 at, float size = 1) => thing.Particles("Fire", at, WorldMaterials.Fire, s =>
    {
        s.RateOverTime = 11;
        s.Max = 12;
        s.Lifetime = new(0.55f, 0.95f);
        s.Speed = new(3 * size, 5.5f * size);
        s.Spread = 0.12f;
        s.Size = new(3.2f * size, 5.2f * size);
        s.SizeOverLife = s_shrinks;
        s.Extent = new(0.8f, 0.1f, 0.8f);
        s.SortingOrder = Glowing;
        (s.StartColor, s.EndColor) = (Color.Hex("#FF9426"), Color.Hex("#D42A08"));
    }).Burning();

    /// <summary>A single burst of sparks that fly in all directions and fall.</summary>
    public static ParticleSystem Sparks(this SceneObject thing, Vector3 at, int count, Color color, float speed) => thing.Particles("Sparks",
        at, WorldMaterials.Sparks, s =>
    {
        s.Loop = false;
        s.Burst = count;
        // The whole burst has to fit under the cap, hence the same number.
        s.Max = count;
        s.MainDuration = 0.1f;
        s.Lifetime = new(0.8f, 1.8f);
        s.Extent = new(5, 1, 5);
        s.Speed = new(speed * 0.5f, speed);
        s.Spread = 0.6f;
        // Drag slows the first outward rush while the downward pull of 9 goes on, so the sparks
        // fly out and then drop.
        s.Drag = 1.4f;
        s.Pull = new(0, -9, 0);
        s.Size = new(1.4f, 3.4f);
        s.Spin = 200;
        s.OpacityOverLife = s_goesOut;
        s.StartColor = color;
        s.SortingOrder = Glowing;
    });

    /// <summary>A single burst of dust along the ground.</summary>
    public static ParticleSystem Dust(this SceneObject thing, Vector3 at, float radius) => thing.Particles("Dust", at, WorldMaterials.Smoke, s =>
    {
        s.Loop = false;
        s.Burst = 22;
        s.Max = 22;
        s.MainDuration = 0.1f;
        s.Lifetime = new(0.9f, 1.5f);
        // Covers the radius in x and z but only 0.3 in height, so the dust starts flat along the
        // ground.
        s.Extent = new(radius, 0.3f, radius);
        s.Speed = new(1, 4);
        s.Spread = 0.9f;
        s.Drag = 1.2f;
        s.Size = new(2.5f, 4.5f);
        s.SizeOverLife = s_swells;
        s.Spin = 40;
        s.StartColor = Color.Hex("#E9CFA4").Faded(0.7f);
    });

    /// <summary>Small lights that rise from an area.</summary>
    public static ParticleSystem Shine(this SceneObject thing, Vector3 at, float size, float radius) => thing.Particles("Shine", at, WorldMaterials.Sparks, s =>
    {
        s.RateOverTime = 9;
        // Lifetimes average 2.3 seconds, so about 9 * 2.3 = 21 lights are alive at a time, just
        // below this cap.
        s.Max = 24;
        s.Lifetime = new(1.8f, 2.8f);
        s.Speed = new(2.5f * size, 4.5f * size);
        s.Spread = 0.05f;
        s.Size = new(0.8f * size, 1.8f * size);
        s.Spin = 90;
        s.OpacityOverLife = s_goesOut;
        s.Extent = new(radius, 0.3f, radius);
        s.SortingOrder = Glowing;
        s.StartColor = Color.Hex("#FFE08A");
    });

    /// <summary>A few lights in one colour that rise around a figure.</summary>
    public static ParticleSystem Motes(this SceneObject thing, Color color, float radius) => thing.Particles("Motes", Vector3.Zero, WorldMaterials.Sparks, s =>
    {
        s.RateOverTime = 5;
        s.Max = 20;
        s.Lifetime = new(2.4f, 4);
        s.Speed = new(0.5f, 1.1f);
        s.Spread = 0.05f;
        // Fixed, and far smaller than in the other effects; radius widens only the area from which
        // the lights rise.
        s.Size = new(0.07f, 0.2f);
        s.Spin = 60;
        s.OpacityOverLife = s_goesOut;
        s.Extent = new(radius, 0.1f, radius);
        s.SortingOrder = Glowing;
        s.StartColor = color;
    });

    /// <summary>The dust of a construction site.</summary>
    public static ParticleSystem Haze(this SceneObject thing, Vector3 at, float radius) => thing.Particles("Haze", at, WorldMaterials.Smoke, s =>
    {
        s.RateOverTime = 9;
        s.Max = 24;
        s.Lifetime = new(1.4f, 2.4f);
        s.Speed = new(0.6f, 2);
        s.Spread = 0.4f;
        s.Extent = new(radius, 0.3f, radius);
        s.Size = new(2.4f, 4.2f);
        s.SizeOverLife = s_swells;
        s.Spin = 40;
        s.StartColor = Color.Hex("#E9CFA4").Faded(0.55f);
    });

    /// <summary>
    /// Factors over a particle's life, which runs from 0 to 1. Smoke of size 3 grows from 1.5 to
    /// 4.5, flames shrink to 0.35 of their size, and lights keep full opacity until half their
    /// life, then fade to 0 so that they do not vanish abruptly.
    /// </summary>
    static readonly Curve s_swells = Curve.Linear(0, 0.5f, 1, 1.5f), s_shrinks = Curve.Linear(0, 1, 1, 0.35f),
        s_goesOut = new(new(0, 1), new(0.5f, 1), new(1, 0));

    /// <summary>Makes an effect look as if it had gone on for a while when it is first seen.</summary>
    static ParticleSystem Burning(this ParticleSystem effect)
    {
        // Returns the same system, so that the call can end an effect's expression. This suits
        // endless effects only: a burst would be partly over when first seen.
        effect.Add<FastForwardParticle>(f => f.m_particleSystem = effect);
        return effect;
    }

    static ParticleSystem Particles(this SceneObject thing, string name, Vector3 at, Material material, Action<ParticleSystem> fill)
    {
        var o = new SceneObject(name, thing);
        o.Transform.LocalPosition = at;
        return o.Add<ParticleSystem>(s =>
        {
            // Set before fill runs, so that the effect's own settings have the last word.
            s.SharedMaterial = material;
            fill(s);
        });
    }
}
