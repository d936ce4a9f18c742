/*
 * Keeps five values about a player and draws the picture, the ring, the rally marker and the
 * profile button from them. Initialize sets all five with a single redraw, while each property
 * redraws for its own change, and neither does anything when the values are equal. OnEnabled
 * redraws in any case, so the parts match the values whenever the portrait is enabled.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>A player's portrait. Its ring tells the player himself, allies and enemies apart.</summary>
public sealed class UiPlayerProfileImage : Component
{
    [Authored] public FacePart m_image;
    /// <summary>Shown on the portrait of whoever started a rally.</summary>
    [Authored] public SceneObject? m_initiatorMarker;
    /// <summary>Leads to the profile of the player who is shown.</summary>
    [Authored] public UiOpenPlayerProfileButton? m_optionalOpenPlayerProfileButton;

    /// <summary>
    /// Below 0 means not known. Redraw then leaves the picture as it is, while 0 is drawn like
    /// other portraits.
    /// </summary>
    int m_avatarId = -1, m_playerId = -1;
    bool m_isInitiator, m_isLocalPlayer, m_isEnemy;

    public int AvatarId { get => m_avatarId; set => Set(ref m_avatarId, value); }
    public int PlayerId { get => m_playerId; set => Set(ref m_playerId, value); }
    public bool IsInitiator { get => m_isInitiator; set => Set(ref m_isInitiator, value); }
    public bool IsLocalPlayer { get => m_isLocalPlayer; set => Set(ref m_isLocalPlayer, value); }
    public bool IsEnemy { get => m_isEnemy; set => Set(ref m_isEnemy, value); }

    public void Initialize(int avatarId, bool isRallyInitiator, bool isLocalPlayer, int playerId, bool isEnemy)
    {
        // The five are compared and assigned together, so that Redraw does not see a mix of old
        // and new values.
        if ((m_avatarId, m_isInitiator, m_isLocalPlayer, m_playerId, m_isEnemy) == (avatarId, isRallyInitiator, isLocalPlayer, playerId, isEnemy)) return;
        (m_avatarId, m_isInitiator, m_isLocalPlayer, m_playerId, m_isEnemy) = (avatarId, isRallyInitiator, isLocalPlayer, playerId, isEnemy);
        Redraw();
    }

    /// <summary>Darkens the portrait until the player's data arrive.</summary>
    public void SetNoDetailsYet()
    {
        m_image.Picture.Color = Color.Black;
        // Both fields are set directly, without a redraw. Because of the -1, a later Initialize
        // differs even for the same player as before, and so Redraw runs and replaces the black
        // with white.
        m_avatarId = m_playerId = -1;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Redraw();
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }

    void Redraw()
    {
        m_initiatorMarker?.SetActive(m_isInitiator);
        // The local player comes before the enemy, and whoever is neither gets the ring of an
        // ally.
        m_image.Ring.Color = Theme.Of(m_isLocalPlayer ? Relation.Own : m_isEnemy ? Relation.Hostile : Relation.Ally);
        if (m_avatarId >= 0) (m_image.Picture.Sprite, m_image.Picture.Color) = (PlayerProfileImageMapping.GetImageForAvatar(m_avatarId), Color.White);
        m_optionalOpenPlayerProfileButton?.PlayerId = m_playerId;
    }
}
