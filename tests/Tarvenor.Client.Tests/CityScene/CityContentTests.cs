/*
 * Checks the models and level data of the city's building types against limits on size and
 * content. The single test loads the bundles first, then walks through the types, asserts each
 * level table and its icons at once, and hands each level's prefab to FaultsOf. Those findings are
 * gathered, so that one failure lists them together.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Feedback;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Services.Assets;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.CityScene;

public sealed class CityContentTests
{
    const int MOST_TRIANGLES = 3000;
    /// <summary>Half of the distance to the nearest slot.</summary>
    const float HALF_PLOT = 12.4f;

    [Fact]
    public void Every_building_has_three_looks_that_fit_their_plot_and_can_burn_shine_and_celebrate()
    {
        using var rig = new TestRig().With(GameAssemblies.All);
        AssetBundleHelper.LoadAllNow();
        var faults = new List<string>();
        foreach (var type in Enum.GetValues<UiBuildingType>().Except([UiBuildingType.Invalid]))
        {
            var asset = GameAssetDatabaseManager.GetBuilding(type)!;
            var levels = Enumerable.Range(0, asset.LevelCount).Select(asset.GetLevel).ToList();
            // The sequences are compared item by item, so the levels must also come in ascending
            // order of MinLevel.
            Assert.Equal(type == UiBuildingType.Palace ? [0, 3, 9] : [0, 7, 14], levels.Select(level => level.MinLevel));
            Assert.All(levels, level => Assert.False(level.IconLocation.IsEmpty));
            faults.AddRange(levels.SelectMany(level => FaultsOf(BuiltIn.Load<SceneObject>(level.PrefabLocation.AssetPath)!)));
        }
        Assert.True(faults.Count == 0, string.Join("; ", faults));
    }

    static IEnumerable<string> FaultsOf(SceneObject model)
    {
        var mesh = model.Get<MeshFilter>()!.SharedMesh!;
        // The larger extent on either side of the origin counts: bounds from -13 to 10 give a
        // reach of 13 and fail, although they are only 23 wide.
        var reach = Vector3.Max(mesh.Bounds.Max, -mesh.Bounds.Min);
        if (mesh.Triangles(0).Length / 3 > MOST_TRIANGLES) yield return $"{model.Name}: {mesh.Triangles(0).Length / 3} triangles";
        if (Math.Max(reach.X, reach.Z) > HALF_PLOT) yield return $"{model.Name} reaches to {reach}";
        if (!Enumerable.Range(0, model.Transform.ChildCount).Any(i => model.Transform.Child(i).SceneObject.Tag == Building.FLAMES_TAG))
            yield return $"{model.Name}: no flames";
        if (model.Get<BuildingBoostedEffect>() == null || model.Get<BuildingFeedbackUpgradeCompleted>() == null)
            yield return $"{model.Name}: an effect is missing";
    }
}
