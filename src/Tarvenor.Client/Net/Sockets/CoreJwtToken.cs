using System.Buffers.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Net.Sockets;

/// <summary>The JSON Web Token for the socket server, stored in `SecureStore`. The client reads its claims and does not verify its signature.</summary>
public sealed class CoreJwtToken
{
    const string PLAYER_PREF_TOKEN_KEY = "core-jwt-token";

    JwtPayload? m_jwtPayload;

    public CoreJwtToken() => Read(SecureStore.Load(PLAYER_PREF_TOKEN_KEY) ?? "");

    public string Token { get; private set; } = "";
    public long PlayerId => m_jwtPayload?.sub ?? 0;

    /// <param name="now">The server's time, since the local clock may be wrong.</param>
    public bool IsExpired(long now) => m_jwtPayload == null || m_jwtPayload.exp > 0 && m_jwtPayload.exp <= now;

    /// <summary>An invalid token deletes the stored one.</summary>
    public void Save(string authToken)
    {
        Read(authToken);
        if (Token.Length > 0) SecureStore.Save(PLAYER_PREF_TOKEN_KEY, Token);
        else SecureStore.Delete(PLAYER_PREF_TOKEN_KEY);
    }

    void Read(string token)
    {
        (Token, m_jwtPayload) = ("", null);
        if (token.Split('.') is not [_, var payload, ..]) return;
        try
        {
            m_jwtPayload = JsonSerializer.Deserialize<JwtPayload>(Base64Url.DecodeFromChars(payload));
            Token = token;
        }
        catch (Exception e) when (e is FormatException or JsonException)
        {
            // the next connection requests a new one
        }
    }

    [JsonNumberHandling(JsonNumberHandling.AllowReadingFromString)]
    sealed record JwtPayload(long exp, long sub, long iat);
}
