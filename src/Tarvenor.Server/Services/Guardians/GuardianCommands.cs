using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>Developer commands for guardians and captives. They never take a guardian from another player.</summary>
[DeveloperCommands]
sealed class GuardianCommands(GuardianBook guardians, GuardianMessages messages, Captivity captivity, BotRoster bots, StaticDataBook definitions)
{
    const int PALACE_LEVELS_PER_EVOLUTION = 4;

    /// <summary>Summons the guardian if necessary, without material, and sets its level and evolution.</summary>
    [Method("guardians/give")]
    Answer Give(long player, Req.GenericMessage request, PushQueue push)
    {
        var kind = guardians.Kind(request.Text("guardianId")) ?? throw Refusal.UnknownId();
        int level = (int)request.Number("level", least: 1, most: GuardianTable.HIGHEST_LEVEL);
        int evolution = (int)request.Number("evolution", most: GuardianTable.HIGHEST_EVOLUTION);
        messages.Push(SetGrowth(guardians.Get(player, kind.guardianId) ?? guardians.Add(player, kind), level, evolution), push);
        return Answer.Ack;
    }

    /// <summary>Resets one of the player's guardians to level 1 without evolution.</summary>
    [Method("guardians/reset")]
    Answer Reset(long player, long id, PushQueue push)
    {
        messages.Push(SetGrowth(guardians.Find(player, id) ?? throw Refusal.UnknownId(), level: 1, evolution: 0), push);
        return Answer.Ack;
    }

    /// <summary>Ends the timer of one of the player's guardians or captives.</summary>
    [Method("guardians/finishState")]
    Answer FinishState(long player, long id, PushQueue push)
    {
        var guardian = guardians.Of(player).Concat(guardians.CaptivesOf(player)).FirstOrDefault(known => known.Id == id) ?? throw Refusal.UnknownId();
        captivity.FinishState(guardian, push);
        return Answer.Ack;
    }

    /// <summary>Acts on the requesting player, whichever player the message names.</summary>
    [Method("guardians/releaseAllFromCity")]
    Answer ReleaseAll(long player, PushQueue push)
    {
        captivity.ReleaseAll(player, push);
        return Answer.Ack;
    }

    /// <summary>Moves the named bot's guardian to the player's cage. Without a name, selects a bot whose palace level allows a sacrifice.</summary>
    [Method("guardians/capture")]
    Answer Capture(long player, Resp.Guardian request, PushQueue push)
    {
        var kind = guardians.Kind(request.guardianId) ?? throw Refusal.UnknownId();
        string name = request.owner?.name ?? "";
        var owners = name == "" ? StrongBots() : bots.All.Where(bot => bot.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        var owner = owners.FirstOrDefault(bot => guardians.Get(bot.Id, kind.guardianId) == null) ?? throw Refusal.UnknownId();
        captivity.Capture(SetGrowth(guardians.Add(owner.Id, kind), owner.PalaceLevel, owner.PalaceLevel / PALACE_LEVELS_PER_EVOLUTION), player, push);
        return Answer.Ack;
    }

    /// <summary>A bot captures the player's guardian.</summary>
    [Method("guardians/lose")]
    Answer Lose(long player, Req.GenericMessage request, PushQueue push)
    {
        LoseToBot(player, request, push);
        return Answer.Ack;
    }

    /// <summary>A bot captures the player's guardian and sacrifices it at once.</summary>
    [Method("guardians/lose_and_sacrifice")]
    Answer LoseAndSacrifice(long player, Req.GenericMessage request, PushQueue push)
    {
        captivity.Sacrifice(LoseToBot(player, request, push), push);
        return Answer.Ack;
    }

    GuardianRow LoseToBot(long player, Req.GenericMessage request, PushQueue push)
    {
        var guardian = guardians.Get(player, request.Text("guardianId")) ?? throw Refusal.UnknownId();
        if (guardian is not { State: GuardianState_SUMMONED, MarchId: 0 }) throw Refusal.WrongState();
        captivity.Capture(guardian, StrongBots().First().Id, push);
        return guardian;
    }

    IEnumerable<Bot> StrongBots() => bots.All.Where(bot => bot.PalaceLevel >= definitions.Data.minPalaceLevelForGuardianSacrifice);

    GuardianRow SetGrowth(GuardianRow guardian, int level, int evolution)
    {
        guardian.Level = level;
        guardian.Xp = 0;
        guardian.Evolution = evolution;
        return guardians.Edit(guardian);
    }
}
