/*
 * Reacts to the tab signal by playing one of two animations. OnTabSelected compares the new tab
 * and the one from the last signal with the panel's own tab, and Play swaps the active animation
 * object.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Slides a panel in for one tab of the guardian dialog, and out for the others.</summary>
public sealed class GuardianItemSlider : UiView
{
    UiGuardianTabType m_oldTabType;

    [Inject] public UiGuardianTabSelectedSignal GuardianTabSelectedSignal { get; set; }

    [Authored] public UiAnimationController m_slideIn, m_slideOut;
    [Authored] public UiGuardianTabType m_tabType;

    public void SlideIn() => Play(m_slideIn, m_slideOut);
    public void SlideOut() => Play(m_slideOut, m_slideIn);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GuardianTabSelectedSignal.AddListener(OnTabSelected);
    }

    protected override void OnDisabled()
    {
        GuardianTabSelectedSignal.RemoveListener(OnTabSelected);
        base.OnDisabled();
    }

    void OnTabSelected(UiGuardianTabType tab, bool selected)
    {
        // For a Skills panel, going from Info to Skills slides it in and from Skills to Equipment
        // slides it out. From Equipment to Info nothing plays, because neither tab is its own.
        if (tab == m_tabType && selected) SlideIn();
        else if (m_oldTabType == m_tabType) SlideOut();
        m_oldTabType = tab;
    }

    static void Play(UiAnimationController animation, UiAnimationController other)
    {
        // The opposite animation is switched off first, so that the two are not active together.
        other.SceneObject.SetActive(false);
        animation.SceneObject.SetActive(true);
        animation.Play();
    }
}
