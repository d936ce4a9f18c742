/*
 * Starts the game against a server that is away, refuses the version or does not know the account,
 * and checks the message box and the login screen. Unlike a test of the running game, each one
 * arranges the trouble before it calls Start, since the first request is sent from there. Each
 * ends with PlayUntilCity, which proves that the player gets in once the trouble is over. Trouble
 * comes from killing the server or from its Disturb hook, which answers in its place until it is
 * set to null.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Prefs;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Screens.Logins;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the messages for failed logins.</summary>
public sealed class LoginScreenTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    static UiMessageBox Box => UiScreenManager.Instance!.Ingame.MessageBoxManager!.Box;
    UiLogin Login => _play.Rig.Find<UiLogin>("Login");

    [Theory]
    [InlineData(true)]
    [InlineData(false)]         // closed without an answer, for example with the Escape key
    public void A_missing_server_is_told_and_the_next_attempt_gets_in(bool answers)
    {
        _play.KillServer();
        _play.Start();
        _play.Until(() => Box.IsOpen, "told that the server is away");
        _play.Run(0.5);
        // The login still counts as loading while the box is open; only closing the box starts the
        // countdown checked below.
        Assert.Equal(LocalizationManager.GetString("base.errors.gameserver_login_request"), Box.m_description.Value);
        Assert.True(Login.IsLoading);

        if (answers) _play.Rig.Click(Box.m_btOk);
        else UiScreenManager.Instance!.Ingame.MessageBoxManager!.CloseFirstMessageBox();
        // A single step is enough to switch to the waiting dialog and leaves the countdown near
        // its start, where its text still shows a 9.
        _play.Step();
        Assert.Equal((true, false), (Login.m_waitingDialog.ActiveInHierarchy, Login.IsLoading));
        Assert.Contains("9", Login.m_waitingText.Value);
        _play.RestartServer();
        // Three seconds are fewer than the countdown has left, so only noticing the server's
        // return can start the login in time.
        _play.RunUntil(() => Login.IsLoading, 3, "logging in again before the countdown has ended");
        _play.PlayUntilCity();
        Assert.False(Box.IsOpen);
    }

    [Fact]
    public void The_countdown_waits_for_the_server_not_for_the_proxy_in_front_of_it()
    {
        AnswerAll(status: 502);
        _play.Start();
        _play.Until(() => Box.IsOpen, "told that the server is away");
        _play.Click(PlayRig.RETRY);
        // The server answers with 502 all the while. After four seconds the screen must still be
        // waiting, so an answer alone does not count as the server's return.
        _play.Run(4);
        Assert.True(Login.m_waitingDialog.ActiveInHierarchy);
        _play.Server.Disturb = null;
        _play.RunUntil(() => Login.IsLoading, 3, "logging in again before the countdown has ended");
        _play.PlayUntilCity();
    }

    [Fact]
    public void A_network_that_comes_back_leads_on_without_a_click()
    {
        _play.KillServer();
        _play.Start();
        _play.Until(() => Box.IsOpen, "told that the server is away");
        // The box is already open for the missing server; losing the network must change its text.
        // The server returns before the network does, so that the attempt made on reconnecting can
        // succeed.
        _play.Application.IsInternetReachable = false;
        _play.Until(() => Box.m_description.Value == LocalizationManager.GetString("base.errors.no_internet_connection"), "told that there is no network");
        _play.RestartServer();
        _play.Application.IsInternetReachable = true;
        _play.PlayUntilCity();
    }

    [Fact]
    public void A_version_that_is_too_old_is_told_at_each_attempt()
    {
        AnswerAll(status: 406);
        _play.Start();
        // The second round shows that closing the box leads to another attempt with the same
        // message, not to a dead end.
        for (int i = 0; i < 2; i++)
        {
            _play.Until(() => Box.IsOpen, "told to update");
            _play.Click("OK");
        }
        _play.Server.Disturb = null;
        _play.PlayUntilCity();
    }

    [Fact]
    public void An_account_that_is_not_known_can_be_given_up_for_a_new_city()
    {
        _play.PlayUntilCity();
        _play.Get<ITvPlayerPrefs>().EncodedPassword = "nonsense";
        // Saved before the restart, because the restarted game reads the stored password at its
        // login.
        _play.Get<ITvPlayerPrefs>().Save();
        _play.RestartGame();
        _play.Start();
        _play.Until(() => Box.IsOpen, "told that the account does not work");
        _play.Run(0.5);
        Assert.Equal(LocalizationManager.GetString("base.login.reset"), Box.m_btOptionC.Caption!.Value);
        _play.Rig.Click(Box.m_btOptionC);
        _play.PlayUntilCity();
    }

    /// <summary>Answers every request with this status only.</summary>
    void AnswerAll(int status) => _play.Server.Disturb = http =>
    {
        // The result true marks the request as answered, so the server does not go on to handle
        // it.
        http.Response.StatusCode = status;
        return Task.FromResult(true);
    };
}
