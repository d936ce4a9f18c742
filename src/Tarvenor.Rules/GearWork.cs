namespace Tarvenor.Rules;

/// The formulas of the forge and of gear that the client shows and the server applies.
public static class GearWork
{
    /// The duration of a plan with the player's crafting speed applied; at least one second.
    public static int CraftingSeconds(long baseSeconds, ModifierSum speed) => (int)Math.Clamp(speed.OfDuration(baseSeconds), 1, int.MaxValue);

    /// The guardian level from which a piece can be worn: its slot must be unlocked, and the piece has a minimum of its own.
    public static int LevelToWear(int slotUnlockLevel, int requiredGuardianLevel) => Math.Max(slotUnlockLevel, requiredGuardianLevel);
}
