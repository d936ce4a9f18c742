namespace Tarvenor.Ui.Data.Maps;

/// <summary>Places of the world map that the player has marked.</summary>
public interface IBookmarksDataProvider
{
    bool ModelInitialized();
    /// <summary>Adds to the list, the newest first.</summary>
    void GetBookmarksOrderedByAge(List<long> bookmarksIds);
    string GetName(long id);
    int GetXCoord(long id);
    int GetYCoord(long id);
    int GetBookmarksCount();
}
