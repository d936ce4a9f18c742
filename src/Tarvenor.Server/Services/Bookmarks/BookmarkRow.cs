using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Bookmarks;

/// <summary>A map bookmark of a player. The key is its id.</summary>
[Table("bookmark")]
public sealed class BookmarkRow : Row
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    public int X { get; set; }
    public int Y { get; set; }
}
