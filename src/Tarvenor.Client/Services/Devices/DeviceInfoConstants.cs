namespace Tarvenor.Services.Devices;

/// Platforms and classes of devices, as servers name them.
public static class DeviceInfoConstants
{
    public const string PLATFORM_DESKTOP = "desktop";
    public const string DEVICE_TYPE_PHONE = "PHONE", DEVICE_TYPE_TABLET = "TABLET";
}
