/*
 * Drives the pit's effects through material values of the shown guardian and particles on the
 * pedestal. ReplaceAnimated fades the old guardian out, swaps it through Replace and fades the new
 * one in. PlayCityGuardianEffects starts a pulse that OnFrame computes from the time passed since
 * then.
 */
using System.Collections;
using Tarvenor.CityScene.Buildings;

namespace Tarvenor.CityScene.Guardians;

/// <summary>The fading between guardians, and the glow of the city's guardian.</summary>
public sealed partial class Pit
{
    const float GONE = 0.001f;

    static readonly int s_alpha = Shader.Id("_Alpha"), s_glow = Shader.Id("_GlowIntensity");

    GuardianPedestal? m_pedestal;
    bool m_showActiveEffect, m_pulsing;
    double m_timestampSetAsCityGuardian;

    public ParticleSystem? SelectedEffect => Pedestal?.m_selectParticle;
    public ParticleSystem? ActiveEffect => Pedestal?.m_activeParticle;
    public ParticleSystem? SetEffect => Pedestal?.m_setParticle;

    /// <summary>Looked up again after the pit's model was replaced.</summary>
    GuardianPedestal? Pedestal =>
        m_pedestal = m_building.ModelAsync?.Asset.OrNone() is { } model ? m_pedestal.OrNone() ?? model.GetInChildren<GuardianPedestal>(inactive: true) : null;

    protected override void OnFrame()
    {
        if (!m_pulsing) return;
        // Half a sine wave lasts one flash duration. With 2 seconds the glow peaks after 1, is
        // gone after 2, stays at 0 until 4 because negative values are cut off, and then rises
        // again.
        double phase = (Time.Now - m_timestampSetAsCityGuardian) * Math.PI / m_cityGuardianFlashDuration;
        Guardian3DView.SetMaterialFloat(s_glow, (float)Math.Max(0, Math.Sin(phase)) * m_flashStrength);
    }

    void OnModelChanged(Building building)
    {
        // The cached pedestal belongs to the old model. Clearing it makes the next line find the
        // new one and give it the remembered state.
        m_pedestal = null;
        EnableActiveFx(m_showActiveEffect);
    }

    void EnableActiveFx(bool enable)
    {
        // Stored even if there is no pedestal yet, so that OnModelChanged can apply it later.
        m_showActiveEffect = enable;
        ActiveEffect?.SceneObject.SetActive(enable);
    }

    void PlayCityGuardianEffects()
    {
        Guardian3DView.TriggerEvolveAnimation();
        SetEffect?.Play();
        m_timestampSetAsCityGuardian = Time.Now;
        m_pulsing = true;
    }

    IEnumerator ReplaceAnimated(string guardianId, bool preview)
    {
        if (Guardian3DView.Initialized)
        {
            float alpha = Guardian3DView.GetMaterialFloat(s_alpha);
            // The step is computed once from the starting alpha, so a half-transparent guardian
            // also takes the full fade duration: from 0.5 in 0.25 seconds is 2 per second.
            for (float step = alpha / m_fadeDuration; alpha > GONE; alpha -= step * Time.Delta)
            {
                Guardian3DView.SetMaterialFloat(s_alpha, alpha);
                yield return null;
            }
        }
        Replace(guardianId, preview);
        float target = preview ? GuardianGfxManager.GetPreviewAlpha(guardianId) : 1;
        // The speed depends on the target, so a faint preview takes as long to appear as an opaque
        // guardian.
        for (float alpha = 0; alpha < target; alpha += target / m_fadeDuration * Time.Delta)
        {
            Guardian3DView.SetMaterialFloat(s_alpha, alpha);
            yield return null;
        }
        // The loop stops without writing its last value, so the exact target is set here.
        Guardian3DView.SetMaterialFloat(s_alpha, target);
        m_replaceCo = null;
    }
}
