using Tarvenor.CityScene.Environment;
using Tarvenor.Services.Sounds;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Figures;

/// <summary>A monster as it stands on the world map or walks with a march: about one tile large, animated, and pickable.</summary>
[Template("Assets/Content/Monsters/*")]
sealed class MonsterTemplate : ITemplateBuilder
{
    /// <summary>The room that a full-grown monster may fill, in tiles.</summary>
    const float MaxHeight = 1.3f, MaxLength = 2.5f;
    /// <summary>Keeps stout beasts, which are neither tall nor long, from dwarfing the cities.</summary>
    const float MaxScale = 0.38f;

    /// <summary>At these distances from the camera it is heard best, and no more.</summary>
    const float NearEnough = 5, TooFar = 18;
    /// <summary>When the feet come down and when a blow begins, as shares of their clips.</summary>
    const float FirstStep = 0.25f, SecondStep = 0.75f, Blow = 0.18f;

    static readonly FigureClip[] s_clips = [FigureClip.Idle, FigureClip.Walk, FigureClip.Attack, FigureClip.Hit, FigureClip.Die];

    public SceneObject Build(TemplateBuild b)
    {
        var (type, look, walkSpeed) = b.Settings<FigureSettings>();
        var mesh = b.Load<Mesh>(FigureAssets.Mesh(type, look));
        var size = mesh.Bounds.Size;
        float scale = FigureAssets.ScaleOf(look) * MathF.Min(MaxHeight / size.Y, MathF.Min(MaxLength / MathF.Max(size.X, size.Z), MaxScale));

        var root = b.Object(type);
        root.Tag = WmMonster.MONSTER_TAG;
        var renderer = root.AddSkin(mesh, scale);
        renderer.Transform.LocalPosition = new(0, 0, -mesh.Bounds.Center.Z * scale * 0.5f);

        var collider = root.Add<SphereCollider>();
        collider.Center = new(0, size.Y * scale / 2, 0);
        collider.Radius = Math.Clamp(size.Y * scale / 2, 0.45f, 0.6f);

        var heading = root.Add<WmPlayRandomAnimation>();
        heading.m_minSpawnAngleY = 195;
        heading.m_maxSpawnAngleY = 235;
        heading.m_xAxisOverride = 0;

        var monster = root.Add<WmMonster>();
        monster.m_animator = root.Add<Animator>(a => a.Controller =
            FigureParts.Controller(type, s_clips, clip => b.Load<PoseClip>(FigureAssets.Clip(type, clip)),
                (clip, animation) => AddSounds(clip, animation, hasFeet: walkSpeed > 0)));
        monster.m_collider = collider;
        monster.m_renderer = renderer;
        monster.m_defaultMaterial = WorldMaterials.Figure;
        monster.m_playRandomAnimation = heading;
        monster.m_walkSpeed = walkSpeed * scale;
        root.Add<WmMonsterCollider>().m_monsterData = monster;
        AddVoice(root);
        return root;
    }

    static void AddVoice(SceneObject root)
    {
        var source = root.Add<SoundSource>(s =>
        {
            s.Group = GameSounds.Environment;
            (s.Spatial, s.Rolloff, s.MinDistance, s.MaxDistance) = (1, Rolloff.Linear, NearEnough, TooFar);
        });
        root.Add<FigureVoice>(v => v.m_source = source);
    }

    static void AddSounds(FigureClip clip, AnimationClip animation, bool hasFeet)
    {
        if (clip == FigureClip.Attack) animation.At<FigureVoice>(Blow * animation.Length, static v => v.Play(GameSound.GuardianStrikes));
        if (clip != FigureClip.Walk || !hasFeet) return;
        foreach (float step in new[] { FirstStep, SecondStep })
            animation.At<FigureVoice>(step * animation.Length, static v => v.Play(GameSound.GuardianStep));
    }
}
