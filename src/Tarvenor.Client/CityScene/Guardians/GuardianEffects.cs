/*
 * Assembles two effect objects in code. Shackles returns an inactive object with a ring of chains,
 * which GuardianShackles.SetTarget later puts under a figure, aims and activates. Burning returns
 * a fire with fixed particle settings and hands its particle system to the SacrificeGuardianFX on
 * the same object.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Gfx;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Builds the chains of captives and the fire that burns a sacrificed guardian.</summary>
static class GuardianEffects
{
    const int CHAINS = 4;
    const float RADIUS = 2.9f;

    static readonly Color s_chainColor = Color.Hex("#7BFFB0");

    public static GuardianShackles Shackles()
    {
        var shackles = new SceneObject("Shackles");
        shackles.SetActive(false);
        var material = new Material(Shader.Find("World/Glow")) { MainTexture = BuiltIn.Load<Texture>("particles/link") };
        // With four chains the angles are 45, 135, 225 and 315 degrees. The chains share one
        // material instance, so a change to it shows on all four.
        ChainFX[] chains = [.. Enumerable.Range(0, CHAINS).Select(i => Chain(shackles, material, 45 + i * 360f / CHAINS))];
        return shackles.Add<GuardianShackles>(s => s.m_chains = chains);
    }

    public static SacrificeGuardianFX Burning()
    {
        var fire = new SceneObject("Sacrifice");
        var sparks = fire.Add<ParticleSystem>(s =>
        {
            s.SharedMaterial = WorldMaterials.Fire;
            // At rate 0 the new fire gives off nothing over time, until the rate is raised.
            s.RateOverTime = 0;
            s.Lifetime = new(0.5f, 1.1f);
            s.Speed = new(0.2f, 1.4f);
            s.Pull = new(0, 1.8f, 0);
            s.Size = new(0.16f, 0.4f);
            (s.StartColor, s.EndColor) = (Color.Hex("#FF9426"), Color.Hex("#D42A08"));
        });
        return fire.Add<SacrificeGuardianFX>(f => f.m_particleSystemComp = sparks);
    }

    /// <summary>From a point on the ground.</summary>
    static ChainFX Chain(SceneObject shackles, Material material, float angle)
    {
        var chain = new SceneObject("Chain", shackles);
        // The place is relative to the shackles, so the ring moves with them when they get a new
        // parent.
        chain.Transform.LocalPosition = Ground.Polar(angle, RADIUS, 0.1f);
        var line = chain.Add<LineRenderer>(l =>
        {
            l.SharedMaterial = material;
            l.Width = 0.16f;
            l.StartColor = l.EndColor = s_chainColor;
        });
        return chain.Add<ChainFX>(c =>
        {
            c.m_lineRenderer = line;
            c.m_material = material;
            c.m_inaccuracy = 0.12f;
            c.m_updateTime = 0.12f;
            c.m_uvTiling = 5;
        });
    }
}
