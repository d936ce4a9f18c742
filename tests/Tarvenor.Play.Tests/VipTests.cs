/*
 * Checks VIP points from the server's command to what the player is told: level celebrations, the
 * notice for the daily visit, the bonus, and the offers in the VIP dialog. Most tests send 150
 * points, enough for the first level, and then look at which notice appears, in what order and how
 * often. Points are read from the server's table, while the food rate is worked out from the
 * client's model.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.CityResources;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Chats;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.VipLevels;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

public sealed class VipTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void New_level_is_celebrated_before_the_points_for_the_visit_and_its_bonus_works_when_activated()
    {
        _play.PlayUntilCity();
        // Given before the dialog opens, so that there is an item to activate VIP with further
        // down.
        _play.Command("items/add", new Req.ItemBuy { itemId = "ITEM_VIP_TIME_24", amount = 1 });
        _play.Command("vip/points", ("points", 150));
        _play.WaitFor(DialogType.VipLevelUp);
        Assert.True(_play.Sees("Welcome to VIP!") && _play.Sees("Activate VIP to use this."));
        _play.Click("OK");
        _play.WaitFor(DialogType.VipLoginStreak);
        Assert.True(_play.Sees("VIP points for today's visit"));
        _play.Click("OK");
        _play.WaitFor(DialogType.Invalid);

        // Measured before the activation, as the basis for the bonus that is checked below.
        double before = FoodPerSecond();
        _play.Rig.Click(_play.Seen<UiTopBarVipButton>().m_button);
        _play.WaitFor(DialogType.Vip);
        _play.Click("Activate");
        // A detour: Escape must lead back to the VIP dialog, and the item must still be usable
        // there.
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Vip);
        _play.Run(1);
        // Single demands that exactly one entry shows a button for use.
        _play.Rig.Click(_play.Rig.FindAll<UiVipItemEntry>().Single(item => item.m_btUse.SceneObject.ActiveInHierarchy).m_btUse);
        _play.Until(() => _play.Sees("active"), "active");
        Assert.False(_play.Sees("Extend"), "A button leads to the page that is open.");
        // The first level adds 2 percent: 10 per second would become 10.2. The comparison is to
        // three decimals.
        Assert.Equal(before * 1.02, FoodPerSecond(), 3);

        // The cast cuts off the fraction of the second: at 100.7 VIP lasts until 105, which leaves
        // 4.3 seconds. The profile has to show "active" within that time, and 6 seconds are enough
        // to see it end.
        _play.Command("vip/active_until", ("activeUntil", (long)_play.Clock.Exact + 5));
        DialogType.PlayerProfile.OpenDialog(closeOthers: true);
        _play.Until(() => _play.Sees("VIP 1 active"), "shown in his profile that it works");
        _play.RunUntil(() => _play.Sees("VIP 1 paused"), seconds: 6, "told there when it ends");
    }

    /// <summary>The VIP dialog asks for the points of the visit, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Next_day_brings_more_points_once_also_while_the_game_stays_open(bool opensDialogBeforeCelebration)
    {
        _play.PlayUntilCity();
        // An open dialog holds the celebration back. Opening the VIP dialog in the meantime asks
        // for the visit's points, so its notice comes first and the celebration second, the
        // reverse of the plain case.
        if (opensDialogBeforeCelebration)
        {
            DialogType.Options.OpenDialog(closeOthers: true);
            _play.WaitFor(DialogType.Options);
        }
        _play.Command("vip/points", ("points", 150));
        if (opensDialogBeforeCelebration)
        {
            DialogType.Vip.OpenDialog(closeOthers: true);
            _play.WaitFor(DialogType.Vip);
            _play.Run(1);
            UiView.DialogManager!.CloseAll(immediate: false);
        }
        DialogType[] notices = [DialogType.VipLevelUp, DialogType.VipLoginStreak];
        foreach (var notice in opensDialogBeforeCelebration ? notices.Reverse() : notices)
        {
            _play.WaitFor(notice);
            _play.Run(1);
            _play.Rig.Key(Key.Enter);
        }
        _play.WaitFor(DialogType.Invalid);
        // The 150 from the command and 10 for the first visit.
        Assert.Equal(160, Points());

        // Thirteen hours, in steps of a minute, lead into the next day without a new login. The
        // second visit brings 20, which makes 180.
        _play.Run(13 * 3600, step: 60);
        _play.WaitFor(DialogType.VipLoginStreak);
        Assert.Equal(180, Points());
        _play.Click("OK");
        // Half a minute more may bring neither another notice nor further points.
        _play.Run(30);
        Assert.False(UiView.DialogManager!.HasOpenDialogs);
        Assert.Equal(180, Points());
    }

    [Fact]
    public void A_celebration_lets_the_player_reach_what_he_goes_to()
    {
        _play.PlayUntilCity();
        var map = new MapPlayer(_play);
        map.Enter();
        // Keeps the celebration waiting, so that it is still due when the player sets off for the
        // monster.
        DialogType.Options.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Options);
        _play.Command("vip/points", ("points", 150));
        var beast = map.Find(thing => thing.Kind == MapThingKind.Monster);
        _play.Get<UiGoToMapCoordsSelectEntitySignal>().Dispatch(new(beast.X, beast.Y), WmEntityType.Monster);
        // What the player asked for comes before the celebration, which follows once the dialogs
        // are closed.
        _play.WaitFor(DialogType.Monster);
        UiView.DialogManager!.CloseAll(immediate: false);
        _play.WaitFor(DialogType.VipLevelUp);
    }

    [Fact]
    public void New_level_that_was_reached_behind_a_dialog_is_told_once_and_celebrated_after_the_next_start()
    {
        _play.PlayUntilCity();
        DialogType.Options.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Options);
        _play.Command("alliance/fill", ("members", 3));
        // The level is announced in the chat, so the connection has to stand before the points
        // arrive.
        _play.Until(() => _play.Application.IsChatConnected, "connected");
        _play.Command("vip/points", ("points", 150));
        _play.Get<IStartupDataService>().Current();         // as after an outage
        _play.Run(1);
        _play.Reload();
        _play.WaitFor(DialogType.VipLevelUp);
        // Fails if the line is missing as well as if it was written twice.
        Assert.Single(_play.Ask(world => world.Table<ChatLineRow>().All.ToList()), line => line.Text.Contains("auto_vip_levelup"));

        // The celebration has been shown after the first start, so a second one must not bring it
        // back.
        _play.Reload();
        _play.Run(3);
        Assert.NotEqual(DialogType.VipLevelUp, UiView.DialogManager!.GetCurrentDialogType());
    }

    [Fact]
    public void Points_are_offered_until_the_highest_level_is_reached()
    {
        _play.PlayUntilCity();
        DialogType.Vip.OpenDialog(new VipContext(VipTabType.VipPoints), closeOthers: true);
        _play.WaitFor(DialogType.Vip);
        _play.Until(() => IsOffered, "offered points");
        // Far more than the highest level needs, so that there is nothing left to buy points for.
        _play.Command("vip/points", ("points", 10_000_000));
        _play.Until(() => !IsOffered, "offered none any more");
    }

    bool IsOffered => _play.Rig.FindAll<UiVipItemEntry>().Exists(item => item.SceneObject.ActiveInHierarchy);

    /// <summary>
    /// Asks the server, so that the result does not depend on what the client has heard so far.
    /// </summary>
    int Points()
    {
        long player = _play.PlayerId;
        return _play.Ask(world => world.Table<PlayerRow>().Get(player)!.VipPoints);
    }

    /// <summary>
    /// Takes the difference between the stock expected in an hour and the present one. With 1,000
    /// now and 37,000 then, that is 36,000 / 3,600 = 10 per second.
    /// </summary>
    double FoodPerSecond()
    {
        var resources = _play.Get<CityResourcesModel>();
        long now = (long)_play.Clock.Exact;
        return (resources.GetValue("ResourceName_FOOD", now + 3600) - resources.GetValue("ResourceName_FOOD", now)) / 3600;
    }
}
