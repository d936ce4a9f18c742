/*
 * Checks that the device class follows from the density-independent length of the shorter screen
 * side, and that the service keeps its results until an update is forced.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Services.Devices;

namespace Tarvenor.Client.Tests.Services;

public sealed class DeviceInfoServiceTests
{
    /// <summary>
    /// The expected number is the shorter side * 160 / 96: 1080 gives 1800, 360 gives 600 and 359
    /// gives 598 after rounding. The last two rows enclose the limit, as 600 is a tablet and 598 is
    /// not.
    /// </summary>
    [Theory]                                    // at 96 DPI
    [InlineData(1920, 1080, 1800, "TABLET")]
    [InlineData(360, 800, 600, "TABLET")]
    [InlineData(800, 359, 598, "PHONE")]
    public void The_shorter_side_decides_the_class_and_is_read_once(int width, int height, int density, string type)
    {
        using var rig = new TestRig(width, height);
        var service = new DeviceInfoService();
        var extras = service.GetDeviceInfoExtras();
        Assert.Equal((density, type), (extras.PixelDensity, extras.DeviceTypeBaseOnPixelDensity));
        Assert.NotEmpty(extras.HumanReadableDeviceName);
        Assert.Same(extras, service.GetDeviceInfoExtras());
        Assert.NotSame(extras, service.GetDeviceInfoExtras(forceUpdate: true));
        Assert.Same(service.ReadDeviceInfo(), service.ReadDeviceInfo());
    }
}
