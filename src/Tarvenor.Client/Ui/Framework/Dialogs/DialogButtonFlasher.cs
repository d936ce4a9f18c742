using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Flashes a dialog's buttons when the player clicks outside of it.</summary>
public sealed class DialogButtonFlasher : Component
{
    [Authored] ClickCatcher? m_clickCatcher;
    [Authored] public List<Animator> m_flashAnimators = [];

    /// <summary>The catcher to listen to. Setting it unsubscribes from the previous one.</summary>
    public ClickCatcher? ClickCatcher
    {
        get => m_clickCatcher;
        set
        {
            if (value == m_clickCatcher) return;
            if (IsActiveAndEnabled) Listen(false);
            m_clickCatcher = value;
            if (IsActiveAndEnabled) Listen(true);
        }
    }

    public void StartFlashing()
    {
        foreach (var animator in m_flashAnimators) animator.Flash();
    }

    protected override void OnEnabled() => Listen(true);
    protected override void OnDisabled() => Listen(false);

    void Listen(bool on)
    {
        if (m_clickCatcher == null) return;
        m_clickCatcher.OnClick -= OnTap;
        if (on) m_clickCatcher.OnClick += OnTap;
    }

    void OnTap(PointerEvent e) => StartFlashing();
}
