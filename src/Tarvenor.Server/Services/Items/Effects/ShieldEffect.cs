using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Items.Effects;

/// Protects the city without the obelisk's energy.
sealed class ShieldEffect(CityBook cities) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_ACTIVATE_SHIELD];

    public void Apply(ItemUse use)
    {
        cities.Shield(use.Player, (long)use.Value);
        use.Push.Save(use.Player, cities.Message(use.Player));
    }
}
