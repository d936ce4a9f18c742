using Tarvenor.Net;

namespace Tarvenor.Model.Guardians;

/// <summary>The server answered or pushed a guardian.</summary>
public sealed class GuardiansServiceChangedSignal : Signal<Resp.Guardian, ServerActionType>;
