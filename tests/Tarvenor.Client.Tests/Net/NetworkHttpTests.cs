/*
 * Sends requests through NetworkHttp to the rig's local server and checks which callback ends each
 * one, and with what text. The server takes the status from the request's path and answers with
 * the Asked-By header followed by the request's text, so the expected strings follow from the
 * request itself. Both callbacks write to _end, and End steps the game until something is there.
 */
using Tarvenor.Net.Http;

namespace Tarvenor.Client.Tests.Net;

public sealed class NetworkHttpTests : IDisposable
{
    readonly NetRig _net = new();
    readonly ICoreNetworkHttp _http = new NetworkHttp();
    string? _end;

    public NetworkHttpTests()
    {
        _net.Binder.Inject(_http);
        // A request for "/404" is answered with 404. The path has to be a number, so the test that
        // asks for the bare address replaces this answer first.
        _net.Server.Answer = (request, response) =>
            LoopbackServer.Send(response, int.Parse(request.Target.TrimStart('/')), $"{request.Headers["Asked-By"]}{request.Text}");
    }

    public void Dispose() => _net.Dispose();

    string End()
    {
        Assert.Null(_end);              // never during the call itself
        _net.StepUntil(() => _end != null);
        return _end!;
    }

    /// <summary>
    /// Appending instead of assigning makes a second callback visible: the text would grow and no
    /// longer equal the expected one.
    /// </summary>
    void Failed(string error, HttpResponse response) => _end += $"failed: {error}, {response.StatusCode}, {response.Body ?? "none"}";
    void Read(string? text, HttpResponse response) => _end += $"{response.StatusCode} {text ?? "none"}";

    [Theory]
    [InlineData("200", "200 tests")]
    [InlineData("302", "failed: 302 Found, 302, tests")]
    [InlineData("404", "failed: 404 Not Found, 404, tests")]
    public void Status_decides_which_callback_gets_the_response(string status, string expected)
    {
        _http.Get<string>($"{_net.Server.Url}/{status}", Read, Failed, new() { ["Asked-By"] = "tests" });
        Assert.Equal(expected, End());
    }

    [Fact]
    public void Texts_and_bytes_go_there_and_back()
    {
        // "Größe" has 5 characters, but ö and ß take two bytes each in UTF-8, so 7 bytes come
        // back.
        _http.Post<string, byte[]>("Größe", $"{_net.Server.Url}/201", (bytes, _) => _end = $"{bytes!.Length} bytes", Failed,
            new() { ["Content-Type"] = "text/plain" });
        Assert.Equal("7 bytes", End());
        Assert.Equal("text/plain", _net.Server.Requests.Last().Headers["Content-Type"]);

        // End requires an empty _end at its start, so the first result has to go before the next
        // request.
        _end = null;
        _http.Put<byte[], string>([], $"{_net.Server.Url}/200", Read, Failed);
        Assert.Equal("200 none", End());
    }

    [Fact]
    public void Request_without_an_answer_ends_after_the_time_out()
    {
        // The server completes its handler without sending anything, so just the time-out of 3
        // seconds of game time can end the request.
        _net.Server.Answer = (_, _) => Task.CompletedTask;
        _http.SetTimeout(3);
        _http.Get<string>(_net.Server.Url, Read, Failed);
        Assert.InRange(_net.PassUntil(() => _end != null), 3, 4);
        Assert.Equal("failed: Request to server timed out., 0, none", _end);
    }
}
