/*
 * Logs in over HTTP and then posts binary messages with the session cookie. LogIn obtains a name
 * and password for a fixed device id, submits them as a form and keeps the cookie that Ask
 * attaches to each request, so it has to run before requests that need a session.
 */
using System.Text.Json;

namespace Tarvenor.Benchmarks;

/// <summary>A player who sends requests to the server as a client does.</summary>
sealed class Caller(string url) : IDisposable
{
    readonly HttpClient _http = new(new SocketsHttpHandler { UseCookies = false });
    string _cookie = "";

    public async Task LogIn()
    {
        using var account = await _http.PostAsync($"{url}/master/direct-play?deviceId=benchmark", new ByteArrayContent("{ }"u8.ToArray()));
        var names = JsonDocument.Parse(await account.Content.ReadAsStringAsync()).RootElement;
        var form = new Dictionary<string, string>
        {
            ["username"] = names.GetProperty("name").GetString()!,
            ["password"] = names.GetProperty("password").GetString()!,
        };
        using var login = await _http.PostAsync($"{url}/login", new FormUrlEncodedContent(form));
        // Throws unless the answer sets exactly one cookie, so a login without one ends here.
        _cookie = login.Headers.GetValues("Set-Cookie").Single();
    }

    /// <summary>Throws if the server refuses.</summary>
    public async Task<byte[]> Ask(string address, WireMessage? request = null)
    {
        // Without a request, the body is a single fixed byte.
        using var message = new HttpRequestMessage(HttpMethod.Post, $"{url}/{address}") { Content = new ByteArrayContent(request?.ToBytes() ?? [0x10]) };
        message.Headers.TryAddWithoutValidation("Cookie", _cookie);
        using var answer = await _http.SendAsync(message);
        byte[] body = await answer.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync();
        // HTTP errors have thrown by now. A refusal by the game comes with a success status and is
        // recognised by the message type in the header.
        if (answer.Headers.TryGetValues("X-PROTOBUF-MESSAGE", out var types) && types.Single().EndsWith("GameError", StringComparison.Ordinal))
            throw new InvalidOperationException($"{address} was refused with code {WireMessage.Read<Resp.GameError>(body).errorCode}");
        return body;
    }

    public void Dispose() => _http.Dispose();
}
