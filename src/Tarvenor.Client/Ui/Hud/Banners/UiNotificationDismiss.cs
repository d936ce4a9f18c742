using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Banners;

/// Closes the banner when it is dragged to the right.
public sealed class UiNotificationDismiss : Component, IDrag
{
    /// Pixels in one drag event. Smaller movements are ignored.
    const float LEAST = 1;

    [Authored] public UiOpenCloseAnimator m_animator;

    public void OnDrag(PointerEvent e)
    {
        if (e.Delta.X > LEAST) m_animator.Close();
    }
}
