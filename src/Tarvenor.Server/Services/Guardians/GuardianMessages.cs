/*
 * Turns guardian rows into client messages and queues them for owner and captor, passing over ids
 * without a player row. Push serves both sides after a change, while PushToCaptor suits callers
 * that already answer the owner with the message. Rows must be changed before either call, because
 * Message copies their values at that moment.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>Sends the state of guardians to their owners and captors.</summary>
sealed class GuardianMessages(World world, GuardianBook guardians, PlayerBook players, BotRoster bots) : IPlayerPart
{
    /// <summary>Returns false for bots and for 0.</summary>
    public bool IsPlayer(long id) => world.Table<PlayerRow>().Get(id) != null;
    /// <summary>
    /// Needs the id of a player or an existing bot, so 0 must be sorted out first, as Message does
    /// for a guardian without a captor.
    /// </summary>
    public Shr.PlayerInfo Info(long playerOrBot) => IsPlayer(playerOrBot) ? players.Info(playerOrBot) : bots.Info(bots.Find(playerOrBot)!);

    public void Push(GuardianRow guardian, PushQueue push)
    {
        if (IsPlayer(guardian.Owner)) push.Save(guardian.Owner, Message(guardian));
        PushToCaptor(guardian, push);
    }

    public void PushToCaptor(GuardianRow guardian, PushQueue push)
    {
        if (IsPlayer(guardian.Captor)) push.Save(guardian.Captor, Message(guardian));
    }

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.guardian = [.. guardians.Of(player).Select(Message)];
        // Captives stay stored under their owners, so they are found by captor and not among the
        // player's own rows.
        state.capturedGuardians = [.. guardians.CaptivesOf(player).Select(Message)];
    }

    public Resp.Guardian Message(GuardianRow guardian) => new()
    {
        id = guardian.Id,
        guardianId = guardian.Key,
        level = guardian.Level,
        xp = guardian.Xp,
        evolutionLevel = guardian.Evolution,
        state = guardian.State,
        owner = Info(guardian.Owner),
        capturedBy = guardian.Captor == 0 ? null : Info(guardian.Captor),
        timerStartTime = guardian.TimerStart,
        timerEndTime = guardian.TimerEnd,
        marchId = guardian.MarchId,
        isCityGuardian = guardian.IsCityGuardian,
    };
}
