/*
 * Creates the shield's parts under one object and hands them to an ObeliskShield, which shows and
 * fades them from then on. Dome makes both the large shell over the city and the small force field
 * at the obelisk, and Lightning spans a bolt from the obelisk's tip to the shell straight above
 * it.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Gfx;

namespace Tarvenor.CityScene.Shields;

/// <summary>Builds the dome over the city and the bolt with which the obelisk holds it up.</summary>
static class ShieldBuilder
{
    const float FOOT = -4, OBELISK_TIP = 23, AURA = 9;
    /// <summary>The dome's opacity away from its rim. More would wash out the colours of the whole city.</summary>
    const float HAZE = 0.012f;

    static readonly Vector3 s_size = new(116, 74, 116);
    static readonly Color s_light = Color.Hex("#58F2E4");

    /// <param name="obelisk">The foot of the obelisk, in the space of `root`.</param>
    public static void Build(SceneObject root, Vector3 obelisk)
    {
        var shield = new SceneObject("Shield", root);
        // The dome needs a material of its own, since ObeliskShield writes the fading transparency
        // straight into it.
        var glass = new Material(Shader.Find("World/Shield"));
        glass.Set(Shader.Id("_ColorTint"), s_light with { A = HAZE });
        var dome = Dome(shield, "Dome", new(0, FOOT, 0), s_size, glass);
        var forceField = ForceField(shield, obelisk);
        var lightning = Lightning(shield, obelisk + Vector3.UnitY * OBELISK_TIP);
        var sparks = shield.Shine(obelisk + Vector3.UnitY * 2, size: 1.2f, radius: 5);
        sparks.StartColor = s_light;
        sparks.PlayOnWake = false;
        shield.Add<ObeliskShield>(view =>
        {
            view.m_dome = dome;
            view.m_forceField = forceField;
            view.m_lightningFx = lightning;
            view.m_particles = [sparks];
        });
    }

    static FadeForcefield ForceField(SceneObject parent, Vector3 at)
    {
        var field = Dome(parent, "Force field", at, new(AURA), new(Shader.Find("World/Glow")));
        return field.Add<FadeForcefield>(fade =>
        {
            fade.m_material = field.SharedMaterial!;
            fade.m_fadeToColor = Color.Lerp(Color.Black, s_light, 0.35f);
        });
    }

    static LightningFX Lightning(SceneObject parent, Vector3 tip)
    {
        const float segments = 20;
        float fromMiddle = (tip with { Y = 0 }).Length() / s_size.X;
        var target = new SceneObject("Lightning target", parent).Transform;
        // The shell's height above the tip, taken as half an ellipsoid with radius 116 and height
        // 74 that stands at FOOT. For a tip 58 from the middle, fromMiddle is 0.5 and the height
        // is -4 + 74 * 0.866, about 60. A tip further out than 116 would give NaN.
        target.LocalPosition = tip with { Y = FOOT + s_size.Y * MathF.Sqrt(1 - fromMiddle * fromMiddle) };

        var bolt = new SceneObject("Lightning", parent);
        bolt.SetActive(false);
        bolt.Transform.LocalPosition = tip;
        var line = bolt.Add<LineRenderer>(renderer =>
        {
            renderer.SharedMaterial = new(Shader.Find("World/Glow"));
            renderer.Width = 0.45f;
        });
        return bolt.Add<LightningFX>(fx =>
        {
            fx.m_lineRend = line;
            fx.m_target = target;
            // The target is straight above, so the difference in height is the whole distance.
            // From 23 to 60 that is about 1.85 for each segment, and the extra tenth makes it
            // 2.04.
            fx.m_arcLength = (target.LocalPosition.Y - tip.Y) / segments * 1.1f;
            fx.m_UpdateTime = 0.12f;
            fx.m_fadeToColor = s_light;
        });
    }

    static MeshRenderer Dome(SceneObject parent, string name, Vector3 at, Vector3 size, Material material)
    {
        var dome = new SceneObject(name, parent);
        // ObeliskShield starts without a shield and ignores an unchanged state, so a dome that
        // began active would stay visible over an unshielded city.
        dome.SetActive(false);
        dome.Transform.LocalPosition = at;
        dome.Transform.LocalScale = size;
        dome.Add<MeshFilter>(filter => filter.SharedMesh = BuiltIn.Load<Mesh>("models/city/dome"));
        return dome.Add<MeshRenderer>(renderer =>
        {
            renderer.SharedMaterial = material;
            renderer.CastShadows = false;
        });
    }
}
