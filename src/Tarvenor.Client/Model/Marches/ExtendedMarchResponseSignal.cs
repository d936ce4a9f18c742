using Tarvenor.Net;

namespace Tarvenor.Model.Marches;

/// <summary>The server answered or pushed a march with its details.</summary>
public sealed class ExtendedMarchResponseSignal : Signal<Resp.ExtendedMarch, ServerActionType>;
