using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Base class for the popups of the equipment tab. They open with an animation and close without one.</summary>
public abstract class GearPopup : UiServerDrivenView
{
    /// <summary>The object that covers the screen and holds the panel.</summary>
    [Authored] public SceneObject m_content;
    [Authored] public SimpleOpenCloseAnimation m_openCloseAnimation;

    public bool IsOpen => m_content.ActiveSelf;

    /// <summary>Returns false if the popup was closed already.</summary>
    public virtual bool ClosePopup()
    {
        if (!IsOpen) return false;
        m_openCloseAnimation.HideInstantly();
        m_content.SetActive(false);
        return true;
    }

    protected void Open()
    {
        m_content.SetActive(true);
        m_openCloseAnimation.Show(null);
        NotifyDirty(delayedUpdate: false);
    }

    protected override void RemoveListeners()
    {
        ClosePopup();
        base.RemoveListeners();
    }
}
