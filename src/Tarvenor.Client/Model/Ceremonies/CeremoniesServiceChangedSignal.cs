using Tarvenor.Net;

namespace Tarvenor.Model.Ceremonies;

/// The server sent a ceremony.
public sealed class CeremoniesServiceChangedSignal : Signal<Resp.Ceremony, ServerActionType>;
