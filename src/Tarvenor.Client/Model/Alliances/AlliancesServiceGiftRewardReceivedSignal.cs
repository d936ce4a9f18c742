using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent what a claimed gift contained.
public sealed class AlliancesServiceGiftRewardReceivedSignal : Signal<Resp.AllianceGiftReward, ServerActionType>;
