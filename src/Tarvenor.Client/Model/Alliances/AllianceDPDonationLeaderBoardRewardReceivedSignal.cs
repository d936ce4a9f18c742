using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the reward for the last period of donations, or deleted it.</summary>
public sealed class AllianceDPDonationLeaderBoardRewardReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardReward, ServerActionType>;
