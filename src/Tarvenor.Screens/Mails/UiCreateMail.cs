/*
 * Fills, checks and sends the form for a mail. Fill, run when the view is marked dirty, puts in a
 * recipient from SelectionModel or a reply, and may replace that with a kept draft. Texts live in
 * the input fields and reach m_draft only through KeepDraft, which the dialog calls for its
 * current page and OnDisabled calls before it empties the form. The same MailDraft object can be
 * held by the form, by the dialog's context and by Unsent, so emptying it after a successful send
 * empties it for all of them. Closing code must therefore clear the fields before it goes back.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Devices;
using Tarvenor.Model.Mails;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The form for a mail to a player or to the player's alliance.
/// The text is kept until the server has accepted the mail or the player discards it.</summary>
public sealed class UiCreateMail : UiServerDrivenView
{
    const char NAME_SEPARATOR = ';';

    [Authored] public InputField m_user, m_subject, m_body;
    [Authored] public UiDialog m_dialog;
    [Authored] public UiButton m_btSend;
    [Authored] public Text m_currentDate, m_currentTime;

    /// <summary>0 for a mail to a player.</summary>
    int m_allianceId;
    /// <summary>Remembered, because the alliance may be gone by the time the mail is sent.</summary>
    string m_allianceName = "";
    /// <summary>
    /// Minutes since the start of the calendar, as last shown. With -1 no real minute matches, so
    /// the first call of ShowClock writes both texts.
    /// </summary>
    long m_currentMinute = -1;
    /// <summary>The mail in the form. An answer closes the form only if it still shows the same one.</summary>
    MailDraft m_draft = new();

    [Inject] public MailOrders Orders { get; set; }
    [Inject] public UnsentMail Unsent { get; set; }

    /// <summary>
    /// Looks in the same order as FindError, so the field offered to the player is the one that the
    /// message names. Null if all three have text; callers then choose a field themselves.
    /// </summary>
    InputField? FirstEmpty => new[] { m_user, m_subject, m_body }.FirstOrDefault(input => input.Text == "");
    /// <summary>
    /// Compares the text as well, because the player can overwrite the name: with id 7 and "Foxes"
    /// changed to "Ann", this is false and the mail goes to Ann.
    /// </summary>
    bool IsForAlliance => m_allianceId >= 1 && m_user.Text == m_allianceName;

    /// <summary>Returns the text key of the first error in a mail, or null.</summary>
    public static string? FindError(string recipient, string subject, string body) =>
        recipient == "" ? "base.mail.erroremptyrecipient"
        : subject == "" ? "base.mail.erroremptysubject"
        : body == "" ? "base.mail.erroremptybody"
        : recipient.Contains(NAME_SEPARATOR) ? "base.mail.errorinvalidrecipient"
        : null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (updateType.HasAnyFlag(UiLogicEventType.WasDirty)) Fill();
        ShowClock();
        // Comes after Fill, because the button depends on the recipient that Fill may just have
        // put in.
        ShowWhetherSendable();
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_dialog.GetCurrentPage = KeepDraft;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btSend.SetOrder(MailOrders.SendKey);
        m_user.Changed += _ => ShowWhetherSendable();
        new[] { m_user, m_subject }.ConfirmWith(m_body.Activate);
        m_body.Submitted += _ => m_btSend.PerformClick();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // A draft that comes back with the dialog is continued as the same object; otherwise the
        // form starts a new one. Fill tells the two cases apart by comparing m_draft with
        // LocalContext.
        m_draft = LocalContext as MailDraft ?? new();
        m_dialog.EnableBackButton(OnBtBack, useBackImage: true);
        m_btSend.SetClickCallback(OnBtSend);
    }

    protected override void RemoveListeners()
    {
        m_btSend.SetClickCallback(null);
        base.RemoveListeners();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Must run before Clear and before the alliance id is reset, because KeepDraft reads the
        // fields and the id. Only a mail with a body is worth keeping; a recipient or subject
        // alone does not replace the older unsent draft.
        if (KeepDraft().Body != "") Unsent.Draft = m_draft;
        Clear();
        m_allianceId = 0;
    }

    /// <summary>A click on the closed button still tells what is missing.</summary>
    void ShowWhetherSendable() => m_btSend.Get<ButtonPart>()!.Closed = m_user.Text == "";

    MailDraft KeepDraft() => m_draft.Keep(m_user.Text, m_subject.Text, m_body.Text, m_allianceId, m_allianceName);

    void Clear()
    {
        foreach (var field in new[] { m_user, m_subject, m_body }) field.SetSilently("");
    }

    void Fill()
    {
        // The limits come first, because FillReply cuts the subject to m_subject.CharacterLimit.
        m_body.CharacterLimit = Data.StartupDataModel.GetMailMaxBodyLength();
        m_subject.CharacterLimit = Data.StartupDataModel.GetMailMaxSubjectLength();
        m_allianceId = 0;
        // The first match wins: a chosen recipient, then the alliance if its overview is the
        // selected screen, then a reply to the selected mail. With none of them the fields stay as
        // they are.
        if (SelectionModel.SelectedMailRecipient != "") m_user.SetSilently(SelectionModel.SelectedMailRecipient);
        else if (SelectionModel.SelectedAllianceSubScreen == AllianceSubScreenType.AllianceOverview) AddressAlliance(Data.PlayerDataProvider.GetAllianceId());
        else if (SelectionModel.SelectedMailId > 0) FillReply(SelectionModel.SelectedMailId);
        // Not with a mail that is on its way, because the answer will close its form.
        bool mayGoOn = LocalContext is not MailDraft && !Orders.Sender.IsPending(MailOrders.SendKey);
        // Fits compares the kept draft with the recipient, subject and alliance put in above, so
        // this cannot move up. A draft restored through LocalContext takes precedence over the
        // unsent one.
        if (mayGoOn && Unsent.Draft.Fits(m_user.Text, m_subject.Text, m_allianceId)) m_draft = Unsent.Draft;
        if (m_draft == LocalContext || m_draft == Unsent.Draft) GoOn();
        (FirstEmpty ?? m_body).Offer(replaces: false);
    }

    /// <summary>
    /// Overwrites what Fill has just put in. The alliance name comes from the draft too, because
    /// IsForAlliance compares the recipient with it.
    /// </summary>
    void GoOn()
    {
        (m_allianceId, m_allianceName) = (m_draft.AllianceId, m_draft.AllianceName);
        m_user.SetSilently(m_draft.User);
        m_subject.SetSilently(m_draft.Subject);
        m_body.SetSilently(m_draft.Body);
    }

    void AddressAlliance(int allianceId)
    {
        m_allianceId = allianceId;
        m_allianceName = Data.AllianceDataProvider.GetAllianceName();
        m_user.SetSilently(m_allianceName);
    }

    void FillReply(long mailId)
    {
        var mails = Data.MailDataProvider;
        // An empty or missing subject leaves the field alone. The reply form of a subject can be
        // longer than the original, so it is cut to the limit again.
        if (mails.GetSubject(mailId) is { Length: > 0 } subject)
            m_subject.SetSilently(UiTextTools.FormatMailSubjectReply(subject).Cut(m_subject.CharacterLimit));
        m_body.SetSilently("");
        string sender = mails.GetSender(mailId).name ?? "";
        int allianceId = mails.GetAllianceId(mailId);
        // A reply to all is addressed to the alliance only while the player still belongs to the
        // one the mail was for. After a change of alliance, the recipients are listed by name
        // instead.
        if (!Data.StateModel.MailReplyToAll) m_user.SetSilently(sender);
        else if (allianceId >= 1 && allianceId == Data.PlayerDataProvider.GetAllianceId()) AddressAlliance(allianceId);
        else m_user.SetSilently(JoinRecipients(mails.GetRecipients(mailId) ?? [], sender, Data.PlayerDataProvider.GetName()));
    }

    /// <summary>Joins the names of all recipients and the sender, without the player.</summary>
    public static string JoinRecipients(List<string> recipients, string sender, string self)
    {
        // A new list, so that removing the player does not change the caller's. Recipients Ann and
        // Bo with sender Cy and player Bo give "Ann;Cy".
        List<string> names = [.. recipients, sender];
        names.Remove(self);
        return string.Join(NAME_SEPARATOR, names);
    }

    void ShowClock()
    {
        var now = DateTime.Now;
        // Whole minutes: 10:15:07 and 10:15:59 give the same number, so the texts are formatted
        // once a minute although updates come each second.
        long minute = now.Ticks / TimeSpan.TicksPerMinute;
        if (minute == m_currentMinute) return;
        m_currentMinute = minute;
        m_currentDate.Value = now.ToString("d", VexelCultureInfo.CurrentCulture);
        m_currentTime.Value = now.ToString("t", VexelCultureInfo.CurrentCulture);
    }

    /// <summary>
    /// Returns false if the mail has an error, otherwise what the order returns. The form stays
    /// open and filled until OnMailSent.
    /// </summary>
    bool OnBtSend(UiButton button)
    {
        (FirstEmpty ?? m_user).Offer(replaces: false);          // the player goes on here after a message about the mail
        if (FindError(m_user.Text, m_subject.Text, m_body.Text) is { } error)
        {
            MessageBox?.ShowInfo("base.mail.errorheadline", error);
            return false;
        }
        // Captured here, because m_draft may be another mail by the time the answer arrives.
        var draft = m_draft;
        return IsForAlliance
            ? Orders.SendToAlliance(m_subject.Text, m_body.Text, m_allianceId, () => OnMailSent(draft))
            : Orders.Send(m_subject.Text, m_body.Text, [m_user.Text], () => OnMailSent(draft));
    }

    void OnMailSent(MailDraft sent)
    {
        // Done even if the form is closed or shows another mail, because Unsent may hold this same
        // object and would offer the sent text again.
        sent.Empty();
        if (sent != m_draft || !IsActiveAndEnabled) return;
        // Before GoBack, so that OnDisabled finds no body and does not keep the sent mail as
        // unsent.
        Clear();
        DialogManager?.GoBack();
        UiToast.Show(this, UiTextTools.Localize("base.mail.sent"));
    }

    bool OnBtBack(UiButton button)
    {
        // A recipient typed or filled in for a player counts as a change, the alliance's name does
        // not. A reply with its subject filled in therefore asks before closing, even without a
        // body.
        bool isUntouched = m_body.Text == "" && m_subject.Text == "" && (m_user.Text == "" || IsForAlliance);
        if (isUntouched) return true;
        (FirstEmpty ?? m_body).Offer(replaces: false);          // whoever stays goes on here
        MessageBox?.ShowDialog("base.mail.askabort", "base.mail.doyoureallywanttoabort", _ => GiveUp(), null, negative: false);
        return false;
    }

    bool GiveUp()
    {
        // Emptied first, so that OnDisabled does not keep the text the player has just given up.
        Clear();
        return DialogManager?.GoBack() ?? false;
    }
}
