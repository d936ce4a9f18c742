/*
 * Loads a material through an asset bundle and checks how the component hands it to a renderer.
 * The test saves an index, initializes the loader, waits for the bundle and then adds the
 * component, which refers to bundle and asset by name. Stepping the rig lets the loading proceed.
 */
using Tarvenor.Client.Tests.Services.Assets;
using Tarvenor.Core;
using Tarvenor.Core.Behaviours;

namespace Tarvenor.Client.Tests.Core;

public sealed class MaterialOnDemandTests : BundleFixture
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_material_from_the_background_switches_its_renderer_on(bool inBackground)
    {
        var red = new Color(1, 0, 0.5f);
        var settings = new MaterialSettings { Shader = "World/Lit", Colors = { ["_Color"] = red } };
        // Has to be on disk before the loader is asked for the bundle.
        new AssetIndex([AssetEntry.With("red", AssetType.Material, null, settings)]).Save(Path.Combine(ContentFolder.Bundles, "stone"));
        Loader.Initialize();
        var bundle = Loader.LoadAssetBundle("stone");
        Rig.StepUntil(() => bundle.IsDone);

        // Starts switched off, so that Enabled tells below whether the component turned it on.
        var renderer = new SceneObject("wall").Add<MeshRenderer>(r => r.Enabled = false);
        var demand = renderer.Add<MaterialOnDemand>(d =>
        {
            d.m_renderer = renderer;
            d.m_assetPath = "red";
            d.m_assetBundle = "stone";
            d.m_loadAsync = inBackground;
            d.m_isSharedMaterial = true;
        });
        Rig.StepUntil(() => demand.GetCurrentMaterial() != null);
        Assert.Equal((inBackground, red), (renderer.Enabled, renderer.SharedMaterial!.GetColor(Shader.Id("_Color"))));

        // The cache keeps one copy per source material: a second request gives the same copy,
        // which is not the source itself.
        var copy = MaterialInstanceCache.GetSharedInstance(renderer.SharedMaterial);
        Assert.NotSame(renderer.SharedMaterial, copy);
        Assert.Same(copy, MaterialInstanceCache.GetSharedInstance(renderer.SharedMaterial));
        (renderer.SharedMaterial, demand.Enabled, demand.Enabled) = (copy, false, true);
        // By now the renderer holds the copy, and the component was switched off and on again. It
        // must report that copy and not put the loaded material back.
        Assert.Same(copy, demand.GetCurrentMaterial());
    }
}
