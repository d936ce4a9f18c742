/*
 * Checks that a replacement shader draws every object if the tag is empty, and otherwise depends
 * on the object's own shader: with "RenderType", World/Lit is drawn and World/Sprite is left out.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

public sealed class ShaderReplacementTests : IDisposable
{
    const int SIZE = 16;

    readonly TestRig _rig = new(SIZE, SIZE);

    public ShaderReplacementTests() => TestRig.NeedCard();
    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData("World/Lit", "", 51)]
    [InlineData("World/Lit", "RenderType", 51)]
    [InlineData("World/Sprite", "", 51)]
    [InlineData("World/Sprite", "RenderType", 0)]
    public void A_tag_limits_which_objects_are_drawn(string ownShader, string tag, int red)
    {
        var square = new SceneObject("Square");
        // The camera stays at the origin, so the square is right in front of it and covers the
        // middle pixel.
        square.Transform.LocalPosition = new(0, 0, 1);
        square.Add<MeshFilter>(filter => filter.SharedMesh = Meshes.Square);
        square.Add<MeshRenderer>(renderer => renderer.SharedMaterial = new(Shader.Find(ownShader)));
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.ReplaceShader(Shader.Find("Debug/Overdraw"), tag);
        // Draws immediately, without a frame of the rig, so the replacement must be set before.
        camera.Render();
        Assert.Equal(red, Host.TakePicture().Pixels[SIZE / 2 * SIZE + SIZE / 2].R);
    }
}
