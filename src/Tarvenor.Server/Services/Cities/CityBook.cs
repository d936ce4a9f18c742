using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Cities;

/// <summary>The cities of players, with their shields and fires.</summary>
sealed class CityBook(World world, PlayerBook players, StaticDataBook definitions) : IPlayerPart
{
    const string SHIELD_JOB = "shield";
    const long FIRST_SHIELD = DAY;

    public CityRow Get(long player) => world.Table<CityRow>().Get(player)!;

    /// <summary>Replaces a running shield. 0 seconds end it.</summary>
    public void Shield(long player, long seconds)
    {
        world.Table<CityRow>().Edit(player)!.ShieldUntil = seconds > 0 ? world.Now + seconds : 0;
        world.Unplan(SHIELD_JOB, player, "");
        if (seconds > 0) world.Plan(world.Now + seconds, SHIELD_JOB, player, "");
    }

    /// <summary>Sets the city on fire after it was plundered.</summary>
    public void Burn(long player, PushQueue push)
    {
        world.Table<CityRow>().Edit(player)!.BurningUntil = world.Now + definitions.Data.cityBurnedDuration;
        push.Save(player, Message(player));
    }

    /// <summary>Marks the city as changed, so that the follow-ups resume the obelisk's energy production.</summary>
    [Job(SHIELD_JOB)]
    void EndShield(JobRow job, PushQueue push)
    {
        world.Table<CityRow>().Edit(job.Player);
        push.Save(job.Player, Message(job.Player).city!);
    }

    public void Begin(long player)
    {
        world.Table<CityRow>().Add(player, "", new() { Id = world.NextId() });       // `CitySettler` finds its tile at the end of the step
        Shield(player, FIRST_SHIELD);
    }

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
