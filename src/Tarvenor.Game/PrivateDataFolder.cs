using Tarvenor.Frame.Devices;

namespace Tarvenor.Game;

/// <summary>Restricts access to the data folder, because the device id in it gives access to the player's account.</summary>
static class PrivateDataFolder
{
    /// <summary>Restricts a folder that is new, empty or was created by an earlier version. Other folders may be used by other programs and keep their
    /// permissions; the game's files in them have restricted permissions of their own.</summary>
    public static void Prepare(string folder)
    {
        try
        {
            SafeFile.CreateFolder(folder);
            string deviceId = Path.Combine(folder, DeviceId.FILE_NAME_UNIQUE_ID);
            bool isOurs = SafeFile.IsOpenToOthers(deviceId) || !Directory.EnumerateFileSystemEntries(folder).Any();
            if (isOurs && !IsForEverybody(folder)) SafeFile.KeepOthersOut(folder);
            SafeFile.KeepOthersOut(deviceId);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The server encounters the same error when it opens the world, and reports it.
        }
    }

    /// <summary>Returns true for folders like the system's temporary folder.</summary>
    static bool IsForEverybody(string folder) => !OperatingSystem.IsWindows() && File.GetUnixFileMode(folder).HasFlag(UnixFileMode.StickyBit);
}
