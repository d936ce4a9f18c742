/*
 * Fires an animator trigger on the button's clicks while the component is enabled. The trigger's
 * name is hashed once on waking, so a name changed later has no effect.
 */
namespace Tarvenor.Ui.Widgets.Triggers;

/// <summary>Sets an animator trigger when a button is clicked.</summary>
public sealed class UiPlayAnimationOnButtonClick : Component
{
    [Authored] public Button m_button;
    [Authored] public Animator m_buttonAnimator;
    [Authored] public string m_triggerName = "";
    int m_triggerHash;

    public void TriggerAnimationMethod() => m_buttonAnimator.SetTrigger(m_triggerHash);

    protected override void OnWake() => m_triggerHash = Animator.Hash(m_triggerName);
    protected override void OnEnabled() => m_button.Clicked += TriggerAnimationMethod;
    protected override void OnDisabled() => m_button.Clicked -= TriggerAnimationMethod;
}
