using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the gifts that the player can see.</summary>
public sealed class AlliancesServiceGiftsResponseSignal : Signal<Resp.AllianceGifts, ServerActionType>;
