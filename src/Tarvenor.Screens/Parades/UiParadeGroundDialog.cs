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
        m_overview.SetActive(false);
        m_details.SetActive(true);
        m_troopInfo.SetTroopType(type);
        m_dialog.EnableBackButton(_ => CloseTroopDetails(), useBackImage: true);
    }

    /// <summary>Answers false, which tells the top bar's back button to keep the dialog open.</summary>
    public bool CloseTroopDetails()
    {
        m_details.SetActive(false);
        m_overview.SetActive(true);
        m_dialog.EnableBackButton(null, useBackImage: false);
        return false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_backButton.SetClickCallback(_ => !CloseTroopDetails());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        CloseTroopDetails();
    }
}
