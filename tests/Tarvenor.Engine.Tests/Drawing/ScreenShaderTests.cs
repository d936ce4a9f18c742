/*
 * Draws the white picture through one screen shader at a time into a small window and reads the
 * pixels back. Seen returns the red of the middle and of the first pixel, Greys counts the pixels
 * that are neither black nor white. Changes to the picture's pixels need Apply before the next
 * Blit.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

/// <summary>Tests full-screen passes, with a white picture as the input.</summary>
public sealed class ScreenShaderTests : IDisposable
{
    const int SIZE = 64;

    /// <summary>
    /// Initialisers run from top to bottom, so the rig exists before the texture is made.
    /// </summary>
    readonly TestRig _rig = new(SIZE, SIZE);
    readonly Texture _white = new(SIZE, SIZE, [.. Enumerable.Repeat(Color32.White, SIZE * SIZE)]);

    public ScreenShaderTests() => TestRig.NeedCard();
    public void Dispose() => _rig.Dispose();

    [Theory]                                    // centre, corner
    [InlineData(1, 255, 255)]
    [InlineData(0.5f, 255, 0)]
    [InlineData(-0.25f, 0, 0)]
    public void The_fade_closes_from_the_corners_to_the_middle(float value, int middle, int corner)
    {
        var fade = new Material(Shader.Find("Screen/Fade"));
        fade.Set(Shader.Id("_RadiusInverted"), value);
        // The shader takes the inverse, so a soft border of 0.25 is passed as 4.
        fade.Set(Shader.Id("_SmoothnessInverted"), 1 / 0.25f);
        fade.Set(Shader.Id("_AspectRatio"), 1f);
        Assert.Equal((middle, corner), Seen(fade));
    }

    [Fact]
    public void The_cut_darkens_and_the_blur_spreads_light()
    {
        var cut = new Material(Shader.Find("Screen/Cut"));
        cut.Set(Shader.Id("_Alpha"), 0.6f);
        // An alpha of 0.6 leaves 0.4 of the white: 255 * 0.4 = 102.
        Assert.Equal((102, 102), Seen(cut));

        // Blackens the very pixel that Seen reads as the middle, so all light found there has come
        // from its neighbours.
        _white.Pixels.AsSpan(SIZE / 2 * SIZE + SIZE / 2, 1).Fill(Color.Black);
        _white.Apply();
        Assert.InRange(Seen(new(Shader.Find("Screen/Blur"))).Middle, 180, 210);
    }

    [Fact]
    public void A_slanting_edge_gets_soft_and_an_upright_one_stays_sharp()
    {
        // y / 3 is an integer division, so the edge is a staircase with a step every three rows.
        Assert.InRange(Greys((x, y) => x < y / 3), SIZE / 4, 2 * SIZE);
        Assert.Equal(0, Greys((x, _) => x < SIZE / 2));
    }

    int Greys(Func<int, int, bool> isBlack)
    {
        for (int i = 0; i < _white.Pixels.Length; i++) _white.Pixels[i] = isBlack(i % SIZE, i / SIZE) ? Color.Black : Color.White;
        _white.Apply();
        Graphics.Blit(_white, null, new(Shader.Find("Screen/SoftEdges")));
        return Host.TakePicture().Pixels.Count(pixel => pixel.R is > 0 and < 255);
    }

    (int Middle, int Corner) Seen(Material material)
    {
        Graphics.Blit(_white, null, material);
        var picture = Host.TakePicture();
        return (picture.Pixels[SIZE / 2 * SIZE + SIZE / 2].R, picture.Pixels[0].R);
    }
}
