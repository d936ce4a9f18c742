using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Hud.Banners;

/// Lets the player push a banner away to the right.
public sealed class UiNotificationDismiss : Component, IDrag
{
    /// Pixels in one movement. Less may be a trembling hand.
    const float LEAST = 1;

    [Authored] public UiOpenCloseAnimator m_animator;

    public void OnDrag(PointerEvent e)
    {
        if (e.Delta.X > LEAST) m_animator.Close();
    }
}
