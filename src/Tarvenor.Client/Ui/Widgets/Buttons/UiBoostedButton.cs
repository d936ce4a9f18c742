/*
 * Runs a particle system for as long as the guardians' city boost applies to `m_targetType`.
 * Enabling the button, a change of target and the guardians signal all lead to `UpdateEffect`,
 * which asks for the boost afresh. The signal is listened to only while the button is enabled.
 */
using Tarvenor.Model.Guardians;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A button that sparkles while the city guardian boosts its modifier target.</summary>
public sealed class UiBoostedButton : UiButton
{
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }

    [Authored] public UiModifierTarget m_targetType = UiModifierTarget.Invalid;
    [Authored] public ParticleSystem m_particleSystem;

    public void SetTargetType(UiModifierTarget target)
    {
        if (target == m_targetType) return;
        m_targetType = target;
        UpdateEffect();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GuardiansModelChangedSignal.AddListener(UpdateEffect);
        UpdateEffect();
    }

    protected override void OnDisabled()
    {
        GuardiansModelChangedSignal.RemoveListener(UpdateEffect);
        StopEffect();
        base.OnDisabled();
    }

    void UpdateEffect()
    {
        // `SetTargetType` may be called on an inactive button; the new target then takes effect in
        // `OnEnabled`.
        if (!IsActiveAndEnabled || m_targetType == UiModifierTarget.Invalid || !Data.ModifierDataProvider.IsBoostedByGuardiansCityBoost(m_targetType))
            StopEffect();
        else if (!m_particleSystem.IsPlaying) m_particleSystem.Play();
    }

    void StopEffect()
    {
        m_particleSystem.Stop();
        // Stopping only ends the emission; this removes the sparks still in flight.
        m_particleSystem.Clear();
    }
}
