namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A guardian who leads a march.</summary>
/// <param name="Level">0 if it is not known.</param>
public readonly record struct MarchGuardian(string GuardianId, int Evolution, int Level);
