namespace Tarvenor.Ui.Screens.Alliances.Members;

/// The data of a player in a short list.
public interface IAlliancePlayerData
{
    /// The id of the player or of his application; -1 for none.
    long Id { get; }
    string Name { get; }
    long Power { get; }
    int VipLevel { get; }
    UiAllianceRank Rank { get; }
    int Avatar { get; }
}
