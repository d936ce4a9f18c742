/*
 * Turns each entry of Kinds into assets of one bundle. Run makes the figure, writes its mesh,
 * bakes a clip for each entry of s_clips and adds a template with its walking speed. The eight
 * kinds give five entries each, 40 in all.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Figures.Bodies;
using Tarvenor.Content.Figures.Troops;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Content.Figures;

/// <summary>Builds the soldiers, the merchant and the raven for marches on the map, with their animations.</summary>
public sealed class TroopsCommand : Command
{
    /// <summary>
    /// Pairs an asset id with a factory, so each run starts with new figures. Ids and class names
    /// can differ: Swordman makes an Infantry and Rider a Cavalry.
    /// </summary>
    internal static readonly (string Id, Func<Figure> Make)[] Kinds =
    [
        (TroopAssets.Swordman, () => new Infantry()),
        (TroopAssets.Archer, () => new Archer()),
        (TroopAssets.Rider, () => new Cavalry()),
        (TroopAssets.Plunderer, () => new Plunderer()),
        (TroopAssets.Sapper, () => new Sapper()),
        (TroopAssets.Undead, () => new Undead()),
        (TroopAssets.Merchant, () => new Merchant()),
        (TroopAssets.Raven, () => new Raven()),
    ];

    /// <summary>
    /// Each clip added here is baked for all kinds, the mounted and winged ones too.
    /// </summary>
    static readonly FigureClip[] s_clips = [FigureClip.Idle, FigureClip.Walk, FigureClip.Attack];

    public override string Name => "troops";
    public override string Does => "the figures of soldiers, merchants and ravens, and their clips";
    public override IReadOnlyList<string> Sources =>
    [
        "src/Tarvenor.Engine/Drawing/Meshes/*.cs", "src/Tarvenor.Engine/Assets/MeshFile.cs", "src/Tarvenor.Engine/Animation/PoseClip.cs",
        "src/Tarvenor.Client/WorldMap/Figures/*.cs",
    ];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(TroopAssets.Bundle);
        foreach (var (id, make) in Kinds)
        {
            // One instance supplies the mesh, the clips and the speed, so that they all come from
            // the same rig.
            var figure = make();
            Add(TroopAssets.Mesh(id), AssetType.Mesh, MeshFile.Write(figure.Build()));
            foreach (var clip in s_clips) Add(TroopAssets.Clip(id, clip), AssetType.Poses, figure.Bake(clip).Write());
            to.Add(AssetEntry.With(TroopAssets.Template(id), AssetType.Template, null, new FigureSettings(id, 1, figure.WalkSpeed())));
        }

        // The entry's name is only the last part of the path, so file names need to differ even
        // between folders.
        void Add(string path, AssetType type, byte[] bytes) => to.Add(path, type, Path.GetFileName(path), bytes);
    }
}
