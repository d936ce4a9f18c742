/*
 * Collects what the client reports about its device, read from Screen and Device at each call, so
 * nothing here is cached. The name and version of the operating system are both cut out of the one
 * text in Device.OsText, by NameIn and VersionIn.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Services.Devices;

namespace Tarvenor.Frame.Devices;

/// <summary>What requests tell of the machine.</summary>
public static class DeviceInfo
{
    public const string DEVICE_ID = "deviceId", DEVICE_MODEL = "deviceHardware", NETWORK_TYPE = "networkType", LOCALE = "locale";
    public const string OS_NAME = "operatingSystemName", OS_VERSION = "operatingSystemVersion";
    const string CONNECTION_TYPE_WIFI = "wlan";
    const string CONNECTION_TYPE_MOBILE = "wwan";

    /// <summary>Of the window, which may change at any time.</summary>
    public static float ScreenWidthInInch => Screen.Width / Screen.Dpi;
    public static float ScreenHeightInInch => Screen.Height / Screen.Dpi;
    /// <summary>
    /// By Pythagoras from the two sides: 6 by 8 inches give 10.
    /// </summary>
    public static float ScreenDiagonalInInch => float.Hypot(ScreenWidthInInch, ScreenHeightInInch);

    public static string GetUserAgent() => new DeviceInfoService().ReadDeviceInfo().UserAgent;
    /// <summary>
    /// Everything but an unmetered connection is reported as mobile.
    /// </summary>
    public static string GetNetworkType() => Device.Reachability == Reachability.Unmetered ? CONNECTION_TYPE_WIFI : CONNECTION_TYPE_MOBILE;
    public static string GetDeviceModel() => Device.Model;
    public static Locale GetLocale() => LocaleHelper.OfDevice();
    public static bool GetIsBatteryCharging() => Device.Charging;
    public static int GetBatteryLevelPercent() => Device.BatteryPercent;

    public static string GetOperatingSystemName() => NameIn(Device.OsText);
    public static string GetOperatingSystemVersion() => VersionIn(Device.OsText);

    /// <summary>
    /// Up to the first blank: "Windows 11 Pro" gives "Windows". A text without blanks comes back
    /// whole.
    /// </summary>
    internal static string NameIn(string os) => os.Split(' ')[0];

    /// <summary>From the first digit to the next blank; all of it where there is no such thing.</summary>
    internal static string VersionIn(string os)
    {
        int start = os.IndexOfAny(['1', '2', '3', '4', '5', '6', '7', '8', '9']);
        // "Android 14 arm64" gives "14". Without a digit, or without a blank after it, end is -1
        // and the whole text is returned.
        int end = start < 0 ? -1 : os.IndexOf(' ', start);
        return end < 0 ? os : os[start..end];
    }
}
