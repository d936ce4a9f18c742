using Tarvenor.Frame.Locales;

namespace Tarvenor.Frame.Devices;

/// What requests tell of the machine.
public static class DeviceInfo
{
    const string CONNECTION_TYPE_WIFI = "wlan";
    const string CONNECTION_TYPE_MOBILE = "wwan";

    public static string GetUserAgent() => $"{ApplicationInfo.Name}/{ApplicationInfo.Version} ({GetDeviceModel()}; {GetOperatingSystemName()})";
    public static string GetNetworkType() => Device.Reachability == Reachability.Unmetered ? CONNECTION_TYPE_WIFI : CONNECTION_TYPE_MOBILE;
    public static string GetDeviceModel() => Device.Model;
    public static Locale GetLocale() => LocaleHelper.OfDevice();
    public static bool GetIsBatteryCharging() => Device.Charging;

    public static string GetOperatingSystemName() => NameIn(Device.OsText);
    public static string GetOperatingSystemVersion() => VersionIn(Device.OsText);

    internal static string NameIn(string os) => os.Split(' ')[0];

    /// From the first digit to the next blank; all of it where there is no such thing.
    internal static string VersionIn(string os)
    {
        int start = os.IndexOfAny(['1', '2', '3', '4', '5', '6', '7', '8', '9']);
        int end = start < 0 ? -1 : os.IndexOf(' ', start);
        return end < 0 ? os : os[start..end];
    }
}
