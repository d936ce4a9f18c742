/*
 * Answers requests to list, create, edit and delete map bookmarks, which are stored as one row per
 * player and id. Creating and editing check the name and the tile before they touch the table, so
 * a refused request leaves the bookmarks as they were.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Bookmarks;

/// <summary>Stores each player's map bookmarks.</summary>
[GameService("map/bookmark")]
sealed class BookmarkService(World world, StaticDataBook definitions)
{
    Table<BookmarkRow> Bookmarks => world.Table<BookmarkRow>();

    /// <summary>Newest first.</summary>
    [Method("list")]
    Answer List(long player) => new Resp.BookmarkList
    {
        bookmark = [.. Bookmarks.Of(player).OrderByDescending(row => row.Id).Select(Message)],
        empty = Bookmarks.Of(player).Count == 0,
    };

    [Method("create")]
    Answer Create(long player, Req.Bookmark request)
    {
        string name = NameOf(request);
        var tile = Tile.Of(request.coordinates);
        // Counts the bookmarks before the new one is added: with a limit of 50, the 50th is
        // accepted and the 51st refused.
        if (Bookmarks.Of(player).Count >= definitions.Data.maximumMapBookmarkCount) throw Refusal.LimitReached();
        // List sorts by id to show the newest first, which relies on later ids being higher.
        long id = world.NextId();
        return Message(Bookmarks.Add(player, id, new() { Id = id, Name = name, X = tile.X, Y = tile.Y }));
    }

    [Method("edit")]
    Answer Edit(long player, Req.Bookmark request)
    {
        string name = NameOf(request);
        var tile = Tile.Of(request.coordinates);
        var row = Bookmarks.Edit(player, request.id) ?? throw Refusal.UnknownId();
        row.Name = name;
        row.X = tile.X;
        row.Y = tile.Y;
        return Message(row);
    }

    /// <summary>Sent as a push, because the client stores every bookmark in a response.</summary>
    [Method("delete")]
    Answer Delete(long player, Req.Bookmark request, PushQueue push)
    {
        var row = Bookmarks.Get(player, request.id) ?? throw Refusal.UnknownId();
        Bookmarks.Remove(row);
        // The row object still holds its values after the removal, so the message can be built
        // from it.
        push.Delete(player, Message(row));
        return Answer.Ack;
    }

    static string NameOf(Req.Bookmark request)
    {
        string name = ForeignText.Clean(request.name).Trim();
        // The length is checked after cleaning and trimming, so a name of nothing but spaces
        // counts as empty and is refused. Control characters within the name are refused too, as
        // trimming only affects its ends.
        return name.Length is > 0 and <= BookmarkRules.LONGEST_NAME && !name.Any(char.IsControl) ? name : throw Refusal.BadText();
    }

    static Resp.Bookmark Message(BookmarkRow row) => new() { id = row.Id, name = row.Name, coordinates = new() { x = row.X, y = row.Y } };
}
