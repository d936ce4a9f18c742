namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The data of a player in a short list.</summary>
public interface IAlliancePlayerData
{
    /// <summary>The id of the player or of his application; -1 for none.</summary>
    long Id { get; }
    string Name { get; }
    long Power { get; }
    int VipLevel { get; }
    UiAllianceRank Rank { get; }
    int Avatar { get; }
}
