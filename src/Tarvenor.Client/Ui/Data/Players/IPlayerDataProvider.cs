namespace Tarvenor.Ui.Data.Players;

/// The player: name, alliance, power, VIP.
public interface IPlayerDataProvider
{
    /// -1 before the player's state has arrived.
    int GetId();
    bool InAlliance();
    /// -1 outside of alliances.
    int GetAllianceId();
    string GetAllianceName();
    /// The name of an alliance without a tag.
    string GetAllianceTag();
    string GetName();
    bool IsAllied(int allianceId);
    long GetPower();
    int GetAvatar();
    UiPlayerInfo GetPlayerInfo();
    int GetVipLevel();
    int GetVipPoints();
    /// On the server's clock.
    long GetVipActiveUntil();
    /// Bears a title of the ruler.
    bool IsRuler();
}
