using Tarvenor.Model.PlayerProfiles;

namespace Tarvenor.Ui.Data.Players;

/// <summary>What players show of themselves. Only the profile that was loaded last is known.</summary>
public interface IPlayerProfileDataProvider
{
    bool IsProfileLoaded(int playerId);
    bool TryGetStatValue(int playerId, string statname, out long value);
    /// <summary>The share of one value in both, in percent.</summary>
    bool TryGetRatioStatValue(int playerId, string numeratorStat, string denominatorStat, out double ratio);
    string? GetName(int playerId);
    /// <summary>From the throne wars.</summary>
    string? GetTitle(int playerId);
    /// <summary>-1 if the profile is not loaded.</summary>
    long GetPower(int playerId);
    int GetAvatar(int playerId);
    bool TryGetAllianceInfo(int playerId, out AllianceMemberInfo info);
    int GetPalaceLevel(int playerId);
    bool IsOwnProfile(int playerId);
    /// <summary>Of the player himself or of somebody in his alliance.</summary>
    bool IsFriendlyProfile(int playerId);
    /// <summary>-1 for a name that is neither the own one nor that in the profile.</summary>
    int GetProfileIdForName(string nickname);
    UiPlayerInfo GetPlayerInfo(int id);
    bool IsRuler(int playerId);
}
