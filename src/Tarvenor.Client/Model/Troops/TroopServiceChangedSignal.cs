using Tarvenor.Net;

namespace Tarvenor.Model.Troops;

/// The server told about a kind of troop.
public sealed class TroopServiceChangedSignal : Signal<Resp.Troop, ServerActionType>;
