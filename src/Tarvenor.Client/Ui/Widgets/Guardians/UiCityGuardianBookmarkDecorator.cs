/*
 * Shows or hides its own object at each Apply; guardians of other players never get the sign.
 */
namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Marks the player's city guardian.</summary>
public sealed class UiCityGuardianBookmarkDecorator : UiGuardianDecorator
{
    public override void OnApply(string guardianId, int ownerId) => SceneObject.SetActive(IsOwn(ownerId) && Guardians.IsOwnCityGuardian(guardianId));
}
