using Tarvenor.Net;

namespace Tarvenor.Model.Bookmarks;

/// <summary>Lists and changes the player's map bookmarks.</summary>
public interface IBookmarksService : IService
{
    void List();
    void Create(string name, int x, int y);
    void Edit(long id, string name, int x, int y);
    void Delete(long id);
}
