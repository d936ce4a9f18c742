namespace Tarvenor.Model.Guardians;

/// <summary>The pit is to show a guardian of this kind: as a preview (true), or as the city guardian (false).</summary>
public sealed class ChangeCityGuardianPreviewSignal : Signal<string, bool>;
