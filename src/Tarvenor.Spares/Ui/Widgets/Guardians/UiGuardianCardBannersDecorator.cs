namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Banners that tell how the player's own guardian of the kind is doing, whoever owns the guardian on the card.</summary>
public sealed class UiGuardianCardBannersDecorator : UiGuardianDecorator
{
    [Authored] public SceneObject m_deadBanner, m_capturedBanner, m_cityGuardianBanner, m_readyToEvolveBanner, m_readyToSummonBanner;

    public override void OnApply(string guardianId, int ownerId)
    {
        long id = Guardians.GetUniqueIdOwn(guardianId);
        var state = Guardians.GetState(id);
        bool isReady = Guardians.CanSummonOrEvolve(guardianId, id);
        m_deadBanner.SetActive(state == UiGuardianState.Sacrificed);
        m_capturedBanner.SetActive(state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed);
        m_cityGuardianBanner.SetActive(Guardians.IsOwnCityGuardian(guardianId));
        m_readyToEvolveBanner.SetActive(isReady && state != UiGuardianState.NotSummoned && !state.IsHeld());
        m_readyToSummonBanner.SetActive(isReady && state == UiGuardianState.NotSummoned);
    }
}
