using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent what a claimed gift contained.</summary>
public sealed class AlliancesServiceGiftRewardReceivedSignal : Signal<Resp.AllianceGiftReward, ServerActionType>;
