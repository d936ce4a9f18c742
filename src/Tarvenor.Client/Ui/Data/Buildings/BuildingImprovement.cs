namespace Tarvenor.Ui.Data.Buildings;

/// <summary>One thing that the next level makes better.</summary>
/// <param name="type">Ends the key of its name.</param>
/// <param name="value">How much it adds; 0 for what has no number.</param>
/// <param name="now">What there is without it.</param>
public readonly record struct BuildingImprovement(string type, double value, UiModifierSource boostSource = UiModifierSource.Invalid, double now = 0);
