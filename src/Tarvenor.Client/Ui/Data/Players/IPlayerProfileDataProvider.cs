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
    /// -1 if the profile is not loaded.
    long GetPower(int playerId);
    int GetAvatar(int playerId);
    bool TryGetAllianceInfo(int playerId, out AllianceMemberInfo info);
    int GetPalaceLevel(int playerId);
    bool IsOwnProfile(int playerId);
    /// Of the player himself or of somebody in his alliance.
    bool IsFriendlyProfile(int playerId);
    /// -1 for a name that is neither the own one nor that in the profile.
    int GetProfileIdForName(string nickname);
    UiPlayerInfo GetPlayerInfo(int id);
    bool IsRuler(int playerId);
}
