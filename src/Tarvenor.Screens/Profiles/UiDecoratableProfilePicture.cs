/*
 * Hands one player's data to the portrait and then to each decorator, so that picture and badges
 * belong to the same player, whom it takes for the local one when the ids match.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>A portrait with badges that tell more about the player.</summary>
public sealed class UiDecoratableProfilePicture : UiView
{
    [Authored] public UiPlayerProfileImage m_image;
    [Authored] public PlayerProfileImageDecorator[] m_decorators = [];

    public void Initialize(UiPlayerInfo player, bool isEnemy)
    {
        m_image.Initialize(player.avatar, isRallyInitiator: false, player.id == Data.PlayerDataProvider.GetId(), player.id, isEnemy);
        foreach (var decorator in m_decorators) decorator.Init(player);
    }
}
