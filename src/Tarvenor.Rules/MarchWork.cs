using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules;

/// <summary>Calculates the duration, size and capacity of marches with their modifiers.</summary>
public static class MarchWork
{
    /// <summary>Rounded up. Returns 0 for an army that cannot move.</summary>
    /// <param name="distance">In tiles.</param>
    /// <param name="mapSpeed">The speed on the map, in tiles per second, of an army with speed 1.</param>
    public static int Seconds(float distance, float speed, double mapSpeed) =>
        speed * mapSpeed > 0 ? (int)Math.Min(MathF.Ceiling((float)(distance / (speed * mapSpeed))), int.MaxValue) : 0;

    /// <summary>Halves are rounded to the even number.</summary>
    public static int ArmySize(int usual, ModifierSum size) => (int)Math.Clamp(Math.Round(size.Of(usual), MidpointRounding.ToEven), 0, int.MaxValue);

    /// <summary>Returns the modifier targets for the capacity of a kind of troops.</summary>
    /// <param name="atAllianceBuilding">True if the march gathers in an alliance building.</param>
    public static Shr.ModifierTarget[] LoadTargets(Shr.TroopId troop, bool atAllianceBuilding) => atAllianceBuilding
        ? [.. TroopModifiers.Of(troop, TroopValue.Loot), ModifierTarget_AB_PLUNDER_CAPACITY]
        : [.. TroopModifiers.Of(troop, TroopValue.Loot)];
}
