using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// The server sent the state of one of the player's powers.
public sealed class DivinePowersServiceChangedSignal : Signal<Resp.ActiveDivinePower, ServerActionType>;
