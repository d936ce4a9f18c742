using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent the gifts that the player can see.
public sealed class AlliancesServiceGiftsResponseSignal : Signal<Resp.AllianceGifts, ServerActionType>;
