/*
 * Sets up animated figures on a sand-coloured floor under a camera. Build is the same for all
 * three scenes: it loads the bundles, calls the virtual Fill, then adds floor and camera. The
 * nested classes Troops and Clips replace Fill to show other figures in other rows. Every figure
 * is made by the longer Add, which returns its renderer so that the caller can still change tint
 * or material. Assets are loaded synchronously, so the bundles have to be there before Fill runs.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Gallery.Maps;

/// <summary>The fifteen figures, animated, in the light of the city at noon. `Gallery.Figures` shows each in its three looks.</summary>
[SceneBuilder("Gallery.Figures")]
class FiguresGallery : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        AssetBundleHelper.LoadAllNow();
        var root = b.Object("Root");
        Fill(root);
        var ground = new MeshBuilder { Vary = 0 };
        ground.Floor((_, _) => Color.Hex("#D9C08E"), 0, 400, 400, 1);
        var floor = b.Object("Floor", root);
        floor.Add<MeshFilter>().SharedMesh = ground.ToMesh("floor");
        floor.Add<MeshRenderer>().SharedMaterial = WorldMaterials.Lit;
        BuildingsGallery.AddCamera(b, root, new(0, 66, 110), new(0, 1.2f, 0));
        // Has to follow AddCamera, because it looks up the camera among the children of root to
        // narrow its view.
        root.GetInChildren<Camera>(inactive: true)!.FieldOfView = 14.8f;
        yield return 1;
    }

    protected virtual void Fill(SceneObject root)
    {
        // Five guardians stand in a row, 9.8 apart, and rows are 17 apart. The looks of one
        // guardian are staggered around its place, with look 2 in the middle. Guardian 7 in look 1
        // stands at x = 19.6 - 19.6 + 3 = 3 and z = 17 - 16 + 3.6 = 4.6.
        foreach (var (i, guardian) in GuardianTable.All.Index())
            for (int look = 1; look <= FigureAssets.Looks; look++)
                Add(root, guardian.Id, look, FigureClip.Idle, x: 19.6f - i % 5 * 9.8f + (2 - look) * 3, z: i / 5 * 17 - 16 + (2 - look) * 3.6f);
    }

    /// <summary>
    /// Mesh and scale depend on the look, but the clip only on the type, so all looks of a figure
    /// move alike.
    /// </summary>
    static SkinnedRenderer Add(SceneObject root, string type, int look, FigureClip clip, float x, float z, float turn = -24) => Add(
        root, Load<Mesh>(FigureAssets.Mesh(type, look)), Load<PoseClip>(FigureAssets.Clip(type, clip)), FigureAssets.ScaleOf(look), x, z, turn);

    /// <summary>All clips are looped, even those that the game plays only once.</summary>
    static SkinnedRenderer Add(SceneObject root, Mesh mesh, PoseClip clip, float scale, float x, float z, float turn)
    {
        var figure = new SceneObject(mesh.Name, root);
        figure.Transform.LocalPosition = new(x, 0, z);
        figure.Transform.LocalAngles = new(0, turn, 0);
        figure.Transform.LocalScale = new(scale);
        var animation = clip.ToAnimation("Clip", path: "", loop: true);
        // Each figure gets a controller of its own with this one clip in it.
        figure.Add<Animator>().Controller = new AnimatorController(mesh.Name).Add(animation.Name, animation);
        var skin = figure.Add<SkinnedRenderer>();
        skin.SharedMesh = mesh;
        skin.SharedMaterial = WorldMaterials.Figure;
        return skin;
    }

    /// <summary>
    /// The bundle defaults to that of the guardians; Troops has to name its own. The result is
    /// taken as not null, so a wrong path shows up only where the asset is used.
    /// </summary>
    static T Load<T>(string path, string bundle = FigureAssets.Bundle) where T : EngineObject => AssetLoader.Instance.LoadAssetSync<T>(path, bundle)!;

    /// <summary>Soldiers and merchants, standing, walking and fighting, in the colours of three owners.</summary>
    [SceneBuilder("Gallery.Figures.Troops")]
    sealed class Troops : FiguresGallery
    {
        static readonly string[] s_types =
        [
            TroopAssets.Swordman, TroopAssets.Archer, TroopAssets.Rider, TroopAssets.Plunderer, TroopAssets.Sapper, TroopAssets.Undead,
            TroopAssets.Merchant, TroopAssets.Raven,
        ];
        static readonly (FigureClip Clip, Relation Owner)[] s_rows =
            [(FigureClip.Idle, Relation.Own), (FigureClip.Walk, Relation.Ally), (FigureClip.Attack, Relation.Hostile)];

        protected override void Fill(SceneObject root)
        {
            // Types run along x from 22 in steps of 6.3, to -22.1 for the eighth. The three rows
            // stand at z = -18, 0 and 18, each with its own clip and owner colour.
            foreach (var (column, type) in s_types.Index())
                foreach (var (row, (clip, owner)) in s_rows.Index())
                {
                    var mesh = Load<Mesh>(TroopAssets.Mesh(type), TroopAssets.Bundle);
                    var poses = Load<PoseClip>(TroopAssets.Clip(type, clip), TroopAssets.Bundle);
                    Add(root, mesh, poses, scale: 3f, x: 22 - column * 6.3f, z: row * 18 - 18, turn: -30).Tint = Theme.OnMap(owner);
                }
        }
    }

    /// <summary>One row for each body type, with its clips and its three other materials.</summary>
    [SceneBuilder("Gallery.Figures.Clips")]
    sealed class Clips : FiguresGallery
    {
        static readonly string[] s_types = ["MONSTER_UNDERWORLD_LIGHT_LION", "MONSTER_SIEGE_MONKEY", "MONSTER_ELEMENTAL_ICE_GENIE", "MONSTER_HEALER_PHOENIX"];

        protected override void Fill(SceneObject root)
        {
            foreach (var (row, type) in s_types.Index())
            {
                // x is lowered before each figure is placed, so the first stands at 23.4. It runs
                // on from the clips into the materials, which keeps both in one row without a gap.
                float x = 29, z = row * 12 - 17;
                foreach (var clip in Enum.GetValues<FigureClip>()) Add(root, type, 3, clip, x -= 5.6f, z, turn: -50);
                // These figures all idle, so that only the material differs. It replaces the one
                // that Add has set.
                foreach (var finish in Enum.GetValues<FigureFinish>().Except([FigureFinish.Awake]))
                    Add(root, type, 3, FigureClip.Idle, x -= 5.6f, z).SharedMaterial = Load<Material>(FigureAssets.Material(finish));
            }
        }
    }
}
