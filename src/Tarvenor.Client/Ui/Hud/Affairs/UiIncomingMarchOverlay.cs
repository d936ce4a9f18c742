/*
 * Shows a warning row while an attack on the player is incoming, and opens the marches dialog when
 * the row is clicked.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Warns of marches that attack the player.</summary>
public sealed class UiIncomingMarchOverlay : UiServerDrivenView
{
    [Authored] public SceneObject m_warning;
    [Authored] public Text m_words;
    /// <summary>Leads to the marches.</summary>
    [Authored] public UiButton m_button;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isAttacked = Data.IncomingReportsDataProvider.IsAttackIncoming(isTargeted: true);
        // This view sits on the column around the row, not on the row itself, so hiding the row
        // does not switch off the view that has to show it again.
        m_warning.SetActive(isAttacked);
        if (isAttacked) m_words.Value = UiTextTools.Localize("base.affairs.indicator_attack_a");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.IncomingReportsData);
        m_button.SetClickCallback(static _ => DialogType.Marches.OpenDialog(closeOthers: true));
    }
}
