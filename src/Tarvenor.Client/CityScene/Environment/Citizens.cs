namespace Tarvenor.CityScene.Environment;

/// People on the ways along the edges of the terraces.
static class Citizens
{
    const int Looks = 4, Points = 7;
    const float Step = 9;

    /// Radius and height of the ways, and how many walk there.
    static readonly (float Radius, float Height, int Count)[] s_ways = [(58.6f, 12.1f, 5), (81.3f, 6.1f, 9), (104.2f, 1.1f, 12)];

    public static SceneObject Build(SceneObject root)
    {
        var all = new SceneObject("Citizens", root);
        int number = 0;
        foreach (var (radius, height, count) in s_ways)
            for (int i = 0; i < count; i++) Add(all, number++, radius, height, 360f * i / count);
        return all;
    }

    static void Add(SceneObject parent, int number, float radius, float height, float angle)
    {
        var o = new SceneObject("Citizen", parent);
        var path = Enumerable.Range(0, Points).Select(i => Ground.Polar(angle + i * Step, radius - number % 2 * 0.9f, height)).ToArray();
        o.Transform.LocalPosition = path[1];
        o.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>($"models/city/citizen{number % Looks + 1}"));
        o.Add<MeshRenderer>(r => (r.SharedMaterial, r.CastShadows) = (WorldMaterials.Lit, false));
        o.Add<WayPoint>(w =>
        {
            w.waypoint = path;
            w.patrolSpeed = 1.7f + number % 3 * 0.4f;
            w.scaleAtEndpoints = true;
            w.stopAtWaypoint = number % 3 == 0;
            w.StopAtWaypointNr = Points / 2;
            w.stopDistance = 4;
        });
    }
}
