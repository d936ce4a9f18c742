namespace Tarvenor.CityScene.Environment;

/// Builds everything of the city that no player changes: island, river, far land, sky, and the small things.
sealed class Surroundings(SceneObject root)
{
    /// Things are drawn, or left out, sector by sector.
    const float Sector = 45;

    public void Build()
    {
        foreach (string name in new[] { "terraces", "pyramid", "harbour", "land" }) Add(name, WorldMaterials.Lit);
        Add("river", WorldMaterials.River).CastShadows = false;
        Sky();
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
        foreach (var sector in places.GroupBy(p => (int)MathF.Floor(MathF.Atan2(p.M41, p.M43) * Maths.RadiansToDegrees / Sector)))
            new SceneObject(path[(path.LastIndexOf('/') + 1)..], root).Add<MeshCrowd>(c => (c.SharedMesh, c.Places, c.SharedMaterial) = (mesh, [.. sector], WorldMaterials.Lit));
    }
}
