/*
 * Plays a client against a server in the same process and checks what alliance members do for each
 * other: helps, gifts, the shop, donations with their weekly ranking and reward, and the loss of
 * membership. The constructor puts the player into an alliance with bots before each test. Deeds
 * of others are done on the server through Let, whose push tells the client, while Change and Ask
 * alter and read the server's world directly. The player's own deeds are mostly clicks, and the
 * tests then wait for the text or number that must follow. After a change without a push, a reload
 * or a newly opened page has to bring the client up to date.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.AllianceShops;
using Tarvenor.Server.Services.Gifts;
using Tarvenor.Server.Services.Helps;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Donations;
using Tarvenor.Ui.Screens.Alliances.Gifts;
using Tarvenor.Ui.Screens.Alliances.Helps;
using Tarvenor.Ui.Screens.Alliances.Shops;
using Tarvenor.Ui.Screens.Temples;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Response.AllianceShopActionType;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Play.Tests;

/// <summary>Tests how members support each other, with clicks on the alliance's pages. The other members are bots.</summary>
public sealed class AllianceLifeTests : IDisposable
{
    /// <summary>
    /// FARM is the slot of the building that is upgraded. WEEK is in seconds, 7 × 86,400 = 604,800,
    /// as the clock command takes them.
    /// </summary>
    const int FARM = 25, WEEK = 7 * 86_400;

    readonly PlayRig _play = new();
    readonly long _player;

    /// <summary>
    /// The order matters: the player's id is read once the city is reached, and the alliance is
    /// filled after that. Bot relies on the other members, and the shop and gift tests rely on the
    /// player belonging to an alliance.
    /// </summary>
    public AllianceLifeTests()
    {
        _play.PlayUntilCity();
        _player = _play.PlayerId;
        _play.Command("alliance/fill", ("members", 5));
    }

    public void Dispose() => _play.Dispose();

    static IAllianceDataProvider Alliances => UiView.Data.AllianceDataProvider;
    /// <summary>
    /// Looked up on each use, so that a condition compares the building as the model holds it now,
    /// also after a reload or a push. It throws if the slot is empty.
    /// </summary>
    Resp.Building Farm => _play.Get<BuildingsModel>().GetBySlotId(FARM)!;
    T Server<T>() => _play.Server.Get<T>();

    [Fact]
    public void Allies_shorten_the_player_s_work_and_he_helps_them()
    {
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<BuildingOrders>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        _play.Until(() => Farm.levelChange != null, "at work");
        // Two hours more keep the upgrade from finishing during the test and leave enough time for
        // a help to shorten. The edit is made on the server, so the client has to reload before
        // the new end is read below.
        _play.EditBuilding(FARM, farm => farm.DoneAt += 7200);
        _play.Reload();
        _play.ClickBuilding(FARM);
        long end = Farm.levelChange!.doneAt;
        _play.Until(() => _play.Sees("Get help"), "offered help");
        _play.Click("Get help");
        DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceHelp), closeOthers: true);
        _play.Until(() => _play.Sees("Farm: build level 2"), "shown his request");
        // Without an embassy one ally can help, so no boost has raised the number.
        Assert.Equal(AmountStyles.Plain.Color, _play.Seen<UiAllianceSentHelpRequestEntry>().m_progress.m_progressValues.m_valueA.Color);
        // The bots help in their own time, hence the longer limit. An end earlier than the one
        // noted before asking is the proof, since waiting alone doesn't move it.
        _play.RunUntil(() => Farm.levelChange!.doneAt < end, seconds: 30, "helped");
        _play.LookAtCity();

        long ally = Bot();
        // The ally's request is entered on the server, as bots have no client to click with. The
        // push makes it appear among the player's tasks.
        _play.Let(push => Server<HelpBook>().Add(ally, new() { Type = Shr.HelpRequestType.HelpRequestType_HealingTask, Remaining = 2 }, push));
        ClickTab(UiActionButtonType.Alliances);
        _play.Until(() => _play.Sees("Heal troops") && _play.Sees("Your allies need you"), "shown who needs help");
        _play.Click("Help all");
        _play.Until(() => _play.Sees("Nobody needs help right now"), "thanked");
        // The client's thanks are not enough: the server must have noted the player among the
        // helpers of the ally's request.
        Assert.Contains(_play.Ask(world => world.Table<HelpRow>().Of(ally).ToArray()), help => help.Helpers.Contains(_player));
    }

    [Fact]
    public void Gifts_are_claimed_alone_and_by_a_VIP_all_at_once()
    {
        long hunter = Bot();
        // A bot makes the kills, so the gifts reach the player as an ally. Three calls give three
        // separate gifts: one is claimed by itself, which leaves 2, and the rest go at once.
        for (int i = 0; i < 3; i++) _play.Let(push => Server<GiftBook>().ShareKill(hunter, "MONSTER_ASSASSIN_FELINE", level: 1, push));
        ClickTab(UiActionButtonType.Alliances);
        _play.Until(() => Gifts.Count(row => row.m_claimableState.ActiveSelf) == 3, "shown three gifts");
        _play.Rig.Click(Gifts[0].m_claimButton);
        _play.Until(() => _play.Sees("Claimed"), "told that it is his");
        Assert.Equal(2, Alliances.GetClaimableGiftCount());

        _play.Command("vip/points", ("points", 100_000));
        // Points alone give the rank; the second command makes it active until a day from now,
        // 86,400 seconds after the present game time.
        _play.Command("vip/active_until", ("activeUntil", (long)_play.Clock.Exact + 86_400));
        _play.Run(2);
        _play.Click("Claim all");
        _play.Until(() => Alliances.GetClaimableGiftCount() == 0 && _play.Sees("All gifts claimed"), "given the rest");
        // Counts the rows on the server. Zero means that claimed gifts are removed there too,
        // including the one that was claimed alone.
        Assert.Equal(0, _play.Ask(world => world.Table<GiftRow>().Of(_player).Count));
    }

    /// <summary>Pushes wait until the state has come, which counts the gift already.</summary>
    [Fact]
    public void A_gift_that_arrives_while_the_state_is_loaded_is_counted_once()
    {
        long hunter = Bot();
        // The delay is set first, then the state is asked for, and the gift is shared while that
        // call is held. The gift therefore reaches the client both in the state and as a push;
        // adding the two would give 2.
        var load = _play.Delay("load/current");
        _play.Get<IStartupDataService>().Current();
        _play.Run(1);
        _play.Let(push => Server<GiftBook>().ShareKill(hunter, "MONSTER_ASSASSIN_FELINE", level: 1, push));
        load.SetResult();
        _play.Run(2);
        Assert.Equal(1, Alliances.GetClaimableGiftCount());
    }

    [Fact]
    public void The_oldest_gift_leaves_the_list_when_there_are_too_many()
    {
        long hunter = Bot();
        _play.Let(push =>
        {
            // 101 shared kills exceed the limit of 100 by one, so one gift has to make way.
            for (int i = 0; i < 101; i++) Server<GiftBook>().ShareKill(hunter, "MONSTER_ASSASSIN_FELINE", level: 1, push);
        });
        ClickTab(UiActionButtonType.Alliances);
        _play.Until(() => Gifts.Length > 0, "shown gifts");
        Assert.Equal(100, Alliances.GetTotalGiftsCount());
    }

    [Fact]
    public void A_leader_restocks_the_shop_and_buys_there()
    {
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_ALLIANCE_COIN", amount = 1000 }] });
        // Two purses are needed: the command gives the player 1,000 coins of his own, and this
        // gives the alliance 100,000 tokens.
        _play.Let(push => Server<ShopBook>().AddTokens(Server<AllianceBook>().Of(_player)!, 100_000, push));
        ClickTab(UiActionButtonType.Alliances);
        _play.Click("Alliance shop");
        _play.WaitFor(DialogType.AllianceShop);
        ClickTab(UiActionButtonType.AllianceSupplierShop);
        _play.Rig.Click(Goods[0].m_btBuy);
        _play.Run(3);
        ClickTab(UiActionButtonType.AlliancePlayerShop);
        _play.Until(() => _play.Sees("1 in stock"), "offered what he has brought");
        // The supplier's purchase has put one piece on the members' shelf. Single demands that
        // exactly one good has this stock, and buying it takes the number from 1 to 0, so the text
        // must vanish.
        _play.Rig.Click(Goods.Single(row => row.m_availability.Value == "1 in stock").m_btBuy);
        _play.Until(() => !_play.Sees("1 in stock"), "given the last one");
        ClickTab(UiActionButtonType.AllianceShopHistory);
        _play.Until(() => _play.Sees("has bought") && _play.Sees("has restocked"), "shown both deeds");

        // The shop closes when the player's alliance has been disbanded.
        _play.Let(push => Server<Membership>().Disband(Server<AllianceBook>().Of(_player)!, push));
        _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() != DialogType.AllianceShop, "out of the shop");
    }

    [Fact]
    public void The_shop_s_history_begins_with_the_newest_deed_although_a_later_page_is_still_loading()
    {
        _play.Change(_ =>
        {
            // Enough deeds that the history doesn't come in one page. They are alike in content,
            // so the final comparison goes by their ids.
            for (int i = 0; i < 45; i++) Server<ShopBook>().Note(Server<AllianceBook>().Of(_player)!, _player, "", AllianceShopActionType_BUY);
        });
        ClickTab(UiActionButtonType.Alliances);
        _play.Click("Alliance shop");
        _play.WaitFor(DialogType.AllianceShop);
        ClickTab(UiActionButtonType.AllianceShopHistory);
        // Set after the first page has been asked for, so that it holds the page requested when
        // the list is moved to its end. Leaving the tab and returning starts the history anew
        // while that answer is still pending.
        var secondPage = _play.DelayAnswer("alliance/shop/history");
        _play.Seen<UiAllianceShopHistoryList>().GetInParents<ScrollView>()!.VerticalPosition = 0;
        _play.Run(1);
        ClickTab(UiActionButtonType.AlliancePlayerShop);
        ClickTab(UiActionButtonType.AllianceShopHistory);
        secondPage.SetResult();
        var shop = UiView.Data.AllianceItemsDataProvider;
        _play.Until(() => shop.CachedHistoryCount > 0, "shown the history again");
        // The server's entry at index 0 is the newest. If the late page were taken for the
        // beginning of the new list, an older id would stand there.
        Assert.Equal(_play.Ask(_ => Server<ShopBook>().Of(Server<AllianceBook>().Of(_player)!).History[0].Id), shop.GetHistoryByIndex(0).id);
    }

    [Fact]
    public void A_donor_finds_himself_on_the_board_and_is_rewarded_on_Monday()
    {
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_GOLD", amount = 100_000 }] });
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        _play.WaitFor(DialogType.AllianceTemple);
        UiDivinePowerDonationEntry[] Options() => [.. _play.Rig.FindAll<UiDivinePowerDonationEntry>().Where(row => row.SceneObject.ActiveInHierarchy)];
        _play.Until(() => Options().Length > 0, "offered donations");
        _play.Rig.Click(Options()[0].m_btDonate);
        _play.Run(2);
        ClickTab(UiActionButtonType.AllianceLeaderBoard);
        _play.WaitFor(DialogType.AllianceLeaderboard);
        string name = UiView.Data.PlayerDataProvider.GetName();
        _play.Until(() => _play.Rig.VisibleTexts().Count(text => text == name) == 2, "on the board");

        // The score is set directly so that it suffices for a reward. Going forward by exactly one
        // week then crosses one change of week wherever in the week the test started, which makes
        // this score last week's.
        _play.Change(world => world.Table<DonorRow>().Edit(_player)!.Score = 50_000);
        _play.Command("clock/advance", ("seconds", WEEK));
        _play.Reload();
        Assert.True(Alliances.IsLeaderBoardRewardClaimable());
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        ClickTab(UiActionButtonType.AllianceLeaderBoardRewards);
        _play.Until(() => _play.Sees("Last week's winners") && _play.Sees(name), "shown on the podium");
        _play.Rig.Click(_play.Seen<UiAllianceLeaderboardClaimRewardContainer>().m_claimButton);
        // Both must hold: the reward is being unpacked on the screen, and the client no longer
        // offers it for a second claim.
        _play.Until(() => UiView.OverlayStack!.IsOpen(OverlayType.Unboxing) && !Alliances.IsLeaderBoardRewardClaimable(), "rewarded");
    }

    [Fact]
    public void The_row_that_tells_how_to_enter_the_ranking_leads_to_no_profile()
    {
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        ClickTab(UiActionButtonType.AllianceLeaderBoard);
        _play.Until(() => _play.Sees("Reach 100 points to enter the ranking"), "told how to enter the ranking");
        // The page is left before the points are added, so that coming back loads the ranking with
        // them. The player then takes the first row, and the hint moves to index 1, the row that
        // is clicked.
        ClickTab(UiActionButtonType.AllianceDivinePowers);
        _play.Command("alliance/add_divine_power_score", ("progress", 100));
        ClickTab(UiActionButtonType.AllianceLeaderBoard);
        _play.Until(() => Rows<UiAllianceLeaderboardEntry>().Any(row => row is { Index: 1, m_hint.SceneObject.ActiveSelf: true }), "ranked above the hint");
        _play.Rig.Click(Rows<UiAllianceLeaderboardEntry>()[1]);
        _play.Run(2);
        // The hint's row stands for no player, so the click must leave the ranking open.
        Assert.Equal(DialogType.AllianceLeaderboard, UiView.DialogManager!.GetCurrentDialogType());
    }

    [Fact]
    public void A_donor_who_has_played_on_into_the_new_week_finds_his_reward()
    {
        _play.Change(_ =>
        {
            // Dates the donor's row to the week before the current one, as if the week had turned
            // while the client was running. The client isn't reloaded, so opening the page has to
            // reveal the reward.
            var donor = Server<DonorBook>().Edit(_player);
            (donor.Week, donor.Score) = (Server<DonorBook>().Week - 1, 50_000);
        });
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        ClickTab(UiActionButtonType.AllianceLeaderBoardRewards);
        _play.Until(() => _play.Sees("Claim"), "offered his reward");
    }

    [Fact]
    public void A_donor_who_waits_for_the_end_of_the_week_is_offered_his_reward()
    {
        long rest = _play.Ask(world => Server<DonorBook>().NextWeekAt - world.Now);
        // Stops 20 seconds before the week ends: with 300,000 seconds left the clock would go
        // forward by 299,980. The donation is counted after that, so it belongs to the ending
        // week, and the last wait of 30 seconds reaches past the change.
        _play.Command("clock/advance", ("seconds", rest - 20));
        _play.Change(_ => Server<DonorBook>().Count(_player, 50_000));
        _play.Reload();
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        ClickTab(UiActionButtonType.AllianceLeaderBoardRewards);
        _play.Until(() => _play.Sees("Nothing to claim. Donate this week for a reward on Monday."), "told that there is no reward yet");
        _play.RunUntil(() => _play.Sees("Claim"), 30, "offered it");
    }

    [Fact]
    public void The_ranking_is_loaded_again_for_whoever_has_left_it_too_soon()
    {
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        // Holds the first ranking until its page has been left. The score of 77,777 is counted
        // after that answer was released, so it can appear only if the second visit asks the
        // server again.
        var late = _play.DelayAnswer("leaderboard/list");
        ClickTab(UiActionButtonType.AllianceLeaderBoard);
        ClickTab(UiActionButtonType.AllianceDivinePowers);
        late.SetResult();
        _play.Run(1);
        _play.Change(_ => Server<DonorBook>().Count(_player, 77_777));
        ClickTab(UiActionButtonType.AllianceLeaderBoard);
        _play.Until(() => _play.Sees("77,777"), "shown the new score");
    }

    [Fact]
    public void A_page_of_the_alliance_gives_way_when_its_leader_dismisses_the_player()
    {
        long leader = Bot();
        // The bot becomes leader before the player is lowered to the first rank, so the alliance
        // keeps a leader and the player leaves as an ordinary member.
        _play.Let(push => Server<Membership>().SetRank(leader, AllianceRank_LEADER, leader, push));
        _play.Let(push => Server<Membership>().SetRank(_player, AllianceRank_RANK_1, leader, push));
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceGifts);
        // The dismissal is played by removing the player on the server. He clicks nothing, so the
        // page has to give way because of the push.
        _play.Let(push => Server<Membership>().Leave(_player, push));
        _play.Until(() => _play.Sees("Find new friends"), "among the alliances");
        _play.Until(() => UiView.ActionBar!.GetButton(UiActionButtonType.AllianceGifts) == null, "without the members' buttons");
    }

    [Fact]
    public void The_way_back_asks_nothing_in_the_name_of_a_lost_alliance()
    {
        ClickTab(UiActionButtonType.Alliances);
        ClickTab(UiActionButtonType.AllianceSkills);
        ClickTab(UiActionButtonType.AllianceLeaderBoard);
        // The mail covers the ranking, which stays on the way back. The membership ends meanwhile,
        // so Escape leads towards a page the player may no longer ask for.
        DialogType.Mail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Mail);
        _play.Let(push => Server<Membership>().Leave(_player, push));
        _play.Until(() => !Alliances.IsPartOfAlliance(), "dismissed");
        _play.Run(5);           // the ranking asks again only after four seconds
        _play.Rig.Key(Key.Escape);
        _play.Run(3);
        // A request refused for want of an alliance would bring up a message, so a closed box
        // shows that the way back has caused none.
        Assert.False(UiView.MessageBox!.Box.IsOpen);
    }

    UiAllianceGiftEntry[] Gifts => Rows<UiAllianceGiftEntry>();
    UiAllianceShopEntry[] Goods => Rows<UiAllianceShopEntry>();

    /// <summary>
    /// Inactive entries are left out and the rest sorted by Index, so positions such as Gifts[0]
    /// follow the list's order and not the order in which the scene is searched.
    /// </summary>
    T[] Rows<T>() where T : Ui.Widgets.Lists.UiListEntry =>
        [.. _play.Rig.FindAll<T>().Where(row => row.SceneObject.ActiveInHierarchy).OrderBy(row => row.Index)];

    /// <summary>
    /// Picks a member other than the player on the server and throws if there is none, so it has to
    /// be called while the player is still in the filled alliance.
    /// </summary>
    long Bot() => _play.Ask(world => Server<AllianceBook>().MembersOf(Server<AllianceBook>().Of(_player)!.Id)
        .Select(member => member.Owner).First(member => member != _player));

    void ClickTab(UiActionButtonType tab)
    {
        _play.Until(() => UiView.ActionBar!.GetButton(tab) != null, $"offered {tab}");
        _play.Run(0.5);
        _play.Rig.Click(UiView.ActionBar!.GetButton(tab)!);
        _play.Run(1);
    }
}
