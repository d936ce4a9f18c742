using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>One of the portraits that the player can choose.</summary>
public sealed class UiChangePlayerAvatarEntry : Component
{
    /// <summary>Gets the id of the portrait, and returns false to refuse the click.</summary>
    public delegate bool ChangeAvatarCallback(int avatarId);

    [Authored] public UiButton m_button;
    [Authored] public UiPlayerProfileImage m_image;
    [Authored] public SceneObject m_isCurrentAvatarIndicator;

    public int GetAvatar() => m_image.AvatarId;
    public void SetCallback(ChangeAvatarCallback callback) => m_button.SetClickCallback(_ => callback(GetAvatar()));

    public void SetAvatar(int avatarId) => m_image.Initialize(avatarId, isRallyInitiator: false, isLocalPlayer: true, playerId: -1, isEnemy: false);

    public void SetIsCurrentAvatar(bool isCurrent)
    {
        m_isCurrentAvatarIndicator.SetActive(isCurrent);
        m_button.SetEnabled(!isCurrent);
    }
}
