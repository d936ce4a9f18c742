/*
 * Plays into the city and uses the client's developer features: the debug window and its cheats,
 * the admin and automation services, the assert window, the canvas profiler and the input block.
 * Where a tool acts on the server, the test waits until the client's models show the effect, or
 * asks the server's tables. Faults of the connection are provoked by server commands.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Admin;
using Tarvenor.Frame.Restarts;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Items;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Ui.Framework.Debugging;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Profiling;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the client's developer tools against a server in developer mode.</summary>
public sealed class DeveloperToolTests : IDisposable
{
    readonly PlayRig _play = new();

    public DeveloperToolTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    int PalaceLevel => _play.Get<BuildingsModel>().GetPalaceLevel();

    [Fact]
    public void The_debug_window_opens_only_for_developers_and_its_cheats_reach_the_city()
    {
        // The first press comes before the developer setting is on, so it must show nothing.
        Press(Key.F1);
        Assert.False(_play.Sees("Fill the stores"));
        ClientSettings.Current = ClientSettings.Current with { Developer = true };
        Press(Key.F1);
        _play.Click("Fill the stores");
        _play.Click("Ten of each item");
        _play.Click("Max out the city");
        _play.Until(() => PalaceLevel == 20, "maxed out");
        Assert.Equal(100_000, UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh));
        Assert.Equal(10, _play.Get<ItemsModel>().GetItem("ITEM_SHIELD_8")?.amount);

        _play.Click("Start over");
        _play.Click("Yes");
        // Both conditions must hold before the items are read: the palace is back at level 1 and
        // the client is fully connected again.
        _play.Until(() => PalaceLevel == 1 && _play.Application.IsFullConnectivity, "back at the beginning");
        // An item the player does not own is null here, not an entry with amount 0.
        Assert.Null(_play.Get<ItemsModel>().GetItem("ITEM_SHIELD_8"));
    }

    [Theory]
    [InlineData("net/push_gap")]
    [InlineData("net/push_drop")]
    [InlineData("net/session_close")]
    public void After_a_fault_of_the_connection_the_game_loads_its_state_again(string fault)
    {
        // The level is written on the server before the fault, so a client that shows 7 has caught
        // up with the server's state.
        _play.EditBuilding(1, palace => palace.Level = 7);
        _play.Command(fault);
        _play.Command("visitor/arrive");        // a gap is only detected with the next push
        _play.RunUntil(() => PalaceLevel == 7, seconds: 30, "up to date");
    }

    [Fact]
    public void Skipped_time_reaches_the_client()
    {
        long before = UiView.Data.ServerTimeModel.CurrentTime;
        _play.Get<IAdminService>().AdvanceClock(7200);
        // The client's clock also runs on by itself, hence at least 7200 seconds rather than
        // exactly that.
        _play.RunUntil(() => UiView.Data.ServerTimeModel.CurrentTime >= before + 7200, seconds: 10, "two hours later");
    }

    [Fact]
    public void The_automation_service_sends_its_credentials()
    {
        var automation = _play.Get<IAutomationTestSetupService>();
        bool isDone = false;
        // The credentials have to be set before the call that needs them.
        automation.SetAuthenticationCredentials(PlayRig.AUTOMATION_USER, _play.AutomationPassword);
        automation.DeactivateShield("Player1").Then(() => isDone = true);
        _play.Until(() => isDone, "answered");
        // The row is checked as well, because an answer alone does not prove that the shield has
        // ended.
        Assert.True(_play.Ask(world => world.Table<CityRow>().All.Single().ShieldUntil <= world.Now));
    }

    [Fact]
    public void A_failed_assert_is_shown_until_it_is_ignored()
    {
        // The same assert fails three times. It is shown, shown again after "Ok", and no longer
        // shown after "Ignore", which is what null stands for.
        foreach (string? answer in new[] { "Ok", "Ignore", null })
        {
            DebugAssert.Assert(false, "{0} is odd", 3);
            _play.Run(0.2);
            Assert.Equal(answer != null, _play.Sees("ASSERT"));
            if (answer != null) _play.Click(answer);
        }
    }

    [Fact]
    public void The_canvas_profiler_marks_a_changed_text_for_half_a_second()
    {
        var label = _play.Rig.Label("Inventory");
        var profiler = _play.Rig.FindAll<DeveloperKeys>().Single().SceneObject.Box("Profiler").Add<UiCanvasProfiler>();
        // This second lets marks from the first drawing run out, so that only the text change
        // below can set one.
        _play.Run(1);
        Assert.False(profiler.IsMarked(label.SceneObject.Rect!));
        label.Value = "Bags";
        _play.Run(0.2);
        Assert.True(profiler.IsMarked(label.SceneObject.Rect!));
        // Together with the 0.2 seconds above, 0.8 have passed since the change, which is more
        // than the half second a mark lasts.
        _play.Run(0.6);
        Assert.False(profiler.IsMarked(label.SceneObject.Rect!));
    }

    [Fact]
    public void Input_returns_when_the_last_block_is_released()
    {
        // Blocks are counted: after two of them the first release still leaves one, so input
        // returns only with the fourth call. As many releases as blocks also leave the input
        // enabled at the end.
        bool[] calls = [false, false, true, true];
        Assert.Equal([false, false, false, true], calls.Select(enable =>
        {
            DebugComponent.EnableUIInput(enable);
            return EventSystem.Current != null;
        }));
    }

    void Press(Key key)
    {
        _play.Rig.Key(key);
        _play.Run(0.3);
    }
}
