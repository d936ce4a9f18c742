using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Cities;

/// Where cities stand and what protects them.
sealed class CityBook(World world, PlayerBook players) : IPlayerPart
{
    const long FIRST_SHIELD = 86_400;

    public CityRow Get(long player) => world.Table<CityRow>().Get(player)!;

    /// From now on, whatever protection there was.
    public void Shield(long player, long seconds) => world.Table<CityRow>().Edit(player)!.ShieldUntil = world.Now + seconds;

    public void Begin(long player) =>
        world.Table<CityRow>().Add(player, "", new() { Id = world.NextId(), X = 64 + (int)player, Y = 64, ShieldUntil = world.Now + FIRST_SHIELD });

    public void Tell(long player, Resp.DynamicStartupData state) => state.city = Message(player);

    public Resp.MapCity Message(long player)
    {
        var row = Get(player);
        var info = players.Info(player);
        return new()
        {
            city = new()
            {
                id = row.Id,
                name = info.name,
                shieldActiveUntil = row.ShieldUntil,
                burningUntil = row.BurningUntil,
                nextCeremonyReshuffle = row.NextCeremonies,
                power = info.power,
            },
            palaceLevel = info.palaceLevel,
            coordinates = new() { x = row.X, y = row.Y },
            playerId = info.id,
            playerInfo = info,
        };
    }
}
