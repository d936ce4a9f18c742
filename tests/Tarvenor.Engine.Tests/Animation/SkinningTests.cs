/*
 * Checks how a figure's vertices follow its bones, using a mesh of two vertices at the same point,
 * so that a difference between them comes from their bones. The animator picks the clip, the
 * skinned renderer mixes the poses, and Posed bakes the result into a separate mesh for
 * comparison. The offsets of the clips are whole numbers, which makes the expected positions easy
 * to work out by hand.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Animation;

public sealed class SkinningTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly SkinnedRenderer _skin;
    readonly Animator _animator;

    /// <summary>The first vertex belongs to bone 0, which does not move. The second one belongs to bone 1, which the clips animate.</summary>
    public SkinningTests()
    {
        var mesh = new Mesh();
        mesh.SetVertices([new(0, 1, 0), new(0, 1, 0)]);
        // The first coordinate carries the index of the vertex's bone.
        mesh.SetUv(0, [new(0, 0), new(1, 0)]);
        var figure = new SceneObject("Figure");
        _skin = figure.Add<SkinnedRenderer>(s => s.SharedMesh = mesh);
        _skin.BlendSeconds = 0.5f;
        // Slide takes the way through the stored format, so reading and writing are tested along
        // with playing.
        var stored = PoseClip.Read(Clip(new(0, 0, 0), new(4, 0, 0), new(4, 8, 0)).Write());
        var controller = new AnimatorController("Figure")
            .Add("Slide", stored.ToAnimation("Slide", "", loop: false))
            .Add("Back", Clip(new(0, 0, -6), new(0, 0, -6)).ToAnimation("Back", "", loop: true));
        _animator = figure.Add<Animator>(a => a.Controller = controller);
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The vertex starts at (0, 1, 0). After 1.5 s the offset is halfway between (4, 0, 0) and (4,
    /// 8, 0), which gives (4, 5, 0). After 9 s the clip, which does not loop, holds its last frame.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 2, 1)]
    [InlineData(1.5f, 4, 5)]
    [InlineData(9f, 4, 9)]
    public void Each_vertex_follows_its_own_bone_between_the_baked_frames(float seconds, float x, float y)
    {
        _rig.Step(1, seconds);
        Assert.Equal([new(0, 1, 0), new(x, y, 0)], Posed());
    }

    [Fact]
    public void A_change_of_clip_blends_over_except_on_a_figure_that_was_switched_off()
    {
        _rig.Step(1, 1);
        _animator.Play(Animator.Hash("Back"));
        _rig.Step(2, 0.25f);
        // Halfway from (4, 1, 0) to (0, 1, -6). The y of 1 shows that Slide's pose is held from
        // the moment of the change; had it played on, y would have risen.
        Assert.Equal(new(2, 1, -3), Posed()[1]);

        _skin.SceneObject.SetActive(false);
        _skin.SceneObject.SetActive(true);
        _rig.Step(1, 0.25f);
        // Slide starts again from the beginning, and 0.25 s of it gives an x of 1. A z other than
        // 0 would be a remainder of Back.
        Assert.Equal(new(1, 1, 0), Posed()[1]);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(12)]
    [InlineData(200)]
    public void A_cut_file_is_refused(int length) =>
        Assert.Throws<InvalidDataException>(() => PoseClip.Read(Clip(default, default, default).Write().AsSpan(0, length)));

    /// <summary>There is one second between two offsets.</summary>
    static PoseClip Clip(params Vector3[] offsets) =>
        new(offsets.Length - 1, [.. offsets.Select(o => new[] { Matrix4x4.Identity, Matrix4x4.CreateTranslation(o) })]);

    Vector3[] Posed()
    {
        var posed = new Mesh();
        _skin.Bake(posed);
        return [.. posed.Vertices];
    }
}
