namespace Tarvenor.Ui.Data.Players;

/// <summary>The player: name, alliance, power, VIP.</summary>
public interface IPlayerDataProvider
{
    /// <summary>-1 before the player's state has arrived.</summary>
    int GetId();
    bool InAlliance();
    /// <summary>-1 outside of alliances.</summary>
    int GetAllianceId();
    string GetAllianceName();
    /// <summary>The name of an alliance without a tag.</summary>
    string GetAllianceTag();
    string GetName();
    bool IsAllied(int allianceId);
    long GetPower();
    int GetAvatar();
    UiPlayerInfo GetPlayerInfo();
    int GetVipLevel();
    int GetVipPoints();
    /// <summary>On the server's clock.</summary>
    long GetVipActiveUntil();
    /// <summary>Bears a title of the ruler.</summary>
    bool IsRuler();
}
