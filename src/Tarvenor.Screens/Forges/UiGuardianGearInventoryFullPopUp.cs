/*
 * Opens and closes a notice over the plan dialog, with a click catcher and a content area that are
 * switched together. Open activates both before the animation starts; Hide plays the closing
 * animation, if wanted, and deactivates them when it calls back.
 */
using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Says that there is no room for another piece of gear, and leads to the equipment.</summary>
public sealed class UiGuardianGearInventoryFullPopUp : UiView
{
    [Inject] public UiOpenGuardianScreenSignal OpenGuardianScreenSignal { get; set; }

    [Authored] public SceneObject m_clickCatcher, m_contentArea;
    [Authored] public SimpleOpenCloseAnimation m_openCloseAnimation;
    [Authored] public UiButton m_closeButton, m_gotoInventoryButton;

    /// <summary>
    /// The click catcher goes on first and off last, so this stays true during the closing
    /// animation.
    /// </summary>
    public bool IsOpen => m_clickCatcher.ActiveSelf;

    public void Open()
    {
        m_clickCatcher.SetActive(true);
        m_contentArea.SetActive(true);
        m_openCloseAnimation.m_animateOnShowHide = true;
        m_openCloseAnimation.Show(null);
    }

    public void Close() => Hide(animate: false);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ => Hide(animate: true));
        m_gotoInventoryButton.SetClickCallback(OnGotoInventory);
    }

    bool Hide(bool animate)
    {
        m_openCloseAnimation.m_animateOnShowHide = animate;
        // Deactivating before the callback would cut the animation short.
        m_openCloseAnimation.Hide(() =>
        {
            m_contentArea.SetActive(false);
            m_clickCatcher.SetActive(false);
        });
        return true;
    }

    bool OnGotoInventory(UiButton button)
    {
        OpenGuardianScreenSignal.Dispatch(UiGuardianTabType.Equipment);
        // Closes without animation, as the equipment screen has just been requested.
        Close();
        return true;
    }
}
