namespace Tarvenor.Ui.Screens.Alliances.Members;

/// What a short list of players shows in a row.
public interface IAlliancePlayerData
{
    /// Of the player, or of his request to join; -1 for nobody.
    long Id { get; }
    string Name { get; }
    long Power { get; }
    int VipLevel { get; }
    UiAllianceRank Rank { get; }
    int Avatar { get; }
}
