/*
 * Checks that a marker's visibility falls from 1 to 0 as it turns away from a camera at distance
 * 215, and is 0 for a marker farther out, at 230.
 */
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.Client.Tests.Ui.Hud;

public sealed class Overlay3DTests
{
    [Theory]
    [InlineData(0, 94, 1)]
    [InlineData(36, 94, 1)]
    [InlineData(66.4f, 94, 0.5f)]
    [InlineData(95, 94, 0)]
    [InlineData(0, 230, 0)]                 // behind the camera
    public void Markers_show_on_the_side_of_the_camera(float degrees, float distance, float expected) =>
        Assert.Equal(expected, UiOverlay3DHelper.GetVisibility(Ground.Polar(degrees, distance, 0), Ground.Polar(0, 215, 0), 0.8f, 0.8f), 0.01f);
}
