/*
 * Shows the description, or the default text that the base class picks, after passing it through
 * ForeignText.Clean at every update.
 */
using Tarvenor.Rules;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The description of any alliance, read-only.</summary>
public sealed class UiAllianceInfoDescriptionNonEdit : UiAllianceInfoDescriptionBase
{
    [Authored] public Text m_text;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_text.Value = ForeignText.Clean(GetDescription());
    }
}
