using Tarvenor.Model.Guardians;

namespace Tarvenor.Ui.Framework.Signals;

/// Another guardian is chosen, or none.
public sealed class UiSelectedGuardianChangedSignal : Signal<UniqueGuardianStruct>;
