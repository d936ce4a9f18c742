/*
 * Renders small scenes into a picture of 160 by 120 pixels and compares single pixels with
 * expected colours. Each test hangs boxes and images below _canvas, placed from the lower left
 * corner of their parent, and then calls Seen, which steps a frame and reads the picture back.
 * Where nothing is drawn, the picture is black.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Ui;

/// <summary>Checks the pixels that canvases render.</summary>
public sealed class CanvasPictureTests : IDisposable
{
    // one unit equals one pixel
    readonly TestRig _rig = new(160, 120);
    readonly SceneObject _canvas;

    public CanvasPictureTests()
    {
        TestRig.NeedCard();
        _canvas = new("Canvas", rect: true);
        _canvas.Add<Canvas>();
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Later_ones_cover_earlier_ones_and_groups_fade_all_of_theirs()
    {
        Image(_canvas, new(0, 0, 100, 100), new(1, 0, 0));
        var group = Box(_canvas, new(50, 50, 60, 50));
        group.Add<CanvasGroup>(g => g.Alpha = 0.5f);
        Image(group, new(0, 0, 60, 50), new(0, 0, 1));

        // The blue image covers 50 to 110 across at half strength. Over red it gives 7F0080,
        // beyond the red square, which ends at 100, it gives 000080 on black, and (120, 110) lies
        // outside both.
        Seen((10, 10, "FF0000"), (60, 60, "7F0080"), (105, 95, "000080"), (120, 110, "000000"));
    }

    [Fact]
    public void Masks_clip_and_canvases_in_them_too()
    {
        var clip = Box(_canvas, new(10, 10, 50, 50));
        clip.Add<RectMask>();
        var moving = Box(clip, new(0, 0, 50, 50));
        moving.Add<Canvas>();
        Image(moving, new(-20, 0, 200, 30), new(0, 1, 0));

        var shape = Image(_canvas, new(80, 0, 80, 120), Color.White, Stripes());
        shape.Add<ShapeMask>(m => m.ShowShape = false);
        Image(shape, new(0, 60, 80, 60), new(1, 0, 1));
        Image(_canvas, new(80, 0, 80, 20), new(0, 0, 1));

        // The rectangular mask spans 10 to 60, so the green image, which reaches from -10 to 190,
        // shows from 11 to 59. The striped shape is opaque from 80 to 120 alone, which hides the
        // magenta at 150. The last blue image is no child of the mask and is not clipped.
        Seen((9, 20, "000000"), (11, 20, "00FF00"), (59, 20, "00FF00"), (61, 20, "000000"),
            (90, 90, "FF00FF"), (150, 90, "000000"), (90, 50, "000000"), (150, 10, "0000FF"));

        // The green band now runs from 35 to 65, while the mask stays where it was and still cuts
        // it at 60.
        moving.Rect!.AnchoredPosition += new Vector2(0, 25);
        Seen((11, 20, "000000"), (11, 59, "00FF00"), (11, 61, "000000"));
    }

    [Fact]
    public void A_mask_is_rounded_to_whole_pixels_with_its_canvas()
    {
        var window = Box(_canvas, new(11.5f, 10, 50, 50));
        window.Add<Canvas>();
        var clip = Box(window, new(0, 0, 49.8f, 50));
        clip.Add<RectMask>();
        Image(clip, new(0, 0, 49.8f, 50), new(0, 1, 0));
        // The canvas starts at 11.5 and is drawn from pixel 12. Its mask must move along: 12 +
        // 49.8 = 61.8, so pixel 61 is the last one.
        Seen((11, 20, "000000"), (12, 20, "00FF00"), (61, 20, "00FF00"), (62, 20, "000000"));
    }

    [Theory]
    [InlineData(49.7f, "00FF00")]
    [InlineData(0, "000000")]
    public void A_mask_keeps_the_pixels_that_lie_partly_inside(float width, string edge)
    {
        // With a width of 49.7 the mask runs from 10.6 to 60.3, so pixels 10 and 60 are partly
        // inside and stay. A mask without width shows nothing, although 10.6 lies within pixel 10.
        var clip = Box(_canvas, new(10.6f, 10, width, 50));
        clip.Add<RectMask>();
        Image(clip, new(-10, 0, 100, 50), new(0, 1, 0));
        Seen((9, 20, "000000"), (10, 20, edge), (60, 20, edge), (61, 20, "000000"), (20, 9, "000000"), (20, 60, "000000"));
    }

    [Fact]
    public void A_picture_at_rest_costs_no_memory()
    {
        for (int i = 0; i < 50; i++) Image(_canvas, new(i, i, 20, 20), Color.White, Stripes());
        var moving = Box(_canvas, new(0, 0, 50, 50));
        moving.Add<RectMask>();
        moving.Add<Canvas>();
        Image(moving, new(0, 0, 50, 50), new(0, 1, 0));
        // The first frames may allocate while meshes and lists grow to their size. After them, 60
        // frames without a change must allocate nothing.
        _rig.Step(30);
        Assert.Equal(0, TestRig.AllocatedBytes(() => _rig.Step(60)));
    }

    /// <summary>
    /// The left half is opaque white and the right half transparent. The hard filter keeps the
    /// border between them sharp when the texture is stretched.
    /// </summary>
    static Texture Stripes() => new(2, 1, [Color32.White, default]) { Filter = TextureFilter.Hard };

    /// <summary>Relative to the lower left corner of its parent.</summary>
    static SceneObject Box(SceneObject parent, Rect at)
    {
        var o = new SceneObject("Box", parent, rect: true);
        o.Rect!.Hang(Vector2.Zero, Vector2.Zero, Vector2.Zero, at.Min, at.Size);
        return o;
    }

    static SceneObject Image(SceneObject parent, Rect at, Color color, Texture? texture = null)
    {
        var o = Box(parent, at);
        o.Add<RawImage>(i => (i.Color, i.Texture) = (color, texture));
        return o;
    }

    void Seen(params (int X, int Y, string Color)[] expected)
    {
        _rig.Step();
        var picture = Host.TakePicture();
        // A pixel has four bytes, of which the first three are compared, and row 0 is the lowest.
        // The places are repeated in the actual values, so a failure shows each colour beside its
        // coordinates.
        Assert.Equal(expected, expected.Select(e => (e.X, e.Y, Convert.ToHexString(picture.Bytes.Slice((e.Y * picture.Width + e.X) * 4, 3)))));
    }
}
