namespace Tarvenor.CityScene.Environment;

/// Smoke, fire and sparks for things in the world. Each call adds one system of particles below the object.
static class Effects
{
    /// What glows is drawn over all smoke: so each of the two goes out in one draw.
    const int Glowing = 1;

    /// Rises from a chimney.
    public static ParticleSystem Smoke(this SceneObject thing, Vector3 at, float size = 1) => thing.Particles("Smoke", at, WorldMaterials.Smoke, s =>
    {
        (s.RateOverTime, s.Max, s.Lifetime, s.Speed, s.Spread) = (2.4f, 12, new(3.2f, 4.4f), new(2.6f * size, 3.4f * size), 0.1f);
        (s.Size, s.SizeOverLife, s.Spin, s.Pull) = (new(3 * size, 4.2f * size), s_swells, 30, new(0.35f, 0, 0.1f));
        (s.StartColor, s.EndColor) = (Color.Hex("#8A8490").Faded(0.9f), Color.Hex("#F0ECE8").Faded(0.7f));
    });

    /// Thick and dark, above a burning roof.
    public static ParticleSystem Fumes(this SceneObject thing, Vector3 at, float size = 1) => thing.Particles("Fumes", at, WorldMaterials.Smoke, s =>
    {
        (s.RateOverTime, s.Max, s.Lifetime, s.Speed, s.Spread) = (2.5f, 14, new(3.5f, 5), new(4 * size, 5.5f * size), 0.15f);
        (s.Size, s.SizeOverLife, s.Spin, s.Pull, s.Extent) = (new(5 * size, 7.5f * size), s_swells, 25, new(0.6f, 0, 0.2f), new(1.5f, 0, 1.5f));
        (s.StartColor, s.EndColor) = (Color.Hex("#3A2E34").Faded(0.85f), Color.Hex("#7C6C70").Faded(0.6f));
    });

    public static ParticleSystem Fire(this SceneObject thing, Vector3 at, float size = 1) => thing.Particles("Fire", at, WorldMaterials.Fire, s =>
    {
        (s.RateOverTime, s.Max, s.Lifetime, s.Speed, s.Spread) = (11, 12, new(0.55f, 0.95f), new(3 * size, 5.5f * size), 0.12f);
        (s.Size, s.SizeOverLife, s.Extent, s.SortingOrder) = (new(3.2f * size, 5.2f * size), s_shrinks, new(0.8f, 0.1f, 0.8f), Glowing);
        (s.StartColor, s.EndColor) = (Color.Hex("#FF9426"), Color.Hex("#D42A08"));
    });

    /// Flies out to all sides and falls.
    public static ParticleSystem Sparks(this SceneObject thing, Vector3 at, int count, Color color, float speed) => thing.Particles("Sparks", at, WorldMaterials.Sparks, s =>
    {
        (s.Loop, s.Burst, s.Max, s.MainDuration, s.Lifetime) = (false, count, count, 0.1f, new(0.8f, 1.8f));
        (s.Extent, s.Speed, s.Spread, s.Drag, s.Pull) = (new(5, 1, 5), new(speed * 0.5f, speed), 0.6f, 1.4f, new(0, -9, 0));
        (s.Size, s.Spin, s.OpacityOverLife, s.StartColor, s.SortingOrder) = (new(1.4f, 3.4f), 200, s_goesOut, color, Glowing);
    });

    /// A ring of dust along the ground.
    public static ParticleSystem Dust(this SceneObject thing, Vector3 at, float radius) => thing.Particles("Dust", at, WorldMaterials.Smoke, s =>
    {
        (s.Loop, s.Burst, s.Max, s.MainDuration, s.Lifetime) = (false, 22, 22, 0.1f, new(0.9f, 1.5f));
        (s.Extent, s.Speed, s.Spread, s.Drag) = (new(radius, 0.3f, radius), new(1, 4), 0.9f, 1.2f);
        (s.Size, s.SizeOverLife, s.Spin, s.StartColor) = (new(2.5f, 4.5f), s_swells, 40, Color.Hex("#E9CFA4").Faded(0.7f));
    });

    /// Small lights that rise all over a place.
    public static ParticleSystem Shine(this SceneObject thing, Vector3 at, float size, float radius) => thing.Particles("Shine", at, WorldMaterials.Sparks, s =>
    {
        (s.RateOverTime, s.Max, s.Lifetime, s.Speed, s.Spread) = (9, 24, new(1.8f, 2.8f), new(2.5f * size, 4.5f * size), 0.05f);
        (s.Size, s.Spin, s.OpacityOverLife, s.Extent, s.SortingOrder) = (new(0.8f * size, 1.8f * size), 90, s_goesOut, new(radius, 0.3f, radius), Glowing);
        s.StartColor = Color.Hex("#FFE08A");
    });

    /// Dust that people raise while they work.
    public static ParticleSystem Haze(this SceneObject thing, Vector3 at, float radius) => thing.Particles("Haze", at, WorldMaterials.Smoke, s =>
    {
        (s.RateOverTime, s.Max, s.Lifetime, s.Speed, s.Spread) = (9, 24, new(1.4f, 2.4f), new(0.6f, 2), 0.4f);
        (s.Extent, s.Size, s.SizeOverLife, s.Spin, s.StartColor) = (new(radius, 0.3f, radius), new(2.4f, 4.2f), s_swells, 40, Color.Hex("#E9CFA4").Faded(0.55f));
    });

    static readonly Curve s_swells = Curve.Linear(0, 0.5f, 1, 1.5f), s_shrinks = Curve.Linear(0, 1, 1, 0.35f), s_goesOut = new(new(0, 1), new(0.5f, 1), new(1, 0));

    static ParticleSystem Particles(this SceneObject thing, string name, Vector3 at, Material material, Action<ParticleSystem> fill)
    {
        var o = new SceneObject(name, thing);
        o.Transform.LocalPosition = at;
        return o.Add<ParticleSystem>(s =>
        {
            s.SharedMaterial = material;
            fill(s);
        });
    }
}
