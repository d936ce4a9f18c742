/*
 * Draws one square with one plain shader and compares the four corner pixels of the result. The
 * constructor takes the graphics device from the host and makes the mesh, program and texture that
 * the tests share. Square sets the place, state, colour and texture and draws; Corners reads the
 * pixels back from a target, or from the window when given null. As the square covers halves or
 * the whole of the area, four corners are enough to tell what was drawn.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine.Tests.Backend;

/// <summary>Renders with a real OpenGL context, in software if necessary, and checks the pixels.</summary>
public sealed class GpuTests : IDisposable
{
    const int SIZE = 16;
    /// <summary>
    /// The locations have to agree with VertexPlace.Position and VertexPlace.InstanceMatrix. A mat4
    /// takes four locations, here 12 to 15.
    /// </summary>
    const string VERTEX = """
        #version 330 core
        layout(location = 0) in vec2 aPosition;
        layout(location = 12) in mat4 aPlace;
        void main() { gl_Position = aPlace * vec4(aPosition, 0.0, 1.0); }
        """;
    /// <summary>
    /// Samples the middle of the lower right texel at a fixed place. It is the only one with
    /// coverage, so the result is _Color unchanged if rows are uploaded from the bottom up.
    /// </summary>
    const string FRAGMENT = """
        #version 330 core
        uniform vec4 _Color;
        uniform sampler2D _MainTex;
        out vec4 result;
        void main() { result = _Color * texture(_MainTex, vec2(0.75, 0.25)); }
        """;

    readonly IGpu _gpu;
    readonly IGpuMesh _square;
    readonly IGpuProgram _plain;
    readonly IGpuTexture _picture;

    public GpuTests()
    {
        Testing.TestRig.NeedCard();
        _gpu = Host.Gpu;
        Host.Window = new NullWindow(SIZE, SIZE);
        _square = _gpu.CreateMesh(new(new VertexPart(VertexPlace.Position, VertexKind.Float2)),
            new(new VertexPart(VertexPlace.InstanceMatrix, VertexKind.Matrix)));
        // Lower left, upper left, upper right, lower right: clockwise, which makes it a front
        // face.
        _square.SetVertices(MemoryMarshal.AsBytes<float>([-1, -1, -1, 1, 1, 1, 1, -1]));
        _square.SetIndices([0, 1, 2, 2, 3, 0]);
        _plain = _gpu.CreateProgram("plain", VERTEX, FRAGMENT);
        _picture = _gpu.CreateTexture(new(2, 2, TextureFormat.Coverage8, Hard: true));
        _picture.Upload(new(0, 0, 2, 2), [0, 255, 0, 0]);           // the lower right pixel
    }

    public void Dispose()
    {
        _square.Dispose();
        _plain.Dispose();
        _picture.Dispose();
        Statics.Reset();
    }

    [Fact]
    public void Masks_in_masks_show_only_what_lies_in_all_of_them()
    {
        _gpu.DrawInto(null);
        _gpu.Clear(Color.Black);
        // Raise lifts the stencil to 1 on the left, then to 2 in the lower left only, without
        // drawing the white. Red lands where the level is 2. Lower takes that corner back to 1, so
        // the blue covers the whole left half.
        Square(Left, Color.White, DrawState.Flat with { Stencil = StencilUse.Raise });
        Square(Lower, Color.White, DrawState.Flat with { Stencil = StencilUse.Raise, StencilLevel = 1 });
        Square(Whole, new(1, 0, 0), DrawState.Flat with { Stencil = StencilUse.Inside, StencilLevel = 2 });
        Square(Lower, Color.White, DrawState.Flat with { Stencil = StencilUse.Lower, StencilLevel = 2 });
        Square(Whole, new(0, 0, 0.4f, 0.4f), DrawState.Flat with { Stencil = StencilUse.Inside, StencilLevel = 1 });

        // The blue is premultiplied with an alpha of 0.4. Over red it leaves 0.6 * 255 = 153 of
        // the red and adds 0.4 * 255 = 102; over black only the 102 remain.
        Assert.Equal([new(153, 0, 102), new(0, 0, 0), new(0, 0, 102), new(0, 0, 0)], Corners(null));
    }

    [Fact]
    public void The_card_keeps_nothing_of_a_finished_test_except_its_shaders()
    {
        Statics.Reset();

        // After the reset, the texture and the mesh have lost their maker, while the program still
        // belongs to the same device.
        Assert.Null(_picture.Maker);
        Assert.Null(_square.Maker);
        Assert.Same(_gpu, _plain.Maker);
    }

    [Theory]
    [InlineData(false, 1, false)]
    [InlineData(false, 4, true)]
    [InlineData(true, 4, false)]
    public void What_is_drawn_into_a_target_can_be_read_and_copied(bool bright, int samples, bool mipMaps)
    {
        using var target = _gpu.CreateTarget(new(SIZE, SIZE, bright ? TextureFormat.Rgba16F : TextureFormat.Rgba8, samples, mipMaps));
        _gpu.DrawInto(target);
        _gpu.Clear(new(0, 1, 0));
        // Limits drawing to the lower half after the clear, so of the left square only the lower
        // left corner turns blue.
        _gpu.Scissor(new(0, 0, SIZE, SIZE / 2));
        Square(Left, new(0, 0, 1), new());
        _gpu.Finish(target);
        Color32[] expected = [new(0, 0, 255), new(0, 255, 0), new(0, 255, 0), new(0, 255, 0)];
        Assert.Equal(expected, Corners(target));

        _gpu.DrawInto(null);
        // The window is white beforehand, so the expected colours can only come from the copy.
        _gpu.Clear(Color.White);
        _gpu.Copy(target, null);
        Assert.Equal(expected, Corners(null));
    }

    [Fact]
    public void Only_faces_that_turn_clockwise_are_fronts()
    {
        _gpu.DrawInto(null);
        _gpu.Clear(Color.Black);
        // With front faces culled the square must vanish; with the default state it must appear.
        Square(Whole, Color.White, new(Blend.None, Cull: Cull.Front));
        Assert.Equal(new(0, 0, 0), Corners(null)[0]);
        Square(Whole, Color.White, new());
        Assert.Equal(Color32.White, Corners(null)[0]);
    }

    [Fact]
    public void A_wrong_shader_names_itself_and_its_line()
    {
        var e = Assert.Throws<ShaderException>(() => _gpu.CreateProgram("Ui/Wrong", VERTEX, "#version 330 core\nvoid main() { nothing(); }"));
        Assert.Contains("Ui/Wrong (fragment)", e.Message);
        Assert.Contains("nothing", e.Message);
    }

    static Matrix4x4 Whole => Matrix4x4.Identity;
    /// <summary>
    /// With row vectors the scale comes first: x from -1 to 1 becomes -0.5 to 0.5, then -1 to 0.
    /// </summary>
    static Matrix4x4 Left => Matrix4x4.CreateScale(0.5f, 1, 1) * Matrix4x4.CreateTranslation(-0.5f, 0, 0);
    static Matrix4x4 Lower => Matrix4x4.CreateScale(1, 0.5f, 1) * Matrix4x4.CreateTranslation(0, -0.5f, 0);

    void Square(Matrix4x4 place, Color color, DrawState state)
    {
        // The rows of the matrix are read by the shader as columns. This transposes it, which is
        // what aPlace * vector needs.
        _square.SetInstances(MemoryMarshal.AsBytes([place]));
        _gpu.State(state);
        _gpu.Use(_plain);
        _gpu.Set(_plain.Slot("_Color"), color.ToVector4());
        _gpu.Set(_plain.Slot("_MainTex"), _picture);
        _gpu.Draw(_square, 0, 6);
    }

    /// <summary>In the order lower left, lower right, upper left, upper right.</summary>
    Color32[] Corners(IGpuTarget? of)
    {
        var pixels = new Color32[SIZE * SIZE];
        _gpu.Read(of, new(0, 0, SIZE, SIZE), MemoryMarshal.AsBytes(pixels.AsSpan()));
        // The first pixel is the lower left one, so the indices are 0, 15, 240 and 255. Alpha is
        // set to 255 to compare only colours.
        return [.. new[] { 0, SIZE - 1, SIZE * (SIZE - 1), SIZE * SIZE - 1 }.Select(i => pixels[i] with { A = 255 })];
    }
}
