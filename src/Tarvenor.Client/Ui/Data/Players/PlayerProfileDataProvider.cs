/*
 * Answers questions about a player from the profile model, and those about the own identity and
 * power from the player provider. Most lookups go through InfoOf, which gives null when the model
 * has no profile for the id; each method then turns that into its own "unknown", such as null, 0,
 * -1 or false.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Players;

/// <summary>Reads the profile that was loaded last.</summary>
public sealed class PlayerProfileDataProvider : IPlayerProfileDataProvider
{
    [Inject] public PlayerProfileModel PlayerProfileModel { get; set; }
    [Inject] public IPlayerDataProvider Player { get; set; }
    [Inject] public ThroneWarsModel ThroneWarsModel { get; set; }

    public bool IsProfileLoaded(int playerId) => InfoOf(playerId) != null;
    public UiPlayerInfo GetPlayerInfo(int id) => new(InfoOf(id));
    public string? GetName(int playerId) => InfoOf(playerId)?.name;
    public string? GetTitle(int playerId) => InfoOf(playerId) is { title.Length: > 0 } player ? player.title : null;
    /// <summary>The player's own power changes while he looks at his profile.</summary>
    public long GetPower(int playerId) => InfoOf(playerId) is not { } player ? -1 : IsOwnProfile(playerId) ? Player.GetPower() : player.power;
    public int GetAvatar(int playerId) => InfoOf(playerId)?.avatar ?? 0;
    public int GetPalaceLevel(int playerId) => InfoOf(playerId)?.palaceLevel ?? 0;
    public bool IsRuler(int playerId) => ThroneWarsModel.IsRulerTitle(GetTitle(playerId));

    public bool IsOwnProfile(int playerId) => playerId == Player.GetId();
    /// <summary>
    /// The own profile is friendly even when it is not loaded; for others the alliance in the
    /// loaded profile decides.
    /// </summary>
    public bool IsFriendlyProfile(int playerId) => IsOwnProfile(playerId) || InfoOf(playerId)?.alliance is { } alliance && Player.IsAllied(alliance.id);

    /// <summary>
    /// The empty name is settled first, since the own name is empty too while the player's data are
    /// missing. The own name is resolved without a loaded profile.
    /// </summary>
    public int GetProfileIdForName(string nickname) =>
        nickname == "" ? -1 : nickname == Player.GetName() ? Player.GetId() : PlayerProfileModel.GetProfileIdForName(nickname);

    public bool TryGetAllianceInfo(int playerId, out AllianceMemberInfo info)
    {
        // Set before the check, so that a failed call still leaves a defined value: alliance id 0
        // here, not -1.
        info = new(0, null, null, UiAllianceRank.Invalid);
        if (PlayerProfileModel.GetPlayerProfile(playerId) is not { playerInfo.alliance: { } alliance } profile) return false;
        info = new(alliance.id, alliance.tag, alliance.name, UiEnumHelper.Convert(profile.allianceRank));
        return true;
    }

    public bool TryGetStatValue(int playerId, string statname, out long value)
    {
        // Should a name occur more than once, the last entry counts.
        var stat = PlayerProfileModel.GetPlayerProfile(playerId)?.stats.FindLast(each => each.type == statname);
        value = (long)(stat?.value ?? 0);
        return stat != null;
    }

    public bool TryGetRatioStatValue(int playerId, string numeratorStat, string denominatorStat, out double ratio)
    {
        TryGetStatValue(playerId, numeratorStat, out long these);
        TryGetStatValue(playerId, denominatorStat, out long others);
        // With 30 and 10 the ratio is 75. A numerator of 0 is answered directly, as 0 / 0 would
        // give no number. A missing stat counts as 0, and the call fails only if both are 0.
        ratio = these == 0 ? 0 : Math.Clamp(100.0 * these / (these + others), 0, 100);
        return these != 0 || others != 0;
    }

    Shr.PlayerInfo? InfoOf(int playerId) => PlayerProfileModel.GetPlayerProfile(playerId)?.playerInfo;
}
