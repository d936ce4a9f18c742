/*
 * Checks that a camera's render texture takes its size from the rectangle that shows it, scaled by
 * a percentage.
 */
using Tarvenor.CityScene.Pictures;
using Tarvenor.Client.Tests.Ui.Widgets;

namespace Tarvenor.Client.Tests.CityScene;

public sealed class SceneTextureTests
{
    /// <summary>
    /// At 50 percent, 1080 by 721 becomes 540 by 360, the half pixel being dropped. Both 0 and 125
    /// percent give the full size.
    /// </summary>
    [Theory]
    [InlineData(1080, 721, 50, 540, 360)]
    [InlineData(1080, 721, 0, 1080, 721)]
    [InlineData(1080, 721, 125, 1080, 721)]
    [InlineData(1080, 1, 100, 1, 1)]            // too small to be rendered, so nothing changes
    public void Texture_follows_the_rectangle_that_shows_it(float width, float height, int percent, int wide, int high)
    {
        using var rig = new WidgetRig();
        var image = new SceneObject("Picture", rig.Canvas, rect: true).Add<RawImage>();
        var rect = image.SceneObject.Rect!;
        rect.SetSize(new(width, height));
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Add<SceneRenderTextureControllerDynamic>(c =>
        {
            c.m_uiTargetTexture = image;
            c.m_uiTargetImage = rect;
            c.m_renderTargetSizePercent = percent;
        }).Setup(camera);
        rig.Rig.Step();

        Assert.Same(camera.Target, image.Texture);
        Assert.Equal((wide, high), (camera.PixelWidth, camera.PixelHeight));
        // The aspect comes from the rectangle, 1080 / 721, and not from the texture, whose 540 /
        // 360 would be slightly off.
        if (wide > 1) Assert.Equal(width / height, camera.Aspect);
    }
}
