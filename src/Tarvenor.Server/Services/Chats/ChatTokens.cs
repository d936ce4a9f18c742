using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Chats;

/// <summary>Issues JSON Web Tokens that are valid for the chat for a day. The key changes at each start, after which clients request a new token.</summary>
sealed class ChatTokens(World world)
{
    const long LIFETIME = DAY;

    static readonly string s_header = Encode("""{"alg":"HS256","typ":"JWT"}"""u8);

    readonly byte[] _key = RandomNumberGenerator.GetBytes(32);

    public string For(long player)
    {
        string content = $"{s_header}.{Encode(JsonSerializer.SerializeToUtf8Bytes(new { sub = $"{player}", iat = world.Now, exp = world.Now + LIFETIME }))}";
        return $"{content}.{Encode(Sign(content))}";
    }

    /// <summary>Returns the token's player; 0 for a forged, damaged or expired token.</summary>
    public long PlayerOf(string? token)
    {
        int end = token?.LastIndexOf('.') ?? -1;
        if (end < 0) return 0;
        string content = token![..end];
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(token[(end + 1)..]), Encoding.UTF8.GetBytes(Encode(Sign(content))))) return 0;
        using var claims = JsonDocument.Parse(Base64Url.DecodeFromChars(content.AsSpan(content.IndexOf('.') + 1)));
        return claims.RootElement.GetProperty("exp").GetInt64() > world.Now ? long.Parse(claims.RootElement.GetProperty("sub").GetString()!) : 0;
    }

    byte[] Sign(string content) => HMACSHA256.HashData(_key, Encoding.UTF8.GetBytes(content));

    static string Encode(ReadOnlySpan<byte> bytes) => Base64Url.EncodeToString(bytes);
}
