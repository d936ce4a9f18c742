namespace Tarvenor.Ui.Screens.Marches;

/// A guardian who leads a march.
/// <param name="Level">0 if it is not known.</param>
public readonly record struct MarchGuardian(string GuardianId, int Evolution, int Level);
