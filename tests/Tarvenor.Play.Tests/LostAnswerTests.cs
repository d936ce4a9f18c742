/*
 * Loses or delays single answers of the server and checks what the player then sees. A test first
 * names the address whose next exchange is to be disturbed, then acts in the client, and lets a
 * delayed answer go with SetResult. Two tables feed the theories: s_screens holds screens opened
 * for two subjects in turn, s_forms holds windows opened twice around one order. Their delegates
 * receive the test instance, because the tables are static while the rig belongs to one test.
 * Other tests check the server's own state as well, to tell an order that was carried out from one
 * that was not.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Gifts;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Screens.Alliances.Gifts;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Ui.Screens.Alliances.Overlays;
using Tarvenor.Ui.Screens.Alliances.Overviews;
using Tarvenor.Ui.Screens.Bookmarks;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Screens.Spies;
using Tarvenor.Ui.Screens.Trades;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests answers that get lost or come late. Questions are repeated, orders are not, and nobody is led away from what he does by then.
/// `DialogRecoveryTests` looks at all dialogs.</summary>
public sealed class LostAnswerTests : IDisposable
{
    /// <summary>
    /// Part of the message about an order whose answer is missing. Tests look for it on the screen,
    /// or make sure that it is absent after a repeated question.
    /// </summary>
    const string TOLD = "No answer";

    /// <summary>Screens that can be about two subjects, where they ask, and what they show.</summary>
    static readonly Dictionary<string, (string Address, Action<LostAnswerTests, int> Open, Func<LostAnswerTests, object?> Seen)> s_screens = new()
    {
        ["alliance"] = ("list_members", (_, i) => DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(i + 1), closeOthers: true),
            t => t._play.Rig.FindAll<UiAllianceInfoMemberEntry>().Find(row => row.SceneObject.ActiveInHierarchy)?.m_name.Value),
        ["profile"] = ("profile/get", (t, i) => t.OpenProfile(i), t => t._play.Seen<UiPlayerProfileDialog>().m_playerName.Value),
        ["trade"] = ("player_coordinates", (t, i) => t.OpenTrade(i), t => t._play.Seen<UiTradeDialog>().m_marchDuration.Value.Value),
        ["city"] = ("player_coordinates", (t, i) => t._play.Get<UiGotoPlayerSignal>().Dispatch(t.Ally(i)), _ => UiView.Data.CityDataProvider.CityPlayerId),
    };

    /// <summary>Windows that close once the server has carried their order out, by title: its address, how they open, and the button that sends it.</summary>
    static readonly Dictionary<string, (string Address, Action<LostAnswerTests, int> Open, Func<LostAnswerTests, Component> Order)> s_forms = new()
    {
        ["New bookmark"] = ("bookmark/create", (_, _) => UiCreateBookmarkButton.OpenBookmarkDialog(UiBookmarkContext.Create),
            t => t._play.Seen<UiCreateBookmarkScreen>().m_createBtn),
        ["Your new portrait?"] = ("items/use", (t, i) => t.ChoosePortrait(i), t => t._play.Seen<UiChangePlayerAvatarDialog>().m_confirmButton),
        ["Upgrade: Farm"] = ("buildings/upgrade", (t, i) => t.OpenUpgrade(isSelected: i > 0), t => t._play.Seen<UiBuildingOffer>().m_instantButton),
    };

    readonly PlayRig _play = new();

    public LostAnswerTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// The theories take their cases from the keys, so an entry added to a table is tested without
    /// further work.
    /// </summary>
    public static TheoryData<string> Screens => [.. s_screens.Keys];
    public static TheoryData<string> Forms => [.. s_forms.Keys];

    [Fact]
    public void A_mail_is_read_in_spite_of_a_lost_answer()
    {
        _play.Command("mail/seed", ("count", 1));
        DialogType.Mail.OpenDialog(closeOthers: true);
        var mails = UiView.Data.MailDataProvider;
        _play.Until(() => mails.GetId(0) > 0, "with a mail");
        // Set before the report opens, as opening it asks for the text. The five seconds below
        // leave time for the question to be repeated.
        _play.LoseNext("messages/read");
        UiView.SelectionModel.SetSelectedMail(mails.GetId(0), UiMailType.Mail);
        DialogType.Report.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Report);
        _play.RunUntil(() => !_play.Seen<UiReportDialog>().m_loading.ActiveSelf, 5, "shown its text");
        Assert.False(_play.Sees(TOLD));
    }

    /// <summary>The player goes on to somebody else before the answer has come, or before the lost question is repeated.</summary>
    [Theory]
    [MemberData(nameof(Screens))]
    public void A_late_answer_shows_nobody_whom_the_player_has_left(string name)
    {
        var (address, open, seen) = s_screens[name];
        _play.Command("alliance/fill", ("members", 3));
        // What each subject looks like when nothing is disturbed. If both looked the same, the
        // checks below could not tell them apart, hence the comparison that follows.
        object?[] right = [See(0), See(1)];
        Assert.NotEqual(right[0], right[1]);

        var answer = _play.DelayAnswer(address);
        OpenBoth();
        answer.SetResult();
        // Looks 40 times at steps of 0.1 seconds, so that even a short glimpse of the first
        // subject within these four seconds fails the test.
        for (int i = 0; i < 40; i++)
        {
            _play.Run(0.1);
            Assert.NotEqual(right[0], seen(this));
        }
        Assert.Equal(right[1], seen(this));

        _play.LoseNext(address);
        OpenBoth();
        _play.Run(4);           // a lost question is repeated after a second
        Assert.Equal(right[1], seen(this));

        // Opens one subject and waits long enough for its answer before it reads the screen.
        object? See(int subject)
        {
            open(this, subject);
            _play.Run(4);
            return seen(this);
        }

        // Opens both subjects with 0.6 seconds between them. That is less than the second after
        // which a lost question is repeated, so the repetition for the first comes when the second
        // is already open.
        void OpenBoth()
        {
            for (int subject = 0; subject < 2; subject++)
            {
                open(this, subject);
                _play.Run(0.6);
            }
        }
    }

    [Fact]
    public void Who_sends_a_mail_is_told_that_it_may_have_left()
    {
        // The fields are filled silently, so what follows depends on the click on "Send" and not
        // on typing.
        var form = OpenMailForm();
        form.m_user.SetSilently("Mesuka");
        form.m_subject.SetSilently("Hello");
        form.m_body.SetSilently("Good morning");
        _play.Run(1);
        _play.LoseAnswer("messages/create");
        _play.Click("Send");
        _play.RunUntil(() => _play.Sees(TOLD), 5, "told");
    }

    /// <summary>Whoever did so would pay for more spies.</summary>
    [Fact]
    public void Nobody_is_told_to_send_spies_again_who_have_set_out()
    {
        _play.Command("city/max_city");
        var map = new MapPlayer(_play);
        map.Enter();
        map.Open(DialogType.City, thing => thing.Kind == MapThingKind.BotCity);
        _play.Click("Spy");
        _play.WaitFor(DialogType.SetupSpy);
        _play.LoseAnswer("march/spy");
        _play.Rig.Click(_play.Seen<UiSpyConfirmDialog>().m_btConfirm);
        _play.Run(1);
        if (_play.Sees("Yes")) _play.Click("Yes");      // gives up the shield
        // Asks the server first: the march exists although its answer was lost. Only then is the
        // message checked, which must not lead the player to pay twice.
        _play.RunUntil(() => _play.Ask(world => world.Table<MarchRow>().All.Any()), 10, "under way");
        _play.RunUntil(() => _play.Sees(TOLD), 5, "told");
    }

    [Fact]
    public void A_gift_that_was_claimed_is_not_called_missing()
    {
        long player = _play.PlayerId;
        _play.Command("alliance/fill", ("members", 6));
        _play.Let(push =>
        {
            var alliances = _play.Server.Get<AllianceBook>();
            // The kill must come from another member, so the first one who is not the player is
            // taken. This needs the filled alliance; without one, Of would give nothing to read an
            // Id from.
            long hunter = alliances.MembersOf(alliances.Of(player)!.Id).First(member => member.Owner != player).Owner;
            _play.Server.Get<GiftBook>().ShareKill(hunter, "MONSTER_ASSASSIN_FELINE", level: 1, push);
        });
        OpenAlliance(AllianceSubScreenType.AllianceGifts);
        UiAllianceGiftEntry? gift = null;
        // Rows are searched again at each try, and the one found is kept for the click below.
        _play.Until(() => (gift = _play.Rig.FindAll<UiAllianceGiftEntry>().Find(row => row.m_claimableState.ActiveInHierarchy)) != null, "shown the gift");
        _play.Run(1);
        _play.LoseAnswer("claim_gift");
        _play.Rig.Click(gift!.m_claimButton);
        _play.RunUntil(() => _play.Sees(TOLD), 5, "told");
        _play.Click("OK");
        // Five seconds leave time for anything that follows the lost answer. A box that opened now
        // would tell the player that a gift he has received is missing.
        _play.Run(5);
        Assert.False(UiView.MessageBox!.Box.IsOpen);
    }

    [Fact]
    public void The_question_whether_to_disband_closes_with_the_alliance()
    {
        _play.Command("alliance/fill", ("members", 6));
        OpenAlliance(AllianceSubScreenType.AllianceOverview);
        _play.Click("Disband");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiAllianceOverlayDialogDisband>().m_securityInputField);
        // The word is typed into the security field before the order can be confirmed.
        _play.Rig.Type("GOODBYE");
        _play.LoseAnswer("management/disband");
        _play.Rig.Click(_play.Seen<UiAllianceOverlay>().m_confirmButton);
        // The client learns that the alliance is gone although the answer to the order is lost,
        // and the overlay with the question must then go too.
        _play.RunUntil(() => !UiView.Data.AllianceDataProvider.IsPartOfAlliance(), 10, "without an alliance");
        _play.Run(2);
        Assert.True(UiView.OverlayStack!.IsEmpty);
    }

    [Fact]
    public void A_description_that_may_not_have_arrived_need_not_be_written_again()
    {
        _play.Command("alliance/fill", ("members", 6));
        OpenAlliance(AllianceSubScreenType.AllianceOverview);
        var description = _play.Rig.FindAll<UiAllianceInfoDescription>().First(part => part.SceneObject.ActiveInHierarchy);
        _play.Rig.Click(description.m_editIcon.m_button);
        description.m_input.SelectAll();
        _play.Rig.Type("We fish at night");
        _play.LoseNext("edit_description");
        // Ending the input sends the text. The order is lost, so the message appears instead of a
        // confirmation.
        description.m_input.EndEditing();
        _play.RunUntil(() => _play.Sees(TOLD), 5, "told");
        _play.Click("OK");
        _play.Run(1);
        // Opening the editor again must bring back the typed text, not the last one known to be
        // saved.
        _play.Rig.Click(description.m_editIcon.m_button);
        Assert.Equal("We fish at night", description.m_input.Text);
    }

    [Fact]
    public void One_description_can_be_written_while_the_other_is_being_saved()
    {
        _play.Command("alliance/fill", ("members", 6));
        OpenAlliance(AllianceSubScreenType.AllianceOverview);
        UiAllianceInfoDescription[] texts = [.. _play.Rig.FindAll<UiAllianceInfoDescription>().Where(part => part.SceneObject.ActiveInHierarchy)];
        // Both answers are held back, so the second text is written while the first is still
        // unconfirmed. They are released together only after both have been typed.
        var answers = new[] { _play.DelayAnswer("edit_description"), _play.DelayAnswer("edit_internal_description") };
        foreach (var text in texts)
        {
            _play.Rig.Click(text.m_editIcon.m_button);
            _play.Rig.Type("We fish at night");
        }
        texts[1].m_input.EndEditing();
        foreach (var answer in answers) answer.SetResult();
        _play.Run(2);
        // Neither answer may put an older text back into the other field.
        Assert.All(texts, text => Assert.Equal("We fish at night", text.m_input.Text));
    }

    /// <summary>What they open would replace the form without a question.</summary>
    [Theory]
    [InlineData("player_coordinates")]
    [InlineData("product_list")]
    public void A_late_answer_does_not_take_a_mail_from_its_writer(string address)
    {
        // The link to the city is found in a profile, so that case needs the dialog first. The
        // shop is asked for from the top bar.
        if (address == "player_coordinates") DialogType.PlayerProfile.OpenDialog(closeOthers: true);
        _play.Run(1);
        var answer = _play.Delay(address);
        if (address == "player_coordinates") _play.Click("Go to the city");
        else AskForAnkhs();
        _play.Run(1);
        OpenMailForm();
        // The form is open by now. The answer would open the city or the shop, and six seconds
        // give it the chance to do so.
        answer.SetResult();
        _play.Run(6);
        Assert.Equal(DialogType.CreateMail, UiView.DialogManager!.GetCurrentDialogType());
    }

    [Theory]
    [MemberData(nameof(Forms))]
    public void A_late_answer_closes_no_window_that_was_opened_since(string title)
    {
        var (address, open, order) = s_forms[title];
        // The first window sends its order and is closed with Escape; the second is opened before
        // the answer comes. Both have the same title, so a close meant for the first could hit the
        // second.
        var answer = _play.Delay(address);
        open(this, 0);
        _play.Run(1);
        _play.Rig.Click(order(this));
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        open(this, 1);
        _play.Run(1);
        answer.SetResult();
        _play.Run(2);
        Assert.True(_play.Sees(title));
    }

    [Fact]
    public void A_late_shop_does_not_open_in_the_other_scene()
    {
        _play.Run(1);
        var answer = _play.Delay("product_list");
        AskForAnkhs();
        // Entering the map comes between the request and its answer. Invalid as the current type
        // means that no dialog is open.
        new MapPlayer(_play).Enter();
        answer.SetResult();
        _play.Run(3);
        Assert.Equal(DialogType.Invalid, UiView.DialogManager!.GetCurrentDialogType());
    }

    [Fact]
    public void Who_gives_two_orders_during_a_short_outage_stays_in_the_game()
    {
        // A new login replaces the root context, so the same object at the end proves that the
        // game was not started again.
        var context = Context.Root;
        OpenUpgrade();
        _play.KillServer();
        // Each round needs its own message and must let the player go on within a second of
        // closing it. An order that was stuck would block the second round.
        for (int i = 0; i < 2; i++)
        {
            _play.Rig.Click(_play.Seen<UiBuildingOffer>().m_buyButton);
            _play.RunUntil(() => _play.Sees(TOLD), 2, "told");
            _play.Click("OK");
            _play.RunUntil(() => !_play.Sees(TOLD), 1, "free to go on");
        }
        _play.RestartServer();
        _play.RunUntil(() => _play.Application.IsFullConnectivity, 10, "connected again");
        Assert.Same(context, Context.Root);
    }

    [Fact]
    public void A_mail_stays_with_its_writer_while_a_proxy_answers_for_a_server_that_starts_anew()
    {
        OpenMailForm();
        _play.KillServer();
        _play.RestartServer();
        // Set after the restart, so that it applies to the server now running. The player meets
        // 502 first and the real server only when the hook is removed.
        _play.Server.Disturb = http =>
        {
            http.Response.StatusCode = 502;
            return Task.FromResult(true);
        };
        // Sends a request now, so the client runs into the 502 without waiting for a request of
        // its own.
        _play.Get<IStartupDataService>().Hash();
        _play.Run(5);
        _play.Server.Disturb = null;
        _play.PlayUntilCity();
        Assert.Equal(DialogType.CreateMail, UiView.DialogManager!.GetCurrentDialogType());
    }

    /// <summary>Links lead to a profile by id or by name.</summary>
    void OpenProfile(int i)
    {
        // Subjects 0 and 1 are two different bots. The first is opened by id and the second by
        // name, so one run covers both signals.
        var bot = _play.Ask(_ => _play.Server.Get<BotPopulation>().All[i]);
        UiView.DialogManager!.CloseAll(immediate: false);
        if (i == 0) _play.Get<UiOpenPlayerProfileByIdSignal>().Dispatch((int)bot.Id);
        else _play.Get<UiOpenPlayerProfileByNameSignal>().Dispatch(bot.Name);
    }

    void OpenTrade(int i)
    {
        // The members page is opened only when it is not there yet. For the second subject only
        // the overlay is replaced, which is the change the test is about.
        if (UiView.DialogManager!.GetCurrentDialogType() != DialogType.Alliances) OpenAlliance(AllianceSubScreenType.AllianceMembers);
        UiView.OverlayStack!.Close(OverlayType.Trade, immediate: true);
        UiView.OverlayStack.Push(OverlayType.Trade, new TradeContext(Ally(i)));
    }

    /// <summary>
    /// Id of the member at this place when the player is left out: among the player, A and B, 0
    /// gives A and 1 gives B. ElementAt throws when there are too few others, so the alliance has
    /// to be filled first.
    /// </summary>
    int Ally(int i)
    {
        long player = _play.PlayerId;
        var alliances = _play.Server.Get<AllianceBook>();
        return _play.Ask(_ => (int)alliances.MembersOf(alliances.Of(player)!.Id).Where(member => member.Owner != player).ElementAt(i).Owner);
    }

    /// <summary>
    /// With isSelected the building is taken as still selected from the first opening, and only its
    /// action button is clicked.
    /// </summary>
    void OpenUpgrade(bool isSelected = false)
    {
        if (!isSelected) _play.ClickBuilding(slot: 25);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
    }

    void ChoosePortrait(int i)
    {
        // Only the first call adds the items and opens the dialog. The second relies on the dialog
        // being there again after Escape has closed the confirmation.
        if (i == 0) _play.Command("items/add", new Req.ItemBuy { itemId = "ITEM_SPECIAL_AVATAR", amount = 2 });
        if (i == 0) DialogType.ChangeAvatar.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.ChangeAvatar);
        _play.Run(0.5);
        // The first active entry is skipped: 0 takes the second and 1 the third, so the two
        // windows are about different portraits.
        _play.Rig.Click(_play.Rig.FindAll<UiChangePlayerAvatarEntry>().Where(entry => entry.SceneObject.ActiveInHierarchy).ElementAt(i + 1).m_button);
    }

    /// <summary>
    /// Clicks the button of this resource in the top bar, which makes the client ask for the
    /// product list.
    /// </summary>
    void AskForAnkhs() => _play.Rig.Click(_play.Rig.FindAll<UiTopBarResourceButton>().First(button => button.m_resource == UiResourceType.Ankh).m_button);

    UiCreateMail OpenMailForm()
    {
        DialogType.CreateMail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.CreateMail);
        return _play.Seen<UiCreateMail>();
    }

    /// <summary>
    /// Opens the alliance dialog on the given page and gives it a second to settle before callers
    /// search it or click in it.
    /// </summary>
    void OpenAlliance(AllianceSubScreenType page)
    {
        DialogType.Alliances.OpenDialog(new AllianceContext(page), closeOthers: true);
        _play.WaitFor(DialogType.Alliances);
        _play.Run(1);
    }
}
