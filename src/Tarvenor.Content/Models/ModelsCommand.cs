/*
 * Produces the mesh assets of the city together with the data that says where the scenery stands.
 * Environment and Buildings only list names with functions, and nothing is built until Run
 * evaluates them. Run then builds and serialises the meshes in parallel, and registers them one
 * after another with the flag texture, the templates and the result of Scatter. Names connect
 * these parts: the scenery refers to meshes as models/ followed by the name given here.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Content.Commands;
using Tarvenor.Content.Models.Buildings;
using Tarvenor.Content.Models.Island;
using Tarvenor.Content.Models.Stages;
using Tarvenor.Rules;

namespace Tarvenor.Content.Models;

/// <summary>Builds the meshes of the city and its surroundings, with baked ambient occlusion.</summary>
public sealed class ModelsCommand : Command
{
    public override string Name => "models";
    public override string Does => "meshes of the city, the land around it, and the stages of guardians";
    public override IReadOnlyList<string> Sources => ["src/Tarvenor.Engine/Drawing/Meshes/*.cs",
        "src/Tarvenor.Engine/Assets/MeshFile.cs", "src/Tarvenor.Rules/CitySlots.cs",
        "src/Tarvenor.Client/CityScene/Environment/SceneryData.cs"];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(ContentLayout.BuiltIn);
        // AsOrdered keeps the entries in the order of the lists, whichever thread finishes first,
        // and ToList completes the work before the bundle is touched. The functions run at the
        // same time, so they must not share state that changes; the island models each create
        // their own MeshBuilder.
        var models = Environment().Concat(Buildings()).AsParallel().AsOrdered().Select(m => (m.Name, File: MeshFile.Write(m.Make()))).ToList();
        foreach (var (name, file) in models) to.Add($"models/{name}", AssetType.Mesh, $"{name}.mesh", file);
        to.Add("models/city/flag_numbers", AssetType.Texture, "flag_numbers.png", Flag.Numbers(Path.Combine(workshop.Content, "fonts", "NotoSans-Bold.ttf")));
        // Templates are registered by name only, without a file.
        foreach (string template in Templates()) to.Add(new(template, AssetType.Template));
        // The file name here and in the entry below must stay the same, since the entry refers to
        // the file by it.
        to.Write("scenery.json", DataAsset.Write(Scatter.Make()));
        to.Add(AssetEntry.With("models/city/scenery", AssetType.Data, "scenery.json", new DataSettings(nameof(SceneryData))));
        workshop.Note($"{models.Count} meshes, {models.Sum(m => m.File.Length) / 1_000_000f:0.0} MB");
    }

    static IEnumerable<(string Name, Func<Mesh> Make)> Environment()
    {
        (string, Func<MeshBuilder>)[] all =
        [
            ("city/terraces", Terraces.Make), ("city/pyramid", GreatPyramid.Make), ("city/harbour", Harbour.Make), ("city/land", Wilds.Land),
            ("city/palm1", () => Plants.Palm(0)), ("city/palm2", () => Plants.Palm(1)), ("city/palm3", () => Plants.Palm(2)),
            ("city/far_palm", Plants.FarPalm),
            ("city/citizen1", () => People.Citizen(Paints.Cloth)), ("city/citizen2", () => People.Citizen(Paints.Teal)),
            ("city/citizen3", () => People.Citizen(Paints.Yellow)), ("city/citizen4", () => People.Citizen(Paints.Linen)),
            ("city/village", Village.Houses), ("city/village_farm", Village.Farm), ("city/bush", Plants.Bush),
            ("city/rock", Plants.Rock), ("city/reed", Plants.Reed),
            ("city/sailboat", Boats.Sailboat), ("city/barge", Boats.Barge), ("city/cloud", Distance.Cloud),
            ("city/bird", Distance.Bird), ("city/far_pyramid", Distance.FarPyramid),
            ("city/slot", SlotMarker.Make), ("city/scaffold", ConstructionSite.Scaffold), ("city/yard", ConstructionSite.Yard),
            ("city/bin", Stores.Bin), ("city/grain", Stores.Grain), ("city/bricks", Stores.Bricks), ("city/coins", Stores.Coins), ("city/call", Stores.Call),
            ("city/sweep_post", Fittings.SweepPost), ("city/sweep", Fittings.Sweep),
            ("city/captive_sign", Fittings.CaptiveSign), ("city/recruit", People.Recruit),
            ("city/flagpole", Flag.Pole), ("city/visitor_ship", Boats.VisitorShip), ("city/dome", Distance.Dome),
            ("stages/temple", TempleHall.Make), ("stages/ring", TempleHall.Ring), ("stages/cage", CageCellar.Make),
        ];
        // Ruins pass their number directly, starting at 1, whereas palm1 to palm3 call Palm with 0
        // to 2.
        var ruins = Enumerable.Range(1, CitySlots.RuinModels).Select(look => ($"city/ruin{look}", (Func<MeshBuilder>)(() => Ruins.Make(look))));
        // The builders are converted to meshes inside the function, so that work also runs in
        // parallel. The river and the flag return a finished Mesh and are therefore added
        // separately.
        return
        [
            .. all.Concat(ruins).Select(m => (m.Item1, (Func<Mesh>)(() => m.Item2().ToMesh(m.Item1)))),
            ("city/river", Wilds.River), ("city/flag", Flag.Cloth),
        ];
    }

    /// <summary>The templates that the city creates from these meshes.</summary>
    static IEnumerable<string> Templates() =>
    [
        .. from type in BuildingModels.Types from look in Enumerable.Range(1, BuildingStyle.Looks) select $"Assets/Content/Buildings/{type}{look}",
        "Assets/Content/City/SlotMarker", "Assets/Content/City/ConstructionSite", "Assets/Content/City/Flag", "Assets/Content/City/MandatoryFlag",
    ];

    /// <summary>
    /// Combines every building type with every look, numbered from 1. Templates goes through the
    /// same two ranges, so each building mesh has a template with the same type and number.
    /// </summary>
    static IEnumerable<(string Name, Func<Mesh> Make)> Buildings() =>
        from type in BuildingModels.Types
        from look in Enumerable.Range(1, BuildingStyle.Looks)
        select ($"buildings/{type}{look}", (Func<Mesh>)(() => BuildingModels.Make(type, look).ToMesh($"{type}{look}")));
}
