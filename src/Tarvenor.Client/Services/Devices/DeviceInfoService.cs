/*
 * Builds two records about the device and caches each separately on first use. Later calls return
 * the same record until forceUpdate replaces it, so a resized window does not change the device
 * type by itself.
 */
using Tarvenor.Frame.Devices;
using static Tarvenor.Services.Devices.DeviceInfoConstants;

namespace Tarvenor.Services.Devices;

/// <summary>Reads device information from the engine. Uses the window's size as the screen's, so a small window counts as a phone.</summary>
public sealed class DeviceInfoService : IDeviceInfoService
{
    const float POINTS_PER_INCH = 160;
    const int SMALLEST_TABLET = 600;

    DeviceInfoVO? _cachedDeviceInfoVo;
    DeviceInfoExtrasVO? _cachedDeviceInfoExtrasVO;

    public DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false)
    {
        if (!forceUpdate && _cachedDeviceInfoVo is { } known) return known;
        string system = DeviceInfo.GetOperatingSystemName();
        string userAgent = $"{ApplicationInfo.Name}/{ApplicationInfo.Version} ({Device.Model}; {system})";
        return _cachedDeviceInfoVo = new(userAgent, Device.Model, system, DeviceInfo.GetOperatingSystemVersion());
    }

    public DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false)
    {
        if (!forceUpdate && _cachedDeviceInfoExtrasVO is { } known) return known;
        // Converts pixels to units of 1/160 inch and truncates. At 96 dpi, a shorter side of 359
        // pixels gives 598, a phone; 360 pixels give 600, a tablet.
        int density = (int)(Math.Min(Screen.Width, Screen.Height) * POINTS_PER_INCH / Screen.Dpi);
        string type = density < SMALLEST_TABLET ? DEVICE_TYPE_PHONE : DEVICE_TYPE_TABLET;
        return _cachedDeviceInfoExtrasVO = new(Device.ProductName ?? Device.Model, Device.Brand ?? "", PLATFORM_DESKTOP, type, density, Device.Language);
    }
}
