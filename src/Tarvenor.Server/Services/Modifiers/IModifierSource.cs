namespace Tarvenor.Server.Services.Modifiers;

/// Gives players modifiers for what they have. All classes that do are found by this.
interface IModifierSource
{
    /// <param name="Origin">Tells two of the same source and target apart: a slot, the name of a power.</param>
    readonly record struct Grant(Shr.ModifierSource Source, Shr.ModifierTarget Target, string Origin, float Factor, float Summand = 0);

    IEnumerable<Grant> Grants(long player);
}
