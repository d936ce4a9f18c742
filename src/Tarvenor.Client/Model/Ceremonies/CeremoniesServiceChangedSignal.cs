using Tarvenor.Net;

namespace Tarvenor.Model.Ceremonies;

/// <summary>The server sent a ceremony.</summary>
public sealed class CeremoniesServiceChangedSignal : Signal<Resp.Ceremony, ServerActionType>;
