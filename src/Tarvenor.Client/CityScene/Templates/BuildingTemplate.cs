using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Templates;

/// A building in one of its looks.
[Template("Assets/Content/Buildings/*")]
sealed class BuildingTemplate : ITemplateBuilder
{
    /// On the roof: x, share of the height, z, size.
    static readonly Vector4[] s_flames = [new(-4, 0.5f, 2, 1), new(4.5f, 0.42f, -1, 1.2f), new(0, 0.65f, -4, 0.9f), new(3, 0.2f, 6, 0.7f)];

    public SceneObject Build(TemplateBuild b)
    {
        string name = b.Path[(b.Path.LastIndexOf('/') + 1)..];
        var building = b.Model(name, $"buildings/{name}");
        float height = building.Get<MeshFilter>()!.SharedMesh!.Bounds.Max.Y;
        var flames = b.Object("Flames", building);
        flames.Tag = Building.FLAMES_TAG;
        flames.SetActive(false);
        foreach (var place in s_flames)
        {
            var flame = b.Model("Flame", "city/flame", flames, WorldMaterials.Flames);
            flame.Transform.LocalPosition = new(place.X, place.Y * height, place.Z);
            flame.Transform.LocalScale = new(place.W);
        }
        return building;
    }
}
