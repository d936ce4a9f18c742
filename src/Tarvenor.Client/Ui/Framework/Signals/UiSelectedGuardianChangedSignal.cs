using Tarvenor.Model.Guardians;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Another guardian is chosen, or none.</summary>
public sealed class UiSelectedGuardianChangedSignal : Signal<UniqueGuardianStruct>;
