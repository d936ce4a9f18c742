namespace Tarvenor.Ui.Data.Modifiers;

/// Whether an answer counts the player's bonuses.
public enum ModificationMode
{
    NoModification = 0,
    ApplyModifiers = 1,
}
