namespace Tarvenor.Model.Guardians;

/// <summary>Another guardian figure was selected on the stage.</summary>
public sealed class SelectedGuardian3dViewChangedSignal : Signal;
