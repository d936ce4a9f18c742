namespace Tarvenor.Frame.Devices;

/// Tells this installation from others. The master server finds a player's account by it.
public static class DeviceId
{
    const string FILE_NAME_UNIQUE_ID = "TV.UUID";

    static string s_deviceId = "";

    static DeviceId() => Statics.OnReset(() => s_deviceId = "");

    public static string GetDeviceId()
    {
        if (s_deviceId.Length == 0) s_deviceId = GetUniqueId();
        return s_deviceId;
    }

    /// Where the file cannot be written, the id holds for this run.
    static string GetUniqueId()
    {
        string path = Path.Combine(Device.DataFolder, FILE_NAME_UNIQUE_ID);
        try
        {
            if (File.Exists(path) && File.ReadLines(path).FirstOrDefault() is { Length: > 0 } known) return known;
            Directory.CreateDirectory(Device.DataFolder);
            string made = Guid.NewGuid().ToString("D");
            File.WriteAllText(path, made + "\n");
            return made;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Report(e, nameof(DeviceId));
            return Guid.NewGuid().ToString("D");
        }
    }
}
