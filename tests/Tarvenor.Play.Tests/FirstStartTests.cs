using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Screens.Buildings;

namespace Tarvenor.Play.Tests;

/// From nothing into the own city, and back there after whatever goes wrong.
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
        _play.Start();
        _play.Until(() => _play.Sees("Start anew"), "asked what to do");
        Assert.False(_play.Get<LoginModel>().IsLoggedIn);
        _play.Click("Start anew");
        _play.PlayUntilCity();
        Assert.Equal(account, _play.Get<LoginModel>().UserName);
    }

    [Fact]
    public void Killed_server_leads_to_an_honest_screen_and_back_into_the_city()
    {
        _play.PlayUntilCity();
        _play.KillServer();
        _play.Until(() => !_play.Application.IsFullConnectivity, "aware of the loss");
        _play.RestartServer();
        _play.PlayUntilCity();
    }

    [Fact]
    public void Other_game_definitions_are_taken_over_in_the_middle_of_the_game()
    {
        string Duration() => _play.Seen<UiBuildingOffer>().m_buyButton.m_look.Price!.Value;
        _play.PlayUntilCity();
        _play.ClickBuilding(slot: 1);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        Assert.Equal("32s", Duration());
        _play.KillServer();
        _play.RestartServer(pace: 4);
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
        _play.Get<ResponseLoginCredentialsVerifiedSignal>().AddListener(_ => logins++);
        _play.Server.EndAllSessions();
        _play.Until(() => logins == 1 && _play.Application.IsFullConnectivity, "logged in again");
        Assert.True(_play.Application.InsideCity);
    }

    [Theory]
    [InlineData("load/hash", 2)]
    [InlineData("load/static/compressed", 2)]
    [InlineData("load/current", 2)]
    public void Start_up_data_that_fail_for_a_while_only_delay(string address, int failures)
    {
        _play.Server.Disturb = http =>
        {
            bool fails = http.Request.Path.Value!.EndsWith(address) && failures-- > 0;
            if (fails) http.Abort();
            return Task.FromResult(fails);
        };
        _play.PlayUntilCity();
    }

    [Fact]
    public void Clock_that_jumps_leads_to_a_new_look_at_everything()
    {
        _play.PlayUntilCity();
        int looks = 0;
        _play.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => looks++);
        _play.Clock.Advance(3600);
        _play.Get<IStartupDataService>().Hash();
        _play.Until(() => looks > 0, "asked for the state");
        _play.Run(2);
        Assert.InRange(_play.Clock.Exact - _play.Get<ServerTimeModel>().CurrentTime, -2, 2);
    }
}
