using Tarvenor.CityScene.Environment;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Figures;

/// A monster as it stands on the world map or walks with a march: about one tile large, animated, and pickable.
[Template("Assets/Content/Monsters/*")]
sealed class MonsterTemplate : ITemplateBuilder
{
    const string SkinName = "Skin";
    /// The room that a full-grown monster may fill, in tiles.
    const float MaxHeight = 1.3f, MaxLength = 2.5f;
    /// Keeps stout beasts, which are neither tall nor long, from dwarfing the cities.
    const float MaxScale = 0.38f;

    static readonly FigureClip[] s_clips = [FigureClip.Idle, FigureClip.Walk, FigureClip.Attack, FigureClip.Hit, FigureClip.Die];

    public SceneObject Build(TemplateBuild b)
    {
        var (type, look) = b.Settings<FigureSettings>();
        var mesh = b.Load<Mesh>(FigureAssets.Mesh(type, look));
        var size = mesh.Bounds.Size;
        float scale = FigureAssets.ScaleOf(look) * MathF.Min(MaxHeight / size.Y, MathF.Min(MaxLength / MathF.Max(size.X, size.Z), MaxScale));

        var root = b.Object(type);
        root.Tag = WmMonster.MONSTER_TAG;
        var skin = b.Object(SkinName, root);
        skin.Transform.LocalScale = new(scale);
        skin.Transform.LocalPosition = new(0, 0, -mesh.Bounds.Center.Z * scale * 0.5f);
        var renderer = skin.Add<SkinnedRenderer>();
        renderer.SharedMesh = mesh;
        renderer.SharedMaterial = WorldMaterials.Figure;

        var collider = root.Add<SphereCollider>();
        collider.Center = new(0, size.Y * scale / 2, 0);
        collider.Radius = Math.Clamp(size.Y * scale / 2, 0.45f, 0.6f);

        var heading = root.Add<WmPlayRandomAnimation>();
        heading.m_minSpawnAngleY = 195;
        heading.m_maxSpawnAngleY = 235;
        heading.m_xAxisOverride = 0;

        var monster = root.Add<WmMonster>();
        monster.m_animator = root.Add<Animator>(a => a.Controller = Controller(b, type));
        monster.m_collider = collider;
        monster.m_renderer = renderer;
        monster.m_defaultMaterial = WorldMaterials.Figure;
        monster.m_playRandomAnimation = heading;
        root.Add<WmMonsterCollider>().m_monsterData = monster;
        return root;
    }

    /// One state for each clip. The integer "AnimState" chooses among the three that loop; "Hit" and "Die" are entered by name.
    static AnimatorController Controller(TemplateBuild b, string type)
    {
        var controller = new AnimatorController(type);
        foreach (var clip in s_clips)
        {
            var poses = b.Load<PoseClip>(FigureAssets.Clip(type, clip));
            controller.Add(clip.ToString(), poses.ToAnimation(clip.ToString(), SkinName, loop: clip is not (FigureClip.Hit or FigureClip.Die)));
        }
        var states = Enum.GetValues<WmAnimationState>();
        foreach (var to in states)
        {
            var chosen = When.Is(WmMonster.ANIMATION_STATE, (int)to);
            foreach (var from in states.Except([to])) controller.Go(from.ToString(), to.ToString(), chosen);
            controller.GoAtEnd(nameof(FigureClip.Hit), to.ToString(), 0, chosen);
        }
        return controller;
    }
}
