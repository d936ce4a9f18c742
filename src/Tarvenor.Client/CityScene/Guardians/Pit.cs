/*
 * Keeps one 3D figure on the pedestal in step with the guardian data. Signals for scene switches,
 * model changes and preview requests end in SelectSpecificGuardian, which clears the pedestal,
 * swaps the figure at once through Replace, or starts a coroutine that swaps it with a fade.
 * PostConstruct subscribes to the signals and OnDestroyed removes the listeners. m_replaceCo holds
 * the pending swap, and m_cityGuardian the last recorded city guardian, by which Replace tells a
 * new appointment from a mere refresh.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Shows the city's guardian on the pedestal of the pit, or a preview of another one. Nothing is shown while the guardian is on a march.</summary>
public sealed partial class Pit : SceneView<Pit>, IPostConstruct
{
    string? m_cityGuardian;
    Routine? m_replaceCo;

    /// <summary>Seconds.</summary>
    [Authored] public float m_fadeDuration = 0.2f, m_cityGuardianFlashDuration = 1.5f;
    [Authored] public float m_flashStrength = 1;
    [Authored] public Transform m_designatedGuardianPosition;
    [Authored] public Building m_building;
    [Authored] public int m_renderLayer = Layers.Default;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }
    [Inject] public ChangeCityGuardianPreviewSignal ChangeCityGuardianPreview { get; set; }
    [Inject] public Guardian3DView Guardian3DView { get; set; }
    [Inject] public GuardianGfxManager GuardianGfxManager { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    public void PostConstruct()
    {
        SelectGuardian();
        SceneSwitchedSignal.AddListener(SelectGuardian);
        GuardiansModelChangedSignal.AddListener(SelectGuardian);
        ChangeCityGuardianPreview.AddListener(SelectSpecificGuardian);
        // Recorded even if nothing was shown, for instance outside the city. The first display of
        // this guardian later on then counts as no change and plays no effects.
        m_cityGuardian = GuardianDataProvider.GetCityGuardianName();
    }

    public void SelectGuardian()
    {
        string name = GuardianDataProvider.GetCityGuardianName();
        // Needed here because SelectSpecificGuardian returns early outside the city and would
        // leave the effect on.
        if (name == "") EnableActiveFx(false);
        SelectSpecificGuardian(name, showEffect: false);
    }

    /// <param name="showEffect">Fades the present guardian out first.</param>
    public void SelectSpecificGuardian(string guardianId, bool showEffect)
    {
        if (!ApplicationModel.InsideCity) return;
        // A swap still under way must end first, or it could put an outdated guardian over the new
        // choice.
        StopCoroutine(m_replaceCo);
        m_replaceCo = null;
        long uniqueId = guardianId == "" ? -1 : GuardianDataProvider.GetUniqueIdOwn(guardianId);
        if (uniqueId < 0 || GuardianDataProvider.IsOnMarch(uniqueId))
        {
            EnableActiveFx(false);
            Guardian3DView.Destroy();
            return;
        }
        bool preview = !GuardianDataProvider.IsOwnCityGuardian(guardianId);
        m_pulsing = !preview;
        // A guardian that is already on the pedestal is refreshed at once, even when a fade was
        // asked for.
        if (!showEffect || guardianId.OrdinalCompareIgnoreCase(Guardian3DView.GuardianId))
        {
            Replace(guardianId, preview);
            return;
        }
        SelectedEffect?.Stop();
        SelectedEffect?.Clear();
        SelectedEffect?.Play();
        m_replaceCo = StartCoroutine(ReplaceAnimated(guardianId, preview));
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_building.OnModelChanged += OnModelChanged;
    }

    protected override void OnDestroyed()
    {
        m_building.OnModelChanged -= OnModelChanged;
        SceneSwitchedSignal?.RemoveListener(SelectGuardian);
        GuardiansModelChangedSignal?.RemoveListener(SelectGuardian);
        ChangeCityGuardianPreview?.RemoveListener(SelectSpecificGuardian);
        Guardian3DView?.Destroy();
        base.OnDestroyed();
    }

    void Replace(string guardianId, bool preview)
    {
        int owner = PlayerDataProvider.GetId();
        // The state counts for previews only: a summoned or released guardian gets no active
        // effect and its alpha is left alone, while the city's own guardian gets the effect and
        // alpha 1.
        bool faded = preview && GuardianDataProvider.GetState(GuardianDataProvider.GetUniqueId(guardianId, owner))
            is UiGuardianState.Summoned or UiGuardianState.Released;
        EnableActiveFx(!faded);
        Guardian3DView.Init(guardianId, owner, GuardianDataProvider, m_designatedGuardianPosition, keepWorldScale: false, useExtendedCameraTargets: false,
            GuardianGfxManager, lookAt: null, m_renderLayer, camera: null);
        Guardian3DView.SetPosition(Vector3.Zero, show: true, overrideAnimation: true);
        Guardian3DView.SetRotation(Quaternion.Identity);
        Guardian3DView.SetActive(true);
        if (!faded) Guardian3DView.SetMaterialFloat(s_alpha, 1);

        if (!GuardianDataProvider.IsOwnCityGuardian(guardianId))
        {
            SetEffect?.Stop();
            SetEffect?.Clear();
        }
        else if (!guardianId.OrdinalCompareIgnoreCase(m_cityGuardian))
        {
            PlayCityGuardianEffects();
        }
        // Must follow the comparison above. If the city guardian changes from A to B, Replace sees
        // A, plays the effects and stores B, so the next refresh of B plays none.
        m_cityGuardian = GuardianDataProvider.GetCityGuardianName();
    }
}
