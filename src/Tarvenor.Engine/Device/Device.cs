using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Information about the machine, and functions of the operating system.</summary>
public static class Device
{
    static string? s_dataFolder;

    static Device() => Statics.OnReset(Reset);

    /// <summary>The folder for the player's data.</summary>
    public static string DataFolder
    {
        get => s_dataFolder ??= Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify), "Tarvenor");
        internal set
        {
            s_dataFolder = value;
            Settings.Forget();
            SecureStore.Forget();
        }
    }

    /// <summary>The system clock, which the player can change. Game time comes from the server.</summary>
    public static TimeProvider Clock { get; internal set; } = TimeProvider.System;

    public static string OsText => RuntimeInformation.OSDescription;
    public static string Model =>
        $"{(OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "Mac" : "Linux")} {RuntimeInformation.OSArchitecture}";
    /// <summary>The vendor name from the firmware; null if the system does not provide it.</summary>
    public static string? Brand => FirmwareFact("sys_vendor");
    public static string? ProductName => FirmwareFact("product_name");
    /// <summary>The two-letter language code, such as "en".</summary>
    public static string Language => CultureInfo.CurrentUICulture is { Name.Length: > 0 } culture ? culture.TwoLetterISOLanguageName : "en";
    /// <summary>The two-letter region code of the system, such as "US". It does not depend on the game's language.</summary>
    public static string Region { get; } =
        CultureInfo.CurrentCulture is { IsNeutralCulture: false, Name.Length: > 0 } culture ? new RegionInfo(culture.Name).TwoLetterISORegionName : "US";
    public static int MemoryMb => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
    public static GraphicsFacts Graphics { get; internal set; } = GraphicsFacts.None;
    /// <summary>Also true for machines without a battery.</summary>
    public static bool Charging => Power.Last.Charging;
    /// <summary>0 to 100. No battery counts as a full one.</summary>
    public static int BatteryPercent => Power.Last.Percent;

    /// <summary>True if the server runs on this machine, which makes it reachable without a network.</summary>
    public static bool HostIsLocal { get; set; }
    public static Reachability Reachability => HostIsLocal || NetworkInterface.GetIsNetworkAvailable() ? Reachability.Unmetered : Reachability.None;

    public static void CopyText(string text) => Host.Window.Clipboard = text;
    public static string ReadText() => Host.Window.Clipboard;

    /// <summary>Opens a page in the default browser. Accepts only absolute web addresses, which are passed as a single argument without a shell.</summary>
    public static bool OpenWeb(string address)
    {
        if (!IsWebAddress(address)) return false;
        try
        {
            return Opener(new(address));
        }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            EngineLog.Report(e, nameof(OpenWeb));
            return false;
        }
    }

    public static bool IsWebAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is ("http" or "https") && uri.Host.Length > 0;

    /// <summary>Replaced in tests, so that no browser is opened.</summary>
    internal static Func<Uri, bool> Opener { get; set; } = StartBrowser;

    static bool StartBrowser(Uri uri)
    {
        var start = OperatingSystem.IsWindows()
            ? new ProcessStartInfo("rundll32.exe", ["url.dll,FileProtocolHandler", uri.AbsoluteUri])
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [uri.AbsoluteUri]);
        using var process = Process.Start(start);
        // `xdg-open` can be started even if there is no browser, but then it fails at once.
        return process != null && !(process.WaitForExit(milliseconds: 200) && process.ExitCode != 0);
    }

    static string? FirmwareFact(string name)
    {
        try
        {
            return OperatingSystem.IsLinux() && File.ReadAllText($"/sys/class/dmi/id/{name}").Trim() is { Length: > 0 } fact ? fact : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    static void Reset()
    {
        s_dataFolder = null;
        Graphics = GraphicsFacts.None;
        HostIsLocal = false;
        Clock = TimeProvider.System;
        Opener = StartBrowser;
    }
}
