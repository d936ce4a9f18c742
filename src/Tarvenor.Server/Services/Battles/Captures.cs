using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Modifiers;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Determines whether the winner captures the guardian of a defeated army, and frees the winner's own guardians.</summary>
sealed class Captures(World world, GuardianBook guardians, GuardianMessages messages, Captivity captivity, ModifierBook modifiers)
{
    const double CHANCE = 0.2;

    /// <param name="march">The march that the guardian led; null for a city guardian.</param>
    /// <returns>The captive as the winner sees it, or null.</returns>
    public Resp.Guardian? TryCapture(GuardianRow? guardian, MarchRow? march, long winner, PushQueue push)
    {
        if (guardian == null || world.Dice().NextDouble() >= Chance(guardian.Owner, winner)) return null;
        if (march != null) march.Guardian = 0;
        var captive = guardians.Get(guardian.Owner, guardian.Key) ?? guardians.Add(guardian);
        captivity.Capture(captive, winner, push);
        return messages.Message(captive);
    }

    /// <summary>Frees the guardians of a player who has defeated their captor's city.</summary>
    public void Rescue(long owner, long captor, PushQueue push)
    {
        foreach (var captive in guardians.CaptivesOf(captor).Where(captive => captive.Owner == owner).ToArray()) captivity.Rescue(captive, push);
    }

    /// <summary>The probability that the winner captures the loser's guardian.</summary>
    public double Chance(long loser, long winner)
    {
        double protection = modifiers.Sum(loser, ModifierTarget_DECREASE_CAPTURING_CHANCE).Of(1) - 1;
        return modifiers.Sum(winner, ModifierTarget_CAPTURING_CHANCE).Of(CHANCE) * (1 - protection);
    }
}
