/*
 * Shows the city's guardian with its card, its state and a banner, or a notice if there is none.
 * Each update refreshes the card and the state, but the banner is built again only when the
 * guardian's id differs from the remembered one. Disabling the view destroys the banner and resets
 * that id, so the next update builds a new one.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The city guardian, which helps to defend the city while it is at home.</summary>
public sealed class UiParadeGroundGuardian : UiServerDrivenView
{
    const int GUARDIANBANNER_LAYOUTSETUP_IDX = 0;

    [Authored] public SceneObject m_bannerParent;
    [Authored] public UiGuardianCardBaseInfoDecorator m_cityGuardianInfo;
    /// <summary>Shown without a city guardian.</summary>
    [Authored] public SceneObject m_noGuardian;
    [Authored] public SceneObject m_greyOutObject, m_stateOnAMarch, m_stateCaptured, m_stateDead;

    SceneObject? m_bannerInstance;
    string m_currentGuardianId = "";

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        string guardian = Data.GuardianDataProvider.GetCityGuardianName();
        bool exists = guardian != "";
        m_noGuardian.SetActive(!exists);
        m_cityGuardianInfo.SceneObject.SetActive(exists);
        if (exists) m_cityGuardianInfo.Apply(guardian, Data.PlayerDataProvider.GetId());
        SetGuardianState(Data.GuardianDataProvider.GetUniqueIdOwn(guardian));
        if (guardian != m_currentGuardianId) SetBannerByGuardian(guardian);
    }

    public void RemoveBannerInstance()
    {
        DestroyGuardianBanner();
        m_currentGuardianId = "";
    }

    /// <summary>
    /// Leaves `m_currentGuardianId` as it is, so an update for the same guardian builds no new
    /// banner. `RemoveBannerInstance` resets the id as well.
    /// </summary>
    public void DestroyGuardianBanner()
    {
        if (m_bannerInstance != null) Life.Destroy(m_bannerInstance);
        m_bannerInstance = null;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData);
    }

    protected override void OnDisabled()
    {
        RemoveBannerInstance();
        base.OnDisabled();
    }

    void SetGuardianState(long uniqueId)
    {
        var state = Data.GuardianDataProvider.GetState(uniqueId);
        bool isAway = Data.GuardianDataProvider.IsOnMarch(uniqueId);
        // A guardian that is about to be sacrificed still counts as captured; the dead state
        // begins with `Sacrificed`.
        m_stateCaptured.SetActive(state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed);
        m_stateDead.SetActive(state == UiGuardianState.Sacrificed);
        m_stateOnAMarch.SetActive(isAway);
        m_greyOutObject.SetActive(isAway || state.IsHeld());
    }

    void SetBannerByGuardian(string guardian)
    {
        RemoveBannerInstance();
        // The id is remembered only on success, so after a failure the next update tries again.
        if (UiGuardianBanner.CreateInstance(guardian, out m_bannerInstance, m_bannerParent, GUARDIANBANNER_LAYOUTSETUP_IDX)) m_currentGuardianId = guardian;
    }
}
