/*
 * Gives the experience of an item to the user's own guardian, found by the kind id in the target,
 * and pushes the row only after the gain is stored.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Items;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>Adds experience to the player's guardian of the kind that the target names.</summary>
sealed class ExperienceEffect(GuardianBook guardians, GuardianMessages messages) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_XP];

    public void Apply(ItemUse use)
    {
        var guardian = guardians.Get(use.Player, use.Target) ?? throw Refusal.UnknownId();
        // The number of stats entries is the highest level: with 30 entries, level 29 still gains
        // and level 30 is refused.
        if (guardian.Level >= guardians.KindOf(guardian).stats.Count) throw Refusal.LimitReached();
        guardians.AddExperience(guardian, (long)use.Value);
        messages.Push(guardian, use.Push);
    }
}
