using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Items;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>Brings a sacrificed guardian back at once.</summary>
sealed class ResurrectionEffect(GuardianBook guardians, Captivity captivity) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_GUARDIAN_INSTANT_RESURRECT];

    public void Apply(ItemUse use)
    {
        var guardian = guardians.Get(use.Player, use.Target) ?? throw Refusal.UnknownId();
        if (guardian.State != Resp.GuardianState.GuardianState_RESURRECTING) throw Refusal.WrongState();
        if (use.Amount > 1) throw Refusal.LimitReached();       // the player would lose further items without any effect
        captivity.FinishState(guardian, use.Push);
    }
}
