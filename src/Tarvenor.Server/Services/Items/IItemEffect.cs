namespace Tarvenor.Server.Services.Items;

/// What happens when items of certain kinds are used. All classes that do something are found by this.
interface IItemEffect
{
    IReadOnlyList<Shr.EffectType> Types { get; }

    /// Refuses a target that does not fit; then nothing is taken from the player.
    void Apply(ItemUse use);
}
