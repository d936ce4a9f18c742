namespace Tarvenor.CityScene.Templates;

/// A building in one of its looks.
[Template("Assets/Content/Buildings/*")]
sealed class BuildingTemplate : ITemplateBuilder
{
    public SceneObject Build(TemplateBuild b)
    {
        string name = b.Path[(b.Path.LastIndexOf('/') + 1)..];
        return b.Model(name, $"buildings/{name}");
    }
}
