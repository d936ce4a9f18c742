using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>Developer commands for the powers and donors of the player's alliance.</summary>
[DeveloperCommands]
sealed class AlliancePowerCommands(AlliancePowerBook powers, AllianceResearch research, DonorBook donors, AllianceGate gate)
{
    /// <summary>Researches the next level without donations, requirements or waiting time.</summary>
    [Method("alliance/research_divine_power")]
    Answer Research(long player, Req.DivinePower request, PushQueue push)
    {
        int alliance = gate.Own(player).Id;
        var power = powers.Find(request.id) ?? throw Refusal.UnknownId();
        var row = powers.Get(alliance, power.Id);
        if (power.LevelAfter(row.Level) == null) throw Refusal.LimitReached();
        research.SetLevel(row, row.Level + 1, push);
        return Answer.Ack;
    }

    [Method("alliance/max_divine_powers")]
    Answer ResearchAll(long player, PushQueue push)
    {
        int alliance = gate.Own(player).Id;
        foreach (var power in powers.All) research.SetLevel(powers.Get(alliance, power.Id), power.Definition.maxLevel, push);
        return Answer.Ack;
    }

    [Method("alliance/add_divine_power_score")]
    Answer AddScore(long player, Req.GenericMessage request)
    {
        gate.Own(player);
        donors.Count(player, request.Number("progress"));
        return Answer.Ack;
    }

    /// <summary>Closes the current donation leaderboard as last week's, so that its rewards can be claimed.</summary>
    [Method("alliance/create_history_from_donation_leaderboard")]
    Answer CloseWeek(long player, PushQueue push)
    {
        donors.CloseWeek(gate.Own(player));
        if (donors.Reward(player) is { } reward) push.Save(player, reward);
        return Answer.Ack;
    }
}
