/*
 * Puts walking figures on three rings around the city's centre. Build makes one parent object and
 * hands Add a running number, from which Add derives the figure's mesh, lane, speed and stops. The
 * route goes to a WayPoint on the outer object, while the shared animation sets the position of
 * the child body, so that the hop stays relative to the route.
 */
namespace Tarvenor.CityScene.Environment;

/// <summary>Builds the citizens who walk on the terraces.</summary>
static class Citizens
{
    const int Looks = 4, Points = 7;
    const float Step = 9, StepSeconds = 0.9f, Hop = 0.12f, Lean = 5;

    /// <summary>The walk animation: the body leans from side to side, and rises in between.</summary>
    static readonly AnimatorController s_steps = new AnimatorController("Citizen").Add("Walk", new AnimationClip("Walk", StepSeconds, loop: true)
        .Track<Transform>("", new(new(0, -1), new(StepSeconds / 2, 1), new(StepSeconds, -1)), static (body, foot) =>
        {
            // Foot runs from -1 to 1 and back, so the body is on the ground at full lean and Hop
            // (0.12) above it when upright at 0.
            body.LocalPosition = new(0, Hop * (1 - foot * foot), 0);
            body.LocalAngles = new(0, 0, Lean * foot);
        }));

    /// <summary>The paths: radius, height, and number of citizens.</summary>
    static readonly (float Radius, float Height, int Count)[] s_ways = [(58.6f, 12.1f, 5), (81.3f, 6.1f, 9), (104.2f, 1.1f, 12)];

    public static SceneObject Build(SceneObject root)
    {
        var all = new SceneObject("Citizens", root);
        int number = 0;
        foreach (var (radius, height, count) in s_ways)
            for (int i = 0; i < count; i++) Add(all, number++, radius, height, 360f * i / count);
        return all;
    }

    /// <summary>Shows the object as a citizen. Consecutive numbers look different.</summary>
    public static void AddLook(SceneObject body, int number)
    {
        // The remainder gives meshes 1 to 4, so number 5 loads citizen2. Numbers must not be
        // negative: -1 would ask for citizen0.
        body.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>($"models/city/citizen{number % Looks + 1}"));
        body.Add<MeshRenderer>(r => (r.SharedMaterial, r.CastShadows) = (WorldMaterials.Lit, false));
    }

    static void Add(SceneObject parent, int number, float radius, float height, float angle)
    {
        var o = new SceneObject("Citizen", parent);
        // Seven points 9 degrees apart make an arc of 54 degrees. Odd numbers walk 0.9 further in,
        // so that each ring has two lanes.
        var path = Enumerable.Range(0, Points).Select(i => Ground.Polar(angle + i * Step, radius - number % 2 * 0.9f, height)).ToArray();
        o.Transform.LocalPosition = path[1];
        var body = new SceneObject("Body", o);
        AddLook(body, number);
        var steps = body.Add<Animator>(a => a.Controller = s_steps);
        o.Add<WayPoint>(w =>
        {
            w.waypoint = path;
            w.animator = steps;
            w.patrolSpeed = 1.7f + number % 3 * 0.4f;
            w.scaleAtEndpoints = true;
            w.stopAtWaypoint = number % 3 == 0;
            w.StopAtWaypointNr = Points / 2;
            w.stopDistance = 4;
        });
    }
}
