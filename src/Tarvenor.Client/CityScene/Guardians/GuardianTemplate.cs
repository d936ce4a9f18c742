/*
 * Builds the object tree of a guardian from the mesh that its settings name. The root carries the
 * animator, camera settings and glow colour; children carry the skinned figure, the camera's aim
 * and the shadow. Build passes the bounds to the helpers already scaled, so framing and shadow fit
 * the visible size.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.CityScene.Guardians;

/// <summary>A full-size guardian: its figure, the lights that rise around it, and where cameras look. Material and animations follow its state.</summary>
[Template("Assets/Content/Guardians/*")]
sealed class GuardianTemplate : ITemplateBuilder
{
    /// <summary>Long figures are moved back, so that their front half is in the centre.</summary>
    const float CENTERED = 0.75f;

    static readonly Color s_shadow = Color.Black.Faded(0.9f);

    public SceneObject Build(TemplateBuild b)
    {
        var (type, look, _) = b.Settings<FigureSettings>();
        var mesh = b.Load<Mesh>(FigureAssets.Mesh(type, look));
        float scale = FigureAssets.ScaleOf(look);
        var guardian = b.Object(type);
        guardian.Add<Animator>();
        var skin = b.Object(GuardianAnimations.SKIN, guardian);
        skin.Transform.LocalScale = new(scale);
        // With a mesh centre at Z 2 and a scale of 1.5, the skin moves back by 2 * 1.5 * 0.75 =
        // 2.25, which leaves its middle at 0.75.
        skin.Transform.LocalPosition = new(0, 0, -mesh.Bounds.Center.Z * scale * CENTERED);
        skin.Add<SkinnedRenderer>(r =>
        {
            r.SharedMesh = mesh;
            r.SharedMaterial = WorldMaterials.Figure;
        });
        AddCameraTarget(b, guardian, mesh.Bounds.Size * scale);
        // The last argument is what remains of that offset, 2 * 1.5 * 0.25 = 0.75 in the same
        // example, so the shadow lies under the middle of the moved figure.
        AddShadow(b, guardian, mesh.Bounds.Size * scale, mesh.Bounds.Center.Z * scale * (1 - CENTERED));
        var glow = GlowOf(mesh);
        guardian.Add<GuardianGlow>(g => g.m_color = glow);
        guardian.Motes(glow, radius: 1.6f);
        return guardian;
    }

    static void AddCameraTarget(TemplateBuild b, SceneObject guardian, Vector3 size)
    {
        var middle = b.Object("Camera target", guardian);
        middle.Transform.LocalPosition = new(0, size.Y / 2, 0);
        // The array is indexed by GuardianCameraTargetType, so its order has to match that enum.
        var settings = GuardianFraming.Of(size);
        guardian.Add<GuardianCameraTarget>(t =>
        {
            t.m_cameraTarget = middle.Transform;
            t.m_extendedSettings = settings;
        });
    }

    static void AddShadow(TemplateBuild b, SceneObject guardian, Vector3 size, float forward)
    {
        // Its edge is hardly visible, and spread wings are much wider than the body.
        const float above = 0.03f, beyond = 1.6f, widest = 1.4f;
        var shadow = b.Object("Shadow", guardian);
        shadow.Transform.LocalPosition = new(0, above, forward);
        shadow.Transform.LocalRotation = Maths.FromAngles(new(90, 0, 0));
        // The sprite lies flat, so its Y scale runs along the figure's length. A figure 6 wide and
        // 3 long gets a width of min(6, 3 * 1.4) * 1.6 = 6.72 and a length of 4.8.
        shadow.Transform.LocalScale = new(MathF.Min(size.X, size.Z * widest) * beyond, size.Z * beyond, 1);
        var round = BuiltIn.Load<Texture>("particles/glow");
        // As many pixels per unit as the texture is wide make the sprite one unit wide, so the
        // scale above is its size in units. Without the texture the renderer has no sprite.
        var renderer = shadow.Add<SpriteRenderer>(r => (r.Sprite, r.Color) = (round == null ? null : new(round) { PixelsPerUnit = round.Width }, s_shadow));
        shadow.Add<GroundShadow>(s => s.m_renderer = renderer);
    }

    static Color GlowOf(Mesh mesh)
    {
        // The first fully opaque vertex colour decides, and a mesh without one glows white.
        foreach (var color in mesh.Colors)
            if (color.A == byte.MaxValue) return color;         // marks glowing parts
        return Color.White;
    }
}
