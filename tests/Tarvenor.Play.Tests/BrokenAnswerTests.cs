/*
 * Spoils chosen answers of the server, or ends its sessions, and checks that the player is told
 * and that the game recovers. Break hooks into the server's request handling and lets Write send
 * the faulty answer as long as _isBroken is set; clearing that field heals the server for the next
 * attempt. Tests of the way in call Break before the game starts, the others first play until the
 * city. Several compare Context.Root before and after, because a changed context means that the
 * game has begun anew instead of carrying on.
 */
using Microsoft.AspNetCore.Http;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.Modifiers;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Play.Tests;

/// <summary>Tests invalid responses from the server or a proxy: the game waits, shows a message, and continues after the next valid response.</summary>
public sealed class BrokenAnswerTests : IDisposable
{
    /// <summary>
    /// 64 × 1,048,576 = 67,108,864 bytes. The "endless" answer goes beyond this.
    /// </summary>
    const int LONGEST_ANSWER = 64 << 20;

    readonly PlayRig _play = new();
    /// <summary>
    /// Volatile because the test changes it while the server's handler reads it on other threads.
    /// </summary>
    volatile bool _isBroken = true;

    public void Dispose()
    {
        // Errors with these words are what the tests provoke, so they are taken out before the rig
        // is disposed. Other errors stay in the list.
        _play.Rig.Errors.RemoveAll(error => error.Message.Contains("cannot be read"));
        _play.Dispose();
    }

    [Theory]
    [InlineData("load/current", "cut")]
    [InlineData("load/current", "empty")]
    [InlineData("load/current", "endless")]
    [InlineData("load/current", "of an unknown type")]
    [InlineData("load/current", "a refusal")]
    [InlineData("load/current", "of other definitions")]
    [InlineData("load/hash", "lost")]
    [InlineData("load/static/compressed", "without a type")]
    [InlineData("load/static/compressed", "no archive")]
    [InlineData("login", "cut")]
    [InlineData("login", "without a type")]
    [InlineData("direct-play", "without an address")]
    [InlineData("notification-ws/websocket", "lost")]
    public void On_the_way_in_the_player_is_told_and_can_try_again(string address, string answer)
    {
        Break(address, answer);
        _play.Start();
        var context = Context.Root;
        _play.Until(() => _play.Sees(PlayRig.RETRY), "offered another attempt");
        _play.Run(3);
        Assert.Same(context, Context.Root);             // the message box must stay until the player has read it
        Assert.False(_play.Get<LoginModel>().IsLoggedInCompletedAndDynamicDataRecieved);

        // Must come before the click, because the new attempt sends its requests at once.
        _isBroken = false;
        _play.Click(PlayRig.RETRY);
        _play.PlayUntilCity();
    }

    [Fact]
    public void On_the_way_in_the_player_is_told_of_a_state_that_the_game_cannot_handle()
    {
        _play.Start();
        var context = Context.Root;
        _play.Get<ModifierDataChangedSignal>().AddListener(() =>
        {
            // The message contains "cannot be read", so Dispose removes the error that this leads
            // to.
            if (_isBroken) throw new InvalidDataException("a modifier that cannot be read");
        });
        _play.Until(() => _play.Sees(PlayRig.RETRY), "offered another attempt");
        _isBroken = false;
        _play.Click(PlayRig.RETRY);
        _play.PlayUntilCity();
        // The second attempt goes on in the same context, so the listener above is also called
        // during it and must no longer throw.
        Assert.Same(context, Context.Root);
    }

    [Fact]
    public void In_the_game_a_state_that_stays_unreadable_leads_back_to_the_login()
    {
        _play.PlayUntilCity();
        Break("load/current", "empty");
        _play.Get<IStartupDataService>().Current();
        _play.Until(() => _play.Sees(PlayRig.RETRY), "told");
        // Unlike the failed silent login below, which leaves the player in the city, an unreadable
        // state ends the game in progress.
        Assert.False(_play.Application.InsideCity);
        string log = File.ReadAllText(Path.Combine(_play.Folder, "errors.log"));
        Assert.Contains("load/current", log);
        Assert.DoesNotContain(DeviceId.GetDeviceId(), log);         // the device id alone gives access to the account
    }

    [Fact]
    public void A_silent_login_that_gets_no_definitions_asks_four_times_and_then_says_so()
    {
        _play.PlayUntilCity();
        _play.Run(1);
        var asked = Break("load/hash", "cut");
        // Makes the client log in again by itself. Each attempt then fails at the definitions,
        // until the fourth one brings up the message.
        _play.Server.EndAllSessions();
        _play.Until(() => _play.Sees(PlayRig.RETRY), "told");
        Assert.Equal((4, true), (asked(), _play.Application.InsideCity));

        _isBroken = false;
        _play.Click(PlayRig.RETRY);
        // The logout has to be awaited first: InsideCity is still true at the click, so the next
        // wait alone would end at once.
        _play.Until(() => Context.Root == null, "logged out");
        _play.Until(() => Context.Root != null && _play.Application.InsideCity, "back in the city");
    }

