namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>What one piece of gear adds to a bonus.</summary>
/// <param name="Value">A fraction or an absolute amount, like the bonus itself.</param>
public sealed record UiGuardianSkillBreakdownData(
    string GearDefinitionId, string GroupDefinitionId, float Value, bool IsAbsolute, UiRarity Rarity, UiModifierTarget UiModifierTarget);
