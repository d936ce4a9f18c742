namespace Tarvenor.Services.Devices;

/// Platform and device type names in the server's protocol.
public static class DeviceInfoConstants
{
    public const string PLATFORM_DESKTOP = "desktop";
    public const string DEVICE_TYPE_PHONE = "PHONE", DEVICE_TYPE_TABLET = "TABLET";
}
