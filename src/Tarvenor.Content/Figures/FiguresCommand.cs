/*
 * Turns the table of guardian kinds into a bundle of meshes, clips, templates, animator
 * controllers and materials. Run first has FilesOf build the binary files of the kinds in
 * parallel, then adds them and the settings entries one after another. Meshes and templates exist
 * per look, clips per kind, controllers per kind and finish, and materials per finish. A new row
 * in Kinds or s_finishes therefore flows through to the bundle without further changes here.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Figures.Bodies;
using Tarvenor.Content.Figures.Kinds;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Content.Figures;

/// <summary>Builds the skinned figures of monsters and guardians with their animations and materials.</summary>
public sealed class FiguresCommand : Command
{
    /// <summary>The function that creates the figure of each guardian kind in a given look.</summary>
    internal static readonly (string Id, Func<int, Figure> Make)[] Kinds =
    [
        ("MONSTER_ASSASSIN_CROCODILE", look => new Crocodile(look)),
        ("MONSTER_ASSASSIN_FELINE", look => new Cat(look)),
        ("MONSTER_HEALER_TREE", look => new Sycamore(look)),
        ("MONSTER_HEALER_PHOENIX", look => new Phoenix(look)),
        ("MONSTER_SIEGE_MONKEY", look => new Baboon(look)),
        ("MONSTER_SIEGE_ELEPHANT", look => new Elephant(look)),
        ("MONSTER_SIEGE_RHINO", look => new Rhino(look)),
        ("MONSTER_ELEMENTAL_FIRE_DRAGON", look => new Dragon(look)),
        ("MONSTER_ELEMENTAL_FIRE_GIRL", look => new EmberDancer(look)),
        ("MONSTER_ELEMENTAL_ICE_GENIE", look => new IceGenie(look)),
        ("MONSTER_ELEMENTAL_EARTH_GENIE", look => new EarthGenie(look)),
        ("MONSTER_ELEMENTAL_THUNDER_BULL", look => new Bull(look)),
        ("MONSTER_UNDERWORLD_LIGHT_LION", look => new Lion(look)),
        ("MONSTER_UNDERWORLD_DARK_DEMON", look => new Demon(look)),
        ("MONSTER_UNDERWORLD_DARK_GENIE", look => new DarkGenie(look)),
    ];

    /// <summary>The colour that is blended over the figure by its alpha, and the colour of the rim light.</summary>
    static readonly (FigureFinish Finish, Color Color, Color Rim)[] s_finishes =
    [
        (FigureFinish.Awake, Color.Clear, Color.Clear),
        (FigureFinish.Stone, Color.Hex("#B4B2BC"), Color.Clear),
        (FigureFinish.Captive, Color.Hex("#5E8074A0"), Color.Clear),
        (FigureFinish.Burnt, Color.Hex("#6E5A5C"), Color.Hex("#FF6A3A1C")),
    ];

    public override string Name => "figures";
    public override string Does => "the figures of monsters and guardians, and their clips";
    public override IReadOnlyList<string> Sources =>
    [
        "src/Tarvenor.Engine/Drawing/Meshes/*.cs", "src/Tarvenor.Engine/Assets/MeshFile.cs", "src/Tarvenor.Engine/Animation/PoseClip.cs",
        "src/Tarvenor.Client/WorldMap/Figures/*.cs",
    ];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(FigureAssets.Bundle);
        // AsOrdered keeps the files in the order of Kinds, so the order in the bundle doesn't
        // depend on which thread finishes first. ToList completes the parallel work before the
        // loop below, so the bundle is filled from one thread.
        var files = Kinds.AsParallel().AsOrdered().SelectMany(kind => FilesOf(kind.Id, kind.Make)).ToList();
        foreach (var (path, type, bytes) in files) to.Add(path, type, Path.GetFileName(path), bytes);
        foreach (var (id, make) in Kinds)
        {
            var figure = make(1);
            // The returned mesh is dropped; the figure is built so that WalkSpeed is asked of a
            // finished one. The speed of look 1 then goes into the templates of the other looks
            // too.
            figure.Build();
            // Looks count from 1 and include the last one. Each gets a monster and a guardian
            // template with equal settings.
            for (int look = 1; look <= FigureAssets.Looks; look++)
                foreach (string template in new[] { FigureAssets.Monster(id, look), FigureAssets.Guardian(id, look) })
                    to.Add(AssetEntry.With(template, AssetType.Template, null, new FigureSettings(id, look, figure.WalkSpeed())));
            foreach (var (finish, _, _) in s_finishes)
                to.Add(AssetEntry.With(FigureAssets.Controller(id, finish), AssetType.AnimatorController, null, ControllerOf(id, finish)));
        }
        // Materials don't depend on the kind, so this loop stands outside the one above and adds
        // one per finish.
        foreach (var (finish, color, rim) in s_finishes)
        {
            var settings = new MaterialSettings { Shader = "World/Figure", Colors = { ["_ColorA"] = color, ["_ColorB"] = rim } };
            to.Add(AssetEntry.With(FigureAssets.Material(finish), AssetType.Material, null, settings));
        }
        // The size covers meshes and clips only, in units of a million bytes; settings entries
        // aren't counted.
        workshop.Note($"{Kinds.Length} figures, {files.Sum(f => f.Bytes.Length) / 1_000_000f:0.0} MB");
    }

    /// <summary>Statues and burnt guardians have no animation.</summary>
    static AnimatorSettings ControllerOf(string id, FigureFinish finish)
    {
        // The clip and the speed together make the resting state: Awake plays Idle, Stone holds
        // Idle at speed 0, Captive plays the Captive clip, and Burnt holds that clip at speed 0.
        var rest = finish is FigureFinish.Captive or FigureFinish.Burnt ? FigureClip.Captive : FigureClip.Idle;
        return new()
        {
            Skin = GuardianAnimations.SKIN,
            States =
            [
                new(GuardianAnimations.IDLE, FigureAssets.Clip(id, rest), Speed: finish is FigureFinish.Stone or FigureFinish.Burnt ? 0 : 1),
                new(GuardianAnimations.EVOLVE, FigureAssets.Clip(id, FigureClip.Evolve), Next: GuardianAnimations.IDLE),
            ],
        };
    }

    /// <summary>All looks of a figure have the same joints, so they share the animations.</summary>
    static IEnumerable<(string Path, AssetType Type, byte[] Bytes)> FilesOf(string id, Func<int, Figure> make)
    {
        for (int look = 1; look <= FigureAssets.Looks; look++)
        {
            var figure = make(look);
            // Build comes before Bake on the same figure, so the clips are baked from a figure
            // whose Draw has already set up the rig.
            yield return (FigureAssets.Mesh(id, look), AssetType.Mesh, MeshFile.Write(figure.Build()));
            // Later looks yield just their mesh. Joints that differ between looks would not match
            // the clips, which come from look 1.
            if (look > 1) continue;
            foreach (var clip in Enum.GetValues<FigureClip>()) yield return (FigureAssets.Clip(id, clip), AssetType.Poses, figure.Bake(clip).Write());
        }
    }
}
