using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Closes the banner when it is dragged to the right.</summary>
public sealed class UiNotificationDismiss : Component, IDrag
{
    /// <summary>Pixels in one drag event. Smaller movements are ignored.</summary>
    const float LEAST = 1;

    [Authored] public UiOpenCloseAnimator m_animator;

    public void OnDrag(PointerEvent e)
    {
        if (e.Delta.X > LEAST) m_animator.Close();
    }
}
