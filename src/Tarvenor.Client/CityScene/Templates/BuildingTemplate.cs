/*
 * Builds a building from its asset path: the model first, then a Life child that BuildingLife
 * fills, then the feedback and the effects. The height of the loaded mesh is passed to the flames
 * and the burst, so the model has to come first.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Feedback;

namespace Tarvenor.CityScene.Templates;

/// <summary>The model of a building. The template's name is the building type and the number of the look.</summary>
[Template("Assets/Content/Buildings/*")]
sealed class BuildingTemplate : ITemplateBuilder
{
    public SceneObject Build(TemplateBuild b)
    {
        string name = b.Path[(b.Path.LastIndexOf('/') + 1)..];
        // Only the last character is cut off: "Farm2" gives Farm, while "Farm12" would leave
        // "Farm1" and make Enum.Parse throw.
        var type = Enum.Parse<UiBuildingType>(name[..^1]);
        var building = b.Model(name, $"buildings/{name}", material: WorldMaterials.Building(type));
        float height = building.Get<MeshFilter>()!.SharedMesh!.Bounds.Max.Y;
        var life = b.Object("Life", building);
        new BuildingLife(b, type, life).Add();
        building.Add<BuildingFeedback>(f => f.m_life = life);
        building.AddBoost();
        building.AddFlames(height, sounds: type == UiBuildingType.Palace);
        building.AddBurst(height);
        return building;
    }
}
