/*
 * Takes the client through its start and through losses of server, session, network and kept
 * files, and checks how much the player notices. Server.Disturb sees each request first: false
 * lets it pass, true ends it there. Several tests note Context.Root and compare it later, because
 * the same object means that the game went on without being set up again. Time passes for the game
 * only while the rig runs, so a test decides what happens between two steps.
 */
using Microsoft.AspNetCore.Http;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the first start up to the player's city, and the recovery from errors.</summary>
public sealed class FirstStartTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void New_player_comes_into_a_city_and_finds_it_again()
    {
        _play.PlayUntilCity();
        string account = _play.Get<LoginModel>().UserName;
        _play.RestartGame();
        int downloads = 0;
        // Counts only from the second start on. That one has to find the definitions kept by the
        // first.
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.Contains("load/static")) downloads++;
            return Task.FromResult(false);
        };
        _play.PlayUntilCity();
        Assert.Equal(account, _play.Get<LoginModel>().UserName);
        Assert.Equal(0, downloads);
    }

    [Fact]
    public void Wrong_password_is_told_and_this_device_still_leads_to_its_city()
    {
        _play.PlayUntilCity();
        string account = _play.Get<LoginModel>().UserName;
        _play.Get<ITvPlayerPrefs>().EncodedPassword = "wrong";
        _play.RestartGame();
        // Start does not wait for the city, which cannot be reached with this password.
        _play.Start();
        _play.Until(() => _play.Sees("Reset sign-in"), "asked what to do");
        Assert.False(_play.Get<LoginModel>().IsLoggedIn);
        _play.Click("Reset sign-in");
        _play.PlayUntilCity();
        // The same account must come back although its password was lost, so the reset must not
        // create a new player.
        Assert.Equal(account, _play.Get<LoginModel>().UserName);
    }

    [Fact]
    public void Server_that_is_back_at_once_costs_the_player_nothing()
    {
        _play.PlayUntilCity();
        var context = Context.Root;
        _play.KillServer();
        // Waits until the loss is noticed and shown. If the server came back sooner, the test
        // would pass without any loss.
        _play.Until(() => !_play.Application.IsFullConnectivity && _play.Rig.Find<MainView>("Main").m_loadingIndicator!.ActiveSelf, "told of the loss");
        _play.RestartServer();
        _play.PlayUntilCity();
        Assert.Same(context, Context.Root);
    }

    [Fact]
    public void Other_game_definitions_are_taken_over_in_the_middle_of_the_game()
    {
        // Reads the text on the button at each call, so it follows the dialog while that stays
        // open.
        string Duration() => _play.Seen<UiBuildingOffer>().m_buyButton.m_look.Price!.Value;
        _play.PlayUntilCity();
        _play.ClickBuilding(slot: 1);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        Assert.Equal("32s", Duration());
        _play.KillServer();
        _play.RestartServer(pace: 4);
        // The new pace divides the time by four: 32 / 4 = 8 seconds. The dialog was not closed, so
        // it must have taken over the new definitions itself.
        _play.Until(() => _play.Application.IsFullConnectivity && Duration() == "8s", "offered the new time");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiBuildingOffer>().m_buyButton);
        _play.WaitFor(DialogType.Upgrading);
    }

    [Fact]
    public void Ended_session_is_renewed_in_silence()
    {
        _play.PlayUntilCity();
        int logins = 0;
        // Added after the first login, so only the renewal is counted.
        _play.Get<ResponseLoginCredentialsVerifiedSignal>().AddListener(_ => logins++);
        _play.Server.EndAllSessions();
        _play.Until(() => logins == 1 && _play.Application.IsFullConnectivity, "logged in again");
        Assert.True(_play.Application.InsideCity);
    }

    [Fact]
    public void A_session_that_ends_while_the_push_connection_is_being_opened_is_renewed_in_silence()
    {
        HttpContext? line = null;
        // Already completed, so the first connection opens at once. The lambda reads the variable
        // at each request and therefore sees the task that replaces it later.
        var handshake = Task.CompletedTask;
        _play.Server.Disturb = async http =>
        {
            if (!http.Request.Path.Value!.EndsWith("notification-ws/websocket")) return false;
            line = http;
            await _play.HoldBack(handshake);
            return false;
        };
        _play.PlayUntilCity();
        var context = Context.Root;
        var release = new TaskCompletionSource();
        // Must come before the abort, or the next attempt could still slip through the open gate.
        handshake = release.Task;
        line!.Abort();
        _play.Run(4);                                   // the next attempt begins after three seconds
        _play.Server.EndAllSessions();
        _play.Get<IStartupDataService>().Hash();        // is refused, which renews the session
        _play.Run(3);
        release.SetResult();
        // Long enough for a late failure of the held connection to show its effect.
        _play.Run(30);
        Assert.Same(context, Context.Root);
        Assert.True(_play.Application.IsFullConnectivity);
    }

    /// <summary>The login screen only waits for the scene then, and would leave the player in a city without pushes.</summary>
    [Fact]
    public void A_network_that_goes_away_while_the_first_scene_loads_costs_only_a_new_login()
    {
        HttpContext? line = null;
        bool isAway = false;
        _play.Server.Disturb = http =>
        {
            // While the network is away, every request is cut and reported as dealt with.
            // Otherwise the push connection is remembered, to be cut later.
            if (isAway) http.Abort();
            else if (http.Request.Path.Value!.EndsWith("notification-ws/websocket")) line = http;
            return Task.FromResult(isAway);
        };
        _play.Start();
        _play.Until(() => _play.Application.InSceneTransition, "on the way into the city");
        isAway = true;
        // The open connection has passed Disturb long ago, so the flag does not touch it and it
        // has to be cut by hand.
        line!.Abort();
        _play.Run(20, step: 1);                         // so few frames that the scene still loads
        isAway = false;
        _play.PlayUntilCity();
    }

    [Fact]
    public void A_state_that_fails_twice_only_delays_and_leaves_no_box_behind()
    {
        int failures = 2;
        // The path is tested first, so other requests do not use up the failures. The counter
        // gives 2 > 0 and 1 > 0, which fail, then 0 > 0, which passes.
        _play.Server.Disturb = http => Task.FromResult(http.Request.Path.Value!.EndsWith("load/current") && failures-- > 0);
        _play.PlayUntilCity();
        _play.Run(1);
        Assert.False(_play.Sees(PlayRig.RETRY));
    }

    [Fact]
    public void Definitions_may_take_longer_than_half_a_minute_if_they_keep_arriving()
    {
        const int pieces = 4;
        using var next = new SemaphoreSlim(0);
        var end = new TaskCompletionSource();
        _play.Server.Disturb = http =>
        {
            if (!http.Request.Path.Value!.EndsWith("load/static/compressed")) return Task.FromResult(false);
            // Not awaited, unlike in the push test: end is set only when this very response is
            // complete, so waiting here would block it for ever.
            _play.HoldBack(end.Task);
            http.Response.Body = new SlowBody(http.Response.Body, pieces, next);
            http.Response.OnCompleted(() =>
            {
                end.SetResult();
                return Task.CompletedTask;
            });
            return Task.FromResult(false);
        };
        _play.Start();
        for (int i = 0; i < pieces; i++)
        {
            // Four pieces at 12 seconds make 48, more than half a minute in all, while no single
            // gap comes near it.
            _play.Run(12);
            long before = Traffic.DownloadedBytes;
            next.Release();
            // The piece travels in real time, not in that of the game. Waiting for the bytes makes
            // sure that it has arrived before the game's clock runs on.
            Assert.True(SpinWait.SpinUntil(() => Traffic.DownloadedBytes > before, TimeSpan.FromMinutes(1)));
        }
        _play.PlayUntilCity();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Kept_definitions_that_are_cut_or_cannot_be_written_cost_only_a_download(bool isCut)
    {
        string file = Path.Combine(_play.Folder, ".StaticStartupData");
        // A folder of the same name makes it impossible to write the file. It has to be there
        // before the first download.
        if (!isCut) Directory.CreateDirectory(file);
        _play.PlayUntilCity();
        // Keeps the first 1000 bytes, so the file exists but ends too early.
        if (isCut) File.WriteAllBytes(file, File.ReadAllBytes(file)[..1000]);
        _play.RestartGame();
        _play.Start();
        // Taken after the start, so a setup repeated because of the bad file would be noticed.
        var context = Context.Root;
        _play.PlayUntilCity();
        Assert.Same(context, Context.Root);
    }

    [Fact]
    public void Server_that_stays_away_is_told_and_its_return_leads_back_into_the_city()
    {
        _play.PlayUntilCity();
        string account = _play.Get<LoginModel>().UserName;
        _play.KillServer();
        _play.Until(() => _play.Sees(PlayRig.RETRY), "told that the server is away");
        _play.RestartServer();
        _play.PlayUntilCity();                          // without a click
        Assert.Equal(account, _play.Get<LoginModel>().UserName);
    }

    [Fact]
    public void Definitions_that_change_behind_the_players_back_lead_through_a_new_login()
    {
        _play.PlayUntilCity();
        var (context, definitions) = (Context.Root, _play.Get<StartupDataModel>());
        string hash = definitions.LoadedHash;
        // The client now holds empty definitions under a hash that the server does not have. The
        // next request brings the difference to light.
        definitions.Initialize(new(), "older");
        _play.Get<IStartupDataService>().Current();
        // The root can be null while the old game is gone and the new one not yet there.
        _play.Until(() => Context.Root != null && Context.Root != context && _play.Application.InsideCity, "back in the city");
        Assert.Equal(hash, _play.Get<StartupDataModel>().LoadedHash);
    }

    [Fact]
    public void Clock_that_jumps_leads_to_a_new_look_at_everything()
    {
        _play.PlayUntilCity();
        int looks = 0;
        _play.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => looks++);
        // Only the server's clock jumps. The client learns of it from the next answer, for which
        // the following line asks.
        _play.Clock.Advance(3600);
        _play.Get<IStartupDataService>().Hash();
        _play.Until(() => looks > 0, "asked for the state");
        // Gives a needless second request the time to be counted.
        _play.Run(2);
        Assert.Equal(1, looks);
        Assert.InRange(_play.Clock.Exact - _play.Get<ServerTimeModel>().CurrentTime, -2, 2);
    }

    /// <summary>Sends an answer in equal pieces, each when the test asks for it.</summary>
    sealed class SlowBody(Stream body, int pieces, SemaphoreSlim next) : MemoryStream
    {
        /// <summary>
        /// Each piece waits for one release of the semaphore, so a single write of the whole answer
        /// uses up as many as there are pieces.
        /// </summary>
        public override async ValueTask WriteAsync(ReadOnlyMemory<byte> answer, CancellationToken end = default)
        {
            for (int i = 0; i < pieces; i++)
            {
                await next.WaitAsync(end);
                // Multiplying before dividing leaves no gap and loses no rest: 10 bytes in 4
                // pieces are cut at 0, 2, 5, 7 and 10.
                await body.WriteAsync(answer[(answer.Length * i / pieces)..(answer.Length * (i + 1) / pieces)], end);
                // Sends the piece at once; left in a buffer, it would not raise the client's byte
                // count.
                await body.FlushAsync(end);
            }
        }
    }
}
