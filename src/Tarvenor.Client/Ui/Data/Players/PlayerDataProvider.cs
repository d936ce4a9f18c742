/*
 * Answers from the player model at each call and keeps nothing itself. While there is no player
 * info, ids are -1, numbers 0 and texts empty, so callers need no null checks.
 */
using Tarvenor.Model.Players;
using Tarvenor.Model.ThroneWars;

namespace Tarvenor.Ui.Data.Players;

/// <summary>Reads what the player's own data tell.</summary>
public sealed class PlayerDataProvider : IPlayerDataProvider
{
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ThroneWarsModel ThroneWarsModel { get; set; }

    Shr.PlayerInfo? Info => PlayerModel.PlayerInfo;

    public int GetId() => Info?.id ?? -1;
    public bool InAlliance() => Info?.alliance != null;
    public int GetAllianceId() => Info?.alliance?.id ?? -1;
    public string GetAllianceName() => Info?.alliance?.name ?? "";
    /// <summary>
    /// Goes through UiPlayerInfo for its fallback: an alliance without a tag answers with its name.
    /// </summary>
    public string GetAllianceTag() => GetPlayerInfo().allianceTag ?? "";
    public string GetName() => Info?.name ?? "";
    /// <summary>
    /// Without the test for -1, a player outside of alliances would be allied with everybody else
    /// who has none.
    /// </summary>
    public bool IsAllied(int allianceId) => allianceId != -1 && allianceId == GetAllianceId();
    public long GetPower() => Info?.power ?? 0;
    public int GetAvatar() => Info?.avatar ?? 0;
    public UiPlayerInfo GetPlayerInfo() => new(Info);
    public int GetVipLevel() => Info?.vipLevel ?? 0;
    public int GetVipPoints() => Info?.vipPoints ?? 0;
    public long GetVipActiveUntil() => Info?.vipActiveUntil ?? 0;
    public bool IsRuler() => ThroneWarsModel.IsRulerTitle(Info?.title);
}
