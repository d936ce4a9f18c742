using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Figures;

/// <summary>A soldier, merchant or raven as it marches over the world map: less than half a tile high, animated, and pickable.</summary>
[Template("Assets/Content/Troops/*")]
sealed class TroopTemplate : ITemplateBuilder
{
    /// <summary>Tiles for one unit of the mesh. A man is two units high.</summary>
    const float Scale = 0.21f;

    static readonly FigureClip[] s_clips = [FigureClip.Idle, FigureClip.Walk, FigureClip.Attack];

    public SceneObject Build(TemplateBuild b)
    {
        var (type, _, walkSpeed) = b.Settings<FigureSettings>();
        var mesh = b.Load<Mesh>(TroopAssets.Mesh(type));
        var root = b.Object(type);
        root.Tag = WmMonster.TROOP_TAG;
        return root.Add<WmTroop>(troop =>
        {
            troop.m_renderer = root.AddSkin(mesh, Scale);
            troop.m_animator = root.Add<Animator>(a => a.Controller = FigureParts.Controller(type, s_clips,
                clip => b.Load<PoseClip>(TroopAssets.Clip(type, clip))));
            troop.m_collider = root.Add<SphereCollider>(c =>
            {
                c.Center = new(0, Scale, 0);
                c.Radius = Scale * 1.1f;
            });
            troop.m_walkSpeed = walkSpeed * Scale;
        }).SceneObject;
    }
}
