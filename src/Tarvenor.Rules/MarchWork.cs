using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules;

/// How long marches take, how many troops they may have and how much they carry, with the modifiers of the march applied.
public static class MarchWork
{
    /// Rounded up; 0 for an army that cannot move.
    /// <param name="distance">In tiles.</param>
    /// <param name="mapSpeed">The speed on the map, in tiles per second, of an army with speed 1.</param>
    public static int Seconds(float distance, float speed, double mapSpeed) =>
        speed * mapSpeed > 0 ? (int)Math.Min(MathF.Ceiling((float)(distance / (speed * mapSpeed))), int.MaxValue) : 0;

    /// Halves go to the even number.
    public static int ArmySize(int usual, ModifierSum size) => (int)Math.Clamp(Math.Round(size.Of(usual), MidpointRounding.ToEven), 0, int.MaxValue);

    /// The modifier targets that change how much one troop of the kind carries.
    /// <param name="atAllianceBuilding">The march gathers in a building of the alliance.</param>
    public static Shr.ModifierTarget[] LoadTargets(Shr.TroopId troop, bool atAllianceBuilding) => atAllianceBuilding
        ? [.. TroopModifiers.Of(troop, TroopValue.Loot), ModifierTarget_AB_PLUNDER_CAPACITY]
        : [.. TroopModifiers.Of(troop, TroopValue.Loot)];
}
