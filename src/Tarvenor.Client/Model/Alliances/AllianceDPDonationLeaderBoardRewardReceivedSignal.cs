using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// The server sent the reward for the last period of donations, or deleted it.
public sealed class AllianceDPDonationLeaderBoardRewardReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardReward, ServerActionType>;
