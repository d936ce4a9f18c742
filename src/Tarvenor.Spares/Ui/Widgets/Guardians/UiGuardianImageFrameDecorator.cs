/*
 * Switches the frame, and the background where one is assigned, on for a premium guardian and off
 * for others, whoever the owner is.
 */
namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>A special frame for guardians that cannot be hunted.</summary>
public sealed class UiGuardianImageFrameDecorator : UiGuardianDecorator
{
    [Authored] public SceneObject m_frame;
    [Authored] public SceneObject? m_background;

    public override void OnApply(string guardianId, int ownerId)
    {
        bool isPremium = Guardians.IsPremiumGuardian(guardianId);
        m_frame.SetActive(isPremium);
        m_background?.SetActive(isPremium);
    }
}
