using Microsoft.AspNetCore.Http;
using Tarvenor.Frame.Logins;

namespace Tarvenor.Play.Tests;

/// A server, or something on the way to it, that answers nonsense: the game waits, says so, and goes on when it hears sense again.
public sealed class BrokenAnswerTests : IDisposable
{
    const int LONGEST_ANSWER = 64 << 20;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Theory]
    [InlineData("cut")]
    [InlineData("empty")]
    [InlineData("endless")]
    [InlineData("of an unknown type")]
    public void Game_never_takes_a_broken_answer_for_its_state(string answer)
    {
        bool broken = true;
        int answers = 0;
        _play.Server.Disturb = async http =>
        {
            if (!broken || !http.Request.Path.Value!.EndsWith("load/current")) return false;
            answers++;
            await Write(http.Response, answer);
            return true;
        };
        _play.Start();
        _play.Until(() => answers > 0, "asked for its state");
        _play.Run(5);
        Assert.False(_play.Get<LoginModel>().IsLoggedInCompletedAndDynamicDataRecieved);
        Assert.False(_play.Application.InsideCity);
        broken = false;
        _play.PlayUntilCity();
    }

    static async Task Write(HttpResponse response, string answer)
    {
        response.ContentType = "application/x-protobuf";
        response.Headers["X-PROTOBUF-MESSAGE"] = answer == "of an unknown type" ? "Response.NobodyKnowsIt" : new Resp.DynamicStartupData().WireName;
        byte[] start = new Resp.DynamicStartupData { serverTime = 1, playerInfo = new() { name = "Nobody" } }.ToBytes();
        switch (answer)
        {
            case "cut": await response.Body.WriteAsync(start.AsMemory(0, start.Length - 1)); break;
            case "of an unknown type": await response.Body.WriteAsync(start); break;
            case "endless":
                byte[] chunk = new byte[1 << 20];
                for (int i = 0; i <= LONGEST_ANSWER / chunk.Length && !response.HttpContext.RequestAborted.IsCancellationRequested; i++) await response.Body.WriteAsync(chunk);
                break;
        }
    }
}
