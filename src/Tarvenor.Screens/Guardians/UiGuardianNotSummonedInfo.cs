/*
 * Shows a teaser with the guardian's name while the player's own guardian is not summoned, with a
 * separate text for premium guardians. Each update asks whether summoning is possible and colours
 * the panel accordingly.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Invites the player to summon the guardian. The invitation lights up once there is enough material.</summary>
public sealed class UiGuardianNotSummonedInfo : UiSelectedGuardianInfo
{
    [Authored] public Text m_description;
    [Authored] public Plate m_frame;

    public override bool ShouldShow() => IsOwn && State == UiGuardianState.NotSummoned;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isReady = Guardians.CanSummon(GuardianId, UniqueId);
        string key = Guardians.IsPremiumGuardian(GuardianId) ? "base.guardians.PremiumGuardianTeaser" : "base.guardians.SummonTeaser";
        m_description.Value = UiTextTools.Fill(key, UiTextTools.GetUppercase(UiTextTools.GetGuardianName(GuardianId) ?? ""));
        m_description.Color = isReady ? Theme.Positive : Theme.Mist400;
        // The frame takes its accent from the text colour, so it has to be set after it.
        m_frame.Look = Looks.AccentCard(m_description.Color);
    }
}
