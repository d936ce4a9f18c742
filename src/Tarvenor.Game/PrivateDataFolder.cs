using Tarvenor.Engine;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Game;

/// Keeps other users of the machine out of the data folder, whose device id opens the player's account.
static class PrivateDataFolder
{
    /// Closes a folder that is new, empty, or left open by an earlier version. Any other may serve other programs too, and keeps its mode:
    /// there the game's files protect themselves.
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
            // The server meets the same failure when it opens the world, and tells the player.
        }
    }

    /// As the system's folder for temporary files is.
    static bool IsForEverybody(string folder) => !OperatingSystem.IsWindows() && File.GetUnixFileMode(folder).HasFlag(UnixFileMode.StickyBit);
}
