/*
 * Subscribes to the button only while enabled; the handler is virtual, so a derived class replaces
 * what a click does without subscribing itself.
 */
namespace Tarvenor.Ui.Widgets.Triggers;

/// <summary>Plays a particle system when a button is clicked.</summary>
public class UiPlayParticleOnButtonClick : Component
{
    [Authored] public Button m_button;
    [Authored] public ParticleSystem m_particleSystem;

    public virtual void HandleButtonClick() => m_particleSystem.Play();

    protected override void OnEnabled() => m_button.Clicked += HandleButtonClick;
    protected override void OnDisabled() => m_button.Clicked -= HandleButtonClick;
}
