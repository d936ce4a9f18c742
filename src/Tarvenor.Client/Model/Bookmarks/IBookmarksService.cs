namespace Tarvenor.Model.Bookmarks;

/// Keeps places of the map.
public interface IBookmarksService;
