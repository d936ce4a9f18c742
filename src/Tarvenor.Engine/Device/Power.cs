namespace Tarvenor.Engine;

/// Whether the machine runs on its battery.
static class Power
{
    const string LINUX_SUPPLIES = "/sys/class/power_supply";

    internal static bool IsCharging()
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
