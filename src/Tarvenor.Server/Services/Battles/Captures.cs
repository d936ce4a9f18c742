using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Modifiers;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Battles;

/// Decides whether the guardian of a beaten army falls into the hands of the winner, and frees the winner's own guardians.
sealed class Captures(World world, GuardianBook guardians, GuardianMessages messages, Captivity captivity, ModifierBook modifiers)
{
    const double CHANCE = 0.2;

    /// <param name="march">The march that the guardian has led; null if it guarded a city.</param>
    /// <returns>The captive as the winner sees it; null if nobody was captured.</returns>
    public Resp.Guardian? TryCapture(GuardianRow? guardian, MarchRow? march, long winner, PushQueue push)
    {
        if (guardian == null || world.Dice().NextDouble() >= Chance(guardian.Owner, winner)) return null;
        if (march != null) march.Guardian = 0;
        var captive = guardians.Get(guardian.Owner, guardian.Key) ?? guardians.Add(guardian);
        captivity.Capture(captive, winner, push);
        return messages.Message(captive);
    }

    /// The owner has beaten the city where the guardians are held.
    public void Rescue(long owner, long captor, PushQueue push)
    {
        foreach (var captive in guardians.CaptivesOf(captor).Where(captive => captive.Owner == owner).ToArray()) captivity.Rescue(captive, push);
    }

    /// The chance that the winner captures a guardian of the loser.
    public double Chance(long loser, long winner)
    {
        double protection = modifiers.Sum(loser, ModifierTarget_DECREASE_CAPTURING_CHANCE).Of(1) - 1;
        return modifiers.Sum(winner, ModifierTarget_CAPTURING_CHANCE).Of(CHANCE) * (1 - protection);
    }
}
