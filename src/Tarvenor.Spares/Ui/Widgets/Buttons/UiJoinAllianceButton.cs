/*
 * Registers for alliance updates on waking and shows or hides the content by membership on each
 * one. A click opens the dialog regardless of membership.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Opens the alliance dialog. Its content shows only while the player is in an alliance.</summary>
public sealed class UiJoinAllianceButton : UiServerDrivenView
{
    [Authored] public UiButton m_button;
    [Authored] public SceneObject m_content;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_content.SetActive(Data.AllianceDataProvider.IsPartOfAlliance());
    }

    protected override void OnWake()
    {
        // Hidden at first, so that the content doesn't appear before an update has confirmed the
        // membership.
        m_content.SetActive(false);
        m_button.SetClickCallback(OnClick);
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
        base.OnWake();
    }

    static bool OnClick(UiButton button)
    {
        DialogType.Alliances.OpenDialog(closeOthers: true);
        return true;
    }
}
