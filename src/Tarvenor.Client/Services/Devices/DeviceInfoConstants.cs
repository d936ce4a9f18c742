namespace Tarvenor.Services.Devices;

/// <summary>Platform and device type names in the server's protocol.</summary>
public static class DeviceInfoConstants
{
    public const string PLATFORM_DESKTOP = "desktop";
    public const string DEVICE_TYPE_PHONE = "PHONE", DEVICE_TYPE_TABLET = "TABLET";
}
