using Tarvenor.CityScene.Gfx;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Shields;

/// <summary>Shows the shield over the player's city. The dome fades in when the shield goes up, and out when it is dropped or runs out.</summary>
public sealed class ObeliskShield : UiServerDrivenView
{
    static readonly int s_transparency = Shader.Id("_Transparency");

    bool m_shieldActive, m_lightingLinesActive;
    /// <summary>Runs from 1 down to 0 during a fade.</summary>
    float m_timer;
    float m_alphaStart, m_alphaCurrent;

    [Inject] public ITutorialDataProvider TutorialDataProvider { get; set; }
    [Inject] public TutorialFinishedBlocksChanged TutorialFinishedBlocksChanged { get; set; }

    /// <summary>Seconds.</summary>
    [Authored] public float m_fadeTime = 2;
    /// <summary>Switched off without a shield, since even an invisible dome costs a pass over most of the picture.</summary>
    [Authored] public MeshRenderer m_dome;
    [Authored] public FadeForcefield m_forceField;
    /// <summary>Appears only once the tutorial has explained the obelisk.</summary>
    [Authored] public LightningFX m_lightningFx;
    [Authored] public ParticleSystem[] m_particles = [];

    bool IsObeliskTutorialBlockFinished => TutorialDataProvider.TutorialDisabled() || TutorialDataProvider.BlockIsFinished(TutorialBlockNames.OBELISK);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        SetShieldState(Data.CityDataProvider.PlayerShieldActive);
    }

    public void SetShieldState(bool active)
    {
        if (active == m_shieldActive) return;
        m_shieldActive = active;
        StartFade();
    }

    /// <summary>No message tells when a shield runs out while the server is away, so the clock is watched too.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.PlayerCity | UiLogicEventType.OneSecondUpdate);
    }

    protected override void AddListeners()
    {
        TutorialFinishedBlocksChanged.AddListener(OnTutorialFinishedBlocksChanged);
        OnTutorialFinishedBlocksChanged();
    }

    protected override void RemoveListeners() => TutorialFinishedBlocksChanged.RemoveListener(OnTutorialFinishedBlocksChanged);

    protected override void OnFrame()
    {
        if (m_timer <= 0) return;
        m_timer = Math.Max(0, m_timer - Time.Delta / m_fadeTime);
        m_alphaCurrent = Maths.Lerp(m_shieldActive ? 1 : 0, m_alphaStart, m_timer);
        m_dome.SharedMaterial!.Set(s_transparency, m_alphaCurrent);
        if (m_timer == 0 && !m_shieldActive) ShowEffects(false);
    }

    /// <summary>A fade starts from the present transparency and always takes the full time.</summary>
    void StartFade()
    {
        m_timer = 1;
        m_alphaStart = m_alphaCurrent;
        m_dome.SharedMaterial!.Set(s_transparency, m_alphaCurrent);
        EnableParticleSystems(m_shieldActive);
        if (m_shieldActive) StartShieldEffects();
        else
        {
            m_forceField.FadeOut(m_fadeTime);
            m_lightningFx.FadeOut(m_fadeTime);
        }
    }

    void StartShieldEffects()
    {
        ShowEffects(true);
        m_forceField.FadeIn(m_fadeTime);
        m_lightningFx.FadeIn(m_fadeTime);
    }

    void ShowEffects(bool show)
    {
        m_dome.SceneObject.SetActive(show);
        m_forceField.SceneObject.SetActive(show);
        m_lightningFx.SceneObject.SetActive(show && m_lightingLinesActive);
    }

    void EnableParticleSystems(bool enable)
    {
        foreach (var particles in m_particles)
        {
            if (enable) particles.Play();
            else particles.Stop();
        }
    }

    void OnTutorialFinishedBlocksChanged()
    {
        if (m_lightingLinesActive || !IsObeliskTutorialBlockFinished) return;
        m_lightingLinesActive = true;
        if (m_shieldActive) StartShieldEffects();
    }
}
