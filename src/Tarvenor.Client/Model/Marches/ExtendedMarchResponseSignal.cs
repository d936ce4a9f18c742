using Tarvenor.Net;

namespace Tarvenor.Model.Marches;

/// The server answered or pushed a march with its details.
public sealed class ExtendedMarchResponseSignal : Signal<Resp.ExtendedMarch, ServerActionType>;
