namespace Tarvenor.Rules;

/// <summary>Formulas for the forge and for gear, shared by client and server.</summary>
public static class GearWork
{
    /// <summary>Returns the duration of a plan with the player's crafting speed, at least one second.</summary>
    public static int CraftingSeconds(long baseSeconds, ModifierSum speed) => (int)Math.Clamp(speed.OfDuration(baseSeconds), 1, int.MaxValue);

    /// <summary>Returns the guardian level that a piece requires, which depends on its slot and on the piece itself.</summary>
    public static int LevelToWear(int slotUnlockLevel, int requiredGuardianLevel) => Math.Max(slotUnlockLevel, requiredGuardianLevel);
}
