namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>A shadow below guardians that exist.</summary>
public sealed class UiGuardianDropShadowDecorator : UiGuardianDecorator
{
    public override void OnApply(string guardianId, int ownerId) => SceneObject.SetActive(Guardians.GetUniqueId(guardianId, ownerId) >= 0);
}
