using Tarvenor.Net;

namespace Tarvenor.Model.Guardians;

/// The server answered or pushed a guardian.
public sealed class GuardiansServiceChangedSignal : Signal<Resp.Guardian, ServerActionType>;
