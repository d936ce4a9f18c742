using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;

namespace Tarvenor.Server.Services.Accounts;

/// Who the players are, as they and others see them.
sealed class PlayerBook(World world, BuildingBook buildings) : IPlayerPart
{
    public PlayerRow Get(long player) => world.Table<PlayerRow>().Get(player)!;

    public Shr.PlayerInfo Info(long player)
    {
        var row = Get(player);
        return new()
        {
            id = (int)player,
            name = row.Name,
            power = buildings.Power(player),
            tutorialStatus = Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED,
            avatar = row.Avatar,
            palaceLevel = buildings.PalaceLevel(player),
        };
    }

    public void Begin(long player) => world.Table<PlayerRow>().Add(player, "", new() { Name = $"Player{player}", Avatar = 1, CreatedAt = world.Now });

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.playerInfo = Info(player);
        state.locale = Get(player).Locale;
    }
}
