using Tarvenor.Net;

namespace Tarvenor.Model.Troops;

/// The server sent the record of a kind of troop.
public sealed class TroopServiceChangedSignal : Signal<Resp.Troop, ServerActionType>;
