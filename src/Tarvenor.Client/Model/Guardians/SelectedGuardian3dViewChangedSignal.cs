namespace Tarvenor.Model.Guardians;

/// Another guardian figure was selected on the stage.
public sealed class SelectedGuardian3dViewChangedSignal : Signal;
