using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>The player's own marches. An unknown march answers `Invalid`, 0, false, null or an empty text.</summary>
public interface IExtendedMarchDataProvider
{
    IReadOnlyList<Resp.ExtendedMarch> GetCurrentMarches();
    bool HasAnyMarch();
    bool HasMarchOfType(UiMarchType type);
    bool HasCurrentMarch(long marchId);

    bool IsMarchCountMaxReached();
    /// <summary>Guardians on their way home do not count.</summary>
    int GetCurrentLimitRelevantMarchesCount();
    /// <summary>The limit is reached, and more could be bought.</summary>
    bool ShouldPromotePremiumMarches();

    /// <summary>0..1</summary>
    float GetProgress(long marchId);
    /// <summary>In seconds.</summary>
    uint GetRemainingMarchDuration(long marchId);
    UiMarchType GetMarchType(long marchId);
    WmMarchType GetWmMarchType(long marchId);
    bool IsFighterMarch(long marchId);
    bool IsTradingMarch(long marchId);
    bool IsReinforcingMarch(long marchId);
    bool IsReturningMonsterAttackMarch(long marchId);
    bool HasInjuredTroops(long marchId);
    /// <summary>In all of the player's marches.</summary>
    int GetInjuredAmount();
    /// <summary>Somebody is on his way to the place that the march holds.</summary>
    bool IsMarchUnderAttack(long marchId);
    Shr.PlayerInfo? GetPlayerInfo(long marchId);

    Shr.Coordinates? GetTargetCoordinates(long marchId);
    string GetTargetPlayerName(long marchId);
    string GetTargetAllianceTag(long marchId);
    string GetTargetMonsterName(long marchId);
    bool HasOutgoingAttackMarchToPlayerOfAlliance(string allianceTag);
}
