namespace Tarvenor.CityScene.Templates;

/// A building in one of its looks.
[Template("Assets/Content/Buildings/*")]
sealed class BuildingTemplate : ITemplateBuilder
{
    public SceneObject Build(TemplateBuild b)
    {
        string name = b.Path[(b.Path.LastIndexOf('/') + 1)..];
        var building = b.Model(name, $"buildings/{name}");
        float height = building.Get<MeshFilter>()!.SharedMesh!.Bounds.Max.Y;
        building.AddChimney();
        building.AddFlames(height);
        building.AddBurst(height);
        return building;
    }
}
