/*
 * Dismisses the selected member with an optional message and shows how many characters are left
 * while the leader types. The overlay closes through OnOrderDone, not at the click.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Dismisses a member and sends him the leader's text as a mail.</summary>
public sealed class UiAllianceOverlayDialogKick : UiAllianceOverlayDialogMember
{
    [Authored] public InputField m_textArea;
    [Authored] public Text m_remainingCharacters;

    [Inject] public AllianceKickedMemberSignal AllianceKickedMemberSignal { get; set; }

    public override bool OnConfirmClicked(UiButton button)
    {
        // Id and name are read before sending, because the name can no longer be looked up once
        // the member has gone. The signal is dispatched even if the overlay was closed meanwhile.
        int member = SelectedMemberId;
        string name = SelectedMemberName, message = m_textArea.Text;
        return Orders.ChangeMember(member, service => service.KickMember(member, message), OnOrderDone(() => AllianceKickedMemberSignal.Dispatch(name)));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_textArea.Changed += ShowRemainingCharacters;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_textArea.CharacterLimit = Data.StartupDataModel.GetAllianceKickMessageCharLimit();
        m_textArea.SetSilently("");
        m_textArea.Offer();
        // Needs the CharacterLimit set above: with a limit of 200, an empty text shows 200 and 30
        // characters show 170.
        ShowRemainingCharacters("");
        SetErrorText("base.alliances.kick_mail_hint", localize: true);
    }

    void ShowRemainingCharacters(string text) =>
        m_remainingCharacters.Value = UiTextTools.Fill("base.alliances.kick_message_remaining_chars", m_textArea.CharacterLimit - text.Length);
}
