/*
 * Checks the player's map bookmarks through the same requests a client sends: creating, editing,
 * deleting and listing, with a restart in between to prove that they are stored. A second test
 * goes through the refused inputs and then fills the list up to its limit.
 */
using Tarvenor.Server.Services.Bookmarks;

namespace Tarvenor.Server.Tests.Services;

public sealed class BookmarkTests : CityTest
{
    [Fact]
    public async Task Bookmarks_are_created_edited_and_deleted_and_survive_a_restart()
    {
        Assert.True((await List()).empty);
        var first = await Player.Ask<Resp.Bookmark>("map/bookmark/create", Bookmark("Home", 0, 0));
        var second = await Player.Ask<Resp.Bookmark>("map/bookmark/create", Bookmark(" <b>Gold ", 639, 7));
        var third = await Player.Ask<Resp.Bookmark>("map/bookmark/create", Bookmark("Gone", 5, 5));
        await Player.Ask<Resp.Bookmark>("map/bookmark/edit", Bookmark("Old home", 3, 4, first.id));
        // A deletion has an empty answer. The id of the deleted bookmark comes as a push instead.
        Assert.Null(await Player.Ask("map/bookmark/delete", new Req.Bookmark { id = third.id }));
        Assert.Equal(third.id, Assert.IsType<Resp.Bookmark>(Assert.Single(await Player.HearPush()).Message).id);

        await Restart();
        await Player.Enter();

        Assert.Equal([(second.id, "\u2039b\u203AGold", 639), (first.id, "Old home", 3)], (await List()).bookmark.Select(b => (b.id, b.name, b.coordinates!.x)));
    }

    [Fact]
    public async Task Bad_bookmarks_are_refused()
    {
        // Belongs to player 3, so editing or deleting it must fail in the same way as for an id
        // that does not exist.
        long foreign = await Server.Run(world => world.Table<BookmarkRow>().Add(3, 77, new() { Id = 77, Name = "Not yours" }).Id);

        await Refused(BAD_TEXT, "map/bookmark/create", Bookmark("  ", 1, 1));
        await Refused(BAD_TEXT, "map/bookmark/create", Bookmark("two\nlines", 1, 1));
        // 33 characters are too long for a name.
        await Refused(BAD_TEXT, "map/bookmark/create", Bookmark(new('x', 33), 1, 1));
        await Refused(UNKNOWN_ID, "map/bookmark/create", Bookmark("Beyond", 640, 1));
        await Refused(UNKNOWN_ID, "map/bookmark/create", new Req.Bookmark { name = "Nowhere" });
        await Refused(UNKNOWN_ID, "map/bookmark/edit", Bookmark("Mine now", 1, 1, foreign));
        await Refused(UNKNOWN_ID, "map/bookmark/delete", new Req.Bookmark { id = foreign });
        // Proves that no refused request left anything behind. The count to the limit below relies
        // on this empty list.
        Assert.Empty((await List()).bookmark);

        // Exactly 50 are accepted. Ask would fail here if the limit were lower, and the next
        // request shows that it is not higher.
        for (int i = 0; i < 50; i++) await Player.Ask<Resp.Bookmark>("map/bookmark/create", Bookmark("Place", i, i));
        await Refused(LIMIT_REACHED, "map/bookmark/create", Bookmark("One too many", 1, 1));
    }

    /// <summary>
    /// An id of 0 stands for a bookmark that does not exist yet, so creating leaves it out and
    /// editing passes it.
    /// </summary>
    static Req.Bookmark Bookmark(string name, int x, int y, long id = 0) => new() { id = id, name = name, coordinates = new() { x = x, y = y } };

    Task<Resp.BookmarkList> List() => Player.Ask<Resp.BookmarkList>("map/bookmark/list");
}
