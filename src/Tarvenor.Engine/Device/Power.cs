namespace Tarvenor.Engine;

/// Whether the machine runs on its battery.
static class Power
{
    const string LINUX_SUPPLIES = "/sys/class/power_supply";

    static readonly TimeSpan s_interval = TimeSpan.FromSeconds(5);
    static volatile bool s_isCharging = ReadIsCharging();
    /// A battery can be slow to answer, so no frame waits for it.
    static readonly Timer s_reader = new(static _ => s_isCharging = ReadIsCharging(), null, s_interval, s_interval);

    internal static bool IsCharging()
    {
        GC.KeepAlive(s_reader);
        return s_isCharging;
    }

    static bool ReadIsCharging()
    {
        if (!OperatingSystem.IsLinux() || !Directory.Exists(LINUX_SUPPLIES)) return true;
        try
        {
            return !Directory.EnumerateDirectories(LINUX_SUPPLIES).Any(IsDraining);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return true;
        }
    }

    static bool IsDraining(string supply)
    {
        string status = Path.Combine(supply, "status");
        return File.Exists(status) && File.ReadAllText(status).Trim() == "Discharging";
    }
}
