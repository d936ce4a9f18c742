namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Tells that the player has the material for the guardian's next step.</summary>
public sealed class UiGuardianReadyToEvolveDecorator : UiGuardianDecorator
{
    [Authored] public SceneObject m_readyToEvolve;

    public override void OnApply(string guardianId, int ownerId)
    {
        if (IsOwn(ownerId)) m_readyToEvolve.SetActive(IsMaterialReady(guardianId, ownerId));
    }
}
