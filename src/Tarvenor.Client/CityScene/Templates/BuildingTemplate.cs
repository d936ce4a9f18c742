using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;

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
        b.AddStocks(name, building);
        var (productive, boosted) = (b.Object("Productive", building), b.Object("Boosted", building));
        building.AddSmoke(productive);
        b.AddWorkers(name, productive);
        boosted.SetActive(false);
        boosted.Shine(new(0, 1, 0));
        building.Add<BuildingFeedback>(f => (f.m_productive, f.m_boosted) = (productive, boosted));
        building.AddFlames(height);
        building.AddBurst(height);
        return building;
    }
}
