using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The parade ground. The details of a troop take the place of the army's statistics until the player goes back.</summary>
public sealed class UiParadeGroundDialog : UiView
{
    [Authored] public UiDialog m_dialog;
    [Authored] public UiTroopInfo m_troopInfo;
    [Authored] public SceneObject m_details;
    [Authored] public SceneObject m_overview;
    [Authored] public UiButton m_backButton;

    public void OpenTroopDetails(UiTroopId type)
    {
        Show(details: true);
        m_troopInfo.SetTroopType(type);
    }

    /// <summary>Answers false, which tells the top bar's back button to keep the dialog open.</summary>
    public bool CloseTroopDetails()
    {
        Show(details: false);
        return false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_backButton.SetClickCallback(_ => !CloseTroopDetails());
    }

    /// <summary>The details stay open only for a player who comes back to them, for example from the inventory.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show(details: m_details.ActiveSelf && DialogManager?.GoingBack == true);
    }

    void Show(bool details)
    {
        m_overview.SetActive(!details);
        m_details.SetActive(details);
        m_dialog.EnableBackButton(details ? _ => CloseTroopDetails() : null, useBackImage: details);
    }
}
