using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Feedback;
using Tarvenor.Services.Sounds;

namespace Tarvenor.CityScene.Templates;

/// <summary>Adds the effects of a building's model.</summary>
static class BuildingEffects
{
    /// <summary>On the roof: x, share of the height, z, size.</summary>
    static readonly Vector4[] s_fires = [new(-4, 0.5f, 2, 1), new(4.5f, 0.42f, -1, 1.2f), new(0, 0.65f, -4, 0.9f)];

    /// <summary>The effect of a boost by the city's guardian.</summary>
    public static void AddBoost(this SceneObject building)
    {
        var lights = building.Shine(new(0, 1, 0), size: 1, radius: 8);
        lights.PlayOnWake = false;
        building.Add<BuildingBoostedEffect>(e =>
        {
            e.m_boostedEffect = lights;
            e.m_renderer = building.Get<MeshRenderer>()!;
        });
    }

    /// <summary>The flames of a burning city.</summary>
    /// <param name="sounds">Whether the flames can be heard. One building does it for the whole city.</param>
    public static void AddFlames(this SceneObject building, float height, bool sounds)
    {
        var flames = new SceneObject("Flames", building) { Tag = Building.FLAMES_TAG };
        flames.SetActive(false);
        foreach (var place in s_fires) flames.Fire(new(place.X, place.Y * height, place.Z), place.W);
        if (sounds) flames.Ambience(GameTrack.Fire);
        flames.Fumes(new(0, 0.75f * height, 0), 1.3f);
    }

    /// <summary>The effect of a finished upgrade.</summary>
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
