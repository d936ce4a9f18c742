namespace Tarvenor.Model.Guardians;

/// The pit is to show a guardian of this kind: as a preview (true), or as the city guardian (false).
public sealed class ChangeCityGuardianPreviewSignal : Signal<string, bool>;
