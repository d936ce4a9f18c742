using System.Security.Cryptography;
using Tarvenor.Services.Logging;

namespace Tarvenor.Frame.StartupData;

/// <summary>The file in which the game definitions wait for the next start: the message, followed by the SHA-256 of its bytes.</summary>
public static class StaticDataCache
{
    const string FILE_NAME = ".StaticStartupData";

    static string FilePath => Path.Combine(Device.DataFolder, FILE_NAME);

    /// <summary>None unless the file is whole and has this hash.</summary>
    public static Resp.StaticStartupDataWithHash? Read(string hash)
    {
        try
        {
            if (!File.Exists(FilePath)) return null;
            ReadOnlySpan<byte> file = File.ReadAllBytes(FilePath);
            int length = file.Length - SHA256.HashSizeInBytes;
            if (length < 0 || !file[length..].SequenceEqual(SHA256.HashData(file[..length]))) throw new InvalidDataException("the file is damaged");
            var data = Proto.WireMessage.Read<Resp.StaticStartupDataWithHash>(file[..length]);
            return data.hash == hash ? data : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or Proto.WireException)
        {
            Logger.Log(null, $"The kept game definitions cannot be read: {e.Message}", Logger.FilterGroup.Bootstrap);
            return null;
        }
    }

    /// <summary>False if it could not be written: the game goes on, and the next start downloads again.</summary>
    public static bool Write(Resp.StaticStartupDataWithHash data)
    {
        // A server may send the credentials of a service that the client does not use. They must not lie on the disk.
        if (data.data != null) data.data.localizationService = null;
        try
        {
            byte[] message = data.ToBytes();
            SafeFile.Write(FilePath, [.. message, .. SHA256.HashData(message)]);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Warning(null, $"The game definitions cannot be kept: {e.Message}", Logger.FilterGroup.Bootstrap);
            return false;
        }
    }
}
