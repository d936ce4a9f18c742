using Tarvenor.Net;

namespace Tarvenor.Model.Troops;

/// <summary>The server sent the record of a kind of troop.</summary>
public sealed class TroopServiceChangedSignal : Signal<Resp.Troop, ServerActionType>;
