/*
 * Assembles the fixed scenery under one root object when `Build` is called. Large meshes get a
 * renderer each, while the repeated objects in the scenery data go to `Crowd`, which picks one of
 * three treatments by mesh name. Boats become separate objects so that each can rock, birds and
 * clouds hang from parents that drift, and the rest are drawn as crowds split by their direction
 * from the centre.
 */
namespace Tarvenor.CityScene.Environment;

/// <summary>Builds the fixed parts of the city scene: island, river, land, sky, and small objects.</summary>
sealed class Surroundings(SceneObject root)
{
    /// <summary>The size in degrees of the sectors by which objects are culled.</summary>
    const float Sector = 45;

    /// <summary>Degrees per second around the city, by mesh.</summary>
    static readonly Dictionary<string, float> s_drifting = new() { ["bird"] = 2.6f, ["cloud"] = 0.07f };

    public void Build()
    {
        foreach (string name in new[] { "terraces", "pyramid", "harbour", "land" }) Add(name, WorldMaterials.Lit);
        Add("river", WorldMaterials.River).CastShadows = false;
        Sky();
        // Without scenery data the loop is empty, and the large meshes and the sky still appear.
        foreach (var (mesh, numbers) in BuiltIn.Load<SceneryData>("models/city/scenery")?.Things ?? []) Crowd(mesh, SceneryData.PlacesOf(numbers));
    }

    MeshRenderer Add(string name, Material material)
    {
        var o = new SceneObject(name, root);
        o.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>($"models/city/{name}"));
        return o.Add<MeshRenderer>(r => r.SharedMaterial = material);
    }

    void Sky()
    {
        var sky = new SceneObject("Sky", root);
        sky.Add<MeshFilter>(f => f.SharedMesh = Meshes.Backdrop);
        sky.Add<MeshRenderer>(r => (r.SharedMaterial, r.CastShadows) = (WorldMaterials.Sky, false));
    }

    void Crowd(string path, Matrix4x4[] places)
    {
        var mesh = BuiltIn.Load<Mesh>(path);
        string name = path[(path.LastIndexOf('/') + 1)..];
        // A drifting mesh stays one crowd, since its parent carries it through the sectors. Other
        // objects are grouped by the angle of their X and Z offset: X = 10, Z = 5 gives 63 degrees
        // and sector 1, while X = -10, Z = 5 gives -63 degrees and sector -2, because the quotient
        // is rounded down.
        if (name is "sailboat" or "barge") Boats(name, mesh, places);
        else if (s_drifting.TryGetValue(name, out float speed)) Add(name, mesh, places, Drifting(name, speed)).CastShadows = false;
        else foreach (var sector in places.GroupBy(p => (int)MathF.Floor(MathF.Atan2(p.M41, p.M43) * Maths.RadiansToDegrees / Sector)))
            Add(name, mesh, [.. sector], root);
    }

    static MeshCrowd Add(string name, Mesh? mesh, Matrix4x4[] places, SceneObject parent) =>
        new SceneObject(name, parent).Add<MeshCrowd>(c =>
        {
            c.SharedMesh = mesh;
            c.Places = places;
            c.SharedMaterial = WorldMaterials.Lit;
        });

    SceneObject Drifting(string name, float speed)
    {
        var o = new SceneObject($"{name} drift", root);
        o.Add<Drift>(d => d.m_degreesPerSecond = speed);
        return o;
    }

    /// <summary>Each boat rocks separately. Boats cast no shadows, because moving shadows are rendered anew in every frame.</summary>
    void Boats(string name, Mesh? mesh, Matrix4x4[] places)
    {
        foreach (var place in places)
        {
            Matrix4x4.Decompose(place, out var size, out var turn, out var at);
            var boat = new SceneObject(name, root);
            boat.Transform.LocalPosition = at;
            boat.Transform.LocalRotation = turn;
            boat.Transform.LocalScale = size;
            boat.Add<MeshFilter>(f => f.SharedMesh = mesh);
            boat.Add<MeshRenderer>(r => (r.SharedMaterial, r.CastShadows) = (WorldMaterials.Lit, false));
            // The position sets the rhythm, from 1.1 to just under 1.6: X = -7.3 gives 1.1 + 0.3 =
            // 1.4.
            boat.Add<TransformWaterPertubation>(p => p.m_frequency = 1.1f + MathF.Abs(at.X) % 0.5f);
        }
    }
}
