/*
 * Lines up three building prefabs 24 units apart under one root and sets off two effects by hand:
 * flames by switching on tagged children, the upgrade burst through a delegate that `Again`
 * receives.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Feedback;
using Tarvenor.Gallery.Motion;

namespace Tarvenor.Gallery;

/// <summary>The particle effects of the city: smoke above a kiln, a burning house, and the burst after an upgrade.</summary>
[SceneBuilder("Gallery.Particles")]
sealed class ParticlesPage : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        var root = b.Object("Root");
        Show(UiBuildingType.BrickMaker, root, -24);
        var burning = Show(UiBuildingType.Residence, root, 0).Transform;
        // The loop looks at direct children, so flames nested deeper in the prefab would stay as
        // they are.
        for (int i = 0; i < burning.ChildCount; i++)
            if (burning.Child(i).SceneObject is { Tag: Building.FLAMES_TAG } flames) flames.SetActive(true);
        var done = Show(UiBuildingType.Treasury, root, 24);
        done.Add<Again>(a => (a.Seconds, a.Act) = (3, done.Get<BuildingFeedbackUpgradeCompleted>()!.StartEffect));
        BuildingsGallery.AddCamera(b, root, new(0, 24, 70), new(0, 8, 0));
        yield return 1;
    }

    /// <summary>
    /// The asset path is the enum name plus "2", such as ".../BrickMaker2", so a renamed enum
    /// member no longer finds its prefab.
    /// </summary>
    static SceneObject Show(UiBuildingType type, SceneObject root, float x)
    {
        var building = Life.Clone(BuiltIn.Load<SceneObject>($"Assets/Content/Buildings/{type}2")!, root.Transform);
        building.Transform.LocalPosition = new(x, 0, 0);
        return building;
    }
}
