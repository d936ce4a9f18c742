/*
 * Shields the player's city for the time in the value of the use, and pushes the changed city.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Starts a shield without using the obelisk's energy.</summary>
sealed class ShieldEffect(CityBook cities, GuardianBook guardians, MarchBook marches) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_ACTIVATE_SHIELD];

    public void Apply(ItemUse use)
    {
        // Checked before the city changes, so that a player who is at war or holds captives is
        // refused and keeps the item.
        if (marches.IsAtWar(use.Player) || guardians.CaptivesOf(use.Player).Any()) throw Refusal.WrongState();
        cities.Shield(use.Player, (long)use.Value);
        use.Push.Save(use.Player, cities.Message(use.Player));
    }
}
