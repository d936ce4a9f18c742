namespace Tarvenor.Server.Services.Modifiers;

/// <summary>Provides modifiers for players. Implementations are registered automatically.</summary>
interface IModifierSource
{
    /// <param name="Origin">Distinguishes modifiers with the same source and target, for example by a slot or a power's name.</param>
    readonly record struct Grant(Shr.ModifierSource Source, Shr.ModifierTarget Target, string Origin, float Factor, float Summand = 0);

    IEnumerable<Grant> Grants(long player);
}
