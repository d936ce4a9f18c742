using System.Security.Cryptography;
using System.Text.Json;

namespace Tarvenor.Engine;

/// <summary>Stores the player's secrets in a file that only the user can read, encrypted with a random key in a second file.
/// This protects them in backups of single files, screenshots and logs, but not against the user's own programs.</summary>
public static class SecureStore
{
    const int KEY = 32, NONCE = 12, TAG = 16;

    static Dictionary<string, string>? s_values;

    static SecureStore() => Statics.OnReset(Forget);

    static string FilePath => Path.Combine(Device.DataFolder, "secrets.bin");
    static string KeyPath => Path.Combine(Device.DataFolder, "secrets.key");
    static Dictionary<string, string> Values => s_values ??= Read();

    /// <summary>Returns null for an empty value.</summary>
    public static string? Load(string key) => Values.TryGetValue(key, out string? value) && value.Length > 0 ? value : null;
    public static bool Contains(string key) => Load(key) != null;

    /// <summary>Returns false if the file could not be written. The value is still available during this run.</summary>
    public static bool Save(string key, string value)
    {
        if (Values.TryGetValue(key, out string? old) && old == value) return true;
        Values[key] = value;
        return Write();
    }

    public static void Delete(string key)
    {
        if (Values.Remove(key)) Write();
    }

    static bool Write()
    {
        try
        {
            byte[] plain = JsonSerializer.SerializeToUtf8Bytes(Values);
            byte[] file = new byte[NONCE + TAG + plain.Length];
            RandomNumberGenerator.Fill(file.AsSpan(0, NONCE));
            using var cipher = new AesGcm(KeyForWriting(), TAG);
            cipher.Encrypt(file.AsSpan(0, NONCE), plain, file.AsSpan(NONCE + TAG), file.AsSpan(NONCE, TAG));
            SafeFile.Write(FilePath, file);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Write(LogLevel.Warning, nameof(SecureStore), "The sign-in cannot be saved: {0}", e.Message);
            return false;
        }
    }

    static Dictionary<string, string> Read()
    {
        if (!File.Exists(FilePath)) return [];
        try
        {
            byte[] file = File.ReadAllBytes(FilePath);
            if (file.Length < NONCE + TAG) throw new InvalidDataException("the file is cut");
            byte[] plain = new byte[file.Length - NONCE - TAG];
            using var cipher = new AesGcm(File.ReadAllBytes(KeyPath), TAG);
            cipher.Decrypt(file.AsSpan(0, NONCE), file.AsSpan(NONCE + TAG), file.AsSpan(NONCE, TAG), plain);
            return JsonSerializer.Deserialize<Dictionary<string, string>>(plain) ?? [];
        }
        catch (Exception e) when (e is CryptographicException or ArgumentException or IOException
            or InvalidDataException or JsonException or UnauthorizedAccessException)
        {
            SafeFile.PutAside(FilePath, e);
            return [];
        }
    }

    static byte[] KeyForWriting()
    {
        if (File.Exists(KeyPath) && File.ReadAllBytes(KeyPath) is { Length: KEY } known) return known;
        byte[] key = RandomNumberGenerator.GetBytes(KEY);
        SafeFile.Write(KeyPath, key);
        return key;
    }

    internal static void Forget() => s_values = null;
}
