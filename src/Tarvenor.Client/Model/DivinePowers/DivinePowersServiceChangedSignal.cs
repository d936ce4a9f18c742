using Tarvenor.Net;

namespace Tarvenor.Model.DivinePowers;

/// <summary>The server sent the state of one of the player's powers.</summary>
public sealed class DivinePowersServiceChangedSignal : Signal<Resp.ActiveDivinePower, ServerActionType>;
