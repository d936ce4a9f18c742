/*
 * Keeps the donation leaderboards of the current period and of past ones, together with the
 * player's own data and claimable reward. Pages of entries are merged by the two containers, whose
 * Update tells whether a signal is due, while the two single messages are swapped by Replace.
 * Readers choose a container through Board. OneSecondPassed empties both containers once the reset
 * time in the player data has passed, so nothing is reset before that data has arrived.
 */
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.Alliances;

/// <summary>Who donated most to the alliance's powers, in this period and in past ones.</summary>
public sealed partial class AlliancesDataModel
{
    readonly AllianceDPDonationLeaderBoardContainer m_leaderBoard = new();
    readonly AllianceDPDonationLeaderBoardContainer m_leaderBoardHistory = new();
    Resp.AllianceDivinePowerDonationLeaderBoardPlayerData? m_leaderBoardPlayerData;
    Resp.AllianceDivinePowerDonationLeaderBoardReward? m_leaderBoardReward;
    /// <summary>
    /// The server time at which the boards were last emptied, not the end of a period.
    /// </summary>
    long m_lastLeaderBoardDataResetTime;

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public void UpdateDivinePowerDonationLeaderBoard(Resp.AllianceDivinePowerDonationLeaderBoard leaderboard)
    {
        if (m_leaderBoard.Update(leaderboard)) AlliancesDataModelChangedSignal.Dispatch();
    }

    public void UpdateDivinePowerDonationLeaderBoardHistory(Resp.AllianceDivinePowerDonationLeaderBoardHistory history)
    {
        if (m_leaderBoardHistory.Update(history)) AlliancesDataModelChangedSignal.Dispatch();
    }

    public void UpdateDivinePowerDonationLeaderBoardPlayerData(Resp.AllianceDivinePowerDonationLeaderBoardPlayerData playerData) =>
        Replace(ref m_leaderBoardPlayerData, playerData);

    public void UpdateDivinePowerDonationLeaderBoardReward(Resp.AllianceDivinePowerDonationLeaderBoardReward reward) =>
        Replace(ref m_leaderBoardReward, reward);

    /// <summary>
    /// Sends no signal if there was no reward, because Replace ignores null over null.
    /// </summary>
    public void RemoveDivinePowerDonationLeaderBoardReward() => Replace(ref m_leaderBoardReward, null);

    /// <summary>Places and rewards are lost with the alliance.</summary>
    public void ClearLeaderBoards()
    {
        // The boards are emptied first, so that listeners to the signals from Replace no longer
        // find old entries.
        m_leaderBoardHistory.Clear();
        m_leaderBoard.Clear();
        Replace(ref m_leaderBoardPlayerData, null);
        Replace(ref m_leaderBoardReward, null);
    }

    /// <summary>Called once a second. When the period ends, both leaderboards start again.</summary>
    public void OneSecondPassed()
    {
        if (m_leaderBoardPlayerData is not { leaderBoardResetTime: var resetTime }) return;
        // Lets each reset time act only once. With a reset time of 1000 and a last reset of 0,
        // nothing happens at 1000; at 1001 the boards are emptied and 1001 is noted, which blocks
        // further calls until player data with a later reset time arrives.
        if (m_lastLeaderBoardDataResetTime >= resetTime || ServerTimeModel.CurrentTime <= resetTime) return;
        m_leaderBoardHistory.Clear();
        m_leaderBoard.Clear();
        m_lastLeaderBoardDataResetTime = ServerTimeModel.CurrentTime;
        AlliancesDataModelChangedSignal.Dispatch();
    }

    public int GetLeaderBoardEntryCount(bool useHistory) => Board(useHistory).GetLeaderboardEntryCount();
    public bool IsLeaderBoardEntryLoaded(bool useHistory, int index) => Board(useHistory).IsEntryLoaded(index);
    public bool GetLeaderBoardEntry(bool useHistory, int index, out Shr.PlayerInfo? player, out long score, out int rank) =>
        Board(useHistory).GetLeaderboardEntry(index, out player, out score, out rank);

    /// <summary>What the player can claim for the last period.</summary>
    public Resp.AllianceDivinePowerDonationLeaderBoardReward? GetLeaderBoardHistoryRewardData() => m_leaderBoardReward;
    public Resp.AllianceDivinePowerDonationLeaderBoardPlayerData? GetLeaderBoardPlayerData() => m_leaderBoardPlayerData;

    AllianceDPDonationLeaderBoardContainer Board(bool useHistory) => useHistory ? m_leaderBoardHistory : m_leaderBoard;

    /// <summary>
    /// Takes ownership of the message and recycles the one it replaces; null just empties the slot.
    /// </summary>
    void Replace<T>(ref T? stored, T? message) where T : class
    {
        // Without this check, storing the same object again would recycle it while it is still in
        // use.
        if (ReferenceEquals(stored, message)) return;
        if (stored != null) RecycleResponseObject(stored);
        // Stored before the signal, so that listeners read the new value.
        stored = message;
        AlliancesDataModelChangedSignal.Dispatch();
    }
}
