/*
 * Feeds failed requests and lost connections into the game through signals and checks which
 * requests follow, after how long, and when the player is logged out. Fail reports a failure by
 * signal, whereas Connection.Fail lets a request that the game itself has sent go wrong.
 * _game.Requests holds the addresses sent, the journal notes logouts, and _boxes counts the errors
 * shown to the player. Time moves on only through _game.Step, so the pauses can be measured in
 * whole seconds.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Frame;

/// <summary>Tests how the game recovers from failed requests and lost connections.</summary>
public sealed class RecoveryTests : IDisposable
{
    readonly FeatureRig _game = new();
    int _boxes;

    public RecoveryTests()
    {
        // The city counts as being in the game. Tests about the way into the game replace this
        // scene name, because recovery depends on it.
        _game.Get<ApplicationModel>().CurrentSceneName = "city";
        _game.Get<LoginModel>().Initialize("SESSION=abc; Path=/", "0.61.0");
        _game.Get<GameErrorSignal>().AddListener(box => _boxes += box.IsFatal ? 0 : 1);       // fatal errors are reported by the master gateway
        _game.Note<LogoutPlayerSignal>();
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Counts from the start of the test and is not reset, so callers compare it with a running
    /// total.
    /// </summary>
    int Sent(string address) => _game.Requests.Count(url => url.EndsWith(address, StringComparison.Ordinal));
    void Fail(string url, int code, string error = "") =>
        _game.Get<GatewayRequestFailedSignal>().Dispatch(new() { Url = url, ErrorCode = code, Error = error });

    /// <summary>
    /// Each failure leads to at most one request, since SingleOrDefault throws on a second. A
    /// closed session is recognized in any letter case, but with code 0 it starts a login only if
    /// the failure names no address.
    /// </summary>
    [Theory]
    [InlineData("/buildings/upgrade", 500, "", "/login")]
    [InlineData("/buildings/upgrade", 302, "", "/login")]
    [InlineData("/buildings/upgrade", 0, "Session closed", null)]
    [InlineData("", 0, "SESSION CLOSED by the server", "/login")]
    [InlineData("", 0, "anything else", null)]
    [InlineData("/load/current", 0, "", "/load/current")]
    public void What_is_tried_in_silence(string url, int code, string error, string? next)
    {
        Fail(url, code, error);
        Assert.Equal(next, _game.Requests.SingleOrDefault());
        Assert.Empty(_game.Journal);
    }

    [Fact]
    public void Requests_that_fail_together_share_one_login_and_the_third_refused_login_is_the_last()
    {
        for (int i = 0; i < 5; i++) Fail("/buildings/upgrade", 401);
        for (int logins = 1; logins <= 3; logins++)
        {
            // The step gives a planned login time to go out. Five failures lead to one login; the
            // first two refusals are each followed by another, and the third by the logout.
            _game.Step(1);
            Assert.Equal((logins, 0, 0), (Sent("/login"), _game.Journal.Count, _boxes));
            _game.Connection.Fail(401);
        }
        Assert.Equal(["LogoutPlayer"], _game.Journal);
    }

    [Fact]
    public void On_the_way_into_the_game_only_the_login_screen_tries_again()
    {
        _game.Get<ApplicationModel>().CurrentSceneName = GameConfig.SCENE_MAIN_UI;
        Fail("/load/hash", 500);
        _game.Step(5);
        Assert.Empty(_game.Requests);
    }

    [Fact]
    public void Logins_without_an_answer_are_made_again_but_more_and_more_rarely()
    {
        int logins = 0;
        // Waits for the next login, lets it fail without an answer and returns the seconds it
        // took. The limit of 100 ends the loop if no login comes.
        int SecondsUntilLogin()
        {
            int seconds = 0;
            for (logins++; Sent("/login") < logins && seconds < 100; seconds++) _game.Step(1);
            _game.Connection.Fail(0);
            return seconds;
        }

        Fail("/cohortia/group", 500);
        int[] pauses = [.. Enumerable.Range(0, 9).Select(_ => SecondsUntilLogin())];
        Assert.All(pauses[..3], pause => Assert.InRange(pause, 0, 1));
        // After three logins with hardly any pause, the wait starts at 5 seconds and doubles up to
        // a ceiling of 60.
        Assert.Equal([5, 10, 20, 40, 60, 60], pauses[3..]);
        Assert.Equal(0, _boxes);
        Fail("/buildings/upgrade", 401);                // now the player cannot go on
        // The pause is back at 5 instead of staying at 60. The tuple is evaluated from left to
        // right, so _boxes is read after this login has failed too.
        Assert.Equal((5, 1), (SecondsUntilLogin(), _boxes));
        _game.Get<ResponseLoginCredentialsVerifiedSignal>().Dispatch(new("SESSION=abc; Path=/", "0.61.0"));
        _game.Step(31);
        _game.Connection.Fail(500);                     // what the login has asked for
        // A verified login followed by 31 quiet seconds clears the count of failures, so the next
        // login goes out without a pause.
        Assert.Equal(0, SecondsUntilLogin());
    }

    /// <summary>An outage often fails the first two requests at once, and then ends.</summary>
    [Fact]
    public void The_last_request_for_the_state_waits_and_its_failure_ends_the_login()
    {
        Fail("/load/current", 0);
        _game.Connection.Fail(0);
        // The first repeat went out at once. After its failure the second waits between 9 and 11
        // seconds, and if that one fails as well the player is logged out.
        _game.Step(9);
        Assert.Equal((1, 0), (Sent("/load/current"), _game.Journal.Count));
        _game.Step(2);
        Assert.Equal((2, 0), (Sent("/load/current"), _game.Journal.Count));
        _game.Connection.Fail(0);
        Assert.Equal(["LogoutPlayer"], _game.Journal);
    }

    [Theory]
    [InlineData(14, 0)]
    [InlineData(16, 1)]
    public void A_connection_that_stays_away_for_fifteen_seconds_ends_the_login(int seconds, int logouts)
    {
        var changed = _game.Get<ConnectivityChangedSignal>();
        changed.Dispatch(false);
        _game.Step(5);
        // A repeated loss must not restart the countdown: in the row with 16 seconds just 11 have
        // passed since this call, yet the logout comes. A return after 14 seconds cancels it for
        // good, as the 20 further seconds show.
        changed.Dispatch(false);
        _game.Step(seconds - 5);
        changed.Dispatch(true);
        _game.Step(20);
        Assert.Equal(logouts, _game.Journal.Count);
    }

    /// <summary>A logout would open the login screen anew, without a word.</summary>
    [Fact]
    public void On_the_way_into_the_game_a_connection_that_stays_away_is_told_each_time()
    {
        int told = 0;
        _game.Get<ApplicationModel>().CurrentSceneName = GameConfig.SCENE_MAIN_UI;
        _game.Get<GatewayRequestFailedSignal>().AddListener(_ => told++);
        // The second loss is reported although no return was dispatched in between, because the
        // first countdown has already run out.
        for (int i = 1; i <= 2; i++)
        {
            _game.Get<ConnectivityChangedSignal>().Dispatch(false);
            _game.Step(16);
            Assert.Equal((i, 0), (told, _game.Journal.Count));
        }
    }

    /// <summary>
    /// Names match in any letter case, the first of two equal names wins, and a value ends at a
    /// second equals sign. Null means not found, while a name without a value gives an empty text.
    /// A version that cannot be read becomes 0.0.
    /// </summary>
    [Theory]
    [InlineData("SESSION=abc; Path=/", "session", "abc")]
    [InlineData("SESSION=abc; Path=/", "path", null)]
    [InlineData("A=b=c;A=d", "a", "b")]
    [InlineData("Secure", "secure", "")]
    public void Cookies(string header, string name, string? value)
    {
        _game.Get<LoginModel>().Initialize(header, "no version");
        Assert.Equal((value, new Version(0, 0)), (_game.Get<LoginModel>().GetCookieValue(name), _game.Get<LoginModel>().ApiVersion));
    }

    /// <summary>
    /// Either fault is enough: the first row has a session but a refusing status, the second a
    /// status of 0 but no session.
    /// </summary>
    [Theory]
    [InlineData(1, "SESSION=abc")]
    [InlineData(0, "")]
    public void A_silent_login_that_is_refused_or_brings_no_session_ends_the_login(int status, string cookie)
    {
        _game.Get<ILoginService>()
            .HandleCommunication(new Resp.Login { status = status }, ServerActionType.SAVE, new() { ["SET-COOKIE"] = cookie }, "/login", false);
        Assert.Equal(["LogoutPlayer"], _game.Journal);
    }
}
