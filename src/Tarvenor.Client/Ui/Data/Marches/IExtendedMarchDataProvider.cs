using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// The player's own marches. An unknown march answers `Invalid`, 0, false, null or an empty text.
public interface IExtendedMarchDataProvider
{
    IReadOnlyList<Resp.ExtendedMarch> GetCurrentMarches();
    bool HasAnyMarch();
    bool HasMarchOfType(UiMarchType type);
    bool HasCurrentMarch(long marchId);

    bool IsMarchCountMaxReached();
    /// Guardians on their way home do not count.
    int GetCurrentLimitRelevantMarchesCount();
    /// The limit is reached, and more could be bought.
    bool ShouldPromotePremiumMarches();

    /// 0..1
    float GetProgress(long marchId);
    /// In seconds.
    uint GetRemainingMarchDuration(long marchId);
    UiMarchType GetMarchType(long marchId);
    WmMarchType GetWmMarchType(long marchId);
    bool IsFighterMarch(long marchId);
    bool IsTradingMarch(long marchId);
    bool IsReinforcingMarch(long marchId);
    bool IsReturningMonsterAttackMarch(long marchId);
    bool HasInjuredTroops(long marchId);
    /// Somebody is on his way to the place that the march holds.
    bool IsMarchUnderAttack(long marchId);
    Shr.PlayerInfo? GetPlayerInfo(long marchId);

    Shr.Coordinates? GetTargetCoordinates(long marchId);
    string GetTargetPlayerName(long marchId);
    string GetTargetAllianceTag(long marchId);
    string GetTargetMonsterName(long marchId);
    bool HasOutgoingAttackMarchToPlayerOfAlliance(string allianceTag);
}
