/*
 * Keeps the action given to Open until the player confirms or the box is opened again. Open shows
 * one of two confirm buttons, depending on whether stamina is needed, and both lead to OnConfirm,
 * which checks the stamina, closes the box and runs the action. The delay is not passed to the
 * action, which has to fetch it through GetSelectedSeconds.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Asks how long a new rally waits for others before it sets out.</summary>
public sealed class UiInitRallyMessageBox : UiView
{
    Action? m_confirmCallBack;
    bool m_takesStamina;

    [Authored] public UiOpenCloseAnimator m_openCloseAnimator;
    [Authored] public UiRallyStartDelayOptionsList m_startDelayList;
    /// <summary>Takes the place of the other one where the rally costs stamina.</summary>
    [Authored] public UiButton m_staminaButton;
    [Authored] public UiButton m_attackButton;
    [Authored] public UiButton m_cancelButton;

    public int GetSelectedSeconds() => m_startDelayList.GetSelectedSeconds();

    public void Open(Action confirmCallBack, bool takesStamina)
    {
        (m_confirmCallBack, m_takesStamina) = (confirmCallBack, takesStamina);
        m_staminaButton.SceneObject.SetActive(takesStamina);
        m_attackButton.SceneObject.SetActive(!takesStamina);
        m_openCloseAnimator.Open();
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_staminaButton.SetClickCallback(OnConfirm);
        m_attackButton.SetClickCallback(OnConfirm);
        m_cancelButton.SetClickCallback(_ =>
        {
            m_openCloseAnimator.Close();
            return true;
        });
    }

    bool OnConfirm(UiButton button)
    {
        // The launch behaviour lets an initiator through without this check, so it has to be made
        // here. The box stays open when stamina is missing.
        if (m_takesStamina && !Data.StateModel.IsAffordable(UiResourceType.Stamina))
        {
            MessageBoxTools.ShowMissingStamina();
            return false;
        }
        m_openCloseAnimator.Close();
        m_confirmCallBack?.Invoke();
        return true;
    }
}
