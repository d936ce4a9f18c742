/*
 * Plays the leader of a small alliance and checks that clicks, typed text and late answers leave
 * the client's screens and the server's data in agreement. The constructor fills the alliance;
 * OpenMembers, SelectOther and Click then lead through the screens in that order, because the
 * command buttons act on the selected row. Alliances shows what the client knows, while Ask,
 * Change and Let work on the server directly, and Delay holds back an answer until SetResult. The
 * test of ranks sends its orders without clicks and compares offers with answers.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Model.Alliances;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Screens.Alliances.Overlays;
using Tarvenor.Ui.Screens.Alliances.Overviews;
using Tarvenor.Ui.Screens.Trades;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the interactions between members of an alliance with clicks against the real server.</summary>
public sealed class MemberTests : IDisposable
{
    /// <summary>
    /// Counts the leader too: a dismissal leaves 3, and two accepted applications make 6.
    /// </summary>
    const int MEMBERS = 4;

    /// <summary>
    /// Runs from the lowest rank to the highest. The test of permissions pairs each entry with
    /// each, itself included, which makes 25 pairs.
    /// </summary>
    static readonly Shr.AllianceRank[] s_ranks = [AllianceRank_RANK_1, AllianceRank_RANK_2, AllianceRank_RANK_3, AllianceRank_COUNCIL, AllianceRank_LEADER];

    readonly PlayRig _play = new();

    public MemberTests()
    {
        _play.PlayUntilCity();
        _play.Command("alliance/fill", ("members", MEMBERS));
        // The tests read the alliance's id and members from the client's data, so the constructor
        // waits until the client knows of its alliance.
        _play.Until(() => Alliances.IsPartOfAlliance(), "a leader");
    }

    static IAllianceDataProvider Alliances => UiView.Data.AllianceDataProvider;
    UiAllianceMemberCommands Commands => _play.Seen<UiAllianceMemberCommands>();
    /// <summary>
    /// Rows that are not shown are left out. Callers go by Index and not by the order in which the
    /// rig finds the rows.
    /// </summary>
    IEnumerable<UiAllianceMemberEntry> Rows => _play.Rig.FindAll<UiAllianceMemberEntry>().Where(row => row.SceneObject.ActiveInHierarchy);
    /// <summary>
    /// Turns the selected place in the list into a member's id, and so follows the selection. A
    /// test that needs the same member later keeps the id in a local.
    /// </summary>
    int Selected => Alliances.GetCurrentAllianceMemberId(_play.Seen<UiAllianceMembersList>().GetSelectedMemberIndex());

    public void Dispose() => _play.Dispose();

    [Fact]
    public void A_leader_changes_ranks_dismisses_a_member_and_hands_over()
    {
        OpenMembers();
        int member = SelectOther();
        Click(Commands.m_btPromote);
        _play.Until(() => RankOf(member) == UiAllianceRank.Rank2, "promoted");
        // The rank in the data and the label on the screen are awaited separately, so the demotion
        // is clicked only after the promotion has become visible.
        _play.Until(() => _play.Sees("Companion"), "shown the new rank");
        Click(Commands.m_btDemote);
        _play.Until(() => RankOf(member) == UiAllianceRank.Rank1, "demoted");
        Click(Commands.m_btKick);
        // No click into the text field comes before this, so the next check also shows that the
        // dialog takes typed text at once.
        _play.Rig.Type("Farewell");
        Assert.Equal("Farewell", _play.Seen<UiAllianceOverlayDialogKick>().m_textArea.Text);
        Click(_play.Seen<UiAllianceOverlay>().m_confirmButton);
        _play.Until(() => Alliances.GetMemberCount(Alliances.GetAllianceId()) == MEMBERS - 1, "rid of the member");

        int heir = SelectOther();
        Click(Commands.m_btTransferLeadership);
        Click(_play.Seen<UiAllianceOverlay>().m_confirmButton);
        _play.Until(() => RankOf(heir) == UiAllianceRank.Leader && Alliances.GetOwnRank() == UiAllianceRank.Council, "one of the council");
        _play.Run(1);
        // Having handed over, the player is one of the council, and neither command may still be
        // on show.
        Assert.False(Commands.m_btTransferLeadership.SceneObject.ActiveInHierarchy || Commands.m_btKick.SceneObject.ActiveInHierarchy);
    }

    [Fact]
    public void The_pen_saves_what_the_leader_has_written_and_goes_on_with_what_he_has_left()
    {
        Open(AllianceSubScreenType.AllianceOverview);
        var text = _play.Rig.FindAll<UiAllianceInfoDescription>().First(part => part.SceneObject.ActiveInHierarchy);
        _play.Run(1);
        // The pen opens the field and also saves it, as the end of this test shows. If both clicks
        // counted, the second would end the editing before anything is typed.
        _play.Rig.DoubleClick(TestRig.PointOf(text.m_editIcon.m_button), () => _play.Run(0.2));          // counts once
        _play.Run(1);
        _play.Rig.Type("We fish");
        _play.Rig.Key(Key.Escape);          // leaves the field
        _play.Run(1);
        _play.Rig.Key(Key.Escape);          // closes the window
        _play.Run(1);
        Open(AllianceSubScreenType.AllianceOverview);
        _play.Run(1);
        Click(text.m_editIcon.m_button);
        // The field opens with the unsaved "We fish", and the typing continues at its end, which
        // gives "We fish at night".
        _play.Rig.Type(" at night");
        Click(text.m_editIcon.m_button);
        _play.Until(() => Alliances.GetAllianceDescription(Alliances.GetAllianceId()) == "We fish at night", "saved the text");
        Assert.False(text.m_input.Focused);
    }

    [Fact]
    public void A_slip_in_the_alliances_text_is_undone_with_escape()
    {
        Edit();
        _play.Rig.Type("We fish");
        // Control and Enter save the text without a second click on the pen.
        _play.Rig.Key(Key.Enter, control: true);
        _play.Until(() => _play.Sees("We fish"), "saved the text");
        Edit();
        Slip("");
        Assert.Equal("We fish", Edit());
        // Words that are left unsaved come back at the next Edit, so "x" is expected there
        // although "We fish" is what has been saved.
        Slip("x");
        Assert.Equal("x", Edit());
        _play.Rig.Key(Key.Escape);          // gives up the words that were left before, because nothing was typed
        Assert.Equal("We fish", Edit());

        string Edit()
        {
            Open(AllianceSubScreenType.AllianceOverview);
            _play.Run(1);
            var text = _play.Rig.FindAll<UiAllianceInfoDescription>().First(part => part.SceneObject.ActiveInHierarchy);
            Click(text.m_editIcon.m_button);
            return text.m_input.Text;
        }

        void Slip(string typed)
        {
            // Clears the field first, so that it holds just the typed text when Escape leaves it,
            // whatever stood there before.
            _play.Rig.Key(Key.A, control: true);
            _play.Rig.Key(Key.Delete);
            _play.Rig.Type(typed);
            _play.Rig.Key(Key.Escape);
        }
    }

    [Fact]
    public void A_profile_leads_back_to_the_same_rows_of_a_long_list()
    {
        _play.Command("alliance/fill", ("members", 30));
        OpenMembers();
        _play.Rig.Wheel(Rows.First().SceneObject, -20);
        _play.Run(1);
        // The lowest index on show tells how far the list is scrolled. It must differ from 0, or
        // the comparison at the end would pass even if the list had jumped back to its top.
        int first = Rows.Min(row => row.Index);
        Assert.NotEqual(0, first);
        Click(Commands.m_btInfo);
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Rig.Key(Key.Escape);
        _play.Until(() => Commands.m_content.ActiveInHierarchy, "back at the members");
        Assert.Equal(first, Rows.Min(row => row.Index));
    }

    /// <summary>As on a slow line.</summary>
    [Fact]
    public void The_answer_about_one_member_leaves_the_question_about_the_next_one_open()
    {
        OpenMembers();
        SelectOther();
        Click(Commands.m_btKick);
        // The delay must be set before the confirmation, so that the answer is still out while the
        // first question is cancelled and the second one opened.
        var late = _play.Delay("management/kick");
        Click(_play.Seen<UiAllianceOverlay>().m_confirmButton);
        Click(_play.Seen<UiAllianceOverlay>().m_cancelButton);
        // Picks the third of four rows, at position 2, since SelectOther has taken the last one,
        // at position 3.
        _play.Rig.Click(Rows.OrderBy(row => row.Index).ElementAt(MEMBERS - 2));
        Click(Commands.m_btKick);
        late.SetResult();
        _play.Until(() => Alliances.GetMemberCount(Alliances.GetAllianceId()) == MEMBERS - 1, "rid of the first one");
        _play.Run(1);
        // The second question must still show a name after the answer to the first has come in.
        Assert.NotEmpty(_play.Seen<UiAllianceOverlayDialogKick>().m_playerName.Value);
    }

    [Fact]
    public void The_question_who_leads_goes_with_the_member_who_has_left_meanwhile()
    {
        OpenMembers();
        int heir = SelectOther();
        Click(Commands.m_btTransferLeadership);
        Assert.False(UiView.OverlayStack!.IsEmpty);
        // The heir leaves on the server without any click, so the client can learn of it only from
        // what the server pushes.
        _play.Let(push => _play.Server.Get<Membership>().Leave(heir, push));
        _play.Until(() => UiView.OverlayStack!.IsEmpty, "asked about him no more");
    }

    [Fact]
    public void Applications_are_accepted_one_after_another_even_with_a_look_at_a_profile()
    {
        var (book, alliance) = (_play.Server.Get<AllianceBook>(), Alliances.GetAllianceId());
        _play.Let(push =>
        {
            foreach (int applicant in new[] { 1298, 1299 }) _play.Server.Get<InviteBook>().Add(applicant, book.Find(alliance)!, push);
        });
        OpenMembers();
        Click(_play.Seen<UiListMembers>().m_candidatesTab);
        var row = _play.Rig.FindAll<UiAllianceInfoMemberEntry>().First(row => row.SceneObject.ActiveInHierarchy);
        Click(row);
        Click(row.m_candidateInfoButton!);
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Alliances);
        var card = _play.Seen<UiAllianceCandidatesCommands>();
        // One of two applications is left after the first click and none after the second. No row
        // is clicked in between, so the card has to move on to the next applicant by itself.
        foreach (int left in new[] { 1, 0 })
        {
            Click(card.m_btAcceptApplicant);
            _play.Until(() => Alliances.GetJoinRequestCount() == left, "rid of an application");
        }
        Assert.Equal(MEMBERS + 2, _play.Ask(_ => book.MembersOf(alliance).Count));
    }

    [Fact]
    public void Who_loses_his_alliance_over_its_applications_reads_no_error()
    {
        long player = _play.PlayerId;
        OpenMembers();
        Click(_play.Seen<UiListMembers>().m_candidatesTab);
        _play.Let(push => _play.Server.Get<Membership>().Leave(player, push));
        _play.Until(() => _play.Sees("Find new friends"), "among the alliances");
        // Leaves time for a late error to appear, because a check made at once could pass too
        // early.
        _play.Run(2);
        Assert.False(UiView.MessageBox!.Box.IsOpen);
    }

    [Fact]
    public void Goods_and_troops_go_to_an_ally_and_can_be_called_back()
    {
        var trade = OpenTrade();
        long amount = trade.m_slider.Value;     // the dialog begins with the amount that was sent last, which may be another test's
        // The chosen amount must survive this signal, so it is compared with the one read before.
        _play.Get<WmCityUpdatedSignal>().Dispatch(new(), 0, false);                 // a neighbour's city has changed
        _play.Run(0.1);
        Assert.Equal(amount, trade.m_slider.Value);
        Click(trade.m_btSend);
        // The pattern matches only a march with exactly one kind of loot. No march yet, or a
        // different load, keeps the wait going.
        _play.Until(() => March(Shr.MarchType.MarchType_TRADE) is { Loot: [var goods] } && goods.Amount == amount, "trading");
        _play.Until(() => !_play.Rig.FindAll<UiTradeDialog>().Any(dialog => dialog.SceneObject.ActiveInHierarchy), "back at the list");

        int ally = Selected;
        Click(Commands.m_btSendReinforcements);
        _play.WaitFor(DialogType.MarchSetup);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => March(Shr.MarchType.MarchType_REINFORCEMENT)?.TargetPlayer == ally, "helping");
        _play.Run(1);
        _play.Command("clock/finish_all");
        _play.Until(() => March(Shr.MarchType.MarchType_REINFORCEMENT)?.Stage == MarchStage.AtTarget, "with the ally");
        Assert.True(UiView.Data.ReinforcementsDataProvider.AlreadyReinforcingPlayer(ally));
        // Recall takes the id of the march, not that of the ally. Afterwards the march is looked
        // up under its returning type.
        _play.Get<Tarvenor.Model.Marches.MarchOrders>().Recall(March(Shr.MarchType.MarchType_REINFORCEMENT)!.Id);
        _play.Until(() => March(Shr.MarchType.MarchType_RETURNING_REINFORCEMENT) != null, "on the way home");
    }

    [Fact]
    public void A_second_enter_sends_nothing_more_while_the_window_fades()
    {
        var trade = OpenTrade();
        var late = _play.Delay("march/trade");
        _play.Rig.Click(trade.m_slider.Field);
        _play.Rig.Type("5");
        _play.Rig.Key(Key.Enter);
        _play.Run(0.7);
        late.SetResult();
        _play.Until(() => !UiView.OverlayStack!.IsOpen(OverlayType.Trade), "rid of the question");
        // The question is off the stack but its object is still active. This proves that the
        // second Enter falls into the fade, without which the test would show nothing.
        Assert.True(trade.SceneObject.ActiveInHierarchy);
        _play.Rig.Key(Key.Enter);
        _play.Run(1);
        Assert.False(UiView.MessageBox!.Box.IsOpen);            // it would tell that there is no such ally
    }

    [Fact]
    public void The_answer_to_a_trade_leaves_the_next_one_open()
    {
        var trade = OpenTrade();
        var late = _play.Delay("march/trade");
        Click(trade.m_btSend);
        Click(trade.m_btCancel);
        Click(Commands.m_btSendResources);
        late.SetResult();
        // Waits until the server has the first trade, then gives the client time to handle the
        // answer while the second dialog is open.
        _play.Until(() => March(Shr.MarchType.MarchType_TRADE) != null, "trading");
        _play.Run(1);
        Assert.True(_play.Seen<UiTradeDialog>().IsActiveAndEnabled);
    }

    [Fact]
    public void Who_sends_goods_is_told_when_the_ally_has_left_and_buys_no_march_in_vain()
    {
        OpenTrade();
        // Opens this message while the trade is still undecided, so the ally's departure has to
        // clear up after both.
        MessageBoxTools.ShowMarchLimitReached();
        _play.Let(push => _play.Server.Get<Membership>().Leave(Selected, push));
        _play.Until(() => UiView.OverlayStack!.IsEmpty && _play.Sees("No longer allies"), "told why");
    }

    /// <summary>Tests every pair of ranks.</summary>
    [Fact]
    public void Members_are_offered_exactly_what_the_server_allows()
    {
        var (player, alliance) = (_play.PlayerId, Alliances.GetAllianceId());
        int[] bots = _play.Ask(world =>
            world.Table<MemberRow>().All.Where(member => member.Owner != player && member.AllianceId == alliance).Select(member => (int)member.Owner)
                .ToArray());
        // The first bot is the target of the orders and the second serves as spare leader, so the
        // alliance needs at least two members besides the player.
        int bot = bots[0];
        (UiAlliancePermission Permission, Action<IAlliancesService> Send)[] onMembers =
        [
            (UiAlliancePermission.Promote, service => service.PromoteMember(bot)), (UiAlliancePermission.Demote, service => service.DemoteMember(bot)),
            (UiAlliancePermission.Kick, service => service.KickMember(bot, "")),
            (UiAlliancePermission.TransferLeadership, service => service.TransferLeadership(bot)),
        ];
        (UiAlliancePermission Permission, Action<IAlliancesService> Send)[] others =
        [
            (UiAlliancePermission.EditInfo, service => service.EditDescription("Friends")),
            (UiAlliancePermission.EditInternalDescription, service => service.EditInternalDescription("Friends")),
            (UiAlliancePermission.EditLanguage, service => service.EditLanguage("INT")),
            (UiAlliancePermission.EditJoinType, service => service.SetLocked(true)),
            (UiAlliancePermission.EditName, service => service.Edit("Nile-Friends", "NIL")),
        ];
        var differences = new List<string>();
        // Orders that concern no member run only for the lowest target rank, once for each rank of
        // the player. That makes 25 times 4 plus 5 times 5, or 125 checks.
        foreach (var own in s_ranks)
            foreach (var target in s_ranks)
                foreach (var (permission, send) in target == AllianceRank_RANK_1 ? [.. onMembers, .. others] : onMembers)
                {
                    // An allowed order changes ranks or removes the bot, so the members are set up
                    // anew before each one.
                    SetRanks(bot, bots[1], own, target);
                    // Must be read before the order is sent, since a successful order may change
                    // the very data it is drawn from.
                    bool isOffered = Alliances.HasPermission(permission, Alliances.GetMemberIndex(bot), alliance);
                    // Stays null until one of the two callbacks runs, which tells a refusal from
                    // an answer still to come.
                    bool? isAllowed = null;
                    _play.Get<AllianceOrders>().Edit(send, () => isAllowed = true, _ => isAllowed = false);
                    _play.Until(() => isAllowed != null, "answered");
                    // Collects mismatches and goes on, so one run reports them all, for example a
                    // kick that is offered but not allowed.
                    if (isOffered != isAllowed) differences.Add($"{own} {permission} {target}: offered {isOffered}, allowed {isAllowed}");
                }
        Assert.Empty(differences);
    }

    /// <summary>If neither of the two is the leader, a third member is.</summary>
    void SetRanks(int bot, int third, Shr.AllianceRank own, Shr.AllianceRank target)
    {
        var (player, alliance) = (_play.PlayerId, Alliances.GetAllianceId());
        _play.Change(world =>
        {
            Set(player, own);
            Set(bot, target);
            // With the player at rank 2 and the target in the council, the third member leads;
            // with a leader among the two, he gets rank 1.
            Set(third, own == AllianceRank_LEADER || target == AllianceRank_LEADER ? AllianceRank_RANK_1 : AllianceRank_LEADER);

            // Writes the alliance along with the rank, which brings back a bot that an earlier
            // order has dismissed.
            void Set(long person, Shr.AllianceRank rank) => world.Table<MemberRow>().Add(person, "", new() { AllianceId = alliance, Rank = rank });
        });
        bool isLoaded = false;
        // The ranks were changed on the server alone. Without fresh data HasPermission would judge
        // by the old ones.
        _play.Get<AllianceOrders>().Load(service => service.ListMembers(0, int.MaxValue, forceNewData: true), () => isLoaded = true);
        _play.Until(() => isLoaded, "shown the ranks");
    }

    void OpenMembers()
    {
        Open(AllianceSubScreenType.AllianceMembers);
        // A count above 1 means that someone besides the leader is known, which SelectOther
        // depends on.
        _play.Until(() => Alliances.GetMemberCount(Alliances.GetAllianceId()) > 1, "shown the members");
        _play.Run(1);
    }

    void Open(AllianceSubScreenType page)
    {
        DialogType.Alliances.OpenDialog(new AllianceContext(page), closeOthers: true);
        _play.WaitFor(DialogType.Alliances);
    }

    /// <summary>Clicks the last row, which is never that of the leader.</summary>
    int SelectOther()
    {
        _play.Rig.Click(Rows.MaxBy(row => row.Index)!);
        _play.Run(1);
        // Guards the assumption about the last row: commands against the player himself would make
        // the callers' checks meaningless.
        Assert.NotEqual(_play.PlayerId, Selected);
        return Selected;
    }

    /// <summary>Builds a marketplace, and chooses goods for another member.</summary>
    UiTradeDialog OpenTrade()
    {
        long player = _play.PlayerId;
        _play.Change(_ => _play.Server.Get<BuildingBook>().Add(player, 20, Shr.BuildingType.BuildingType_MARKETPLACE, 3));
        // The marketplace was added to the server's data only, so the client loads again before
        // the screens are opened.
        _play.Reload();
        OpenMembers();
        SelectOther();
        Click(Commands.m_btSendResources);
        var trade = _play.Seen<UiTradeDialog>();
        // One step on the slider chooses the goods. Callers send this amount or type over it.
        _play.Rig.Click(trade.m_slider.More.Control);
        return trade;
    }

    void Click(Component button)
    {
        // Waits for a button that may still be hidden. With the pauses around it a click takes at
        // least 1.5 of play time, too long for a test that must act during a fade.
        _play.Until(() => button.SceneObject.ActiveInHierarchy, "able to click");
        _play.Run(0.5);
        _play.Rig.Click(button);
        _play.Run(1);
    }

    /// <summary>
    /// Looks up the member's index afresh on each call, so a wait still finds him if his place in
    /// the list changes.
    /// </summary>
    UiAllianceRank RankOf(int member) => Alliances.GetCurrentAllianceMemberRank(Alliances.GetMemberIndex(member));

    MarchRow? March(Shr.MarchType type)
    {
        long player = _play.PlayerId;
        // Reads the server's table and not the client's model. The result is null while the player
        // has no march of this type, which the waits rely on.
        return _play.Ask(world => world.Table<MarchRow>().Of(player).FirstOrDefault(march => march.Type == type));
    }
}
