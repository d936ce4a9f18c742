namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Whether an answer counts the player's bonuses.</summary>
public enum ModificationMode
{
    NoModification = 0,
    ApplyModifiers = 1,
}
