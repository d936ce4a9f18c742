/*
 * Lays out the mailbox column and, beside it, a card that can hold a loading sign, a mail or a
 * report between a common head and foot. Fill creates the frame and the list, then adds
 * UiReportDialog, whose callback runs the helper methods in order. Each helper adds its part to
 * the card and stores the controls in the view's fields. The order matters, because Mail extends
 * an array that Head creates and the report content is given the foot row.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Builds the opened message beside the mailbox.</summary>
[SceneBuilder("Dialog.Report")]
sealed class ReportScene : FullScreenScene
{
    const float REWARD = 96, DELETE = 232;
    /// <summary>More lines than the longest mail can have.</summary>
    const int MOST_LINES = 2_000;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_localizeTitle = false;
        screen.Veil(bottom: Theme.BottomBar);
        var footVeil = screen.FootVeil();
        var panel = screen.FullPanel();
        var list = panel.MailList(dialog);
        // Set only here; the list in MailScene keeps the default.
        list.m_isBesideMessage = true;
        var card = panel.MessageCard().Column(name: "Message").Flexible(height: 1);
        card.Add<TouchSwipeView>();
        screen.Add<UiReportDialog>(view =>
        {
            view.m_dialog = dialog;
            view.m_list = list;
            view.m_footVeil = footVeil;
            Head(card, view);
            Loading(card, view);
            Mail(card, view);
            view.m_containerReport = card.Column(name: "Report").Flexible(height: 1);
            // Created before the report content, which receives this row as an argument. Foot adds
            // the reply and delete buttons to the same row afterwards.
            view.m_foot = card.Shares(Theme.FootButton, name: "Foot");
            view.m_report = view.m_containerReport.Report(screen, view.m_foot, dialog);
            Foot(view.m_foot, view);
        });
    }

    static void Head(SceneObject card, UiReportDialog view)
    {
        var head = card.Line(name: "Head").Sized(height: Theme.Row88);
        (view.m_appearance, view.m_mailValues) = head.Message();
        // The list may truncate the subject, but this view must not.
        var subject = view.m_appearance.m_subject;
        (subject.Wrap, subject.BestFit, subject.Align) = (true, false, Align.UpperLeft);
        // Fixes the height at two lines of the small text style, which leaves a wrapped subject
        // room for a second line.
        subject.SceneObject.Sized(height: 2 * Theme.Small.Line);
        view.m_btOpenSenderProfile = head.Tool(Sign.Player).Add<UiButton>();
        view.m_btReportUser = head.Tool(Sign.Warning).Add<UiButton>();
    }

    static void Loading(SceneObject card, UiReportDialog view)
    {
        // The loading, mail and report columns are siblings in the card, each with a flexible
        // height of 1.
        view.m_loading = card.Column(name: "Loading").Flexible(height: 1);
        view.m_loading.Loading();
    }

    static void Mail(SceneObject card, UiReportDialog view)
    {
        var room = view.m_containerMail = card.Column(name: "Mail").Flexible(height: 1);
        var content = room.Scroll();
        var scroll = content.GetInParents<ScrollView>(inactive: true)!;
        // Unlike the mailbox list, which turns m_resetOnEnable off, this scrollbar keeps the
        // component's default.
        view.m_scrollerResetters = [scroll.Add<UiResetScrollbar>(r => r.m_target = scroll)];
        var body = content.Lines("", Theme.Body, MOST_LINES, name: "Body");
        // Appends to the four values from Head (sender, subject, date and time), so Head must have
        // run before. The body makes five, and the caption of the link button below makes six.
        view.m_mailValues = [.. view.m_mailValues, MailParts.Value(body, UiMailValue.DataType.Message)];

        var rewards = content.Column(name: "Rewards");
        rewards.Section(UiTextTools.Localize("base.label.rewards"));
        var list = rewards.RewardList(REWARD);
        // The claim and link rows are added to the room and not to the scrolled content, so they
        // stay in place while the body and the rewards scroll.
        var claim = room.Shares(Theme.FootButton, name: "Claim");
        var claimButton = claim.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"), height: Theme.FootButton).SceneObject.Share().Add<UiButton>();
        var link = room.Shares(Theme.FootButton, name: "Link");
        var linkLook = link.Button(ButtonKind.LightBlue, " ", height: Theme.FootButton);
        linkLook.SceneObject.Share();
        view.m_mailValues = [.. view.m_mailValues, MailParts.Value(linkLook.Caption!, UiMailValue.DataType.MailButtonText)];
        view.m_mail = room.Add<UiMail>(mail =>
        {
            mail.m_rewardsContainer = rewards;
            mail.m_rewards = list;
            mail.m_claimContainer = claim;
            mail.m_btClaim = claimButton;
            mail.m_buttonContainer = link;
            mail.m_btLink = linkLook.Add<UiButton>();
        });
    }

    static void Foot(SceneObject foot, UiReportDialog view)
    {
        view.m_btReplyAll = Button(ButtonKind.LightBlue, UiActionButtonType.MailReplyToAll);
        view.m_btReply = Button(ButtonKind.Green, UiActionButtonType.MailReply);
        // The width set below is DELETE, 232, whereas the two reply buttons keep only their share
        // of the row.
        view.m_btDelete = Button(ButtonKind.Red, UiActionButtonType.MailDelete);
        // Limits the width, even if it is the only button.
        view.m_btDelete.SceneObject.Sized(width: DELETE);
        // As the delete button does not fill the row, the alignment decides where the free space
        // goes: to the left of the buttons.
        foot.Get<HorizontalLayout>()!.ChildAlign = Align.MiddleRight;

        UiButton Button(ButtonKind kind, UiActionButtonType action) =>
            foot.Button(kind, UiTextTools.GetActionText(action), height: Theme.FootButton).SceneObject.Share().Add<UiButton>();
    }
}
