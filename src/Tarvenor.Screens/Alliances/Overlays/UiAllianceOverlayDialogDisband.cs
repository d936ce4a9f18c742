/*
 * Asks for a localized confirmation phrase and sends the order to disband only if the typed text
 * matches it. AddListeners fetches the phrase and empties the field at each opening; a mismatch
 * empties it again and shows the phrase in the error line.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Disbands the alliance after the leader has typed a confirmation word.</summary>
public sealed class UiAllianceOverlayDialogDisband : UiAllianceOverlayDialog
{
    [Authored] public InputField m_securityInputField;
    [Authored] public Text m_description;

    string m_securityPhrase = "";

    protected override OrderKey? Order => AllianceOrders.MembershipKey;

    public override bool OnConfirmClicked(UiButton button)
    {
        // Outer spaces are ignored, but upper and lower case must match. The base is called only
        // if the order was sent.
        if (m_securityInputField.Text.Trim() == m_securityPhrase) return Orders.Disband(OnOrderDone()) && base.OnConfirmClicked(button);
        m_securityInputField.SetSilently("");
        m_securityInputField.Offer();
        SetErrorText(UiTextTools.Fill("base.alliances.disband_wrong_phrase", m_securityPhrase));
        return false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Once the player types again, the hint replaces the message about the wrong phrase.
        m_securityInputField.Changed += _ => Warn();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_securityPhrase = UiTextTools.Localize("base.alliances.disband_security_phrase");
        m_securityInputField.SetSilently("");
        m_securityInputField.Offer();
        m_description.Value = UiTextTools.Fill("base.alliances.disband_description", m_securityPhrase);
        Warn();
    }

    void Warn() => SetErrorText("base.alliances.disband_hint", localize: true);
}