    /// <summary>Another device that plays the same account does this, too.</summary>
    [Fact]
    public void The_notice_that_there_is_no_connection_goes_when_it_is_back()
    {
        _play.PlayUntilCity();
        _play.Run(1);
        var context = Context.Root;
        for (int sessions = 1; sessions <= 7; sessions++)
        {
            _play.Server.EndAllSessions();
            _play.Run(4);
            // Four seconds after the first three losses no notice is up; from the fourth loss on
            // it is, as the client then takes longer to return.
            Assert.Equal(sessions > 3, UiView.MessageBox!.Box.IsOpen);
            _play.RunUntil(() => _play.Application.IsFullConnectivity, seconds: 20, "connected again");
            _play.Run(1);
            Assert.Same(context, Context.Root);             // not logged out
            Assert.False(UiView.MessageBox.Box.IsOpen);
        }
    }

    /// <summary>Each login ends the session before it, and the server says so on the old push connection.
    /// On a slow line that arrives later than the answer.</summary>
    [Fact]
    public void The_farewell_of_the_earlier_session_leads_to_no_further_login()
    {
        _play.PlayUntilCity();
        _play.Run(1);
        int logins = 0;
        _play.Get<ResponseLoginCredentialsVerifiedSignal>().AddListener(_ => logins++);
        // Holds the definitions back, so that the login is verified but not complete. The farewell
        // dispatched below falls into this gap, where it could be mistaken for the end of the new
        // session.
        var definitions = _play.Delay("load/hash");
        _play.Server.EndAllSessions();
        _play.Until(() => logins == 1, "logged in again");
        _play.Get<GatewayRequestFailedSignal>().Dispatch(new() { Error = "Session closed" });
        definitions.SetResult();
        _play.Run(2);
        Assert.Equal((1, true), (logins, _play.Application.IsFullConnectivity));
    }

    /// <summary>The refusals lead to longer and longer pauses between logins, which the player must not wait for.</summary>
    [Theory]
    [InlineData(22, 8)]
    [InlineData(38, 8)]         // the pause ends while the server is away
    [InlineData(40, 3)]         // the server goes away during the login after the pause
    public void A_server_that_starts_anew_is_found_soon_although_it_always_refuses_one_request(int seconds, int outage)
    {
        // Set before the game starts, so that this request fails from the first login on.
        // Returning true tells the server that the request has been answered here.
        _play.Server.Disturb = http =>
        {
            bool isRefused = http.Request.Path.Value!.EndsWith("cohortia/group");
            if (isRefused) http.Response.StatusCode = 500;
            return Task.FromResult(isRefused);
        };
        _play.PlayUntilCity();
        _play.Run(seconds);
        var context = Context.Root;
        _play.KillServer();
        _play.Run(outage);
        _play.RestartServer();
        // Outage and reconnection share 12 seconds: 4 remain after an outage of 8, and 9 after one
        // of 3. A client that sat out a long pause would miss that.
        _play.RunUntil(() => _play.Application.IsFullConnectivity, seconds: 12 - outage, "connected again");
        Assert.Same(context, Context.Root);
    }

    /// <summary>Returns a function with the number of requests.</summary>
    Func<int> Break(string address, string answer)
    {
        int answers = 0;
        _play.Server.Disturb = async http =>
        {
            // Returning false passes the request on to the server. Requests that are let through
            // are not counted.
            if (!_isBroken || !http.Request.Path.Value!.EndsWith(address)) return false;
            answers++;
            await Write(http.Response, answer);
            return true;
        };
        // The function reads the live counter, so it can be called after the requests have come
        // in.
        return () => answers;
    }

    /// <summary>
    /// Works in two steps: the first switch chooses a message, the second decides how much of it is
    /// sent and in which form. Kinds that neither names, such as "without a type", send their whole
    /// message.
    /// </summary>
    static async Task Write(HttpResponse response, string answer)
    {
        WireMessage message = answer switch
        {
            "a refusal" => new Resp.GameError { errorGroup = 1, errorCode = 1 },
            "no archive" => new Resp.CompressedStaticStartupDataWithHash { hash = "a", data = [1, 2, 3] },
            "of other definitions" => new Resp.DynamicStartupData { staticDataHash = "other" },
            _ => new Resp.DynamicStartupData { serverTime = 1, playerInfo = new() { name = "Nobody" } },
        };
        // The client learns from this header how to read the body. "empty" and "cut" keep the
        // right name, so there the body alone is at fault.
        if (answer != "without a type") response.Headers["X-PROTOBUF-MESSAGE"] = answer == "of an unknown type" ? "Response.NobodyKnowsIt" : message.WireName;
        switch (answer)
        {
            case "empty": break;
            case "lost": response.HttpContext.Abort(); break;
            // Leaves out the last byte, so the message ends within its last field.
            case "cut": await response.Body.WriteAsync(message.ToBytes().AsMemory()[..^1]); break;
            case "without an address": await response.WriteAsync("""{ "name": null, "url": "" }"""); break;
            case "endless":
                byte[] chunk = new byte[1 << 20];
                // Counts from 0 to 64 inclusive, which makes 65 chunks of 1 MiB, one more than
                // LONGEST_ANSWER. The loop ends early when the client hangs up.
                for (int i = 0; i <= LONGEST_ANSWER / chunk.Length && !response.HttpContext.RequestAborted.IsCancellationRequested; i++)
                    await response.Body.WriteAsync(chunk);
                break;
            default: await response.Body.WriteAsync(message.ToBytes()); break;
        }
    }
}
