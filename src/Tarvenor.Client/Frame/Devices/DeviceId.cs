using System.Text;

namespace Tarvenor.Frame.Devices;

/// <summary>Tells this installation from others. The master server opens a player's account for it, so it is a secret.</summary>
public static class DeviceId
{
    public const string FILE_NAME_UNIQUE_ID = "TV.UUID";

    static string s_deviceId = "";

    static DeviceId() => Statics.OnReset(() => s_deviceId = "");

    public static string GetDeviceId()
    {
        if (s_deviceId.Length == 0) s_deviceId = GetUniqueId();
        return s_deviceId;
    }

    /// <summary>Where the file cannot be written, the id holds for this run.</summary>
    static string GetUniqueId()
    {
        string path = Path.Combine(Device.DataFolder, FILE_NAME_UNIQUE_ID);
        try
        {
            if (File.Exists(path) && File.ReadLines(path).FirstOrDefault() is { Length: > 0 } known) return known;
            string made = Guid.NewGuid().ToString("D");
            SafeFile.Write(path, Encoding.ASCII.GetBytes(made + "\n"));
            return made;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Write(LogLevel.Warning, nameof(DeviceId), "The device id cannot be kept: {0}", e.Message);
            return Guid.NewGuid().ToString("D");
        }
    }
}
