using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Gfx;

/// <summary>Particles inside a dialog: they start when the dialog has opened and are cleared when it has closed.
/// Outside a dialog they follow their object.</summary>
public sealed class UiViewParticleSystem : UiView
{
    UiOpenCloseAnimator? m_openCloseAnimator;

    /// <summary>Must not play on wake, or it starts before the dialog is open.</summary>
    [Authored] public ParticleSystem m_particleSystem;

    protected override void OnWake()
    {
        base.OnWake();
        m_openCloseAnimator = GetInParents<UiOpenCloseAnimator>();
        m_openCloseAnimator?.FadeInFinishedListeners += OnOpened;
        m_openCloseAnimator?.FadeOutFinishedListeners += OnClosed;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (m_openCloseAnimator is null or { State: UiOpenCloseAnimator.DialogState.Open }) OnOpened(null);
    }

    protected override void OnDisabled()
    {
        if (m_openCloseAnimator == null) OnClosed(null);
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        m_openCloseAnimator?.FadeInFinishedListeners -= OnOpened;
        m_openCloseAnimator?.FadeOutFinishedListeners -= OnClosed;
        base.OnDestroyed();
    }

    void OnOpened(UiOpenCloseAnimator? animator) => m_particleSystem.Play();

    void OnClosed(UiOpenCloseAnimator? animator)
    {
        m_particleSystem.Clear();
        m_particleSystem.Stop();
    }
}
