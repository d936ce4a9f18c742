using Tarvenor.Frame;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Alliances;

// STAND-IN(alliances): the model is filled at the login only; answers and pushes do not update it.
/// The player's place in his alliance, and who wants to join it.
public sealed class AlliancesDataModel : TvModel
{
    [Inject] public AlliancesDataModelChangedSignal AlliancesDataModelChangedSignal { get; set; }

    public int PlayerId { get; private set; } = -1;
    /// -1 without an alliance.
    public int AllianceId { get; private set; } = -1;
    public UiAllianceRank OwnRank { get; private set; } = UiAllianceRank.Invalid;
    int m_inviteRequestCount;

    public void Initialize(
        Shr.AllianceRank allianceRank, int inviteRequestCount, int playerId, int allianceId,
        Resp.AllianceDivinePowerDonationLeaderBoardReward? leaderboardReward)
    {
        m_inviteRequestCount = inviteRequestCount;
        PlayerId = playerId;
        AllianceId = allianceId;
        OwnRank = UiEnumHelper.Convert(allianceRank);
        AlliancesDataModelChangedSignal.Dispatch();
    }

    /// The player has no alliance.
    public void Reset()
    {
        AllianceId = -1;
        OwnRank = UiAllianceRank.Invalid;
        ClearInviteRequests(true);
    }

    public void ClearInviteRequests(bool notify)
    {
        m_inviteRequestCount = 0;
        if (notify) AlliancesDataModelChangedSignal.Dispatch();
    }

    /// The leaderboard of donations starts anew some day; none is held yet.
    public void OneSecondPassed() { }

    public int GetJoinRequestCount() => m_inviteRequestCount;
}
