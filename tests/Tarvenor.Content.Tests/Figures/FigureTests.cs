/*
 * Checks the kinds of figures that FiguresCommand lists, clip by clip. Make and Build give the
 * mesh, Bake gives the poses of a clip, and Posed applies one pose to a skinned renderer and reads
 * the vertices back. Farthest compares two such arrays by index, so both must hold the same
 * vertices of the same mesh.
 */
using Tarvenor.Content.Figures;
using Tarvenor.Content.Figures.Rigs;
using Tarvenor.Engine.Testing;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Content.Tests.Figures;

public sealed class FigureTests : IDisposable
{
    const int MaxTriangles = 2500;

    readonly TestRig _rig = new();

    public static TheoryData<string> Types => [.. FiguresCommand.Kinds.Select(kind => kind.Id)];

    public void Dispose() => _rig.Dispose();

    [Theory]
    [MemberData(nameof(Types))]
    public void A_figure_moves_in_every_clip_without_leaving_its_bounds_or_jumping_where_it_loops(string type)
    {
        var figure = FiguresCommand.Kinds.Single(kind => kind.Id == type).Make(FigureAssets.Looks);
        var mesh = figure.Build();
        Assert.InRange(mesh.Triangles(0).Length / 3, 500, MaxTriangles);
        var skin = new SceneObject(type).Add<SkinnedRenderer>(s => s.SharedMesh = mesh);
        // Without blending, a pose does not depend on the one that was shown before.
        skin.BlendSeconds = 0;

        foreach (var clip in Enum.GetValues<FigureClip>())
        {
            var poses = figure.Bake(clip);
            // A looping clip looks alike at 0 and 1, so movement has to be measured in between, at
            // 0.3.
            Vector3[] first = Posed(skin, poses, 0), middle = Posed(skin, poses, 0.3f), last = Posed(skin, poses, 1);
            Assert.True(middle.Concat(last).All(skin.Bounds.Contains), $"{clip} leaves the bounds, so the figure would be culled in view");
            Assert.True(Farthest(first, middle) > 0.1f, $"{clip} hardly moves");
            // Die is exempt, because it may end in another pose than it began with.
            Assert.True(clip == FigureClip.Die || Farthest(first, last) < 0.01f, $"{clip} does not end where it began");
        }
    }

    /// <summary>Genies are excluded, because they float.</summary>
    [Theory]
    [MemberData(nameof(Types))]
    public void Feet_do_not_slide_while_the_figure_stands(string type)
    {
        var figure = FiguresCommand.Kinds.Single(kind => kind.Id == type).Make(FigureAssets.Looks);
        var skin = new SceneObject(type).Add<SkinnedRenderer>(s => s.SharedMesh = figure.Build());
        skin.BlendSeconds = 0;
        foreach (var clip in new[] { FigureClip.Idle, FigureClip.Captive, FigureClip.Evolve })
        {
            var poses = figure.Bake(clip);
            var rest = Feet(skin, poses, 0);
            // Figures whose type ends in GENIE must have no foot vertices, and the others must
            // have some. A figure that lost its feet therefore fails here instead of skipping the
            // check below.
            Assert.Equal(type.EndsWith("GENIE", StringComparison.Ordinal), rest.Length == 0);
            // The length is tested first, because Farthest throws on empty arrays.
            foreach (float share in new[] { 0.15f, 0.3f, 0.55f, 0.8f })
                Assert.True(rest.Length == 0 || Farthest(rest, Feet(skin, poses, share)) < 0.02f, $"{clip} at {share}");
        }
    }

    static Vector3[] Feet(SkinnedRenderer skin, PoseClip clip, float share)
    {
        Vector2[] bones = [.. skin.SharedMesh!.Uv(0)];
        // The x of the first texture coordinates holds the number of a vertex's bone. The height
        // limit applies to the mesh before posing, so the same vertices are chosen at each share
        // and can be compared in pairs.
        return [.. Posed(skin, clip, share).Where((_, i) => (Bone)(int)bones[i].X is Bone.FootL or Bone.FootR && skin.SharedMesh.Vertices[i].Y < 0.3f)];
    }

    static float Farthest(Vector3[] a, Vector3[] b) => a.Zip(b, Vector3.Distance).Max();

    static Vector3[] Posed(SkinnedRenderer skin, PoseClip clip, float share)
    {
        var posed = new Mesh();
        // A share of 0 to 1 becomes a time within the clip, so clips of different lengths are
        // sampled at the same relative points.
        skin.Pose(clip, share * clip.Length);
        skin.Bake(posed);
        return [.. posed.Vertices];
    }
}
