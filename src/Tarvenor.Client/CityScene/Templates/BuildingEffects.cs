using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;
using Tarvenor.Services.Sounds;

namespace Tarvenor.CityScene.Templates;

/// What burns, smokes and sparkles on buildings.
static class BuildingEffects
{
    /// On the roof: x, share of the height, z, size.
    static readonly Vector4[] s_fires = [new(-4, 0.5f, 2, 1), new(4.5f, 0.42f, -1, 1.2f), new(0, 0.65f, -4, 0.9f)];
    static readonly Vector3 s_kiln = new(-3.2f, 9, -3), s_forge = new(4.6f, 13.6f, -3.6f);

    /// The fire of a forge never goes out.
    public static void AddSmoke(this SceneObject building, SceneObject productive)
    {
        if (building.Name.StartsWith(nameof(UiBuildingType.Forge), StringComparison.Ordinal)) building.Smoke(s_forge, 1.3f);
        if (building.Name.StartsWith(nameof(UiBuildingType.BrickMaker), StringComparison.Ordinal)) productive.Smoke(s_kiln, 1.3f);
    }

    /// While the city burns.
    public static void AddFlames(this SceneObject building, float height)
    {
        var flames = new SceneObject("Flames", building) { Tag = Building.FLAMES_TAG };
        flames.SetActive(false);
        foreach (var place in s_fires) flames.Fire(new(place.X, place.Y * height, place.Z), place.W);
        if (building.Name.StartsWith(nameof(UiBuildingType.Palace), StringComparison.Ordinal)) flames.Ambience(GameTrack.Fire);     // for all: there is always one
        flames.Fumes(new(0, 0.75f * height, 0), 1.3f);
    }

    /// When it has reached its next level.
    public static void AddBurst(this SceneObject building, float height)
    {
        var burst = new SceneObject("Upgrade completed", building);
        burst.SetActive(false);
        burst.Sparks(new(0, height * 0.8f, 0), 60, Color.Hex("#FFD76A"), 17);
        burst.Sparks(new(0, height * 0.5f, 0), 24, Color.Hex("#FFFFFF"), 11);
        burst.Dust(new(0, 0.5f, 0), 9);
        building.Add<BuildingFeedbackUpgradeCompleted>(f => f.m_targetScenode = burst);
    }
}
