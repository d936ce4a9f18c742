namespace Tarvenor.Ui.Data.Maps;

/// Places of the world map that the player has marked.
public interface IBookmarksDataProvider
{
    bool ModelInitialized();
    /// Adds to the list, the newest first.
    void GetBookmarksOrderedByAge(List<long> bookmarksIds);
    string GetName(long id);
    int GetXCoord(long id);
    int GetYCoord(long id);
    int GetBookmarksCount();
}
