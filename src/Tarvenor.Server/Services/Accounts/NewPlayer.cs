using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Accounts;

/// Gives a new player what everybody begins with.
public sealed class NewPlayer(World world)
{
    public void Make(long player) => world.Table<PlayerRow>().Add(player, "", new() { Name = $"Player{player}", CreatedAt = world.Now });
}
