using Tarvenor.Model.PlayerProfiles;

namespace Tarvenor.Ui.Data.Players;

/// What players show of themselves. Only the profile that was loaded last is known.
public interface IPlayerProfileDataProvider
{
    bool IsProfileLoaded(int playerId);
    bool TryGetStatValue(int playerId, string statname, out long value);
    /// The share of one value in both, in percent.
    bool TryGetRatioStatValue(int playerId, string numeratorStat, string denominatorStat, out double ratio);
    string? GetName(int playerId);
    /// From the throne wars.
    string? GetTitle(int playerId);
    long GetPower(int playerId) => -1;
    int GetAvatar(int playerId);
    bool TryGetAllianceInfo(int playerId, out AllianceMemberInfo info)
    {
        info = new(0, null, null, UiAllianceRank.Invalid);
        return false;
    }
    int GetPalaceLevel(int playerId);
    bool IsOwnProfile(int playerId);
    /// Of the player himself or of somebody in his alliance.
    bool IsFriendlyProfile(int playerId);
    int GetProfileIdForName(string nickname) => -1;
    UiPlayerInfo GetPlayerInfo(int id) => UiPlayerInfo.m_null;
    bool IsRuler(int playerId);
}
