/*
 * Add decides by building type which moving or state-driven parts go under the life object, and
 * types without a case get none. The helpers create the scene objects first and then hand them to
 * feedback components through their m_ fields, so each component is set up with parts that already
 * exist. Parts meant to share one switch hang under a common parent, as the workers do under the
 * object from WhileProducing. Positions are local to the parent, so moving a parent moves its
 * parts too.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Feedback;
using Tarvenor.CityScene.Guardians;

namespace Tarvenor.CityScene.Templates;

/// <summary>Adds the moving parts of a building's model: workers, smoke, and goods.</summary>
sealed class BuildingLife(TemplateBuild b, UiBuildingType type, SceneObject life)
{
    const float GROUND = 0.5f, STOCK_HEIGHT = 2.3f;

    static readonly Vector3 s_leftBin = new(-5, GROUND, 7.4f), s_rightBin = new(5, GROUND, 7.4f), s_kiln = new(-3.2f, 9, -3), s_forge = new(4.6f, 13.6f, -3.6f),
        s_pedestal = new(0, 2, 0);

    /// <summary>
    /// Keys are time and degrees: the pole turns from -22 to 24 in 2 s, holds until 2.8 s and is
    /// back at -22 at 5 s. The first and last values have to match, or the loop would jump.
    /// </summary>
    static readonly AnimationClip s_drawsWater = new AnimationClip("Draw water", 5, loop: true)
        .Track<Transform>("", new(new(0, -22), new(2, 24), new(2.8f, 24), new(5, -22)), static (t, degrees) => t.LocalAngles = new(0, 0, degrees));
    /// <summary>
    /// The spear goes back to -14 degrees in 0.7 s, then swings 44 degrees forward in only 0.15 s,
    /// which makes the stroke look sharp. It ends at 0, where it starts, so that the loop has no
    /// jump.
    /// </summary>
    static readonly AnimationClip s_strikes = new AnimationClip("Strike", 1.4f, loop: true)
        .Track<Transform>("", new(new(0, 0), new(0.7f, -14), new(0.85f, 30), new(1.4f, 0)), static (t, degrees) => t.LocalAngles = new(degrees, 0, 0));

    public void Add()
    {
        switch (type)
        {
            case UiBuildingType.Farm:
                var fields = WhileProducing();
                Worker(fields, 1, new(-7.4f, 6.6f), new(3.2f, 6.6f));
                Worker(fields, 3, new(2.4f, 4.6f), new(-7.4f, 4.6f));
                Worker(fields, 4, new(-7.4f, -1.4f), new(-2, -1.4f));
                Sweep();
                break;
            case UiBuildingType.BrickMaker:
                var yard = WhileProducing();
                Worker(yard, 2, new(-3.2f, 3.2f), new(3.4f, 3.8f));
                Worker(yard, 4, new(7.6f, 4.2f), new(1.8f, 7.8f));
                // The smoke hangs on the yard, not on life, so it shares the switch of the brick
                // makers. The forge's smoke hangs on life and has no such tie to production.
                yard.Smoke(s_kiln, 1.3f);
                break;
            case UiBuildingType.Storehouse:
                Stock(UiResourceType.Food, "grain", s_leftBin);
                Stock(UiResourceType.Brick, "bricks", s_rightBin);
                break;
            case UiBuildingType.Treasury:
                Stock(UiResourceType.Gold, "coins", new(0, GROUND, 8));
                break;
            case UiBuildingType.Forge:
                life.Smoke(s_forge, 1.3f);
                break;
            case UiBuildingType.Barracks:
                // Spreading into an array runs Recruit at once for 0 to 3, so the group below
                // receives four finished players.
                ClipPlayer[] recruits = [.. Enumerable.Range(0, 4).Select(Recruit)];
                life.Add<BuildingFeedbackAnimationGroup>(g => g.m_animations = recruits);
                break;
            case UiBuildingType.Hospital:
                life.Add<BuildingFeedbackHospitalInProduction>(h =>
                {
                    h.m_material = WorldMaterials.Building(type);
                    h.m_pulseSpeed = 2.5f;
                });
                break;
            case UiBuildingType.Pit:
                AddPedestal();
                break;
            case UiBuildingType.Cage:
                var sign = b.Model("Captive", "city/captive_sign", life);
                sign.SetActive(false);
                life.Add<BuildingFeedbackHasCapturedGuardian>(c => c.m_target = sign);
                break;
        }
    }

    void AddPedestal()
    {
        var light = Color.Hex("#B9A3FF");
        var select = life.Sparks(s_pedestal, 24, light, speed: 7);
        var set = life.Sparks(s_pedestal, 70, Color.Hex("#FFD76A"), speed: 16);
        var active = life.Shine(s_pedestal, size: 0.8f, radius: 3.6f);
        // Both bursts must wait for the pedestal component, so they may not play by themselves on
        // waking. The lasting shine is held back differently: its whole object is inactive.
        select.PlayOnWake = set.PlayOnWake = false;
        active.StartColor = light;
        active.SceneObject.SetActive(false);
        life.Add<GuardianPedestal>(p =>
        {
            p.m_selectParticle = select;
            p.m_setParticle = set;
            p.m_activeParticle = active;
        });
    }

    /// <summary>
    /// Returns an empty object that the production feedback has as its target. Whatever should
    /// follow production has to be put under it, not under life.
    /// </summary>
    SceneObject WhileProducing()
    {
        var work = b.Object("Work", life);
        life.Add<BuildingFeedbackProductiveGameObject>(p =>
        {
            p.m_target = work;
            p.m_type = type;
        });
        return work;
    }

    /// <summary>Adds a worker who walks between two points.</summary>
    void Worker(SceneObject parent, int look, Vector2 from, Vector2 to) =>
        Moving("Worker", $"city/citizen{look}", parent)
            .Add<Worker>(w =>
            {
                // The points are given on the ground plane, so Y of the Vector2 becomes Z here.
                w.m_from = new(from.X, GROUND, from.Y);
                w.m_to = new(to.X, GROUND, to.Y);
                // The look also sets the offset: the farm's looks 1, 3 and 4 give 3, 9 and 12. Two
                // workers with the same look would get the same offset.
                w.m_offset = look * 3;
            });

    /// <summary>Adds the pole that lifts water from the ditch.</summary>
    void Sweep()
    {
        var post = b.Model("Post", "city/sweep_post", life);
        post.Transform.LocalPosition = new(4.7f, GROUND, 4.6f);
        // The pole is a child of the post, so its height of 3.2 counts from the post's origin. The
        // player sits on the pole itself, and the clip's empty path therefore turns the pole and
        // leaves the post still.
        var sweep = Moving("Sweep", "city/sweep", post);
        sweep.Transform.LocalPosition = new(0, 3.2f, 0);
        var player = sweep.Add<ClipPlayer>(p => p.Clips = [s_drawsWater]);
        life.Add<BuildingFeedbackToggleAnimation>(t =>
        {
            t.m_animator = player;
            t.m_type = type;
        });
    }

    /// <summary>Adds a recruit who practises with his spear.</summary>
    ClipPlayer Recruit(int number)
    {
        var recruit = Moving("Recruit", "city/recruit", life);
        // Numbers 0 to 3 give x = -4.2, -1.4, 1.4 and 4.2, a row centred on the building. Another
        // count needs another start value.
        recruit.Transform.LocalPosition = new(-4.2f + number * 2.8f, GROUND, 3.4f);
        return recruit.Add<ClipPlayer>(p => p.Clips = [s_strikes]);
    }

    void Stock(UiResourceType resource, string goods, Vector3 place)
    {
        var stock = b.Object("Stock", life);
        // The place is set on the parent, so bin and heap both stand there without positions of
        // their own.
        stock.Transform.LocalPosition = place;
        if (resource != UiResourceType.Gold) b.Model("Bin", "city/bin", stock);
        var heap = Moving("Goods", $"city/{goods}", stock);
        stock.Add<BuildingFeedbackFillstate>(f =>
        {
            f.m_gameObject = heap;
            f.m_resource = resource;
            f.m_height = STOCK_HEIGHT;
        });
    }

    /// <summary>Adds a moving part. It casts no shadow, because moving shadows are rendered anew in every frame.</summary>
    SceneObject Moving(string name, string mesh, SceneObject parent)
    {
        var thing = b.Model(name, mesh, parent);
        // Model adds a MeshRenderer to whatever it creates, so the result is not null here.
        thing.Get<MeshRenderer>()!.CastShadows = false;
        return thing;
    }
}
