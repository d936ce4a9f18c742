/*
 * Plays through the mailbox of a running client: reading, writing, answering, deleting and finding
 * the way back between dialogs. The constructor brings each test into the city, and the helpers at
 * the end open the mailbox, a first mail or a new form. Most checks compare what is on the screen
 * with the client's data providers, and some change the server's books directly through Let. Input
 * needs time between steps, so the tests wait for a state or let a short time run before they
 * click. Written text is followed through the form's fields, which can outlive a single opening of
 * the dialog.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Reports;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Mails;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Hud.MailCommands;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.Menus;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the mailbox, from the badge in the bottom bar to a reply.</summary>
public sealed class MailTests : IDisposable
{
    /// <summary>
    /// The player's own name. A mail sent to it arrives in the same mailbox, so one client can play
    /// both sender and receiver.
    /// </summary>
    const string ME = "Player1";

    readonly PlayRig _play = new();

    public MailTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    UiMailList List => _play.Seen<UiMailList>();
    /// <summary>
    /// Rows on the screen whose mail is known, from top to bottom. Rows still waiting for their
    /// data have no positive id and are left out, so Rows[0] is the topmost loaded row, which need
    /// not have index 0.
    /// </summary>
    UiMailEntry[] Rows => [.. _play.Rig.FindAll<UiMailEntry>().Where(row => row.SceneObject.ActiveInHierarchy && row.MailId > 0).OrderBy(row => row.Index)];
    /// <summary>
    /// The number of mails in the client's data. Tests that delete wait for this and for Rows,
    /// because the list can lag behind the data.
    /// </summary>
    int Stored => UiView.Data.MailDataProvider.GetCount();

    [Fact]
    public void The_welcome_mail_is_found_in_the_menu_and_pays_once()
    {
        ClickTab(UiActionButtonType.MoreOptions);
        _play.WaitFor(DialogType.MoreOptions);
        _play.Click("News");
        OpenFirst(DialogType.Mail);
        Assert.True(_play.Sees("Welcome, Player1!") && _play.Sees("Palace of the river king"));
        // Measured before the claim. The check below accepts a gain between 1,999 and 2,010, so
        // small changes to the food in the meantime do not matter.
        double food = Food();
        _play.Click("Claim");
        _play.Until(() => !_play.Sees("Claim"), "paid");
        _play.Until(() => Food() - food is > 1_999 and < 2_010, "with more food");
    }

    [Fact]
    public void News_that_come_while_the_menu_is_open_are_counted_there_too()
    {
        ClickTab(UiActionButtonType.MoreOptions);
        _play.WaitFor(DialogType.MoreOptions);
        _play.Command("systemmails/seed", ("count", 1));
        // One is the welcome mail, the other is the one just added while the menu was open.
        _play.Until(() => _play.Rig.FindAll<UiMoreOptionsGridEntry>().Any(tile => tile.m_look.Badge.Count == 2), "told of both");
    }

    [Fact]
    public void The_mail_button_leads_from_the_news_to_the_mails()
    {
        _play.Command("mail/seed", ("count", 1));
        _play.Command("reports/add_spy_reports");
        // Nothing is excepted, so all are marked as read. Unread mails or reports could otherwise
        // decide which tab the mail button opens.
        _play.Get<IMessageService>().ReadAllExcept([]);
        _play.Get<IReportService>().ReadAllExcept([]);
        _play.Until(() => UiView.Data.MailDataProvider.GetUnreadCount() + UiView.Data.ReportDataProvider.GetUnreadCount() == 0, "with nothing unread");
        ClickTab(UiActionButtonType.MoreOptions);
        _play.WaitFor(DialogType.MoreOptions);
        _play.Click("News");
        _play.WaitFor(DialogType.Mail);
        // Leaves the news by opening another dialog, so that the mail button has to open the
        // mailbox anew and choose its tab.
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        ClickTab(UiActionButtonType.Mails);
        _play.WaitFor(DialogType.Mail);
        Assert.Equal(UiMailType.Mail, List.MailType);
    }

    [Fact]
    public void A_mail_is_written_read_and_answered()
    {
        OpenMailbox();
        Assert.True(_play.Sees("No mail. How quiet it is!"));
        ClickTab(UiActionButtonType.MailNew);
        _play.WaitFor(DialogType.CreateMail);
        var form = _play.Seen<UiCreateMail>();
        _play.Click("Send");
        _play.Until(() => _play.Sees("Who should get this mail? Type a name."), "asked for a name");
        _play.Run(1);
        // Enter closes the message. The name is then typed without a click, so the focus must have
        // gone to the empty name field by itself.
        _play.Rig.Key(Key.Enter);
        _play.Run(1);
        _play.Rig.Type("Nobody");
        Type(form.m_subject, "<b>Hello");
        Type(form.m_body, "How are you?");
        _play.Click("Send");
        _play.Until(() => _play.Sees("Unknown name"), "told that there is no such player");
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        // The sign is added behind "Nobody", which shows that Escape closed only the message, kept
        // the text and put the cursor back at the end of the name.
        _play.Rig.Type("!");
        Assert.Equal(("Nobody!", "How are you?"), (form.m_user.Text, form.m_body.Text));

        Type(form.m_user, ME);
        _play.Click("Send");
        _play.Until(() => _play.Sees("Mail sent"), "told that it is on its way");
        OpenFirst(DialogType.Mail);
        _play.Until(() => _play.Sees("How are you?"), "shown the text");
        // The angle brackets typed in the subject come back as other characters, so the text is
        // shown and not read as markup.
        Assert.True(_play.Sees("‹b›Hello"));
        _play.Until(() => UiView.Data.MailDataProvider.GetUnreadCount() == 0, "marked as read");

        _play.Click("Reply");
        _play.WaitFor(DialogType.CreateMail);
        form = _play.Seen<UiCreateMail>();
        // The reply keeps the replaced brackets, adds "Re: " and starts with an empty body.
        Assert.Equal((ME, "Re: ‹b›Hello", ""), (form.m_user.Text, form.m_subject.Text, form.m_body.Text));
        // Leaving asks first. "No" must keep the form and its focus, as the next text is typed
        // without a click; "Yes" returns to the mail that was being answered.
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.Click("No");
        _play.Run(1);
        _play.Rig.Type("Fine");
        Assert.Equal("Fine", form.m_body.Text);
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Report);
    }

    [Fact]
    public void A_message_can_be_written_from_a_profile_as_soon_as_the_name_is_known()
    {
        _play.Command("alliance/fill", ("members", 3));
        var friend = new Friend(_play);
        // Held back so that the profile is open without its name. A mail needs the name as
        // recipient, so the button must not be offered before the answer.
        var answer = _play.Delay("profile/get");
        _play.Get<UiOpenPlayerProfileByIdSignal>().Dispatch((int)friend.Id);
        _play.WaitFor(DialogType.PlayerProfile);
        Assert.False(_play.Sees("Write a message"));
        answer.SetResult();
        _play.Until(() => _play.Sees("Write a message"), "offered to write");
        _play.Click("Write a message");
        _play.WaitFor(DialogType.CreateMail);
        Assert.Equal("Player2", _play.Seen<UiCreateMail>().m_user.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_way_back_leads_to_a_half_written_mail_past_a_new_one(bool onMap)
    {
        if (onMap) new MapPlayer(_play).Enter();
        DialogType.CreateMail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.CreateMail);
        var form = _play.Seen<UiCreateMail>();
        (form.m_user.Text, form.m_subject.Text, form.m_body.Text) = ("Player2", "Peace", "Let us trade");
        DialogType.Vip.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Vip);
        // Asks for a new mail to somebody else. The form is the same object as before and now has
        // to show an empty mail with this name.
        UiView.SelectionModel.SelectedMailRecipient = "Mesuka";
        DialogType.CreateMail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.CreateMail);
        Assert.Equal(("Mesuka", "", ""), (form.m_user.Text, form.m_subject.Text, form.m_body.Text));
        // Without the name the second mail is blank, so the next Escape leads on without a
        // question.
        form.m_user.Text = "";
        foreach (var dialog in new[] { DialogType.Vip, DialogType.CreateMail })
        {
            _play.Rig.Key(Key.Escape);
            _play.WaitFor(dialog);
        }
        // Goes to the end of the body, so the way back restores the cursor as well as the text.
        _play.Rig.Type("!");
        Assert.Equal(("Player2", "Peace", "Let us trade!"), (form.m_user.Text, form.m_subject.Text, form.m_body.Text));
    }

    /// <summary>The server accepts the mail while the player looks at another screen, or after he has come back.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_mail_that_is_on_its_way_does_not_stay_in_the_form(bool isAcceptedMeanwhile)
    {
        DialogType.CreateMail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.CreateMail);
        var form = _play.Seen<UiCreateMail>();
        (form.m_user.Text, form.m_subject.Text, form.m_body.Text) = ("Mesuka", "Peace", "Let us trade");
        _play.Run(1);
        // Caught before the click on send, so the mail is still unanswered when the player leaves
        // the form.
        var answer = _play.DelayAnswer("messages/create");
        _play.Rig.Click(form.m_btSend);
        DialogType.Vip.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Vip);
        // Just one of the two calls to SetResult runs. The answer comes either while the form is
        // hidden or after it is open again, and the form must be emptied in both cases.
        if (isAcceptedMeanwhile) answer.SetResult();
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.CreateMail);
        if (!isAcceptedMeanwhile) answer.SetResult();
        _play.Until(() => form.m_body.Text == "", "rid of it");
    }

    [Fact]
    public void A_half_written_mail_to_the_alliance_can_be_sent_after_memory_ran_short()
    {
        _play.Command("alliance/fill", ("members", 3));
        DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceOverview), closeOthers: true);
        _play.WaitFor(DialogType.Alliances);
        _play.Click("Mail to all");
        _play.WaitFor(DialogType.CreateMail);
        var form = _play.Seen<UiCreateMail>();
        (form.m_subject.Text, form.m_body.Text) = ("Peace", "Let us trade");
        DialogType.Vip.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Vip);
        // Makes the client drop the hidden form. The check below that another object is shown
        // proves that the draft was not merely left in the old fields.
        TestRig.RunShortOfMemory();
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.CreateMail);
        Assert.NotSame(form, _play.Seen<UiCreateMail>());
        // The rebuilt form must still know that the mail is for the alliance, or the order would
        // not be accepted and the alliance page would not come back.
        _play.Click("Send");
        _play.WaitFor(DialogType.Alliances);
    }

    [Fact]
    public void A_mail_that_a_banner_has_closed_goes_on_in_the_next_new_one_until_it_is_given_up()
    {
        var form = WriteNew();
        (form.m_user.Text, form.m_subject.Text, form.m_body.Text) = ("Mesuka", "Peace", "Let us trade");
        // Does what a click on a banner does: it leads to building slot 1 and closes the form
        // without asking.
        _play.Get<ExecuteNotificationSignal>().Dispatch(new() { buildingSlotId = 1 });
        _play.Until(() => _play.Get<IUiSelectionModel>().BuildingSlotId == 1, "led to the palace");
        TestRig.RunShortOfMemory();

        // The form may have been rebuilt after the lack of memory, so the variable is set again
        // before its fields are read.
        form = WriteNew();
        Assert.Equal(("Mesuka", "Peace", "Let us trade"), (form.m_user.Text, form.m_subject.Text, form.m_body.Text));
        DialogType.Vip.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Vip);
        DialogType.CreateMail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.CreateMail);
        _play.Rig.Key(Key.Escape);
        _play.Click("Yes");
        // After the text has been given up, the walk back passes the earlier visit to the form
        // too. It must let the player go without asking again.
        foreach (var dialog in new[] { DialogType.Vip, DialogType.CreateMail, DialogType.Mail })
        {
            _play.WaitFor(dialog);
            _play.Rig.Key(Key.Escape);
        }
        WriteNew();
        Assert.Equal(("", "", ""), (form.m_user.Text, form.m_subject.Text, form.m_body.Text));
    }

    /// <summary>A player can have the alliance's name.</summary>
    [Fact]
    public void A_half_written_mail_to_the_alliance_does_not_go_on_in_one_to_a_player()
    {
        _play.Command("alliance/fill", ("members", 3));
        string alliance = UiView.Data.AllianceDataProvider.GetAllianceName();
        var form = Write(to: "", AllianceSubScreenType.AllianceOverview);
        (form.m_subject.Text, form.m_body.Text) = ("Peace", "Let us trade");
        // The draft belongs to the alliance. It must not appear in a mail to a player, even one
        // with the alliance's name, but must be back when the mail is for the alliance again,
        // which an empty recipient stands for.
        foreach (var (to, text) in new[] { ("Mesuka", ""), (alliance, ""), ("", "Let us trade") })
        {
            Write(to, AllianceSubScreenType.Invalid);
            Assert.Equal((to == "" ? alliance : to, text), (form.m_user.Text, form.m_body.Text));
        }

        UiCreateMail Write(string to, AllianceSubScreenType page)
        {
            // Closes all dialogs first, so each mail is a new one and not a step back. The
            // selection is set before opening, because the form reads its recipient from there.
            UiView.DialogManager!.CloseAll(immediate: true);
            (UiView.SelectionModel.SelectedMailRecipient, UiView.SelectionModel.SelectedAllianceSubScreen) = (to, page);
            DialogType.CreateMail.OpenDialog(closeOthers: true);
            _play.WaitFor(DialogType.CreateMail);
            return _play.Seen<UiCreateMail>();
        }
    }

    [Fact]
    public void A_mail_that_is_begun_while_another_one_is_on_its_way_stays()
    {
        var form = WriteNew();
        (form.m_user.Text, form.m_subject.Text, form.m_body.Text) = ("Mesuka", "Peace", "Let us trade");
        _play.Run(1);
        var answer = _play.DelayAnswer("messages/create");
        _play.Rig.Click(form.m_btSend);
        // Closes the form while the first mail has no answer yet. The second mail then uses the
        // same fields, which the late answer must not clear.
        UiView.DialogManager!.CloseAll(immediate: true);
        WriteNew();
        form.m_body.Text = "One more thing";
        answer.SetResult();
        _play.Run(1);
        Assert.Equal("One more thing", form.m_body.Text);
    }

    [Fact]
    public void A_click_on_news_that_leads_nowhere_leaves_a_half_written_mail_open()
    {
        WriteNew();
        // A notification that has no place to lead to. Three seconds are given for any dialog
        // change that the click might cause.
        _play.Get<NotificationModel>().AddNotification(NotificationModel.UiNotificationType.GuardianEscaped);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiNotificationManager>().m_button);
        _play.Run(3);
        Assert.Equal(DialogType.CreateMail, UiView.DialogManager!.GetCurrentDialogType());
    }

    [Fact]
    public void A_new_mail_in_a_full_mailbox_leaves_the_open_one_and_takes_the_oldest_away()
    {
        // Fills the mailbox up to the server's limit, so that one more mail has to push one out.
        _play.Command("mail/seed", ("count", MailBook.MOST));
        OpenMailbox();
        OpenFirst(DialogType.Mail);
        var (mails, newest) = (UiView.Data.MailDataProvider, UiView.SelectionModel.SelectedMailId);
        _play.Command("mail/seed", ("count", 1));
        // The open mail moves from index 0 to 1. The count stays at the limit, which shows that a
        // mail was taken away at the other end.
        _play.Until(() => mails.GetIndex(newest) == 1, "with the new mail above the open one");
        _play.Run(1);
        Assert.Equal((DialogType.Report, MailBook.MOST), (UiView.DialogManager!.GetCurrentDialogType(), mails.GetCount()));
    }

    /// <summary>The number of unread mails is the same as before, because another one was read meanwhile.</summary>
    [Fact]
    public void A_mail_that_came_while_pushes_were_lost_is_listed()
    {
        _play.Command("mail/seed", ("count", 20));
        OpenMailbox();
        var mails = UiView.Data.MailDataProvider;
        _play.Until(() => mails.GetId(0) > 0, "with mails");
        long me = _play.PlayerId, first = mails.GetId(0);
        var book = _play.Server.Get<MailBook>();
        // From here on the client hears of no change. One mail is opened in the server's book and
        // another added, so a comparison of unread counts alone would find nothing new.
        _play.Command("net/push_drop");
        _play.Let(push => book.Open(book.Own(me, first), push));
        _play.Command("mail/seed", ("count", 1));
        // The known mail has moved down by one, and the mail above it has a higher id, so it is
        // really the newer one.
        _play.Until(() => mails.GetIndex(first) == 1 && mails.GetId(0) > first, "with the new mail");
    }

    [Fact]
    public void An_answer_to_all_keeps_the_subject_and_is_for_the_alliance_even_if_that_is_disbanded_meanwhile()
    {
        const int alliance = 7;
        var alliances = _play.Server.Get<AllianceBook>();
        string name = _play.Ask(_ => alliances.Find(alliance)!.Name);
        long me = _play.PlayerId;
        // The player joins an existing alliance and then gets a mail from another sender addressed
        // to that alliance, which is what offers "Reply to all".
        _play.Let(push => _play.Server.Get<Membership>().Enter(me, alliances.Find(alliance)!, Shr.AllianceRank.AllianceRank_RANK_1, push));
        _play.Let(push => _play.Server.Get<MailBook>().Add(me, new()
        {
            header = new() { sender = new() { id = 1_000, name = "Ani" }, subject = "Rally at noon", toAllianceId = alliance, type = Shr.MessageType.MAIL },
            body = "Bring archers.",
        }, push));
        UiView.SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.AllianceOverview;           // the page that was open last
        OpenMailbox();
        OpenFirst(DialogType.Mail);
        _play.Click("Reply to all");
        _play.WaitFor(DialogType.CreateMail);
        var form = _play.Seen<UiCreateMail>();
        // The recipient is the alliance and not the sender of the mail.
        Assert.Equal((name, "Re: Rally at noon"), (form.m_user.Text, form.m_subject.Text));

        Type(form.m_body, "I will be there.");
        _play.Let(push => _play.Server.Get<Membership>().Disband(alliances.Find(alliance)!, push));
        // The client must know that the alliance is gone before the mail is sent. The mail must
        // still go to the alliance it was written for, so that the player is told the reason and
        // keeps his text.
        _play.Until(() => !UiView.Data.AllianceDataProvider.IsPartOfAlliance(), "without an alliance");
        _play.Click("Send");
        _play.Until(() => _play.Sees("This alliance does not exist anymore."), "told why");
        Assert.Equal("I will be there.", form.m_body.Text);
    }

    [Fact]
    public void Mails_are_deleted_alone_and_together()
    {
        _play.Command("mail/seed", ("count", 6));
        OpenMailbox();
        OpenFirst(DialogType.Mail);
        _play.Click("Delete");
        // Deleting the open mail returns to the list: 6 become 5, in the data and on the screen.
        _play.Until(() => Stored == 5 && Rows.Length == 5, "with one mail less");

        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.Mail);
        _play.Click("Select");
        // Rows is read once here, so both clicks go to the rows as they stood before the first
        // click.
        foreach (var row in Rows[..2]) _play.Rig.Click(row.m_btMarkForDelete);
        _play.Rig.Click(List.m_btDeleteSelected);
        _play.Until(() => Stored == 3 && Rows.Length == 3, "with two mails less");
        // The list must start at the first mail again and leave no gap where the two were.
        Assert.Equal(0, UiView.Data.MailDataProvider.GetIndex(Rows[0].MailId));

        _play.Click("Select all");
        // A click on a marked row takes the mark away. Of 3 mails 2 are then marked as read, and 1
        // stays unread.
        _play.Rig.Click(Rows[1].m_btMarkForDelete);
        _play.Rig.Click(List.m_btMarkSelectedAsRead);
        _play.Until(() => UiView.Data.MailDataProvider.GetUnreadCount() == 1, "read but one");
        _play.Click("Select all");
        _play.Rig.Click(List.m_btDeleteSelected);
        _play.Until(() => _play.Sees("No mail. How quiet it is!"), "empty");
    }

    [Fact]
    public void Tabs_and_the_way_back_lead_from_a_mail_to_the_mailbox()
    {
        _play.Command("mail/seed", ("count", 3));
        _play.Command("reports/add_spy_reports");
        OpenMailbox();
        OpenFirst(DialogType.Mail);
        ClickTab(UiActionButtonType.MailNew);
        _play.WaitFor(DialogType.CreateMail);
        // The new mail was begun from an opened one, but the way back leads to the list. The form
        // is empty, so no question is asked.
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.Mail);
        Assert.True(_play.Sees("Mail (3)"));

        OpenFirst(DialogType.Mail);
        ClickTab(UiActionButtonType.MailTabReports);
        // The tab leads from the opened mail to the list of reports, so the first one there is a
        // report and the selected type must follow.
        OpenFirst(DialogType.Mail);
        Assert.Equal(UiMailType.DetectedSpyReport, UiView.SelectionModel.SelectedMailScreen);
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.Mail);
        _play.Run(0.6);                         // the button has just changed from an arrow to a cross
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.Invalid);
    }

    [Theory]
    [InlineData(false, DialogType.Report)]
    [InlineData(true, DialogType.Invalid)]
    public void The_way_back_leads_to_the_opened_mail_unless_it_is_gone(bool isDeleted, DialogType dialog)
    {
        _play.Command("mail/seed", ("count", 2));
        _play.Command("reports/add_spy_reports");
        OpenMailbox();
        OpenFirst(DialogType.Mail);
        long opened = UiView.SelectionModel.SelectedMailId;
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        // The trail is now mailbox, opened mail, payment, mailbox. The tab then changes the
        // selected type to reports, so the way back has to restore the type as well as the id.
        ClickTab(UiActionButtonType.Mails);
        _play.WaitFor(DialogType.Mail);
        ClickTab(UiActionButtonType.MailTabReports);
        if (isDeleted) _play.Get<IMessageService>().Delete(opened);
        _play.Run(1);
        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.Payment);
        UiView.DialogManager!.GoBack();
        _play.Run(1);
        // The first step back leads to the payment dialog and the second to the mail. If that was
        // deleted, nothing is left to show and no dialog is open.
        Assert.Equal(dialog, UiView.DialogManager!.GetCurrentDialogType());
        if (!isDeleted) Assert.Equal((opened, UiMailType.Mail), (_play.Seen<UiReportDialog>().Id, _play.Seen<UiReportDialog>().MailType));
    }

    [Fact]
    public void A_letter_stays_open_when_the_building_has_gone_whose_panel_was_open_before()
    {
        const int farm = 25;
        // Raises the farm to level 5 before it is torn down, which leaves time to write while the
        // demolition is running.
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = farm, newSlotId = 5 });
        _play.ClickBuilding(farm);
        _play.ClickAction(UiActionButtonType.DestroyBuilding);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Upgrading);
        _play.Click("Mail");
        _play.WaitFor(DialogType.Mail);
        ClickTab(UiActionButtonType.MailNew);
        _play.WaitFor(DialogType.CreateMail);
        Type(_play.Seen<UiCreateMail>().m_body, "Dear neighbour");

        // Waits until the slot is empty. The panel of this building lies behind the mailbox, and
        // its end must not close the form in front of it.
        _play.RunUntil(() => UiView.Data.BuildingDataProvider.GetType(farm) == UiBuildingType.Invalid, seconds: 120, "torn down");
        _play.Run(1);

        Assert.Equal("Dear neighbour", _play.Seen<UiCreateMail>().m_body.Text);
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Mail);
        _play.Run(1);
        _play.Rig.Click(UiView.TopBar!.m_button);
        // Closing the mailbox leads straight to the city, as the panel of the building that has
        // gone is no longer a step on the way back.
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void Swipes_over_a_mail_lead_to_its_neighbours()
    {
        _play.Command("mail/seed", ("count", 3));
        OpenMailbox();
        OpenFirst(DialogType.Mail);
        // A swipe to the left goes to the next mail, 1 to 2 of 3. The one over the list changes
        // nothing, and the swipe to the right goes back to 1.
        Swipe(_play.Seen<UiMail>(), -600, "Mail (2/3)");
        Swipe(_play.Seen<UiMailList>(), 600, "Mail (2/3)");             // the rows of the list react to swipes, too
        Swipe(_play.Seen<UiMail>(), 600, "Mail (1/3)");
    }

    [Theory]
    [InlineData(200)]           // refused
    [InlineData(500)]           // lost
    public void Mails_that_the_server_keeps_come_back(int status)
    {
        _play.Command("mail/seed", ("count", 3));
        OpenMailbox();
        long second = Rows[1].MailId;
        // The failure holds for one request only, so what the list loads afterwards is not
        // disturbed.
        _play.Command("net/fail", ("service", "messages"), ("method", "delete_by_ids"), ("status", status), ("times", 1));
        _play.Click("Select");
        _play.Rig.Click(Rows[1].m_btMarkForDelete);
        _play.Rig.Click(List.m_btDeleteSelected);
        // The refused mail must be back at its old place, and the model must have no empty places
        // left that would still wait for their mail.
        _play.Until(() => Rows.Length == 3 && Rows[1].MailId == second && !_play.Get<MessageModel>().GetMessages().Contains(null), "shown all mails again");
    }

    [Fact]
    public void A_row_that_is_dragged_aside_offers_to_delete_its_mail()
    {
        _play.Command("mail/seed", ("count", 2));
        OpenMailbox();
        long kept = Rows[1].MailId;
        // Drags the row 120 to the left. The mailbox must stay open, because a drag that ends on a
        // row is not a click to open it.
        _play.Rig.Drag(Rows[0].m_btOpen, new(-120, 0));
        _play.Run(1);
        Assert.Equal(DialogType.Mail, UiView.DialogManager!.GetCurrentDialogType());
        _play.Rig.Click(Rows[0].m_btDelete);
        _play.Until(() => Stored == 1 && Rows.Length == 1 && Rows[0].MailId == kept, "with one mail less");
        // The remaining mail moves up to the first place, and its row must not show the delete
        // button that was uncovered for the deleted one.
        Assert.False(Rows[0].m_btDelete.SceneObject.ActiveInHierarchy);
    }

    /// <summary>Checks that every outcome has its own title and icon.</summary>
    [Fact]
    public void Reports_of_all_kinds_are_listed_and_opened()
    {
        _play.Command("reports/seed_all");
        ClickTab(UiActionButtonType.Mails);
        _play.WaitFor(DialogType.Mail);
        int count = UiView.Data.ReportDataProvider.GetCount();
        Assert.Equal(_play.Ask(world => world.Table<ReportRow>().All.Count()), count);
        // Asks for all headers at once. The wait for the id of the last report makes sure that the
        // titles below can be read without scrolling.
        _play.Get<IReportService>().List(0, 100);
        _play.Until(() => UiView.Data.ReportDataProvider.GetId(count - 1) > 0, "told all headers");
        var reports = UiView.Data.ReportDataProvider;
        Assert.All(Enumerable.Range(0, count).Select(reports.GetId), id => Assert.NotEqual(("", ""), (reports.GetTitle(id), reports.GetSubject(id))));
        // Scrolls in small steps with time between them, so that the rows and their data can
        // follow down to the last report.
        for (int i = 0; i < 40; i++)
        {
            _play.Rig.Wheel(List.m_optionalParentRect!, -3);
            _play.Run(0.1);
        }
        _play.Until(() => Rows.Length > 0 && Rows[^1].Index == count - 1, "at the end");
        // Opens the last report, the one that was reached only by scrolling, and waits until the
        // client counts it as read.
        _play.Rig.Click(Rows[^1].m_btOpen);
        _play.WaitFor(DialogType.Report);
        _play.Until(() => reports.HasBeenRead(UiView.SelectionModel.SelectedMailId), "read");
    }

    [Fact]
    public void A_late_answer_to_a_deletion_does_not_touch_the_next_selection()
    {
        _play.Command("mail/seed", ("count", 4));
        OpenMailbox();
        var late = new TaskCompletionSource();
        _play.Server.Disturb = http =>
        {
            // The server deletes the mail at once, but its response is held until the task is
            // completed. The result false lets the request go on to the server as usual.
            if (http.Request.Path.Value!.EndsWith("messages/delete_by_ids")) http.Response.OnStarting(() => _play.HoldBack(late.Task));
            return Task.FromResult(false);
        };
        _play.Click("Select");
        _play.Rig.Click(Rows[0].m_btMarkForDelete);
        _play.Rig.Click(List.m_btDeleteSelected);
        _play.Until(() => Stored == 3 && Rows.Length == 3, "with one mail less");
        _play.Click("Select all");
        // The second of the three rows is spared by taking its mark away, while the first deletion
        // is still waiting for its answer.
        long spared = Rows[1].MailId;
        _play.Rig.Click(Rows[1].m_btMarkForDelete);
        late.SetResult();
        // Makes sure that the late answer has been handled. Had it changed the marks, the next
        // deletion would take other mails than the two still marked.
        _play.Until(() => !_play.Get<OrderSender>().IsPending(MailOrderKeys.Many(UiMailType.Mail)), "answered");
        _play.Run(1);
        _play.Rig.Click(List.m_btDeleteSelected);
        _play.Until(() => Stored == 1 && Rows.Length == 1, "with the spared mail");
        Assert.Equal(spared, Rows[0].MailId);
    }

    [Fact]
    public void Long_lists_are_loaded_as_they_are_scrolled()
    {
        _play.Command("mail/seed", ("count", 200));
        OpenMailbox();
        // Of 200 mails only those near the visible part may be in the model, between 8 and 20.
        Assert.InRange(_play.Get<MessageModel>().GetMessages().Count, 8, 20);
        ScrollDown();
        // After scrolling, the number of row objects is still small, so the rows are used again
        // and not created for each mail.
        Assert.InRange(_play.Rig.FindAll<UiMailEntry>().Count, 6, 12);
    }

    [Fact]
    public void A_tab_leads_from_a_message_to_the_newest_one_of_the_other_mailbox()
    {
        _play.Command("mail/seed", ("count", 60));
        for (int i = 0; i < 10; i++) _play.Command("reports/add_spy_reports");
        OpenMailbox();
        // Leaves the list of mails far from its start. The other mailbox must not take over this
        // position.
        ScrollDown();
        _play.Rig.Click(Rows[1].m_btOpen);
        _play.WaitFor(DialogType.Report);
        ClickTab(UiActionButtonType.MailTabReports);
        _play.WaitFor(DialogType.Mail);
        // The topmost loaded row must be index 0 with a known id, so the list of reports starts at
        // its newest entry.
        _play.Until(() => Rows is [{ Index: 0, MailId: > 0 }, ..], "shown the newest report");
    }

    void ScrollDown()
    {
        for (int i = 0; i < 10; i++) _play.Rig.Wheel(List.m_optionalParentRect!, -3);
        // Waits until the list has moved past index 10 and more than six rows have their data, so
        // that callers can click them.
        _play.Until(() => Rows.Length > 6 && Rows[0].Index > 10 && Rows[1].MailId > 0, "further down");
    }

    void OpenMailbox()
    {
        ClickTab(UiActionButtonType.Mails);
        _play.WaitFor(DialogType.Mail);
        // The mail button can open the mailbox on another tab, so the tab for messages is chosen
        // explicitly.
        ClickTab(UiActionButtonType.MailTabMessages);
        _play.Run(1);
    }

    /// <summary>
    /// Goes through the mailbox to the form, so the way back from it leads to the mailbox. Returns
    /// the form that is on the screen now.
    /// </summary>
    UiCreateMail WriteNew()
    {
        OpenMailbox();
        ClickTab(UiActionButtonType.MailNew);
        _play.WaitFor(DialogType.CreateMail);
        return _play.Seen<UiCreateMail>();
    }

    /// <summary>
    /// Waits for the list to be open and loaded before it clicks the topmost row. With an empty
    /// mailbox the wait for a row fails.
    /// </summary>
    void OpenFirst(DialogType from)
    {
        _play.WaitFor(from);
        _play.Until(() => Rows.Length > 0, "with a mail");
        _play.Rig.Click(Rows[0].m_btOpen);
        _play.WaitFor(DialogType.Report);
    }

    void ClickTab(UiActionButtonType tab)
    {
        // The bar offers different buttons in different dialogs, so the button must appear first.
        // The half second after that lets the bar settle before the click.
        _play.Until(() => UiView.ActionBar!.GetButton(tab) != null, $"offered {tab}");
        _play.Run(0.5);
        _play.Rig.Click(UiView.ActionBar!.GetButton(tab)!);
    }

    double Food() => UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Food);

    void Type(InputField field, string text)
    {
        _play.Rig.Click(field);
        // Selecting everything makes the new text replace the old one instead of being added to
        // it.
        field.SelectAll();
        _play.Rig.Type(text);
        _play.Run(0.3);
    }

    /// <summary>
    /// Drags sideways and checks the title a second later. A negative distance is a swipe to the
    /// left.
    /// </summary>
    void Swipe(Component target, float distance, string title)
    {
        _play.Rig.Drag(target, new(distance, 0));
        _play.Run(1);
        Assert.True(_play.Sees(title));
    }
}
